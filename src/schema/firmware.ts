import type { BleError } from './ble';

/** How new software gets to a device: by Bluetooth in its bootloader or while it works, or through the cloud. */
export type UpdateMethod = 'ota-v1' | 'ota-v2' | 'websocket';

/** One release, as the cloud describes it. */
export interface FirmwareRecord {
  /** A whole number, with leading zeros. */
  readonly firmware_version?: string;
  readonly url?: string;
  readonly firmware_file?: string;
  /** In bytes. */
  readonly firmware_file_size?: number;
  /** The whole image, once it is on the phone. */
  readonly buffer?: Uint8Array;
}

export type UpdateStep =
  | 'fetching-firmware'
  | 'up-to-date'
  | 'starting-update'
  | 'ble-connecting'
  | 'sending-blocks'
  | 'installing'
  | 'finished'
  | 'error';

/** Why an update ended without success, as far as people can do something about it. */
export type UpdateTrouble =
  | BleError
  | 'not-found'
  | 'no-image'
  | 'not-heard'
  | 'silent'
  | 'interrupted'
  | 'not-allowed';

/** How far the update of a device is, or how its last one ended. Only the app's memory has it. */
export interface FirmwareUpdateState {
  readonly state?: UpdateStep;
  readonly percent?: number;
  /** What is on its way and the last of all: numbers of blocks, or bytes where the device asks for those. */
  readonly block?: number;
  readonly 'total-blocks'?: number;
  readonly 'ble-update?'?: boolean;
  /** When it was last heard of, in epoch milliseconds. */
  readonly at?: number;
  readonly mac_address?: string | undefined;
  readonly 'update-method'?: UpdateMethod;
  /** The device has lost its settings: after the update it has to be reset. */
  readonly 'bootloader-recovery'?: boolean;
  readonly trouble?: UpdateTrouble | undefined;
}
