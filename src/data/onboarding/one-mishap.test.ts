import { type App, Walk, lastPage, openApp, switchOff } from '@/data/testing/walk';
import { afterAll, afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { choices, seedsToPlay } from '@simulator/choices';
import { holdTime, pass } from '@/data/testing/set-up';
import { resetByHand, unbox } from '@simulator/devices/boxes';
import type { Flow } from '@/schema/onboarding';
import type { ModelName } from '@simulator/devices/models';
import type { SimulatedDevice } from '@simulator/devices/device';
import { pages } from '@/data/testing/pages';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startBesideApp());
afterAll(() => simulator.close());

vi.mock('@/lib/navigation', async () => (await import('@/data/testing/pages')).navigation);

/** What can go wrong in a set-up: something gets lost once, lasts until people read of it, or they leave the page. */
const kinds = ['answer', 'report', 'command', 'link', 'no network', 'silent device', 'page'] as const;
type Kind = (typeof kinds)[number];

interface Mishap {
  readonly kind: Kind;
  /** Each could come so many times; this is the one that does. */
  readonly at: number;
}

let mishap: Mishap | undefined;
const counts = new Map<Kind, number>();
/** What has come to last. */
let lasting: Kind | undefined;

function isNow(kind: Kind): boolean {
  const at = (counts.get(kind) ?? 0) + 1;
  counts.set(kind, at);
  return mishap?.kind === kind && mishap.at === at;
}

function lasts(kind: 'no network' | 'silent device'): boolean {
  if (isNow(kind)) lasting = kind;
  return lasting === kind;
}

const reach = globalThis.fetch;

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
    const lost = new TypeError('Network request failed');
    if (lasts('no network')) throw lost;
    const isLost = isNow('answer');
    const answer = await reach(...request);
    if (isLost) throw lost;
    return answer;
  });
  holdTime();
});
afterEach(() => vi.useRealTimers());

/** From now on the mishap can happen, to this device. */
function beginMishaps(device: SimulatedDevice, next?: Mishap): void {
  const [say, hear] = [device.say.bind(device), device.hear.bind(device)];
  device.say = event => isNow('report') || say(event);
  device.hear = (command, link) => {
    if (isNow('link')) link.drop();
    else if (!isNow('command') && !lasts('silent device')) hear(command, link);
  };
  counts.clear();
  mishap = next;
}

const mishapsEndAfter = 300;

/** Sets the device up. Whoever reads that something went wrong tries again. */
async function setUp(app: App, flow: Flow, device: SimulatedDevice): Promise<Walk> {
  const walk = new Walk(flow, [device]);
  let last: string | undefined;
  pages.startOver('onboarding.core');
  for (let looks = 0; looks < 400 && pages.top()[0] !== lastPage; looks += 1) {
    const person = walk.look(app);
    const [name] = pages.top();
    if (name !== last && isNow('page')) break;
    last = name;
    // Not every phone joins a timer's own Wi-Fi by itself.
    if (name === 'onboarding.device-id.wifi-pairing') simulator.ownWifi.join(device);
    const isTold = app.read(app.attemptPath)?.trouble ?? app.read(app.interstepModalPath)?.error;
    if (isTold !== undefined || looks === mishapsEndAfter) lasting = undefined;
    walk.press(person);
    await pass(simulator, 1);
  }
  lasting = undefined;
  app.endPass();
  return walk;
}

const recordOf = ({ mac }: SimulatedDevice) =>
  simulator.tables.devices.all.find(({ mac_address }) => mac_address === mac);

interface Bought {
  readonly model: ModelName;
  readonly flow: Flow;
  /** There is a hub for it. */
  readonly hasHub?: true;
}

/** A phone beside a new device, and perhaps its hub. */
async function begin({ model, hasHub }: Bought): Promise<readonly [App, SimulatedDevice]> {
  simulator.reset();
  simulator.faults.add({ phone: true, fault: 'joinsNoWifi' });
  for (const { mac } of simulator.devices) simulator.faults.add({ device: mac, fault: 'outOfReach' });
  const app = await openApp(simulator);
  mishap = undefined;
  if (hasHub) await setUp(app, 'onboarding/tl1-flow', unbox(simulator, 'tl1'));
  return [app, unbox(simulator, model)];
}

/** What went wrong, with what people did and read. */
type Play = (bought: Bought, mishap?: Mishap) => Promise<readonly string[]>;

const plan = {
  program: 'a',
  enabled: true,
  frequency: { type: 'days', days: [1] },
  start_times: ['06:00'],
  run_times: [{ station: 1, run_time: 10 }],
  // The cloud leaves it to the phone to bring that to the timer.
  updated_via: 'ble',
} as const;

/** People go to their timer later on. If the app asks whether they have reset it, they say so. */
async function link(app: App, timer: SimulatedDevice): Promise<void> {
  const device = app.read(['records', 'devices', recordOf(timer)?.id ?? '']);
  if (device === undefined) return;
  for (const isAskedAgain of [false, true]) {
    if (isAskedAgain) app.confirmReset(device);
    let outcome: boolean | undefined;
    void app.setBleSocket(device, { isAskedFor: true }).then(
      () => (outcome = true),
      () => (outcome = false),
    );
    await pass(simulator, 120, () => outcome !== undefined);
    if (outcome === true) return;
  }
}

