import { askRadio, onRadio } from './radio';

export type AdapterState =
  | 'on'
  | 'off'
  | 'turning_on'
  | 'turning_off'
  | 'resetting'
  | 'unauthorized'
  | 'unsupported'
  | 'unknown';

/** What a device sends out for everybody to hear. */
export interface Advertisement {
  /** The phone's own name for the device: its address on Android, a random one on iOS. */
  readonly id: string;
  readonly name: string | undefined;
  readonly rssi: number;
  /** The maker's data, on Android with everything around it. */
  readonly bytes: readonly number[];
}

/** What Bluetooth tells by itself. */
export interface BluetoothListeners {
  readonly discovered: (advertisement: Advertisement) => void;
  readonly disconnected: (peripheral: string) => void;
  /** A characteristic has a new value. */
  readonly notified: (peripheral: string, value: Uint8Array) => void;
  readonly stateChanged: (state: AdapterState) => void;
}

const noted = new Set<string>();

/** Hears all that happens until the answer is called. */
export function listenToBluetooth(listeners: BluetoothListeners): () => void {
  return onRadio(told => {
    const peripheral = told.peripheral as string;
    switch (told.event) {
      case 'discovered':
        return listeners.discovered(told.advertisement as Advertisement);
      case 'disconnected':
        noted.delete(peripheral);
        return listeners.disconnected(peripheral);
      case 'notified':
        return listeners.notified(peripheral, Uint8Array.from(told.value as readonly number[]));
      case 'state':
        return listeners.stateChanged(told.state as AdapterState);
      case 'radio-gone':
        for (const lost of noted) listeners.disconnected(lost);
        return noted.clear();
      default:
        return undefined;
    }
  });
}

/** Comes before everything else; more than once does no harm. */
export const startBluetooth = (): Promise<void> => askRadio('start');

export const adapterState = (): Promise<AdapterState> => askRadio('state');

/** Resolves when Bluetooth is on. Android asks people to switch it on; rejects when they don't. */
export const enableBluetooth = (): Promise<void> => askRadio('enable');

/** In no hurry the phone looks only now and then, which saves its battery. */
export const startScan = (seconds: number, isUrgent = true): Promise<void> =>
  askRadio('scan', { seconds, isUrgent });

export const stopScan = (): Promise<void> => askRadio('stop-scan');

/** Who is patient gets the link whenever the device comes near. */
export async function connectPeripheral(peripheral: string, isPatient = false): Promise<void> {
  await askRadio('connect', { peripheral, isPatient });
  noted.add(peripheral);
}

export const disconnectPeripheral = (peripheral: string): Promise<void> =>
  askRadio('disconnect', { peripheral });

/** Finds out what the device offers; comes before reading and writing. */
export const retrieveServices = (peripheral: string): Promise<void> => askRadio('services', { peripheral });

/** Asks for packets of that size and gives the size that was granted. */
export const requestMtu = (peripheral: string, mtu: number): Promise<number> =>
  askRadio('mtu', { peripheral, mtu });

/** Lets the link be quick at the price of the battery. */
export const requestHighPriority = (peripheral: string): Promise<void> =>
  askRadio('high-priority', { peripheral });

/*
 * What a device offers goes by the UUIDs of a service and of one of its characteristics.
 */

export const readCharacteristic = async (
  peripheral: string,
  service: string,
  characteristic: string,
): Promise<Uint8Array> =>
  Uint8Array.from(await askRadio<readonly number[]>('read', { peripheral, service, characteristic }));

type Write = (
  peripheral: string,
  service: string,
  characteristic: string,
  bytes: Uint8Array,
) => Promise<void>;

const writer =
  (withResponse: boolean): Write =>
  (peripheral, service, characteristic, bytes) =>
    askRadio('write', { peripheral, service, characteristic, value: [...bytes], withResponse });

/** Writes in one piece, and resolves once the device has it. */
export const writeCharacteristic: Write = writer(true);

/** The same, but nobody tells whether it arrives. */
export const writeWithoutResponse: Write = writer(false);

export const startNotifications = (
  peripheral: string,
  service: string,
  characteristic: string,
): Promise<void> => askRadio('notify', { peripheral, service, characteristic });
