/** Where the link to a device stands. `states.ts` in `lib/ble` tells what follows what. */
export type BleState = `ble-state/${
  | 'blm-starting'
  | 'blm-started'
  | 'blm-stopping'
  | 'blm-stopped'
  | 'checking-permissions'
  | 'dropped-device-checking-permissions'
  | 'permissions-not-authorized'
  | 'scanning'
  | 'scan-stopped'
  | 'scanning-for-device'
  | 'scanning-for-dropped-device'
  | 'device-found'
  | 'dropped-device-found'
  | 'device-not-found'
  | 'dropped-device-not-found'
  | 'connect-in-background'
  | 'device-connecting'
  | 'connecting-to-dropped-device'
  | 'device-connecting-in-background'
  | 'connect-when-active-for-dropped-device'
  | 'device-connected'
  | 'retrieving-services'
  | 'error-retrieving-services'
  | 'initializing-network'
  | 'error-initializing-network'
  | 'network-key-needed'
  | 'ready-to-sync'
  | 'syncing'
  | 'sync-failed-reconnect'
  | 'device-ready'
  | 'device-disconnecting'
  | 'device-disconnected'
  | 'device-disconnected-in-background'
  | 'connection-dropped'
  | 'connection-dropped-in-background'}`;

/** Why no link came about, as people are told. */
export type BleError =
  | 'location-services-disabled'
  | 'location-not-authorized'
  | 'location-only-rough'
  | 'nearby-devices-not-allowed'
  | 'ble-not-available'
  | 'scanned-too-often'
  | 'phone-busy'
  | 'no-key'
  | 'connection-failed'
  | 'device-sync-failed'
  | 'no-answer'
  | 'factory-reset-needed'
  | 'was-reset';

/** Where the link stands, and the device that it leads to or is meant to lead to. */
export interface BleStateMachineRecord extends Partial<
  Omit<BleDeviceRecord, 'raw' | 'service' | 'network-key'>
> {
  readonly state?: BleState;
  /** When it got there, as an ISO date-time. */
  readonly at?: string;
  readonly error?: BleError;
}

/** What is written to a device, or what it said: its name in `event`, with its data. */
export interface BleMessage {
  readonly event?: string;
  readonly [field: string]: unknown;
}

/** One value that a characteristic sent of its own accord. */
export interface BleNotification {
  readonly 'ble-id': string;
  readonly char: string;
  readonly payload: Uint8Array;
}

/**
 * One connection to a device, in the dialect that the device speaks. A new connection has a new one. It keeps the
 * cipher's session and the queue of writes to itself: they change with every frame.
 */
export interface IBLEService {
  readonly 'service-type': 'mesh-service' | 'proto-service' | 'ota-v1-service';
  readonly mac_address: string;
  readonly 'ble-id': string;
  readonly 'mesh-device-id'?: number | undefined;
  /**
   * Sets up the secured link. "network-key-needed" says that there is no key for it, and that nothing was done: such
   * a device can't be used. Rejects when the set-up fails or takes too long.
   */
  readonly init: () => Promise<'ready' | 'network-key-needed'>;
  /** Takes what the read characteristic sent, and publishes what it says on the topic `ble`. Never fails. */
  readonly notify: (notification: BleNotification) => void;
  /** Resolves once everything is written; rejects when it is not, also when the link ends meanwhile. */
  readonly write: (message: BleMessage) => Promise<void>;
  /** The connection is over: whatever still waits for it fails now. */
  readonly end: () => void;
}

/** A device as its advertisement shows it, and what is known of the connection to it. */
export interface BleDeviceRecord {
  readonly raw?: unknown;
  readonly 'ble-id': string;
  readonly mac_address: string;
  readonly 'device-model'?: string;
  readonly 'bootloader-mode'?: boolean;
  readonly 'adv-bit-6'?: boolean;
  /** It has a network key already. */
  readonly provisioned?: boolean;
  /** Base64. */
  readonly 'network-key'?: string;
  readonly 'mesh-device-id'?: number | undefined;
  /** What was granted; nothing stands for the least that every link has. */
  readonly mtu?: number;
  readonly service?: IBLEService;
}
