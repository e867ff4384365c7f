import type * as setUp from '@/data/testing/set-up';
import { type ConditionName, resetByHand, unbox } from '@simulator/devices/boxes';
import { type ModelName, models } from '@simulator/devices/models';
import { afterAll, afterEach, expect, it, vi } from 'vitest';
import { identify, isa } from '@/models/device-models';
import type { DeviceModel } from '@/models/device-hierarchy';
import type { Flow } from '@/schema/onboarding';
import type { SimulatedDevice } from '@simulator/devices/device';
import { choices } from '@simulator/choices';
import { holdTime } from '@/data/testing/set-up';
import { products } from '@/models/onboarding';
import { wifi } from '@simulator/wifi/networks';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());
afterEach(() => vi.useRealTimers());

type App = typeof setUp;
type Page = readonly [name: string, params?: { readonly mac_address?: string }];

/** The pages that are open, the one that people see last. */
const pages = vi.hoisted(() => {
  let open: Page[] = [];
  const push = (...page: Page) => void open.push(page);
  const navigate = (...page: Page) => {
    const known = open.findIndex(([name]) => name === page[0]);
    if (known !== -1) open = open.slice(0, known);
    push(...page);
  };
  return {
    push,
    navigate,
    startOver: (...page: Page) => void (open = [page]),
    goBack: () => open.length > 1 && open.pop() !== undefined,
    top: () => open.at(-1)!,
  };
});

vi.mock('@/lib/navigation', () => ({
  ...pages,
  replace: pages.navigate,
  pop: pages.goBack,
  popToTop: () => {},
  goToExistingOrPop: pages.navigate,
  stayHere: () => () => true,
  topScreen: () => pages.top()[0],
  screenBelow: () => undefined,
  dispatch: () => {},
}));

function boxOf(model: DeviceModel): ModelName {
  const box = (Object.keys(models) as ModelName[]).find(name => isa(identify(models[name]), model));
  if (box === undefined) throw new Error(`Put a "${model}" into "models" of simulator/devices/boxes.ts`);
  // Hose timers join the group of a hub; without this it has none, and their set-up never ends.
  if (isa(model, 'device-model/bridge') && !isa(model, 'device-feature/mesh-bridge')) {
    throw new Error(
      `Give the hub "${model}" the ability "device-feature/mesh-bridge" in src/models/cards.ts`,
    );
  }
  return box;
}

/** What people buy, and what is in the box. */
const bought: readonly (readonly [Flow, ...models: readonly ModelName[]])[] = [
  ...products.map(product => [product.flow, ...product.models.map(boxOf)] as const),
  ['onboarding/flood-sensor-flow', 'tl1', 'wd1', 'wd1'],
  ['onboarding/flood-sensor-flow', 'wd1', 'wd1'],
];
const states: readonly ConditionName[] = ['new', 'new', 'second-hand', 'of-others', 'in-use'];

interface Person {
  readonly app: App;
  readonly flow: Flow;
  readonly devices: readonly SimulatedDevice[];
  readonly mac_address: string | undefined;
  /** Fires when they leave the page. */
  readonly visit: AbortSignal;
}

const isOwn = ({ devices }: Person, mac: string) => devices.some(device => device.mac === mac);

async function find({ app, visit }: Person): Promise<void> {
  const found = await app.findDevice(visit);
  if (found.outcome === 'found') app.showFound(found.device);
  if (found.outcome === 'in-use') pages.navigate('onboarding.device-id.reset');
  // They read that they have it already, and go on with the next one or home.
  const [own] = app.heardDevices(app.modelToFind()).flatMap(record => app.ownRecordOf(record) ?? []);
  if (found.outcome !== 'not-found' || own === undefined) return;
  if (app.hasNext()) app.passOver(own);
  else pages.navigate('onboarding.finish.congrats-all-done');
}

/** Holds the button of a device that doesn't know its new owner, and looks for it again. */
async function reset(person: Person): Promise<void> {
  const { app, devices, visit } = person;
  app.clearDiscoveredDevices();
  await app.scan().catch(() => {});
  const chosen = app.heardToReset().find(({ mac_address }) => isOwn(person, mac_address));
  const device = devices.find(({ mac }) => mac === chosen?.mac_address);
  if (chosen === undefined || device === undefined) return void pages.goBack();
  if (!app.isFree(chosen)) resetByHand(device);
  const found = await app.findReset(device.mac, visit);
  if (found.outcome === 'found') await app.pickDevice(found.device);
}

async function chooseSensors({ app, devices }: Person): Promise<void> {
  const look = () => {
    app.clearDiscoveredDevices();
    return app.scan().catch(() => {});
  };
  await look();
  const inUse = app.devicesNear().filter(record => !app.isFree(record));
  for (const { mac_address } of inUse) {
    for (const device of devices) if (device.mac === mac_address) resetByHand(device);
  }
  // Only then does the phone hear that they can be set up.
  if (inUse.length > 0) await look();
  const near = app.devicesNear().filter(app.isFree);
  if (near.length > 0) await app.setupAll(near);
}

