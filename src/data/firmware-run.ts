import type { DeviceRecord } from '@/schema/device';

/** The firmware update over Bluetooth, as far as the rest of the app has to know it. */
interface FirmwareRun {
  readonly isUpdating: (device: DeviceRecord) => boolean;
  /** How the device's last update ended; nothing while it goes on. */
  readonly resultOf: (device: DeviceRecord) => string | undefined;
  /** Whether it goes on without a screen. */
  readonly isRunning: () => boolean;
  /** Lets it find its way back to the device. */
  readonly requestResume: (update: {
    readonly device: DeviceRecord;
    readonly result: string | undefined;
  }) => void;
  readonly stop: () => void;
}

let run: FirmwareRun | undefined;

/** Whoever updates firmware makes itself known at start-up. */
export function setFirmwareRun(next: FirmwareRun): void {
  run = next;
}

export const firmwareRun = (): FirmwareRun | undefined => run;
