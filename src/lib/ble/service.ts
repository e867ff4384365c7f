import type { IBLEService } from '@/schema/ble';

export type { BleDeviceRecord, BleMessage, BleNotification, IBLEService } from '@/schema/ble';

/** As much of the phone's Bluetooth as the service of a connected device uses. */
export interface BleCentral {
  readonly read: (bleId: string, service: string, characteristic: string) => Promise<Uint8Array>;
  /** With the device's word that it arrived. The bytes go in one piece, which always fits the MTU: never cut them. */
  readonly write: Write;
  /** Without the device's word that it arrived; in one piece, too. */
  readonly writeWithoutResponse: Write;
  readonly startNotification: (bleId: string, service: string, characteristic: string) => Promise<unknown>;
  readonly disconnect: (bleId: string) => Promise<unknown>;
}

type Write = (bleId: string, service: string, characteristic: string, bytes: Uint8Array) => Promise<unknown>;

/** The service for a device of whom a BLE record is in the store, by its address: `buildService` is one. */
export type ServiceBuilder = (macAddress: string, central: BleCentral) => IBLEService;
