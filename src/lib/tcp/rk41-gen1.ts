import type { DeviceCommand } from '@/lib/protocol/commands';

/** The timer whose own access point the phone has joined. This build never joins one. */
export const connectedDeviceId = (): string | undefined => undefined;

/** Sends a command to that timer; rejects while the phone is not connected to one. */
export const write = ({ event }: DeviceCommand): Promise<void> =>
  Promise.reject(new Error(`Not connected to a timer that could take ${event}`));