/** People have reset their own timer, which waters by a plan, and set it up again. */
const setUpAgain: Play = async (bought, next) => {
  const [app, timer] = await begin(bought);
  await setUp(app, bought.flow, timer);
  const { id = '' } = recordOf(timer) ?? {};
  simulator.tables.sprinkler_timer_programs.put({ id: 'plan', device_id: id, ...plan });
  await app.fetch('sprinkler_timer_programs', id);
  app.write('common.active-device-id', id);
  app.noteInStep(id, [plan]);
  app.startDeviceSession();
  await app.disconnect();
  // Android looks around only so often: that was weeks ago.
  app.write('sockets.ble.scans', undefined);
  resetByHand(timer);

  beginMishaps(timer, next);
  const { log } = await setUp(app, bought.flow, timer);
  const isWatering = () => timer.state.programs.a?.enabled === true;
  const wrong: string[] = [];
  if (pages.top()[0] !== lastPage && next?.kind !== 'page') wrong.push('The set-up has no end');
  if (pages.top()[0] === lastPage && !isWatering()) wrong.push('All is well, but for the plan');
  if (bought.model !== 'rk41g1') await link(app, timer);
  await pass(simulator, 20);
  // One that is offline looks so.
  if (!isWatering() && recordOf(timer)?.is_connected !== false) wrong.push('The plan never comes');
  if (simulator.tables.sprinkler_timer_programs.find('plan')?.enabled !== true)
    wrong.push('The plan is off for everybody');
  await app.stopDeviceSession();
  await switchOff(app);
  return wrong.length === 0 ? [] : [...wrong, ...log];
};

/** A new flood sensor joins its hub, by which alone it can warn people. */
const joinHub: Play = async (bought, next) => {
  const [app, sensor] = await begin(bought);
  beginMishaps(sensor, next);
  const { log } = await setUp(app, bought.flow, sensor);
  await pass(simulator, 20);
  const isHeard = recordOf(sensor)?.is_connected === true;
  const isDone = pages.top()[0] === lastPage;
  await switchOff(app);
  return isDone && isHeard ? [] : [`It is ${isHeard ? 'heard' : 'mute'}`, ...log];
};

const [first = 0] = seedsToPlay(1);
// `WHOLE=1` plays each mishap there can be.
const isWhole = process.env.WHOLE !== undefined;
const { below, pick } = choices(first);

async function play(run: Play, bought: Bought, possible: readonly Kind[]): Promise<void> {
  expect(await run(bought)).toEqual([]);
  const all = possible.flatMap(kind =>
    Array.from({ length: counts.get(kind) ?? 0 }, (_, index): Mishap => ({ kind, at: index + 1 })),
  );
  for (const one of isWhole ? all : [pick(all)]) {
    expect.soft(await run(bought, one), `${one.kind} ${one.at}`).toEqual([]);
  }
}

const patienceMs = 1_200_000;

describe(`whatever goes wrong once (SEED=${first})`, () => {
  const timers: readonly Bought[] = [
    { model: 'rk42', flow: 'onboarding/rk42-flow' },
    { model: 'rk40', flow: 'onboarding/rk40-flow' },
    { model: 'rk41', flow: 'onboarding/rk41-flow' },
    { model: 'rk41g1', flow: 'onboarding/rk41-flow' },
    { model: 'dp41', flow: 'onboarding/dp41-flow' },
    { model: 'dp41', flow: 'onboarding/dp41-flow', hasHub: true },
    { model: 'dp41g2', flow: 'onboarding/dp41g2-flow' },
    { model: 'dp41g2', flow: 'onboarding/dp41g2-flow', hasHub: true },
    { model: 'dp52', flow: 'onboarding/dp5x-flow' },
    { model: 'dp52', flow: 'onboarding/dp5x-flow', hasHub: true },
    { model: 'jnv', flow: 'onboarding/jnv-flow' },
    { model: 'pdg', flow: 'onboarding/pdg-flow' },
  ];
  const from = below(timers.length);
  const some = isWhole ? timers : [0, 1, 2].map(more => timers[(from + more) % timers.length]!);

  it.each(some)(
    'a $model that was reset and set up again waters as planned',
    // Through the cloud nobody can tell a timer that hears nothing from one that never answers.
    own =>
      play(setUpAgain, own, own.model === 'rk41g1' ? kinds.filter(kind => kind !== 'silent device') : kinds),
    patienceMs,
  );

  it(
    'a flood sensor joins its hub',
    () =>
      play(joinHub, { model: 'wd1', flow: 'onboarding/flood-sensor-flow', hasHub: true }, [
        'answer',
        'report',
        'command',
        'link',
        'no network',
        'silent device',
      ]),
    patienceMs,
  );
});
