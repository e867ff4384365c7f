/*
 * Runs the real set-up code of the app against a simulated cloud and simulated timers, to find out
 * what becomes of a garden that is already recorded when its timer is set up once more. A test
 * puts a row and a timer in place, goes through choose and usually nextStep, and then compares the
 * row in the cloud with what the timer itself holds. Whose row it is decides the outcome: the
 * signed-in person has the user id "new", the stranger is "neighbour". Faults added to the
 * simulator break off a take-over at a chosen request, and endPass with whenRemoved plays people
 * who leave in between.
 */
import { afterAll, afterEach, beforeEach, expect, it, vi } from 'vitest';
import { choose, holdTime, runUntil } from '@/data/testing/set-up';
import { nextStep, setSteps } from './runner';
import { noteUsable, whenRemoved } from '@/data/onboarding/half-made';
import { read, write } from '@/db/core';
import { resetByHand, unbox } from '@simulator/devices/boxes';
import type { Flow } from '@/schema/onboarding';
import type { ModelName } from '@simulator/devices/models';
import type { SimulatedDevice } from '@simulator/devices/device';
import { acceptRestrictions } from './smart-setup/step';
import { disconnect } from '@/lib/ble/core';
import { endPass } from './pass';
import { getBridgedMeshes } from '@/data/networking/meshes';
import { joinHub } from './network/hub';
import { navigate } from '@/lib/navigation';
import { networkConnect } from './network/network-connect';
import { saveAddress } from './device-location';
import { saveCurrentDevice } from './save-device';
import { setLocale } from '@/locales/core';
import { startApp } from '@/data/testing/app';

/**
 * Hoisted above the static imports, so that the simulator is running before any module of the app
 * is loaded. That is also why it is imported dynamically here.
 */
const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

vi.mock('@/lib/navigation');

const goneOn = vi.fn(() => {});

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  vi.clearAllMocks();
  simulator.reset();
  await startApp(simulator, 'new@tavlo.test');
  write('system.os', 'android');
  setLocale('en_US');
  // Only the network step does real work. The second one gives the pass somewhere to go without
  // opening a screen, so it adds nothing to the navigate calls that setUp counts.
  setSteps([networkConnect, { id: 'device-name', start: goneOn }]);
});
afterEach(() => {
  // Has to come before endPass: a device that isn't noted as usable may be removed when its pass
  // ends, which other tests bring about on purpose and wait for with whenRemoved.
  noteUsable(read('onboarding.current-device'));
  endPass();
});

/**
 * Looks the row up anew at each call, and by address rather than id, because a take-over can
 * delete the row and create another one for the same timer.
 */
const recordOf = ({ mac }: SimulatedDevice) =>
  simulator.tables.devices.all.find(({ mac_address }) => mac_address === mac);

/** What somebody has set on the timer before. */
const garden = {
  name: 'Old garden',
  created_at: '2024-05-01T00:00:00Z',
  location: { type: 'Point', coordinates: [13.4, 52.5] },
  zones: [{ station: 1, name: 'Roses', smart_watering_enabled: true }],
  restricted_frequency: { type: 'days', days: [1] },
  status: { run_mode: 'off' },
} as const;

/** A timer that was off when somebody reset it. Its owner had a plan for it. */
function used(user_id: string, model: ModelName = 'rk42'): SimulatedDevice {
  const device = unbox(simulator, model, 'second-hand');
  // The creation date of the garden lies long before any question of this phone, so isLeftOver can
  // take the row for the last owner's. Its name keeps isBare from deciding that instead.
  const { id } = simulator.tables.devices.merge(recordOf(device)?.id ?? '', { ...garden, user_id });
  device.note({ run_mode: 'off' });
  simulator.tables.sprinkler_timer_programs.put({
    id: 'old_plan',
    device_id: id,
    program: 'a',
    enabled: true,
    frequency: { type: 'days', days: [1] },
    start_times: ['06:00'],
    run_times: [{ station: 1, run_time: 10 }],
    // The cloud leaves it to the phone to bring that to the timer.
    updated_via: 'ble',
  });
  return device;
}

/**
 * Choosing the device already includes the take-over, so a test of its failure awaits choose
 * alone. The step is not awaited, as the simulator has to run on beside it until a screen opens.
 * Calls of navigate add up within a test, which is why the one with the hub clears them before its
 * second set-up.
 */
async function setUp(device: SimulatedDevice, flow: Flow = 'onboarding/rk42-flow'): Promise<void> {
  await choose(flow, device);
  void nextStep();
  await runUntil(simulator, () => vi.mocked(navigate).mock.calls.length > 0);
}

