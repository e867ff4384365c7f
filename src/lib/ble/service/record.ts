import type { BleCentral, BleMessage, BleNotification, IBLEService } from '../service';
import type { Partition } from '@/lib/serialize/partition';

/** What both sides agreed on for one session. Each counts on with every block that it sends. */
export interface LinkSession {
  readonly iv: Uint8Array;
  'enc-ctr': number;
  'dec-ctr': number;
}

/** How the frames of one message go out. */
export interface WriteFlags {
  readonly 'message-flag': number;
  readonly 'write-without-response?'?: boolean;
}

/** A message that waits for its turn, as bytes. */
export interface QueuedWrite extends WriteFlags {
  readonly raw: BleMessage;
  readonly stream: Uint8Array;
  readonly resolve: () => void;
  readonly reject: (reason: unknown) => void;
}

interface ServiceOptions {
  readonly blm: BleCentral;
  readonly 'ble-id': string;
  readonly mac_address: string;
  readonly 'mesh-device-id'?: number | undefined;
  readonly 'network-key'?: string | undefined;
}

/**
 * What the services of all dialects have in common: whom they lead to, and the state of the link. `Item` is what one
 * dialect makes of received bytes.
 */
export abstract class ServiceRecord<Item = BleMessage> implements IBLEService {
  abstract readonly 'service-type': IBLEService['service-type'];
  abstract readonly 'tx-delay-ms': number;

  readonly blm: BleCentral;
  readonly 'ble-id': string;
  readonly mac_address: string;
  readonly 'mesh-device-id': number | undefined;
  readonly 'network-key': string | undefined;
  /** Bodies of frames go as they are, without a session. */
  readonly 'skip-crypto': boolean = false;

  /** The network key in bytes, once there is a secured link. */
  aes?: Uint8Array;
  session: LinkSession | undefined;
  /** The one set-up of a session that is under way. */
  settingUp: Promise<LinkSession> | undefined;
  /** By the type of their frames, the bytes of messages whose end has not come yet. */
  readonly 'partial-messages' = new Map<number, Uint8Array>();
  readonly 'write-queue': QueuedWrite[] = [];
  'writing?' = false;

  private readonly life = new AbortController();

  constructor(options: ServiceOptions) {
    this.blm = options.blm;
    this['ble-id'] = options['ble-id'];
    this.mac_address = options.mac_address;
    this['mesh-device-id'] = options['mesh-device-id'];
    this['network-key'] = options['network-key'];
  }

  /** Fires when the connection is over. */
  get signal(): AbortSignal {
    return this.life.signal;
  }

  end(): void {
    this.life.abort(new Error('The Bluetooth connection has ended'));
  }

  abstract init(): ReturnType<IBLEService['init']>;
  abstract notify(notification: BleNotification): void;
  abstract write(message: BleMessage): Promise<void>;
  /** The bytes for a message; refuses what can't be told to the device. */
  abstract transcode(message: BleMessage): Uint8Array;
  /**
   * Whether this looks like a message from its beginning on. The further away the app looks for the right counter,
   * the sooner nonsense has the right checksum, too.
   */
  abstract isLikely(messageFlag: number, body: Uint8Array): boolean;
  /** What the bytes hold that came in frames of that type. */
  abstract partitionStream(messageFlag: number, bytes: Uint8Array): Partition<Item>;
}
