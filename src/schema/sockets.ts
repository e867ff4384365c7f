/** How the app reaches its devices: one entry for each kind of link. */
export interface Sockets {
  readonly 'active-device'?: ActiveDeviceSocket;
  readonly websocket?: Readonly<Record<string, WebsocketEntry>>;
  readonly tcp?: Readonly<Record<string, unknown>>;
  readonly ble?: Readonly<Record<string, unknown>>;
}

export interface ActiveDeviceSocket {
  readonly 'socket-type'?: 'websocket' | 'ble';
  readonly [field: string]: unknown;
}

export interface WebsocketEntry {
  readonly wsp?: unknown;
  readonly 'connection-state'?: 'connected' | 'disconnected';
}
