/*
 * Plays whole set-ups from seeds: a seed picks the purchase, the state of its devices and what
 * comes between, and a simulated person presses through the app until the last page or the step
 * limit. Early steps may be disturbed; later the lasting faults are lifted, and the walk has to
 * finish undisturbed. The walks share one simulator, so each resets it first. A walk gives an
 * empty list if all went well, otherwise its log and the account's records, which the failed
 * assertion then shows.
 */
import { type ConditionName, unbox } from '@simulator/devices/boxes';
import { type ModelName, models } from '@simulator/devices/models';
import { type Person, Walk, lastPage, openApp, switchOff } from '@/data/testing/walk';
import { afterAll, afterEach, expect, it, vi } from 'vitest';
import { choices, seedsToPlay } from '@simulator/choices';
import { holdTime, pass } from '@/data/testing/set-up';
import { identify, isa } from '@/models/device-models';
import type { DeviceModel } from '@/models/device-hierarchy';
import type { Flow } from '@/schema/onboarding';
import { pages } from '@/data/testing/pages';
import { products } from '@/models/onboarding';

/**
 * Hoisted, so that the simulator is started before the app's modules load. The static imports
 * aren't ready at that point, hence the dynamic one.
 */
const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startBesideApp());
afterAll(() => simulator.close());
afterEach(() => vi.useRealTimers());

vi.mock('@/lib/navigation', async () => (await import('@/data/testing/pages')).navigation);

function boxOf(model: DeviceModel): ModelName {
  // The first match in key order wins, and it may be a more specific model than the one asked for.
  // As "bought" is built while the module loads, a missing box stops the file before any test
  // runs.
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
/**
 * Listing "new" twice gives it two of the five places to pick from.
 */
const states: readonly ConditionName[] = ['new', 'new', 'second-hand', 'of-others', 'in-use'];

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
  // Read before going back, since that changes the top page.
  const [name] = pages.top();
  if (pages.goBack() && name === 'onboarding.core') app.endPass();
}

const disturbedFor = 90;
/**
 * Steps 0 to 89 can be disturbed, which leaves up to 510 for finishing.
 */
const longest = 600;

/** Somebody sets up what they have bought. What is left in the account and of their way, unless all went well. */
async function walk(seed: number): Promise<readonly string[]> {
  const { below, pick } = choices(seed);
  simulator.reset();
  const [flow, ...boxes] = pick(bought);
  const state = pick(states);
  // This has to come before the unboxing: only devices that were there already go out of reach,
  // and they stay so, as nothing keeps what would undo it.
  for (const { mac } of simulator.devices) simulator.faults.add({ device: mac, fault: 'outOfReach' });
  const devices = boxes.map(model => unbox(simulator, model, state));
  const walker = new Walk(flow, devices);
  walker.note(`${flow}, ${state}`);
  const heals: (() => void)[] = [];
  let app = await openApp(simulator);

  for (let step = 0; step < longest; step += 1) {
    const person = walker.look(app);
    const [name] = pages.top();
    if (name === lastPage) break;
    // No disturbance starts from this step on, so the list is complete by now.
    if (step === disturbedFor) for (const heal of heals) heal();
    if (step < disturbedFor && below(5) === 0) {
      // Another phone isn't in the table because it has to replace the local "app".
      const what = pick([...Object.keys(disturbances), 'takes another phone']);
      walker.note(`${name}: ${what}`);
      if (what === 'takes another phone') {
        await switchOff(app);
        app = await openApp(simulator);
      }
      const heal = disturbances[what]?.(person, pick);
      if (typeof heal === 'function') heals.push(heal as () => void);
    } else walker.press(person, () => below(4) === 0);
    await pass(simulator, 1);
  }
  const isDone = pages.top()[0] === lastPage;
  const records = simulator.tables.devices.all.filter(({ user_id }) => user_id === 'new');
  // The last page alone isn't enough: each device also needs a record under the new user, with a
  // name that isn't empty, and a network key.
  const isRight =
    isDone &&
    devices.every(({ mac, state: { network_key } }) =>
      records.some(one => one.mac_address === mac && (one.name ?? '') !== '' && network_key !== undefined),
    );
  await switchOff(app);
  return isRight ? [] : [...walker.log, ...records.map(({ mac_address, name }) => `${mac_address} ${name}`)];
}

it.each(seedsToPlay(3))(
  'whatever comes between, people set up what they have bought (SEED=%i)',
  async seed => {
    vi.spyOn(console, 'log').mockReturnValue();
    holdTime();
    expect(await walk(seed)).toEqual([]);
  },
);
