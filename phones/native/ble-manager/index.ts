/*
 * Offers the app a Bluetooth module whose commands go to a simulated radio. Commands for a device
 * pass through `command` to its `Peripheral`, which checks the link and calls back. News from the
 * radio arrives as JSON in `hear`, changes the shared state in `known` and `isOn`, and reaches the
 * app's listeners through `emit`. Nothing of that news gets through before `start`. Many paths
 * split on `isAndroid`, because the two platforms differ in order, wording and silence.
 */
import { Peripheral, type Tell } from './peripheral';
import { cover, isAllowed } from '../leave';
import { host, isAndroid, pocket } from '../given';
import { askRadio } from '../radio';
import { events } from '../module';
import { later } from '../clock';

/* react-native-ble-manager 12.5, BleManager.java and BleManager.mm; what goes over the air does so in the simulator. */

const eventNames = [
  'onDiscoverPeripheral',
  'onStopScan',
  'onDidUpdateState',
  'onDidUpdateValueForCharacteristic',
  'onConnectPeripheral',
  'onDisconnectPeripheral',
] as const;
type EventName = (typeof eventNames)[number];
type Ear = (detail: object) => void;

/**
 * Each name has its set from the outset. A listener added twice is held once, and a single
 * `remove` drops it.
 */
const ears = new Map<EventName, Set<Ear>>(eventNames.map(name => [name, new Set()]));
const emit = (name: EventName, detail: object) => ears.get(name)?.forEach(ear => ear(detail));
const emitters = Object.fromEntries(
  eventNames.map(name => [
    name,
    (ear: Ear) => {
      ears.get(name)?.add(ear);
      return { remove: () => ears.get(name)?.delete(ear) };
    },
  ]),
);

/* An iPhone never tells the address of a device, only a name of its own for it. */
const ownName = '00000000-0000-4000-8000-';
/**
 * On an iPhone `AA:BB:CC:DD:EE:FF` becomes the prefix followed by `AABBCCDDEEFF`. The app sees
 * only this form, while the radio needs the address, so each request has to go through `macOf`.
 */
const nameOf = (mac: string) => (isAndroid ? mac : ownName + mac.replaceAll(':', ''));
/**
 * Undoes `nameOf`: a colon goes behind each pair of digits except the last, which the lookahead
 * leaves out.
 */
const macOf = (id: string) => (isAndroid ? id : id.slice(ownName.length).replaceAll(/..(?!$)/g, '$&:'));

/** What was heard of since the last scan, and what is linked. */
const known = new Map<string, Peripheral>();
let isStarted = false;
let isOn = true;

/**
 * Unknown ids are recorded at once, so `connect` also works for a device that no scan has found.
 * As long as the entry stays, the same object holds the link and the waiting callbacks.
 */
function find(id: string): Peripheral {
  const peripheral = known.get(id) ?? new Peripheral(id);
  known.set(id, peripheral);
  return peripheral;
}

function lose(peripheral: Peripheral): void {
  // Unlinking comes first, so that waiting callbacks hear their failure before listeners hear of
  // the disconnection.
  peripheral.unlink(isAndroid ? 'Device disconnected' : `Peripheral did disconnect: ${peripheral.id}`);
  emit('onDisconnectPeripheral', { peripheral: peripheral.id });
}

interface Advertisement {
  readonly id: string;
  readonly name: string;
  readonly rssi: number;
  readonly bytes: readonly number[];
}

type News =
  | { readonly event: 'discovered'; readonly advertisement: Advertisement }
  | { readonly event: 'disconnected'; readonly peripheral: string }
  | { readonly event: 'notified'; readonly peripheral: string; readonly value: readonly number[] }
  | { readonly event: 'state'; readonly state: string };

/** Android tells all that came over the air, filled up with zeros; iOS only what the maker says. */
const advertising = ({ name, bytes }: Advertisement) => ({
  localName: name,
  isConnectable: true,
  ...(isAndroid
    ? { rawData: { bytes: [...bytes, ...Array<number>(62 - bytes.length).fill(0)] } }
    : { manufacturerRawData: { bytes: bytes.slice(bytes.indexOf(0xff) + 1) } }),
});

function discover(found: Advertisement): void {
  // Nobody has promised Android that the app doesn't work out where people are.
  if (isAndroid && !isAllowed('ACCESS_FINE_LOCATION')) return;
  // Being recorded here is what lets later commands find the device by its id.
  const { id } = find(nameOf(found.id));
  // For the bytes 2, 1, 6, 3, 255, 7, 8 Android gets these seven and 55 zeros, an iPhone only 7,
  // 8. More than 62 bytes would make the length of the filling negative, which throws.
  emit('onDiscoverPeripheral', { id, name: found.name, rssi: found.rssi, advertising: advertising(found) });
}

