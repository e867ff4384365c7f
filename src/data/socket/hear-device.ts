import { isLate, reportIn } from '@/data/water';
import type { DeviceEvent } from '@/lib/protocol/events';
import { isBleConnected } from '@/data/device';
import { read } from '@/db/core';
import { readEvent } from './read-event';
import { waitFor } from '@/lib/socket';

/**
 * Hands over what this device says, and no other, until the signal. Left out is what the cloud passes on while the
 * phone is linked to the device, since that is the same once more; and what speaks against the last command, since it
 * may be late: the device is asked.
 */
export function hearDevice(deviceId: string, hear: (event: DeviceEvent) => void, signal: AbortSignal): void {
  const hearIt = (payload: Parameters<typeof readEvent>[0]) => {
    const device = read(['records', 'devices', deviceId]);
    const isCopy = payload.device_id !== undefined && device !== undefined && isBleConnected(device);
    const event = isCopy ? undefined : readEvent(payload);
    if (event !== undefined && !isLate(deviceId, reportIn(event, device?.status))) hear(event);
    return false;
  };
  waitFor(deviceId, hearIt, { signal }).catch(() => undefined);
}