const next = (step: Parameters<App['nextStep']>[0]) => (person: Person) => person.app.nextStep(step);
const online = next('network-connect');

/** What the buttons do that lead on, page by page. */
const ways: Readonly<Record<string, (person: Person) => unknown>> = {
  'onboarding.core': ({ app, flow }) => app.setupFlow(flow),
  'onboarding.device-id.find-device': find,
  'onboarding.device-id.device-found': ({ app, mac_address = '' }) => {
    const record = app.read(['sockets', 'ble', 'devices', mac_address]);
    return record === undefined ? pages.goBack() : app.chooseDevice(record);
  },
  'onboarding.device-id.jnv-found': ({ app, mac_address = '' }) => {
    const record = app.read(['sockets', 'ble', 'devices', mac_address]);
    return record === undefined ? pages.goBack() : app.chooseDevice(record, 'onboarding/jnv-wifi-flow');
  },
  'onboarding.device-id.reset': reset,
  'onboarding.device-id.fs-qr-scan': chooseSensors,
  'onboarding.factory-reset-required': ({ app, devices }) => {
    const current = app.read('onboarding.current-device.mac_address');
    for (const device of devices) if (device.mac === current) resetByHand(device);
    return app.nextStep('preinstruction');
  },
  'onboarding.network-connect.wifi-ap-list': ({ app }) => app.connectAp({ ...wifi.home }),
  'onboarding.network-connect.mesh-client-how-to-connect': ({ app }) =>
    app.joinHub(app.getBridgedMeshes()[0]!),
  'onboarding.network-connect.mesh-client-success': online,
  'onboarding.network-connect.network-topology-client-success': online,
  'onboarding.network-connect.network-topology-client-how-to-connect': ({ app }) => app.goOnWithoutNetwork(),
  'onboarding.firmware-updater': next('firmware-updater'),
  'onboarding.device-name.device-name': next('device-name'),
  'onboarding.device-location.address': ({ app }) => app.saveAddress({ country: 'US', postal_code: '93101' }),
  'onboarding.device-location.map': ({ app }) => {
    app.write('onboarding.step-state.device-location.location.region', { latitude: 34, longitude: -119 });
    return app.saveRegion();
  },
  'onboarding.device-location.fs-device-location': ({ app }) => app.saveRoom('Kitchen'),
  'onboarding.zone-connect': ({ app }) => {
    app.setWiredStations([1]);
    return app.nextStep('zone-connect');
  },
  'onboarding.pump-connect.jnv.select-pumps': ({ app }) => app.goOnWithout('pump'),
  'onboarding.rain-sensors-connect.jnv.rain-sensors': ({ app }) => app.goOnWithout('rain-sensor'),
  'onboarding.flow-meters-connect.jnv.flow-meters': ({ app }) => app.goOnWithout('flow-meter'),
  // Where only Bluetooth leads, whoever chose smart watering would wait for it in vain.
  'onboarding.smart-setup.custom-or-smart': ({ app }) =>
    app.isCloudCapable({ id: '', ...app.read('onboarding.current-device') })
      ? app.chooseCustom()
      : pages.navigate('onboarding.core'),
  'onboarding.flood-sensor-setup.settings': ({ app }) => app.saveLimits(false),
};

function wayOn(name: string): (person: Person) => unknown {
  if (name.startsWith('onboarding.preinstruction')) return next('preinstruction');
  if (name.startsWith('onboarding.zone-connect')) return ways['onboarding.zone-connect']!;
  if (name.startsWith('onboarding.zone-test')) return next('zone-test');
  return ways[name] ?? (() => pages.navigate('onboarding.core'));
}

/** Each time it is another phone, or one with the app installed anew. */
async function openApp(): Promise<App> {
  vi.resetModules();
  const app = await import('@/data/testing/set-up');
  await app.startApp(simulator, 'new@tavlo.test');
  app.write('system.os', 'android');
  app.setLocale('en_US');
  pages.startOver('home.core');
  await app.fetch('devices');
  return app;
}

/** Nothing of what the phone was doing goes on, and nothing is taken back. */
async function switchOff(app: App): Promise<void> {
  app.write('common.session', {});
  await app.disconnect();
}

type Disturbance = (person: Person, pick: <Item>(items: readonly Item[]) => Item) => unknown;