function noteState(state: string): void {
  isOn = state === 'on';
  // An iPhone forgets for which devices it waits, and tells nobody.
  if (!isAndroid && !isOn) {
    // Only links still being made are called off here; those already made aren't touched.
    for (const { id, isLinking } of known.values()) {
      if (isLinking) void askRadio('disconnect', { peripheral: macOf(id) });
    }
  }
  if (isAndroid && !isOn) {
    emit('onDidUpdateState', { state: 'turning_off' });
    // Each linked device is lost with its own event while it is still in the map. After the
    // clearing, commands for any old id answer that it wasn't found.
    for (const peripheral of known.values()) if (peripheral.isLinked) lose(peripheral);
    known.clear();
  }
  emit('onDidUpdateState', { state });
}

function hear(news: News): void {
  if (!isStarted) return;
  if (news.event === 'discovered') return discover(news.advertisement);
  if (news.event === 'state') return noteState(news.state);
  const peripheral = known.get(nameOf(news.peripheral));
  // News of a device that isn't linked is dropped. So a disconnection reported after `disconnect`
  // has unlinked the device doesn't reach the app twice.
  if (peripheral?.isLinked !== true) return;
  if (news.event === 'disconnected') lose(peripheral);
  else emit('onDidUpdateValueForCharacteristic', { peripheral: peripheral.id, value: news.value });
}
host.hearRadio(news => hear(JSON.parse(news) as News));

/** Android knows no refusal here: it tells of a missing leave when something is asked. */
async function readState(): Promise<string> {
  // Without leave the radio isn't asked and `isOn` stays as it was: a refusal gives
  // `unauthorized`, a question not yet answered gives `unknown`.
  if (!isAndroid && pocket.bluetooth !== true) return pocket.bluetooth === false ? 'unauthorized' : 'unknown';
  const state = await askRadio<string>('state');
  isOn = state === 'on';
  return isAndroid && state === 'unauthorized' ? 'on' : state;
}

/** An iPhone asks people as soon as the app starts Bluetooth. */
function askOnIos(): void {
  // Once there is an answer, `pocket.bluetooth` is set and people aren't asked again.
  if (isAndroid || pocket.bluetooth !== undefined) return;
  cover(() => {
    pocket.bluetooth = isAllowed('BLUETOOTH');
    void readState().then(state => emit('onDidUpdateState', { state }));
  });
}

/**
 * The callback gets the error first and the answer second. An unknown id is answered at once;
 * whether a known device is linked is checked by `Peripheral.do`.
 */
function command(id: string, ask: () => Promise<unknown>, tell: Tell): void {
  const peripheral = known.get(id);
  if (peripheral) peripheral.do(ask, tell);
  else tell('Peripheral not found');
}

function disconnect(id: string, _force: boolean, tell: Tell): void {
  const peripheral = known.get(id);
  if (!peripheral) return tell(isAndroid ? 'Peripheral not found' : `Could not find peripheral ${id}.`);
  // Both are read now because `unlink` clears them, and the delayed part still has to know whether
  // there was a link to report.
  const { isLinked, isLinking } = peripheral;
  void askRadio('disconnect', { peripheral: macOf(id) });
  if (isAndroid) {
    later(() => {
      // Commands still waiting fail first, then the event goes out, and the caller is answered
      // last.
      peripheral.unlink('Disconnect called before the command completed');
      if (isLinked || isLinking) emit('onDisconnectPeripheral', { peripheral: id });
      tell();
    });
  } else {
    // It says at once that it will, and later that it did.
    tell();
    // The link is checked again after the delay, since the radio may have reported the
    // disconnection by then, and `lose` would emit it a second time.
    if (isLinked) later(() => peripheral.isLinked && lose(peripheral), 30);
  }
}

interface Writing {
  readonly id: string;
  readonly service: string;
  readonly characteristic: string;
  readonly withResponse: boolean;
}

/** What is longer than `most` goes in pieces, which a device takes for messages of their own. */
async function write({ id, ...where }: Writing, value: readonly number[], most: number): Promise<void> {
  // 45 bytes with `most` at 20 go as 20, 20 and 5. The test for 0 sends one write even for an
  // empty value. Each piece waits for the one before, and a failure ends the rest. `most` has to
  // be above 0, or the loop never moves on.
  for (let at = 0; at === 0 || at < value.length; at += most) {
    await askRadio('write', { peripheral: macOf(id), ...where, value: value.slice(at, at + most) });
  }
}

interface Scan {
  readonly seconds?: number;
}

