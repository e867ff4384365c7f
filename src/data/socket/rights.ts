import { type DeviceCommand, questions } from '@/lib/protocol/commands';
import { isOwner, isRightKnown, mayControl } from '@/data/device/access';
import type { DeviceRecord } from '@/schema/device';
import { fetchOnce } from '@/data/fetch';
import { fullName } from '@/data/device';
import { read } from '@/db/core';
import { t } from '@/locales/core';
import { within } from '@/util/waiting';

/** The device's owner doesn't let this person do that, or no longer. */
export class NotAllowed extends Error {
  override readonly name = 'NotAllowed';
}

/** Why somebody may not do more: the owner has decided so, or the cloud can't be asked what they have decided. */
export const reasonTextFor = (device: DeviceRecord) =>
  isRightKnown(device) ? 'may-only-look' : 'no-internet';

export const reasonFor = (device: DeviceRecord): string => t(reasonTextFor(device), fullName(device));

const mayNow = (deviceId: string): boolean => {
  const device = read(['records', 'devices', deviceId]);
  return device !== undefined && mayControl(device);
};

/**
 * Comes before every command, by whatever way it goes. Anybody can stop the water, and whoever looks may ask; for all
 * else it throws `NotAllowed` unless the person may control the device.
 */
export function checkRight(deviceId: string, { event }: DeviceCommand): void {
  if (event === 'stop_watering' || Object.hasOwn(questions, event) || mayNow(deviceId)) return;
  throw new NotAllowed('This person may not control the device');
}

/** The cloud is near, or can't be asked. */
const toldWithinMs = 3_000;

/** Somebody may have ended this person's access meanwhile, or have let them in only to look: the cloud tells. */
export async function mayStillControl(deviceId: string): Promise<boolean> {
  const device = read(['records', 'devices', deviceId]);
  if (device !== undefined && !isOwner(device)) {
    // Who has just come to the garden, or presses one button after the other, isn't kept waiting for the same answer.
    const age = { seconds: mayNow(deviceId) ? 30 : 0 };
    const news = Promise.all([
      fetchOnce('device', deviceId, age),
      fetchOnce('device_authorizations', deviceId, age),
    ]);
    await within(news, { timeoutMs: toldWithinMs }).catch(() => {});
  }
  return mayNow(deviceId);
}
