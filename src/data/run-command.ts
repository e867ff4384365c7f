import { type AnsweredCommand, endsWatering, hasBeenDone, sendConfirmed } from '@/data/socket/send';
import { closeModal, read, readDevice, showModal, showModalIfFree, watch, write } from '@/db/core';
import { ensureConnected, isReachable } from '@/data/ble-connect';
import { firstSuccess, sleep } from '@/util/waiting';
import type { DeviceRecord } from '@/schema/device';
import { askedNow } from '@/data/socket/asked';
import { fetch } from '@/data/fetch';
import { isBleOnly } from '@/data/device';
import { isHeardFromHere } from '@/data/socket/ways';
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

/** What people answer to a failure. A question that nobody can see any more has been answered with no. */
let answer: (isAgain: boolean) => void = () => {};
export const tryAgain = (): void => answer(true);

const isOnShow = () => read('common.modal-stack', []).includes(commandModal);

/** Whether people want to try again. They are asked as long as the dialog tells of this failure. */
function isToTryAgain(): Promise<boolean> {
  const own = newest;
  return new Promise(resolve => {
    const settle = (isAgain: boolean) => {
      stop();
      resolve(isAgain);
    };
    const look = () => {
      if (own !== newest || !isOnShow()) settle(false);
    };
    const stops = [watch('common.modal-stack', look), watch(statePath, look)];
    const stop = () => {
      for (const end of stops) end();
    };
    answer = settle;
    look();
  });
}

/** Each failure comes with the way to try again; what waits for the outcome waits for the last one. */
async function untilGivenUp(attempt: () => Promise<boolean>): Promise<boolean> {
  while (!(await attempt())) if (!(await isToTryAgain())) return false;
  return true;
}

/** What the app believes of the device may be old: before it tells people so, it asks. */
async function newestOf(deviceId: string): Promise<DeviceRecord | undefined> {
  const device = deviceOf(deviceId);
  if (device !== undefined && !(isReachable(device) && isHeardFromHere(deviceId)))
    await fetch('device', deviceId);
  return deviceOf(deviceId);
}

function announce({ title, body }: Told): true {
  tell('sent', title, body);
  showModal(commandModal);
  return true;
}

async function reach(deviceId: string, told: Told, connect: typeof ensureConnected): Promise<boolean> {
  announce(told);
  try {
    const device = await newestOf(deviceId);
    if (device !== undefined) await connect(device);
    if (deviceOf(deviceId) !== undefined) return true;
  } catch {}
  // The dialog about the Bluetooth link, when it is open, says more.
  tellFailure(deviceId, told, showModalIfFree);
  return false;
}

/** Links to the device where need be, and says so. False when it is out of reach: people have then been told. */
export const reachDevice = (deviceId: string, told: Told, connect = ensureConnected): Promise<boolean> =>
  untilGivenUp(() => reach(deviceId, told, connect));

/** A device that is reached answers sooner. */
const silentMs = 5_000;

/** The cloud may have lost a device that the app believes to be there, or the phone the cloud: silence tells. */
async function isLostToCloud(deviceId: string, sent: Promise<unknown>): Promise<boolean> {
  let isDone = false;
  const answered = sent.then(
    () => void (isDone = true),
    () => {},
  );
  if (isHeardFromHere(deviceId)) await Promise.race([answered, sleep(silentMs)]);
  if (isDone) return false;
  await fetch('device', deviceId);
  const device = deviceOf(deviceId);
  return device !== undefined && !isReachable(device);
}

/** What ends the water goes out at once, whatever the app believes, and again when a link has been found. */
async function sendAnyway(deviceId: string, command: AnsweredCommand): Promise<unknown> {
  const device = deviceOf(deviceId);
  const sent = sendConfirmed(deviceId, command);
  if (device === undefined) return sent;
  const sendByLink = () => ensureConnected(readDevice(deviceId)).then(() => sendConfirmed(deviceId, command));
  if (isReachable(device)) {
    const found = isLostToCloud(deviceId, sent).then(isLost => (isLost ? sendByLink() : sent));
    return firstSuccess<unknown>([sent, found]);
  }
  const linked = sendByLink();
  // Where only Bluetooth leads to the device, nobody waits for the cloud.
  return isBleOnly(device)
    ? Promise.race([linked, sent.catch(() => linked)])
    : firstSuccess<unknown>([sent, linked]);
}

async function run(deviceId: string, command: AnsweredCommand, told: Told): Promise<boolean> {
  const isUrgent = endsWatering(command);
  const reached = isUrgent ? announce(told) : reach(deviceId, told, ensureConnected);
  const own = newest;
  if (reached !== true && !(await reached)) return false;

  try {
    // The dialog about the link may have taken the place of this one.
    if (own === newest && !isUrgent) showModal(commandModal, { clearStack: false });
    await (isUrgent ? sendAnyway : sendConfirmed)(deviceId, command);
  } catch {
    tellFailure(deviceId, told, modal => showModal(modal, { clearStack: false }));
    return false;
  }

  // The screen shows what the device does now, and Stop lies where the dialog stood.
  if (own === newest) closeModal(commandModal);
  setTimeout(() => void requestInAppReview(), reviewAfterMs);
  return true;
}

/**
 * Runs the command and tells people how that goes. True once the device has confirmed it, also when that took more
 * than one try. A second tap on the same button does nothing, and leaving the screen takes nothing back.
 */
export async function runCommand(deviceId: string, command: AnsweredCommand, told: Told): Promise<boolean> {
  if (isUnderWay(told)) return false;
  const asked = askedNow(deviceId, command);
  let isAgain = false;
  return untilGivenUp(async () => {
    // Whoever waters again what waters already does so twice.
    if (isAgain && !endsWatering(command) && announce(told) && (await hasBeenDone(asked))) {
      closeModal(commandModal);
      return true;
    }
    isAgain = true;
    return run(deviceId, command, told);
  });
}