it('waters by nothing that its last owner had planned or set', async () => {
  const device = used('neighbour');
  await setUp(device);
  expect(recordOf(device)).toMatchObject({ user_id: 'new', num_stations: 6, status: { run_mode: 'auto' } });
  for (const name of ['name', 'location', 'zones', 'restricted_frequency'] as const)
    expect(recordOf(device)?.[name]).toBeUndefined();
  // The plan has to be gone in both places: a program left in the cloud could still be brought to
  // the timer later.
  expect([simulator.tables.sprinkler_timer_programs.find('old_plan'), device.state.programs]).toEqual([
    undefined,
    {},
  ]);
  expect(device.state.status.run_mode).toBe('auto');
});

it('keeps its garden when somebody with whom it was shared sets it up again', async () => {
  const device = used('neighbour');
  const { id = '' } = recordOf(device) ?? {};
  const abilities = { control_device: true, manage_users: true };
  // The authorization lets the person see a row that isn't theirs, so findRecord answers "shared".
  // attemptTakeover then notes no time under askedFor and returns "anew?" as false, and the garden
  // stays.
  simulator.tables.device_authorizations.put({ id: 'partner', device_id: id, user_id: 'new', abilities });
  await setUp(device);
  expect(recordOf(device)).toMatchObject({ id, user_id: 'new', name: 'Old garden', zones: garden.zones });
  expect(device.state.programs).toMatchObject({ a: { start_times: ['06:00'] } });
  // They look back, and choose it once more.
  await setUp(device);
  // The row is their own by now. Since no time was noted, isLeftOver compares its creation in 2024
  // with 0, finds it later, and keeps it.
  expect(recordOf(device)).toMatchObject({ id, name: 'Old garden' });
});

it('stays with whoever has set it up between the search and a late "Yes, this is mine"', async () => {
  const device = unbox(simulator, 'rk42', 'of-others');
  const late = choose('onboarding/rk42-flow', device);
  await expect(late).rejects.toMatchObject({ wording: { text: expect.stringMatching(/^Someone else has/) } });
  expect(recordOf(device)).toMatchObject({ user_id: 'neighbour' });

  simulator.faults.add({ device: device.mac, fault: 'outOfReach' });
  holdTime();
  // The expectation is attached before time runs on, or the rejection would come while nobody
  // handles it and fail the run.
  const unheard = expect(choose('onboarding/rk42-flow', device)).rejects.toMatchObject({ wording: {} });
  await runUntil(simulator, () => false, 30);
  await unheard;
  expect(recordOf(device)).toMatchObject({ user_id: 'neighbour' });
});

it.each([
  ['waters by nothing of its last owner, though an earlier set-up broke off after the take-over', false],
  ['keeps what people have planned on another phone since a take-over that broke off', true],
])('%s', async (_what, isSetUpSince) => {
  const device = used('neighbour');
  // The transfer itself gets through, but removeOld can neither empty nor delete the row. What
  // remains belongs to the new person and still carries the old garden.
  const heals = (['PUT', 'DELETE'] as const).map(method =>
    simulator.faults.add({ path: '/api/devices/*', method, fault: 'dropsConnection' }),
  );
  await expect(choose('onboarding/rk42-flow', device)).rejects.toThrow();
  expect(recordOf(device)).toMatchObject({ user_id: 'new', name: 'Old garden' });
  endPass();
  await whenRemoved();
  // Healed only after the removal at the end of the pass has been tried, so that this fails too
  // and the next set-up meets the leftover.
  for (const heal of heals) heal();
  if (isSetUpSince) {
    // A minute from now is later than the time noted under askedFor, so isSilentSince no longer
    // holds and the garden counts as set up since. In the other case the row was made in 2024, has
    // been silent, and is cleared away.
    const last_connected_at = new Date(Date.now() + 60_000).toISOString();
    simulator.tables.devices.merge(recordOf(device)?.id ?? '', { last_connected_at });
  }
  await setUp(device);
  expect(recordOf(device)?.name).toBe(isSetUpSince ? 'Old garden' : undefined);
  expect(Object.keys(device.state.programs)).toEqual(isSetUpSince ? ['a'] : []);
});

it('keeps its own garden after a reset, though people had once asked for it in vain', async () => {
  const timer = used('neighbour', 'dp41');
  simulator.faults.add({ path: '/api/device_transfers', fault: 'answers', status: 503, times: 1 });
  await expect(choose('onboarding/dp41-flow', timer)).rejects.toThrow();
  endPass();
  // Its last owner has taken it out of their account. Without a hub it never tells the cloud anything.
  simulator.tables.devices.remove(recordOf(timer)?.id ?? '');
  // The new row is created after the time of the failed question, so isLeftOver is false for it
  // even if that time is still noted.
  await setUp(timer, 'onboarding/dp41-flow');
  const { id } = await saveCurrentDevice({ name: 'Our garden', zones: [{ station: 1, name: 'Herbs' }] });
  noteUsable(read('onboarding.current-device'));
  endPass();
  await disconnect();
  resetByHand(timer);
  await choose('onboarding/dp41-flow', timer);
  expect(recordOf(timer)).toMatchObject({ id, name: 'Our garden' });
});

