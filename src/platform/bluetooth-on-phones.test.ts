/*
 * Runs the native Bluetooth module against a fake library that keeps a list of calls and the
 * listeners by event name. Each test picks a system, imports the module afresh, and then plays the
 * phone by telling events. Timers are fake, so waiting costs no time.
 */
import { beforeEach, expect, it, vi } from 'vitest';

/** The library as its native halves behave: what each system can't do, it refuses. */
const phone = vi.hoisted(() => ({
  os: 'android',
  isStarted: false,
  calls: [] as string[],
  ears: new Map<string, Set<(event: object) => void>>(),
}));

vi.mock('react-native', () => ({
  Platform: {
    // A getter, so that each read gives the system chosen last.
    get OS() {
      return phone.os;
    },
  },
}));
vi.mock('react-native-ble-manager', () => {
  // Returns a subscription whose remove really takes the listener away, so tests can count who
  // still listens.
  const hear = (name: string) => (ear: (event: object) => void) => {
    const ears = phone.ears.get(name) ?? new Set();
    phone.ears.set(name, ears.add(ear));
    return { remove: () => ears.delete(ear) };
  };
  const does =
    (name: string, { on, gives }: { readonly on?: string; readonly gives?: unknown } = {}) =>
    async (...args: readonly unknown[]) => {
      // Thrown before the call is noted, and inside an async function, so the caller gets a
      // rejected promise.
      if (on !== undefined && on !== phone.os) throw new Error('Not supported');
      // The first argument, the device's id, is left out: requestMTU('p1', 247) is noted as
      // "requestMTU 247".
      phone.calls.push([name, ...args.slice(1).map(one => JSON.stringify(one))].join(' '));
      return gives;
    };
  return {
    BleScanMode: { LowLatency: 2 },
    ConnectionPriority: { high: 1 },
    default: {
      onDiscoverPeripheral: hear('discover'),
      onDisconnectPeripheral: hear('disconnect'),
      onDidUpdateValueForCharacteristic: hear('value'),
      onDidUpdateState: hear('state'),
      isStarted: async () => phone.isStarted,
      start: async () => {
        // Stricter than a mere count: a second start makes the test fail by itself.
        if (phone.isStarted) throw new Error('Started twice');
        phone.isStarted = true;
      },
      connect: does('connect'),
      disconnect: does('disconnect'),
      write: does('write'),
      requestMTU: does('requestMTU', { on: 'android', gives: 185 }),
      getMaximumWriteValueLengthForWithoutResponse: does('room', { on: 'ios', gives: 182 }),
      requestConnectionPriority: does('priority', { on: 'android', gives: true }),
      enableBluetooth: does('enable', { on: 'android' }),
    },
  };
});

const tell = (name: string, event: object) => phone.ears.get(name)?.forEach(ear => ear(event));

async function bluetoothOn(os: 'android' | 'ios') {
  phone.os = os;
  // The module reads the system once, while it loads. Without the reset a second test would get
  // the module made for the earlier system.
  vi.resetModules();
  return import('./bluetooth.native');
}

beforeEach(() => {
  vi.useFakeTimers();
  phone.isStarted = false;
  phone.calls.length = 0;
  phone.ears.clear();
});

const bytes = [1, 2, 3];

it.each([
  ['android', { localName: 'tavlo_000001', rawData: { bytes } }],
  ['ios', { localName: 'tavlo_000001', manufacturerRawData: { bytes } }],
] as const)('on %s all that happens is heard, until nobody listens', async (os, advertising) => {
  const { listenToBluetooth, startBluetooth } = await bluetoothOn(os);
  await startBluetooth();
  await startBluetooth();
  const heard: unknown[] = [];
  const hear = (...news: readonly unknown[]) => void heard.push(news);
  const stop = listenToBluetooth({
    discovered: hear,
    disconnected: hear,
    notified: hear,
    stateChanged: hear,
  });
  // Played twice, before and after stopping: four entries instead of eight show that every
  // listener was removed.
  const happen = () => {
    tell('discover', { id: 'p1', name: 'old', rssi: -50, advertising });
    // Comes as a plain array, but must be heard as a Uint8Array.
    tell('value', { peripheral: 'p1', characteristic: 'c', value: bytes });
    tell('disconnect', { peripheral: 'p1' });
    tell('state', { state: 'off' });
  };
  happen();
  stop();
  happen();
  // The name sent over the air wins over "old", and the bytes come from a different field on each
  // system.
  expect(heard).toEqual([
    [{ id: 'p1', name: 'tavlo_000001', rssi: -50, bytes }],
    ['p1', Uint8Array.from(bytes)],
    ['p1'],
    ['off'],
  ]);
});

it.each([
  ['android', ['enable', 'requestMTU 247', 'priority 1']],
  ['ios', ['room']],
] as const)('%s is asked only for what it can do', async (os, calls) => {
  const bluetooth = await bluetoothOn(os);
  await bluetooth.enableBluetooth();
  // Android gives 185 directly. On iOS it is the smaller of 247 and 182 + 3, which is 185 too.
  await expect(bluetooth.requestMtu('p1', 247)).resolves.toBe(185);
  await bluetooth.requestHighPriority('p1');
  await bluetooth.connectPeripheral('p1', true);
  await bluetooth.writeCharacteristic('p1', 's', 'c', new Uint8Array(40));
  // The write must carry all 40 bytes and name 40 as the length, as the library cuts what is
  // longer.
  const long = JSON.stringify(Array.from({ length: 40 }, () => 0));
  expect(phone.calls).toEqual([...calls, 'connect {"autoconnect":true}', `write "s" "c" ${long} 40`]);
});

it('iOS has let go of a device only when it says so, or says nothing for long', async () => {
  const { disconnectPeripheral } = await bluetoothOn('ios');
  const settled = vi.fn();
  const disconnect = () => void disconnectPeripheral('p1').then(settled);
  disconnect();
  await vi.advanceTimersByTimeAsync(1_000);
  // Another device's goodbye must not count.
  tell('disconnect', { peripheral: 'other' });
  await vi.advanceTimersByTimeAsync(0);
  expect(settled).not.toHaveBeenCalled();
  tell('disconnect', { peripheral: 'p1' });
  await vi.advanceTimersByTimeAsync(0);
  expect(settled).toHaveBeenCalledTimes(1);
  disconnect();
  // Now no event comes at all, so only the limit of two seconds can settle it.
  await vi.advanceTimersByTimeAsync(2_000);
  expect(settled).toHaveBeenCalledTimes(2);
  // After both ways of ending, neither a listener nor a timer may be left.
  expect([phone.ears.get('disconnect')?.size, vi.getTimerCount()]).toEqual([0, 0]);
});
