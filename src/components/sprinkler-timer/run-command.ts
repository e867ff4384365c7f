import { type AnsweredCommand, sendConfirmed } from '@/data/socket/send';
import { isHeardFromHere } from '@/data/socket/ways';
import { closeModal, read, showModal, showModalIfFree, write } from '@/db/core';
import { ensureConnected } from '@/data/ble-connect';
import { requestInAppReview } from '@/lib/request-review';
import { t } from '@/locales/core';

/** The dialog that tells how a command is going. */
export const commandModal = 'manual-watering-status-modal';
const statePath = 'forms.manual-watering-status-modal.state';

interface Told {
  readonly title: string;
  /** While the command is on its way. */
  readonly body: string;
  /** What people should know besides when the device does not answer. */
  readonly warning?: string;
}

/** People look at what the device does now before they are asked for anything else. */
const reviewAfterMs = 1_000;

/** Counts what the dialog has told of: an older command no longer closes it. */
let newest = 0;

function tell(step: 'sent' | 'failed', title: string, body: string): void {
  write(statePath, { title, body, step });
  newest += 1;
}

const deviceOf = (deviceId: string) => read(['records', 'devices', deviceId]);

function tellFailure(deviceId: string, { title, warning }: Told, show: (modal: string) => void): void {
  const device = deviceOf(deviceId);
  // It was removed meanwhile, or the person has signed out: there is nothing to tell.
  if (device === undefined) return closeModal(commandModal);
  const advice = isHeardFromHere(deviceId)
    ? t('manual-watering-status-modal.error-no-response-within-30-sec', device.name ?? t('your-timer'))
    : t('no-internet');
  tell('failed', title, warning === undefined ? advice : `${advice}\n\n${warning}`);
  show(commandModal);
}

function isUnderWay({ title, body }: Told): boolean {
  const told = read(statePath);
  const isShown = read('common.modal-stack')?.[0] === commandModal;
  return isShown && told?.step === 'sent' && told.title === title && told.body === body;
}

/** Links to the device where need be, and says so. False when it is out of reach: people have then been told. */
export async function reachDevice(deviceId: string, told: Told, connect = ensureConnected): Promise<boolean> {
  tell('sent', told.title, told.body);
  showModal(commandModal);
  try {
    const device = deviceOf(deviceId);
    if (device !== undefined) await connect(device);
    if (deviceOf(deviceId) !== undefined) return true;
  } catch {}
  // The dialog about the Bluetooth link, when it is open, says more.
  tellFailure(deviceId, told, showModalIfFree);
  return false;
}

/**
 * Sends the command and tells people how that goes. True once the device has confirmed it; else they have been
 * told what to do. A second tap on the same button does nothing, and leaving the screen takes nothing back.
 */
export async function runCommand(deviceId: string, command: AnsweredCommand, told: Told): Promise<boolean> {
  if (isUnderWay(told)) return false;
  const reached = reachDevice(deviceId, told);
  const own = newest;
  if (!(await reached)) return false;

  try {
    // That dialog may have taken the place of this one.
    if (own === newest) showModal(commandModal, { clearStack: false });
    await sendConfirmed(deviceId, command);
  } catch {
    tellFailure(deviceId, told, modal => showModal(modal, { clearStack: false }));
    return false;
  }

  // The screen shows what the device does now, and Stop lies where the dialog stood.
  if (own === newest) closeModal(commandModal);
  setTimeout(() => void requestInAppReview(), reviewAfterMs);
  return true;
}