export const bleManager = {
  ...events,
  ...emitters,
  start: (_options: object, tell: Tell) => {
    // Set before anything else, since `hear` drops all news until then.
    isStarted = true;
    askOnIos();
    void readState();
    tell();
  },
  isStarted: (tell: Tell) => tell(null, isStarted),
  // Before its start an iPhone never answers.
  checkState: (tell: Tell) => {
    if (!isAndroid && !isStarted) return;
    void readState().then(state => {
      emit('onDidUpdateState', { state });
      tell(state);
    });
  },
  enableBluetooth: (tell: Tell) => {
    if (!isAndroid) return tell('Not supported');
    // `isOn` is the last state heard, so nobody is asked when Bluetooth is known to be on.
    if (isOn) return tell();
    cover(() => {
      askRadio('enable').then(
        () => tell(),
        () => tell('User refused to enable'),
      );
    });
  },
  scan: ({ seconds = 0 }: Scan, tell: Tell) => {
    // While Bluetooth is off Android says nothing at all.
    if (isAndroid && !isOn) return;
    // A new scan starts afresh, but devices with a link or on the way to one have to stay, or
    // their commands would no longer find them. A map allows deletion during its own iteration.
    for (const [id, { isLinked, isLinking }] of known) if (!isLinked && !isLinking) known.delete(id);
    if (isAndroid && !isAllowed('BLUETOOTH_SCAN')) {
      return tell('Failed to start scan: Need android.permission.BLUETOOTH_SCAN permission');
    }
    void askRadio('scan', { seconds });
    // A scan that runs out of time reports status 10, one ended by `stopScan` reports 0.
    later(() => emit('onStopScan', { status: 10 }), seconds * 1_000);
    tell();
  },
  stopScan: (tell: Tell) => {
    void askRadio('stop-scan');
    emit('onStopScan', { status: 0 });
    tell();
  },
  connect: (id: string, { autoconnect = false }: { readonly autoconnect?: boolean }, callback: Tell) => {
    const peripheral = find(id);
    if (peripheral.isLinked) return callback();
    // The callback is put among the waiting before the early returns below. A second call on
    // Android thus shares the attempt already running and is answered along with the first.
    peripheral.await(callback);
    if (peripheral.isLinking && isAndroid) return;
    // An iPhone takes no such wish while Bluetooth is off, and tells nobody of that either.
    if (!isAndroid && !isOn) return;
    peripheral.isLinking = true;
    // An iPhone's attempt is always patient; on Android that depends on `autoconnect`.
    askRadio('connect', { peripheral: macOf(id), isPatient: autoconnect || !isAndroid }).then(
      () => {
        // The flags change before anyone is told, so that a callback which sends a command
        // straight away finds the device linked.
        peripheral.isLinking = false;
        peripheral.isLinked = true;
        emit('onConnectPeripheral', { peripheral: id });
        peripheral.tellAll();
      },
      (error: Error) => {
        peripheral.isLinking = false;
        peripheral.tellAll(error.message);
        // Android reports a disconnection even for a link that never came about.
        if (isAndroid) emit('onDisconnectPeripheral', { peripheral: id });
      },
    );
  },
  disconnect,
  // What the radio finds isn't passed on; the answer holds only the id.
  retrieveServices: (id: string, _services: readonly string[], tell: Tell) =>
    command(id, () => askRadio('services', { peripheral: macOf(id) }).then(() => ({ id })), tell),
  requestMTU: (id: string, mtu: number, tell: Tell) =>
    isAndroid
      ? command(id, () => askRadio('mtu', { peripheral: macOf(id), mtu }), tell)
      : tell('Not supported'),
  // Nothing is sent to the radio, but the answer still takes its turn behind earlier commands and
  // fails without a link.
  requestConnectionPriority: (id: string, _priority: number, tell: Tell) =>
    isAndroid ? command(id, async () => true, tell) : tell('Not supported'),
  // Three bytes of each packet go to the protocol's own header, so an MTU of 185 leaves 182 for
  // the value.
  getMaximumWriteValueLengthForWithoutResponse: (id: string, tell: Tell) =>
    isAndroid
      ? tell('Not implemented')
      : command(
          id,
          async () => (await askRadio<number>('mtu', { peripheral: macOf(id), mtu: 185 })) - 3,
          tell,
        ),
  read: (id: string, service: string, characteristic: string, tell: Tell) =>
    command(id, () => askRadio('read', { peripheral: macOf(id), service, characteristic }), tell),
  write: (
    id: string,
    service: string,
    characteristic: string,
    value: readonly number[],
    most: number,
    tell: Tell,
  ) => command(id, () => write({ id, service, characteristic, withResponse: true }, value, most), tell),
  // Differs from `write` only in `withResponse`. The pause isn't used: the next piece goes as soon
  // as the radio has answered.
  writeWithoutResponse: (
    id: string,
    service: string,
    characteristic: string,
    value: readonly number[],
    most: number,
    _pauseMs: number,
    tell: Tell,
  ) => command(id, () => write({ id, service, characteristic, withResponse: false }, value, most), tell),
  startNotification: (id: string, service: string, characteristic: string, tell: Tell) =>
    command(id, () => askRadio('notify', { peripheral: macOf(id), service, characteristic }), tell),
};
