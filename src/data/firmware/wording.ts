import type { FirmwareUpdateState, UpdateStep, UpdateTrouble } from '@/schema/firmware';
import type { TextKey, t } from '@/locales/core';
import type { DeviceRecord } from '@/schema/device';
import { bleTroubles } from '@/data/device/link-troubles';
import { capitalize } from '@/util/strings';
import { deviceIsa } from '@/models/device-models';
import { isStuck } from '@/data/device/stuck';
import { reasonTextFor } from '@/data/socket/rights';

/** What a screen about an update looks like. */
type UpdateLook = 'searching' | 'linking' | 'sending' | 'installing' | 'done' | 'failed' | 'reset';

interface Wording {
  readonly look: UpdateLook;
  readonly title: TextKey;
  readonly text?: TextKey;
}

const sending: TextKey = 'updates.updating-firmware-on-device';

const steps: Readonly<Record<UpdateStep, Wording>> = {
  'fetching-firmware': { look: 'searching', title: 'update-firmware-modal.checking-firmware' },
  'starting-update': { look: 'searching', title: 'updates.starting-update', text: sending },
  'ble-connecting': { look: 'linking', title: 'connecting-bluetooth', text: 'updates.bluetooth-range' },
  'sending-blocks': { look: 'sending', title: 'updates.sending-blocks', text: sending },
  installing: { look: 'installing', title: 'updates.installing', text: 'updates.installing-it' },
  'up-to-date': { look: 'done', title: 'updates.device-up-to-date' },
  finished: {
    look: 'done',
    title: 'updates.finished',
    text: 'updates.firmware-update-complete-message',
  },
  error: { look: 'failed', title: 'updates.error' },
};

/** Why an update never began. */
const notBegun: Partial<Record<UpdateTrouble, (device: DeviceRecord | undefined) => TextKey>> = {
  'phone-busy': () => 'ble-connect-modal.phone-busy',
  'not-allowed': device => reasonTextFor(device ?? { id: '' }),
};

const isOfBluetooth = (trouble: string): trouble is keyof typeof bleTroubles =>
  Object.hasOwn(bleTroubles, trouble);

/** Where people can allow or switch on what the update needs. */
export const settingsFor = ({ trouble }: FirmwareUpdateState = {}): (() => Promise<void>) | undefined =>
  trouble !== undefined && isOfBluetooth(trouble) ? bleTroubles[trouble].settings : undefined;

/** The device may have its new software, but could not be asked. */
const isUnknown = ({ trouble, 'update-method': method }: FirmwareUpdateState) =>
  (trouble === 'not-heard' || trouble === 'silent') && method !== 'websocket';

/** What went wrong, whether the device still works, and what to do. */
function failureText(update: FirmwareUpdateState, device: DeviceRecord | undefined): TextKey {
  const { trouble } = update;
  if (trouble === 'interrupted') return 'updates.error-message.interrupted';
  if (trouble === 'no-image') return 'updates.error-message.no-image';
  if (trouble === 'silent' && deviceIsa(device, 'device-feature/battery-operated'))
    return 'updates.error-message.pull-battery';
  if (isUnknown(update)) return 'updates.error-message.not-heard';
  if (device !== undefined && isStuck(device) && settingsFor({ trouble }) === undefined)
    return 'updates.error-message.stuck';
  if (trouble !== undefined && isOfBluetooth(trouble)) return bleTroubles[trouble].text;
  return update['update-method'] === 'websocket' ? 'updates.error-message.cloud' : 'updates.error-message';
}

const resetNotice: Wording = {
  look: 'reset',
  title: 'updates.instruct-factory-reset',
  text: 'update-firmware-modal.needs-factory-reset.dp41',
};

/** What people read of an update. Before its first word it counts as just begun. */
export function wordingOf(update: FirmwareUpdateState = {}, device?: DeviceRecord): Wording {
  const { state = 'fetching-firmware' } = update;
  if (state === 'finished' && update['bootloader-recovery'] === true) return resetNotice;
  if (state !== 'error') return steps[state];
  const reason = notBegun[update.trouble ?? 'no-image'];
  if (reason !== undefined) return { look: 'failed', title: 'updates.not-begun', text: reason(device) };
  const { title } = isUnknown(update) ? steps.installing : steps.error;
  return { look: 'failed', title, text: failureText(update, device) };
}

const stalledMs = 180_000;

/** Nothing was heard of it for so long that people need not wait here. */
export const isStalled = ({ at }: FirmwareUpdateState = {}): boolean =>
  at !== undefined && Date.now() - at >= stalledMs;

/** A text about the device. What has no name yet is "your device", also where that begins the sentence. */
export const withName = (text: typeof t, key: TextKey, name: string | undefined): string =>
  name === undefined ? capitalize(text(key, text('updates.your-device'))) : text(key, name);
