import { isLate, reportIn } from '@/data/water';
import type { DeviceEvent } from '@/lib/protocol/events';
import { isBleConnected } from '@/data/device';
import { read } from '@/db/core';
import { readEvent } from './read-event';
import { waitFor } from '@/lib/socket';

/**
 * Hands over what this device says, and no other, until the signal. While the phone is linked to it, what the cloud
 * passes on is the same once more, and late. What speaks against the last command is left to the device to confirm.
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
