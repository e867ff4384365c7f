import type { DeviceCommand } from '@/lib/protocol/commands';
import type { DeviceRecord } from '@/schema/device';

/** Sends a command over the link; resolves once it is written. */
export type BleSocket = (command: DeviceCommand & { readonly device_id: string }) => Promise<void>;

/** How to write to the device of that id. This build has no Bluetooth, so there never is a way. */
export const getSocketForDevice = (_deviceId: string): BleSocket | undefined => undefined;

/** Links the phone to the device; rejects when that fails, as it does in a build without Bluetooth. */
export const connectToDevice = ({ name }: DeviceRecord): Promise<void> =>
  Promise.reject(new Error(`No Bluetooth to connect to ${name ?? 'the device'}`));

/** Ends the link, if there is one. */
export const disconnect = (): Promise<void> => Promise.resolve();
