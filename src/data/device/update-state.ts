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

const isByBluetooth = (update: FirmwareUpdateState | undefined): boolean =>
  isInProgress(update) && update?.['update-method'] !== 'websocket';

/** New software is on its way to the device from this phone. */
export const isUpdatingViaBle = ({ id }: DeviceRecord): boolean => isByBluetooth(updateOf(id));

/** New software is on its way from this phone, to whichever device. */
export const isAnyUpdatingViaBle = (): boolean =>
  Object.values(read('common.firmware-update', {})).some(isByBluetooth);
