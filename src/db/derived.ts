import type { DeviceRecord } from '@/schema/device';
import { read } from './store';

export const readActiveDeviceId = (): string | undefined => read('common.active-device-id');

/** What is known of the device: its id alone while its record is missing. */
export const readDevice = (id: string): DeviceRecord => read(['records', 'devices', id], { id });

/** The record of the device that the person is working with. */
export function readActiveDevice(): DeviceRecord | undefined {
  const id = readActiveDeviceId();
  return id === undefined ? undefined : read(['records', 'devices', id]);
}

export const isSignedIn = (): boolean => read('common.session.user_id') !== undefined;

/** Whether this is the professional edition. */
export const isPro = (): boolean => read('system.variant') === 'pro';