/** What comes between. Whatever it gives takes that back. */
const disturbances: Readonly<Record<string, Disturbance>> = {
  'looks back': goBack,
  'looks back three times': person => [1, 2, 3].forEach(() => goBack(person)),
  cancels: ({ app }) => {
    app.cancelAttempt();
    app.closeInterstep();
  },
  'has no network': () => simulator.faults.add({ path: '/api/*', fault: 'dropsConnection' }),
  'has a cloud that fails twice': () =>
    void simulator.faults.add({ path: '/api/*', fault: 'answers', status: 503, times: 2 }),
  'loses an answer': () => void simulator.faults.add({ path: '/api/*', fault: 'dropsConnection', times: 1 }),
  'walks away': ({ devices }) => {
    const heals = devices.map(({ mac }) => simulator.faults.add({ device: mac, fault: 'outOfReach' }));
    return () => heals.forEach(heal => heal());
  },
  'has a silent device': ({ devices }, pick) =>
    simulator.faults.add({ device: pick(devices).mac, fault: 'silent' }),
  'loses the link': ({ devices }, pick) =>
    void simulator.faults.add({ device: pick(devices).mac, fault: 'dropsLink' }),
  'loses a word': ({ devices }, pick) =>
    void simulator.faults.add({ device: pick(devices).mac, fault: 'losesNextAnswer' }),
};

function goBack({ app }: Person): void {
  const [name] = pages.top();
  if (pages.goBack() && name === 'onboarding.core') app.endPass();
}

const disturbedFor = 90;
const longest = 600;

/** Somebody sets up what they have bought. What is left in the account and of their way, unless all went well. */
async function walk(seed: number): Promise<readonly string[]> {
  const { below, pick } = choices(seed);
  simulator.reset();
  const [flow, ...boxes] = pick(bought);
  const state = pick(states);
  for (const { mac } of simulator.devices) simulator.faults.add({ device: mac, fault: 'outOfReach' });
  const devices = boxes.map(model => unbox(simulator, model, state));
  const log = [`${flow}, ${state}`];
  const note = (line: string) => {
    if (log.at(-1) !== line) log.push(line);
  };
  const heals: (() => void)[] = [];
  let app = await openApp();
  let visit = new AbortController();
  let page: Page | undefined;
  let isBusy = false;

  for (let step = 0; step < longest; step += 1) {
    if (page !== pages.top()) {
      visit.abort();
      visit = new AbortController();
      isBusy = false;
    }
    page = pages.top();
    const [name, { mac_address } = {}] = page;
    const person = { app, flow, devices, mac_address, visit: visit.signal };
    if (name === 'onboarding.finish.congrats-all-done') break;
    if (step === disturbedFor) for (const heal of heals) heal();
    const { trouble } = app.read(app.attemptPath) ?? {};
    const between = app.read(app.interstepModalPath);
    if (step < disturbedFor && below(5) === 0) {
      const what = pick([...Object.keys(disturbances), 'takes another phone']);
      note(`${name}: ${what}`);
      if (what === 'takes another phone') {
        await switchOff(app);
        app = await openApp();
      }
      const heal = disturbances[what]?.(person, pick);
      if (typeof heal === 'function') heals.push(heal as () => void);
    } else if (trouble !== undefined) {
      note(`${name}: reads "${trouble.text}"`);
      if (trouble.main === undefined || below(4) === 0) {
        app.cancelAttempt();
        void trouble.other?.run();
      } else void trouble.main.run();
    } else if (between?.error !== undefined) {
      note(`${name}: reads "${between.error}"`);
      between['retry-fn']?.();
    } else if (app.read(app.attemptPath) === undefined && between === undefined && !isBusy) {
      note(name);
      isBusy = true;
      const { signal } = visit;
      void Promise.resolve(wayOn(name)(person))
        .catch(failure => note(`fails: ${String(failure)}`))
        .finally(() => {
          if (!signal.aborted) isBusy = false;
        });
    }
    for (let moments = 0; moments < 10; moments += 1) await app.passMoment(simulator);
  }
  const isDone = pages.top()[0] === 'onboarding.finish.congrats-all-done';
  const records = simulator.tables.devices.all.filter(({ user_id }) => user_id === 'new');
  const isRight =
    isDone &&
    devices.every(({ mac, state: { network_key } }) =>
      records.some(one => one.mac_address === mac && (one.name ?? '') !== '' && network_key !== undefined),
    );
  await switchOff(app);
  return isRight ? [] : [...log, ...records.map(({ mac_address, name }) => `${mac_address} ${name}`)];
}

const first = Number(process.env.SEED ?? Math.floor(Date.now() / 1_000) % 1_000_000);
const seeds = Array.from({ length: Number(process.env.TIMES ?? 3) }, (_, more) => first + more);

it.each(seeds)('whatever comes between, people set up what they have bought (SEED=%i)', async seed => {
  vi.spyOn(console, 'log').mockReturnValue();
  holdTime();
  expect(await walk(seed)).toEqual([]);
});
