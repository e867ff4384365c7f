/*
 * Plays out what becomes of a timer whose set-up was broken off, given up or taken over by another
 * phone. Each phone is a separate load of the app's modules with its own state, while the
 * simulator holds the cloud's tables and the timers that they all share. A test brings phones to a
 * certain point, lets one leave, fail or come back, and then compares the cloud's record with the
 * key inside the timer. The two have to agree, or the timer could not be opened with what the
 * cloud knows.
 */
import type * as setUp from '@/data/testing/set-up';
import { afterAll, afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { SimulatedDevice } from '@simulator/devices/device';
import { unbox } from '@simulator/devices/boxes';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

vi.mock('@/lib/navigation');

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
});

type App = typeof setUp;

/** Another phone of the same person, or the same one with the app installed anew. */
async function openApp(): Promise<App> {
  // Without this the import below would return the modules already loaded, and two phones in one
  // test would share one store and one pass.
  vi.resetModules();
  const app = await import('@/data/testing/set-up');
  await app.startApp(simulator, 'new@tavlo.test');
  app.write('system.os', 'android');
  app.setLocale('en_US');
  app.setSteps([app.networkConnect, { id: 'device-name', start: () => {} }]);
  phones.push(app);
  return app;
}

const phones: App[] = [];
// Taking the phones out with splice leaves the list empty for the next test.
afterEach(async () => {
  // A phone that has lost its link looks for the same timer in the next test.
  for (const app of phones.splice(0)) {
    app.endPass();
    await app.disconnect();
  }
});

const recordOf = ({ mac }: SimulatedDevice) =>
  simulator.tables.devices.all.find(({ mac_address }) => mac_address === mac);

/** People have their timer beside them, and come as far as the list of Wi-Fi networks. */
async function begin(app: App, timer: SimulatedDevice): Promise<void> {
  await app.choose('onboarding/rk42-flow', timer);
  // Choosing the timer may have navigated already; from here on a call can only come from the step
  // started next.
  vi.mocked(app.navigate).mockClear();
  // Not awaited, because runUntil has to carry the simulator on while the step is at work.
  void app.nextStep();
  await app.runUntil(simulator, () => vi.mocked(app.navigate).mock.calls.length > 0);
  expect(app.navigate).toHaveBeenCalledWith('onboarding.network-connect.wifi-ap-list');
}

it('can be used on all phones once another one has gone on with it, and stays, whoever gives up here', async () => {
  const timer = unbox(simulator, 'rk42');
  const first = await openApp();
  await begin(first, timer);
  await first.disconnect();

  const second = await openApp();
  await begin(second, timer);
  await second.nextStep('network-connect');
  await second.saveCurrentDevice({ name: 'Front garden', zones: [{ station: 1 }] });
  await first.fetch('all-devices');
  expect(first.getDevice('sprinkler_timer')).toMatchObject({ name: 'Front garden' });

  // Before it lets go of a timer, mayGo asks the cloud for the newest record; one that has a name
  // by now is kept, and no reset is sent.
  first.endPass();
  await new Promise(resolve => void setTimeout(resolve, 200));
  expect(recordOf(timer)).toMatchObject({ name: 'Front garden' });
  expect(timer.state.network_key).toBeDefined();
});

it('stays with the phone that sets it up, when somebody gives up who has only chosen it', async () => {
  const timer = unbox(simulator, 'rk42');
  await begin(await openApp(), timer);
  const other = await openApp();
  await other.choose('onboarding/rk42-flow', timer);
  other.endPass();
  // This resolves also when mayGo has decided to keep the timer, so the check below runs after the
  // decision and not before it.
  await other.whenRemoved();
  expect(recordOf(timer)).toMatchObject({ ble_network_key: timer.state.network_key });
});

it('is gone on with on both phones, though the second one has begun with a record of its own', async () => {
  const timer = unbox(simulator, 'rk42');
  const first = await openApp();
  await first.choose('onboarding/rk42-flow', timer);
  const second = await openApp();
  await second.choose('onboarding/rk42-flow', timer);
  await first.saveCurrentDevice({ name: 'Front garden' });
  expect(recordOf(timer)).toMatchObject({ name: 'Front garden' });
});

it('keeps the key by which another phone has set it up, when the first one tries once more', async () => {
  const timer = unbox(simulator, 'rk42');
  const first = await openApp();
  await first.choose('onboarding/rk42-flow', timer);
  const second = await openApp();
  await begin(second, timer);
  await second.saveCurrentDevice({ name: 'Front garden' });
  await second.disconnect();
  vi.mocked(first.navigate).mockClear();
  void first.nextStep();
  await first.runUntil(simulator, () => vi.mocked(first.navigate).mock.calls.length > 0);
  // The first phone's copy dates from before the name and the key, so going on with it must not
  // write either of them back.
  expect(recordOf(timer)).toMatchObject({ name: 'Front garden', ble_network_key: timer.state.network_key });
});