it('keeps a garden that another phone has finished after a take-over, also when its timer is reset', async () => {
  const timer = used('neighbour', 'dp41');
  const reach = globalThis.fetch;
  // Each request reaches the cloud first. From the moment the row has lost its name the answers
  // are thrown away, so the emptying has happened while the phone takes it for failed. A TypeError
  // is what fetch gives when the network breaks.
  const cloud = vi.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
    const answer = await reach(...request);
    const record = recordOf(timer);
    if (record !== undefined && record.name === undefined) throw new TypeError('The answer gets lost');
    return answer;
  });
  await expect(choose('onboarding/dp41-flow', timer)).rejects.toThrow();
  cloud.mockRestore();
  const { id = '' } = recordOf(timer) ?? {};
  endPass();
  await whenRemoved();
  // Without a hub it never tells the cloud anything.
  simulator.tables.devices.merge(id, { name: 'Our garden', zones: [{ station: 1, name: 'Herbs' }] });
  // Unlike the case with last_connected_at, nothing in the row tells that the timer has been in
  // touch, and yet it must be kept.
  await choose('onboarding/dp41-flow', timer);
  expect(recordOf(timer)).toMatchObject({ id, name: 'Our garden' });
});

it('leaves no garden of its last owner behind when people give up while the cloud still hands it over', async () => {
  const device = used('neighbour');
  simulator.faults.add({ path: '/api/device_transfers', fault: 'answersLate', ms: 1_000 });
  const begun = choose('onboarding/rk42-flow', device);
  // The row changes hands a second before the answer arrives, and the pass ends within that
  // second. attemptTakeover doesn't look at the signal after the transfer, so it still finds the
  // row that has to go.
  await vi.waitFor(() => expect(recordOf(device)?.user_id).toBe('new'), 15_000);
  endPass();
  // Whether the abandoned choice succeeds or fails doesn't matter, only that it is over before the
  // removal is awaited.
  await begun.catch(() => {});
  await whenRemoved();
  expect(recordOf(device)).toBeUndefined();
  expect(simulator.tables.sprinkler_timer_programs.find('old_plan')).toBeUndefined();
});

it.each([
  ['', () => {}],
  [
    ', though the first answer about it gets lost',
    () => simulator.faults.add({ path: '/api/sprinkler_timer_programs', fault: 'dropsConnection', times: 1 }),
  ],
])('gets all that its own owner had planned and set back, and waters%s', async (_what, befall) => {
  const device = used('new');
  befall();
  await setUp(device);
  expect(recordOf(device)).toMatchObject({ ...garden, status: { run_mode: 'auto' } });
  expect(device.state.programs).toMatchObject({ a: { start_times: ['06:00'] } });
  expect(device.state.status.run_mode).toBe('auto');
});

it('forgets what people take away, also while an earlier answer is late', async () => {
  const device = used('new');
  const { weather_station_id: before } = recordOf(device) ?? {};
  await setUp(device);
  // Without restrictions in the answers acceptRestrictions writes null, which has to replace the
  // days that the garden came with.
  write('onboarding.step-state.smart-setup', {});
  const late = saveCurrentDevice({ notes: 'By the shed' });
  // One turn of the event loop lets the save begin with the old restrictions. Its late answer must
  // not bring them back over the change that follows.
  await new Promise(resolve => void setImmediate(resolve));
  acceptRestrictions();
  await late;
  await saveAddress({ country: 'US', postal_code: '93101' });
  expect(recordOf(device)).toMatchObject({ restricted_frequency: null, location: null });
  expect(recordOf(device)?.weather_station_id).not.toBe(before);
});

it('gets its programs back through a hub, too', async () => {
  await setUp(unbox(simulator, 'tl1'), 'onboarding/tl1-flow');
  await nextStep('network-connect');
  vi.mocked(navigate).mockClear();
  const timer = used('new', 'dp41');
  await setUp(timer, 'onboarding/dp41-flow');
  void joinHub(getBridgedMeshes()[0]!);
  // The first call came from setUp of the timer, so only a second one tells that joining the hub
  // has led on.
  await runUntil(simulator, () => vi.mocked(navigate).mock.calls.length > 1);
  expect(timer.state.programs).toMatchObject({ a: { start_times: ['06:00'] } });
});

it('stays its owner’s when the cloud could not be reached at first', async () => {
  const timer = unbox(simulator, 'rk42');
  simulator.faults.add({ path: '/api/devices', method: 'POST', fault: 'dropsConnection', times: 1 });
  await expect(choose('onboarding/rk42-flow', timer)).rejects.toThrow();
  await setUp(timer);
  // Taken once the second attempt has made a row; the third must find that one instead of creating
  // another.
  const id = recordOf(timer)?.id;
  noteUsable(read('onboarding.current-device'));
  await setUp(timer);
  expect(recordOf(timer)?.id).toBe(id);
});
