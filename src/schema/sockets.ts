import type { BleDeviceRecord, BleStateMachineRecord } from './ble';

/** How the app reaches its devices: one entry for each kind of link. */
export interface Sockets {
  readonly 'active-device'?: ActiveDeviceSocket;
  readonly websocket?: Readonly<Record<string, WebsocketEntry>>;
  readonly tcp?: Readonly<Record<string, TcpEntry>>;
  readonly ble?: BleSockets;
}

/** The way to the active device that was found last; none while the app looks for one. */
export interface ActiveDeviceSocket {
  readonly 'socket-type'?: 'websocket' | 'ble';
}

export interface WebsocketEntry {
  readonly 'connection-state'?: 'connected' | 'disconnected';
}

export interface TcpEntry {
  readonly 'connection-state'?: 'connecting' | 'connected' | 'not-connected';
  /** The device at the other end, once it has said who it is. */
  readonly mac_address?: string;
}

export interface BleSockets {
  readonly 'state-machine'?: BleStateMachineRecord;
  /** By MAC address. */
  readonly devices?: Readonly<Record<string, BleDeviceRecord>>;
  /** When the phone began to look for devices of late. */
  readonly scans?: readonly number[];
}
