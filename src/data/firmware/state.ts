import type { FirmwareUpdateState, UpdateStep } from '@/schema/firmware';
import { clear, read, write } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';

export const updatePath = (deviceId: string) => ['common', 'firmware-update', deviceId] as const;

export const updateOf = (deviceId: string): FirmwareUpdateState | undefined => read(updatePath(deviceId));

export const forgetUpdate = (deviceId: string): void => clear(updatePath(deviceId));

/** Adds the news to what is known of the device's update. */
export const noteUpdate = (deviceId: string, news: FirmwareUpdateState): void =>
  write(updatePath(deviceId), { ...updateOf(deviceId), ...news });

const finished: readonly (UpdateStep | undefined)[] = ['finished', 'error', 'up-to-date', undefined];

export const isInProgress = (update: FirmwareUpdateState | undefined): boolean =>
  !finished.includes(update?.state);

const bluetoothUpdateOf = ({ id }: DeviceRecord) => {
  const update = updateOf(id);
  return update?.['update-method'] === 'websocket' ? undefined : update;
};

/** Its new software is on its way from this phone. */
export const isUpdatingViaBle = (device: DeviceRecord): boolean => isInProgress(bluetoothUpdateOf(device));

/** How the last update from this phone ended; nothing while it goes on. */
export function updateResult(device: DeviceRecord): UpdateStep | undefined {
  const update = bluetoothUpdateOf(device);
  return isInProgress(update) ? undefined : update?.state;
}