it('keeps that key also when the first phone has cancelled while the cloud took its own in', async () => {
  const timer = unbox(simulator, 'rk42');
  const first = await openApp();
  // Imported before the second phone opens, while the first one's modules are still the loaded
  // ones; later this would cancel an attempt of the second phone.
  const { cancelAttempt } = await import('@/data/networking/attempt');
  await first.choose('onboarding/rk42-flow', timer);
  const second = await openApp();
  await begin(second, timer);
  await second.saveCurrentDevice({ name: 'Front garden' });
  await second.disconnect();
  // The late answers leave a gap between the first phone noting a key of its own and the cloud
  // replying, and the cancel has to fall into it.
  const heal = simulator.faults.add({ path: '/api/devices*', fault: 'answersLate', ms: 200 });
  void first.nextStep();
  const key = () => first.read('onboarding.current-device.ble_network_key');
  await vi.waitFor(() => expect(key()).toBeDefined(), 5_000);
  cancelAttempt();
  // The key noted at first has to give way to the one in the timer, although the attempt was
  // cancelled.
  await vi.waitFor(() => expect(key()).toBe(timer.state.network_key), 5_000);
  heal();
  vi.mocked(first.navigate).mockClear();
  void first.nextStep();
  await first.runUntil(simulator, () => vi.mocked(first.navigate).mock.calls.length > 0);
  expect(recordOf(timer)).toMatchObject({ name: 'Front garden', ble_network_key: timer.state.network_key });
});

it('stays in the group in which another phone has set it up, when the first one goes on', async () => {
  const timer = unbox(simulator, 'dp41');
  const first = await openApp();
  await first.choose('onboarding/dp41-flow', timer);
  const second = await openApp();
  await second.choose('onboarding/dp41-flow', timer);
  // The second phone goes first, so that a group exists by the time the first one takes its turn
  // with an older copy of the record.
  for (const app of [second, first]) {
    const goneOn = vi.fn();
    app.setSteps([app.networkConnect, { id: 'device-name', start: goneOn }]);
    void app.nextStep();
    await app.runUntil(simulator, () => goneOn.mock.calls.length > 0);
    await app.saveCurrentDevice({ name: 'Front garden' });
    await app.disconnect();
    const group = simulator.tables.meshes.find(recordOf(timer)?.mesh_id ?? '');
    // Checked after each turn: a new group made by the first phone, with another key, would fail
    // here in the second round.
    expect(group).toMatchObject({ ble_network_key: timer.state.network_key });
  }
});

it('leaves nothing of the set-up behind on the phone when people give up while the cloud takes its key in', async () => {
  const timer = unbox(simulator, 'rk42');
  const app = await openApp();
  await app.choose('onboarding/rk42-flow', timer);
  simulator.faults.add({ path: '/api/devices/*', method: 'PUT', fault: 'answersLate', ms: 300 });
  void app.nextStep();
  // The table has the key before the late answer is back, so people give up while the phone still
  // waits for it.
  await vi.waitFor(() => expect(recordOf(timer)?.ble_network_key).toBeDefined(), 5_000);
  app.endPass();
  // Longer than the delay of 300 ms, so the answer has come in and had its chance to write to the
  // ended set-up.
  await new Promise(resolve => void setTimeout(resolve, 500));
  expect(app.read('onboarding')).toBeUndefined();
});

it('keeps its key for whoever goes on with it, when people give up while the cloud gives no answer', async () => {
  const timer = unbox(simulator, 'rk42');
  const first = await openApp();
  await begin(first, timer);
  const { network_key } = timer.state;
  // With no answer from the cloud mayGo yields false before it sends a reset, so the timer keeps
  // its key and the record stays.
  const heal = simulator.faults.add({ path: '/api/*', fault: 'dropsConnection' });
  first.endPass();
  await first.whenRemoved();
  heal();
  await first.disconnect();
  const second = await openApp();
  await begin(second, timer);
  await second.nextStep('network-connect');
  // The first phone comes back to a timer that it had given up; it must not catch up on the reset
  // or the removal now.
  first.startDeviceSession();
  await first.connect();
  await first.whenRemoved();
  expect(recordOf(timer)).toBeDefined();
  expect(timer.state).toMatchObject({ network_key });
});

it('is gone on with after the end of the app, without a reset', async () => {
  const timer = unbox(simulator, 'rk42');
  const ended = await openApp();
  await begin(ended, timer);
  // The pass is not ended here, since an app that is closed has no chance to take anything back.
  await ended.disconnect();
  const key = timer.state.network_key;
  const app = await openApp();
  await app.fetch('all-devices');
  const heard = {
    'ble-id': timer.mac,
    mac_address: timer.mac,
    'device-model': 'device-model/rk42',
    provisioned: true,
  } as const;
  // A provisioned device would otherwise be in use, but its unfinished record makes it free, and
  // it is not taken for one that people own already.
  expect([app.isFree(heard), app.ownRecordOf(heard)]).toEqual([true, undefined]);
  await begin(app, timer);
  expect(timer.state.network_key).toBe(key);
});

it('waters by nothing that a last owner had planned, though the app ended right after the take-over', async () => {
  const timer = unbox(simulator, 'rk42', 'second-hand');
  const { id = '' } = recordOf(timer) ?? {};
  const program = { id: 'old_plan', device_id: id, program: 'a', enabled: true };
  simulator.tables.sprinkler_timer_programs.put(program);
  // Lets the take-over through but breaks the deletion, so the timer belongs to the new account
  // while the old program is still there.
  const heal = simulator.faults.add({ path: '/api/devices/*', method: 'DELETE', fault: 'dropsConnection' });
  const ended = await openApp();
  await expect(ended.choose('onboarding/rk42-flow', timer)).rejects.toThrow();
  expect(recordOf(timer)).toMatchObject({ user_id: 'new' });
  await ended.disconnect();
  heal();
  // The next app finds the timer in its own account already and still has to clear away what the
  // last owner left.
  await begin(await openApp(), timer);
  expect(recordOf(timer)?.name).toBeUndefined();
  expect(simulator.tables.sprinkler_timer_programs.find('old_plan')).toBeUndefined();
});
