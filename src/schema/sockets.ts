import type { BleDeviceRecord } from './ble';

/** How the app reaches its devices: one entry for each kind of link. */
export interface Sockets {
  readonly 'active-device'?: ActiveDeviceSocket;
  readonly websocket?: Readonly<Record<string, WebsocketEntry>>;
  readonly tcp?: Readonly<Record<string, unknown>>;
  readonly ble?: BleSockets;
}

/** The way to the active device that was found last; none while the app looks for one. */
export interface ActiveDeviceSocket {
  readonly 'socket-type'?: 'websocket' | 'ble';
}

export interface WebsocketEntry {
  readonly 'connection-state'?: 'connected' | 'disconnected';
}

/** Where the Bluetooth link stands, and the device that it leads to or is meant to lead to. */
export interface BleStateMachineRecord {
  readonly state?: `ble-state/${string}`;
  readonly mac_address?: string;
  readonly error?: string;
}

export interface BleSockets {
  readonly 'state-machine'?: BleStateMachineRecord;
  /** By MAC address. */
  readonly devices?: Readonly<Record<string, BleDeviceRecord>>;
}
