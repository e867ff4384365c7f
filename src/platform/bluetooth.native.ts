import type { AdapterState, Advertisement, BluetoothListeners } from './bluetooth';
import BleManager, { BleScanMode, ConnectionPriority, type Peripheral } from 'react-native-ble-manager';
import { Platform } from 'react-native';

const isAndroid = Platform.OS === 'android';

/** Android tells the maker's data in an order of its own, but also all as it came over the air. */
const advertisementOf = ({ id, name, rssi, advertising }: Peripheral): Advertisement => ({
  id,
  name: advertising.localName ?? name,
  rssi,
  bytes: (isAndroid ? advertising.rawData : advertising.manufacturerRawData)?.bytes ?? [],
});

export function listenToBluetooth(listeners: BluetoothListeners): () => void {
  const subscriptions = [
    BleManager.onDiscoverPeripheral(found => listeners.discovered(advertisementOf(found))),
    BleManager.onDisconnectPeripheral(({ peripheral }) => listeners.disconnected(peripheral)),
    BleManager.onDidUpdateValueForCharacteristic(({ peripheral, value }) =>
      listeners.notified(peripheral, Uint8Array.from(value)),
    ),
    BleManager.onDidUpdateState(({ state }) => listeners.stateChanged(state)),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}

/** A second start would let Android tell everything twice, and make iOS forget its links. */
export async function startBluetooth(): Promise<void> {
  if (!(await BleManager.isStarted())) await BleManager.start({ showAlert: false });
}

export const adapterState = (): Promise<AdapterState> => BleManager.checkState();

/** On iOS people switch Bluetooth on by themselves: there is nothing to ask. */
export const enableBluetooth = async (): Promise<void> => {
  if (isAndroid) await BleManager.enableBluetooth();
};

/** A device is heard again and again: only so iOS tells that one has been reset meanwhile. */
export const startScan = (seconds: number, isUrgent = true): Promise<void> =>
  BleManager.scan({
    seconds,
    scanMode: isUrgent ? BleScanMode.LowLatency : BleScanMode.Balanced,
    allowDuplicates: true,
  });

export const stopScan = (): Promise<void> => BleManager.stopScan();

/** iOS is always patient; Android gives up after half a minute unless it is told to go on. */
export const connectPeripheral = (peripheral: string, isPatient = false): Promise<void> =>
  BleManager.connect(peripheral, { autoconnect: isPatient });

/** How long iOS may take to let go of a device that it was not linked to yet: of that it tells nothing. */
const goneWithinMs = 2_000;

/** iOS says at once that it will, and tells later that it did: a new link made meanwhile would seem to be gone. */
export async function disconnectPeripheral(peripheral: string): Promise<void> {
  if (isAndroid) return BleManager.disconnect(peripheral);
  let forget = () => {};
  const gone = new Promise<void>(resolve => {
    const timer = setTimeout(resolve, goneWithinMs);
    const subscription = BleManager.onDisconnectPeripheral(event => {
      if (event.peripheral === peripheral) resolve();
    });
    forget = () => {
      clearTimeout(timer);
      subscription.remove();
    };
  });
  try {
    await BleManager.disconnect(peripheral);
    await gone;
  } finally {
    forget();
  }
}

export const retrieveServices = async (peripheral: string): Promise<void> => {
  await BleManager.retrieveServices(peripheral);
};

/** What goes before the content of a packet. */
const packetHead = 3;

/** iOS agrees on a size with the device by itself, and tells how much fits. */
export async function requestMtu(peripheral: string, mtu: number): Promise<number> {
  if (isAndroid) return BleManager.requestMTU(peripheral, mtu);
  const room = await BleManager.getMaximumWriteValueLengthForWithoutResponse(peripheral);
  return Math.min(mtu, room + packetHead);
}

/** iOS knows no such wish. */
export const requestHighPriority = async (peripheral: string): Promise<void> => {
  if (isAndroid) await BleManager.requestConnectionPriority(peripheral, ConnectionPriority.high);
};

export const readCharacteristic = async (
  peripheral: string,
  service: string,
  characteristic: string,
): Promise<Uint8Array> => Uint8Array.from(await BleManager.read(peripheral, service, characteristic));

/* The library cuts what is longer than the last argument. */

export const writeCharacteristic = (
  peripheral: string,
  service: string,
  characteristic: string,
  bytes: Uint8Array,
): Promise<void> => BleManager.write(peripheral, service, characteristic, [...bytes], bytes.length);

export const writeWithoutResponse = (
  peripheral: string,
  service: string,
  characteristic: string,
  bytes: Uint8Array,
): Promise<void> =>
  BleManager.writeWithoutResponse(peripheral, service, characteristic, [...bytes], bytes.length);

export const startNotifications = (
  peripheral: string,
  service: string,
  characteristic: string,
): Promise<void> => BleManager.startNotification(peripheral, service, characteristic);
