import * as phone from '@/platform/bluetooth';
import { TimedOut, within } from '@/util/waiting';

export {
  type AdapterState,
  type Advertisement,
  type BluetoothListeners,
  listenToBluetooth as listen,
} from '@/platform/bluetooth';

/*
 * The phone's Bluetooth, with an end to every wait: phones are known to forget about a request, and then about all
 * that come after it.
 */

const limited = <Args extends readonly unknown[], Result>(
  what: string,
  seconds: number,
  run: (...args: Args) => Promise<Result>,
) => {
  const tooLate = () => new TimedOut(`Bluetooth took too long to ${what}`);
  return (...args: Args): Promise<Result> => within(run(...args), { timeoutMs: seconds * 1000 }, tooLate());
};

export const start = limited('start', 10, phone.startBluetooth);
export const checkState = limited('tell its state', 10, phone.adapterState);
/** People are asked, and may take their time. */
export const enableBluetooth = limited('be switched on', 60, phone.enableBluetooth);

export const scan = limited('begin to scan', 5, phone.startScan);
export const stopScan = limited('stop to scan', 5, phone.stopScan);

/** Some phones never give up by themselves: whoever waits no longer has to disconnect. */
export const connect = phone.connectPeripheral;
export const disconnect = limited('disconnect', 5, phone.disconnectPeripheral);
export const retrieveServices = limited('tell what the device offers', 10, phone.retrieveServices);
export const requestMtu = limited('agree on the size of packets', 5, phone.requestMtu);
export const requestHighPriority = limited('become quick', 5, phone.requestHighPriority);

export const read = limited('read', 5, phone.readCharacteristic);
export const write = limited('write', 5, phone.writeCharacteristic);
export const writeWithoutResponse = limited('write', 5, phone.writeWithoutResponse);
export const startNotification = limited('listen to the device', 5, phone.startNotifications);
