/*
 * Launches the app against a simulated cloud with simulated devices, and checks what people see at
 * each moment, which requests go out and what is kept. Before each test the demo person is signed
 * in, the front garden is the last device used, and the list of requests is empty. A test then
 * changes the simulator's tables or adds faults, reopens the app where stored data matters, and
 * launches it through appLaunchSetup, or through launchNearby to go on without waiting for the
 * cloud.
 */
import { afterAll, afterEach, beforeEach, expect, it, vi } from 'vitest';
import { appLaunchSetup, launchNearby, nearbyDevices } from '@/data/app-launch';
import {
  clear,
  read,
  readActiveDeviceId,
  readDevice,
  readMmkv,
  watch,
  write,
  writeAuthorizationToDbAndMmkv,
  writeDeviceLastAccessToDbAndMmkv,
  writeMmkv,
} from '@/db/core';
import { fetchSprinklerTimerData, setBleSocket, stopDeviceSession } from '@/data/active-device';
import { isBleConnected, isCloudConnected } from '@/data/device';
import { restartApp, startApp } from '@/data/testing/app';
import { addClients } from '@simulator/seed/clients';
import { decideOnFailedSave } from '@/data/form';
import { deviceDetailForm } from '@/data/device-form';
import { fetch } from '@/data/fetch';
import { isConnected } from '@/lib/websocket/core';
import { mayControl } from '@/data/device/access';
import { onAppStateChange } from '@/data/app-state';

/**
 * Hoisted code runs before the static imports, so the simulator is up by the time the app's
 * modules load. That is also why it has to be imported dynamically.
 */
const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

vi.mock('@/lib/navigation');

const front = 'front_garden';
const isLoading = () => read('common.session.loading') === true;
/**
 * API paths lose their prefix, as in "devices/front_garden", while those of the status page keep
 * their leading slash.
 */
const asked = () => simulator.requests.map(({ path }) => path.replace('/api/', ''));
/** So many devices that those of the demo garden lie on the last of many pages. */
function fillPages(): void {
  // The launch asks for 20 devices a page, so 280 others fill fourteen pages, and the demo garden,
  // put back last, comes after them.
  const { devices } = simulator.tables;
  const demo = devices.all;
  devices.removeWhere(() => true);
  for (let number = 1; number <= 280; number += 1) {
    const id = `other_${number}`;
    devices.put({
      id,
      type: 'sprinkler_timer',
      name: `Other ${number}`,
      user_id: 'demo',
      is_connected: true,
    });
  }
  for (const device of demo) devices.put(device);
}

/**
 * Returns the function that lifts the fault again.
 */
const noNetwork = () => simulator.faults.add({ path: '*', fault: 'dropsConnection' });

/** Opens the app again, in which the person worked with that device last. */
async function reopen(activeDevice = front): Promise<void> {
  // The id has to be in storage before the restart, and the requests are emptied after it, so that
  // asked() lists only what the launch itself sends.
  writeMmkv('common', 'active-device-id', activeDevice);
  await restartApp();
  simulator.requests = [];
}

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  await startApp(simulator);
  await reopen();
});
afterEach(async () => {
  // Real timers come back first, since ending the session could otherwise wait on a clock that
  // stands still.
  vi.useRealTimers();
  await stopDeviceSession();
});

it('links to a timer that only Bluetooth reaches before all the rest has loaded', async () => {
  const id = 'greenhouse';
  // Without the topic on the timer and the bridge on its mesh, no hub leads to it, and Bluetooth
  // is the only way left.
  const { device_gateway_topic: _hub, ...timer } = simulator.tables.devices.find(id)!;
  simulator.tables.devices.put(timer);
  simulator.tables.meshes.merge('garden_mesh', { bridge_device_id: null });
  await reopen(id);
  // The person's own data takes a minute, so a link within ten seconds can't have waited for it.
  simulator.faults.add({ path: '/api/users/*', fault: 'answersLate', ms: 60_000 });
  const launched = appLaunchSetup();
  await vi.waitFor(() => expect(isBleConnected(readDevice(id))).toBe(true), 10_000);
  // Signing out ends the launch, which would otherwise sit out the late answer.
  clear('common.session');
  await launched;
});

it('takes no link away that people ask for while the app still gets ready', async () => {
  let linked: Promise<void> | undefined;
  const stop = watch('common.session.loading', () => {
    // The watcher may run more than once, but the assignment starts a single link, at the first
    // change of the loading state.
    linked ??= setBleSocket(readDevice(front), { isAskedFor: true });
  });
  await appLaunchSetup();
  stop();
  await linked;
  expect(isBleConnected(readDevice(front))).toBe(true);
  // The cloud tells of all the others.
  expect(isConnected()).toBe(true);
});

it('shows the login at once, also without a network', async () => {
  // This session has no user, so there is nobody to load anything for.
  write('common.session', { loading: true });
  noNetwork();
  const launched = appLaunchSetup();
  // Checked before anything is awaited: the login has to show within the call itself, not after a
  // failed request.
  expect(isLoading()).toBe(false);
  await launched;
  await vi.waitFor(() => expect(asked()).toEqual(['/status/system-status.json']));
});

it('shows home as soon as it has what home needs, and gets the rest ready behind it', async () => {
  let first: readonly string[] = [];
  const stop = watch('common.session.loading', () => {
    // Takes down the requests sent up to the moment when the loading state changes, which is all
    // that home had to wait for.
    first = asked();
    expect(read(['records', 'devices', front, 'name'])).toBe('Front garden');
    expect(Object.keys(read('records.sprinkler_timer_programs', {}))).not.toEqual([]);
  });
  await appLaunchSetup();
  stop();
  // The requests may go out in any order, so they are sorted, and the status check isn't counted
  // among what home needs.
  expect(first.filter(path => !path.startsWith('/status')).toSorted()).toEqual([
    'devices/front_garden',
    'devices?page=1&per-page=20',
    'sprinkler_timer_programs?device_id=front_garden',
  ]);

  expect(read('records.user.email')).toBe('demo@tavlo.test');
  expect(read('sockets.active-device.socket-type')).toBe('websocket');
  const all = asked();
  // Keeps each path that has already occurred earlier in the list, so an empty result means that
  // nothing was fetched twice.
  expect(all.filter((path, position) => all.indexOf(path) !== position)).toEqual([]);
});

it('saves the winter break that people have set without a network, though the app was closed since', async () => {
  await fetch('device', front);
  deviceDetailForm.open(readDevice(front));
  const off = { at: '2999-10-31T00:00:00.000Z', repeat_every_year: true };
  write('forms.device-detail.data.scheduled_modes', { off });
  const heal = noNetwork();
  const saved = deviceDetailForm.save();
  // The save has to have failed visibly before the network returns, or it would simply succeed and
  // test nothing.
  await vi.waitUntil(() => read('common.modal-stack', []).includes('save-failed'), 20_000);
  decideOnFailedSave(false);
  await saved;
  heal();
  // With the form gone and the app restarted, the change can only come from what the phone has
  // stored.
  clear('forms');
  await reopen();
  await appLaunchSetup();
  // Looks into the cloud's own table, because the app's records could show the change without it
  // ever being sent.
  const isSaved = () => simulator.tables.devices.find(front)?.scheduled_modes?.off?.at === off.at;
  await vi.waitUntil(isSaved, 20_000);
});

it('brings the ten devices up to date that people turned to last, the newest first', async () => {
  // The number in the id is also the time of last access. Of recent_0 to recent_11 the two oldest
  // drop out, and the rest are expected from recent_11 down to recent_2.
  const ids = Array.from({ length: 12 }, (_, at) => `recent_${at}`);
  write('records.last-accessed', Object.fromEntries(ids.map((id, at) => [id, { id, 'last-accessed': at }])));
  await appLaunchSetup();
  const fetched = asked().filter(path => path.startsWith('devices/recent_'));
  expect(fetched).toEqual(
    ids
      .slice(2)
      .map(id => `devices/${id}`)
      .toReversed(),
  );
});

it('brings the devices of the last days in one step: none moves another in the list as people press it', async () => {
  addClients(simulator.world);
  await startApp(simulator, 'keeper@tavlo.test');
  const ids = [20, 30, 40, 50].map(client => `client${client}_0`);
  for (const id of ids) await fetch('device', id);
  ids.forEach(writeDeviceLastAccessToDbAndMmkv);
  clear('fetch');
  await reopen();
  // Collects how many of the four devices are in the records at each change. Only 0 and 4 may turn
  // up; a 1, 2 or 3 would mean that they came in one by one.
  const listed = new Set<number>();
  const stop = watch('records.devices', () => {
    listed.add(ids.filter(id => read(['records', 'devices', id]) !== undefined).length);
  });
  await appLaunchSetup();
  stop();
  expect([...listed]).toEqual([0, ids.length]);
  // The cloud finds several devices by their addresses.
  expect(asked().filter(path => path.includes('0a1b2cc01400'))).toHaveLength(1);
});

it('turns to another device when the last one is gone, and to none when there is none', async () => {
  // The stored id names a device that the cloud doesn't give, so the launch has to choose one that
  // exists.
  await reopen('sold_last_year');
  await appLaunchSetup();
  expect(read(['records', 'devices', readActiveDeviceId() ?? '', 'type'])).toBe('sprinkler_timer');

  await startApp(simulator, 'new@tavlo.test');
  await reopen();
  await appLaunchSetup();
  // The id must leave the storage too, or the next start would look for that device again.
  expect([readActiveDeviceId(), readMmkv('common', 'active-device-id', 'string')]).toEqual([
    undefined,
    undefined,
  ]);
  expect(isLoading()).toBe(false);
});

it('opens no other home because the device could not be fetched, and that one at the next try', async () => {
  // The device lies beyond the first page and its own request fails, so the app can't tell whether
  // it is gone. It has to keep the id instead of turning to another device.
  fillPages();
  const over = simulator.faults.add({ path: `/api/devices/${front}`, fault: 'answers', status: 500 });
  await appLaunchSetup();
  expect([readActiveDeviceId(), read('forms.download-data.state')]).toEqual([
    front,
    'session.loading-devices',
  ]);
  over();
  await appLaunchSetup();
  expect(read(['records', 'devices', readActiveDeviceId() ?? '', 'name'])).toBe('Front garden');
});

it.each(['greenhouse', 'balcony'])(
  'knows that %s is online when its hub lies on another page, and follows the hub',
  async id => {
    fillPages();
    await reopen(id);
    let wasOnline = false;
    // Notes the state at the moment when loading changes, so home never opens with the device
    // shown as offline.
    const stop = watch('common.session.loading', () => (wasOnline = isCloudConnected(readDevice(id))));
    await appLaunchSetup();
    stop();
    expect(wasOnline).toBe(true);
    simulator.faults.add({ device: simulator.device('garden_hub').mac, fault: 'offline' });
    // Only the date is faked: for the app a minute has passed, while the timers behind the
    // requests run on as usual.
    vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 60_000 });
    await fetch('device', id);
    expect(isCloudConnected(readDevice(id))).toBe(false);
  },
);

it('waits without a network, forgets nothing, and goes on when it is tried again', async () => {
  const backOnline = noNetwork();
  await appLaunchSetup();
  // Loading stays on, and the active id is kept, so the second launch can pick up the same device
  // without a restart.
  expect([isLoading(), read('common.network-connected')]).toEqual([true, false]);
  expect(readActiveDeviceId()).toBe(front);

  backOnline();
  await appLaunchSetup();
  expect([isLoading(), readActiveDeviceId()]).toEqual([false, front]);
});

it('goes on by itself once the signal is back', async () => {
  // Faking the timers lets the test step through the wait before the next try instead of sitting
  // it out.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const backOnline = noNetwork();
  const started = appLaunchSetup();
  // Each round moves the fake clock on by a second, until the app has noticed that there is no
  // network.
  await vi.waitFor(() =>
    vi.advanceTimersByTimeAsync(1_000).then(() => expect(read('common.network-connected')).toBe(false)),
  );
  await started;
  backOnline();
  await vi.advanceTimersByTimeAsync(5_000);
  vi.useRealTimers();
  await vi.waitFor(() => expect(isLoading()).toBe(false));
});

it.each([front, 'balcony'])(
  'reaches %s without a network, and tells it nothing that may be old',
  async id => {
    await reopen(id);
    expect(nearbyDevices()).toEqual([]);
    // This launch with a network puts the device into storage; without it there would be nothing
    // to reach later.
    await appLaunchSetup();
    await stopDeviceSession();
    await restartApp();
    const { mac, state } = simulator.device(id);
    // Changes the program on the device itself, behind the app's back. If the app sent its stored
    // copy, the neighbour's name would be overwritten and the comparison below would fail.
    const programs = { ...state.programs, a: { ...state.programs.a!, name: 'Changed by a neighbour' } };
    Object.assign(state, { programs });
    simulator.faults.add({ device: mac, fault: 'offline' });
    const backOnline = noNetwork();
    await appLaunchSetup();
    // Without a network the ordinary launch goes on waiting; launchNearby is what leads past it.
    expect(isLoading()).toBe(true);

    await launchNearby();
    expect([isLoading(), isBleConnected(readDevice(id))]).toEqual([false, true]);
    expect(readDevice(id).status?.run_mode).toBe('auto');
    expect(simulator.device(id).state.programs).toEqual(programs);

    backOnline();
    // Once the cloud no longer has the device, the fetch must also remove the stored copy, so that
    // neither a restart nor the old active id brings it back.
    simulator.tables.devices.removeWhere(device => device.id === id);
    await fetch('device', id);
    expect(nearbyDevices()).toEqual([]);
    writeMmkv('common', 'active-device-id', id);
    await restartApp();
    expect(nearbyDevices()).toEqual([]);
  },
);

it('brings all that it keeps without a network, but for what people may no longer use', async () => {
  await startApp(simulator, 'keeper@tavlo.test');
  const authorization = { id: 'back_garden_keeper', device_id: 'back_garden', user_id: 'keeper' };
  for (const id of [front, 'back_garden', 'balcony']) {
    await fetchSprinklerTimerData({ id, type: 'sprinkler_timer' });
    writeDeviceLastAccessToDbAndMmkv(id);
  }
  // Unlike the rights fetched above, this one is written straight to storage and carries no
  // heard_at. The back garden is expected to stay out of the records.
  writeMmkv(['devices', 'back_garden'], ['device_authorizations', authorization.id], authorization);
  // The one that they used last can't be reached like this.
  await reopen('laundry');
  noNetwork();
  write('system.variant', 'pro');
  await launchNearby();
  clear('system.variant');
  // They may stand in any of these gardens.
  expect([readActiveDeviceId(), isBleConnected(readDevice('balcony'))]).toEqual(['balcony', false]);
  expect(Object.keys(read('records.devices', {})).toSorted()).toEqual(['balcony', front]);
});

/** Follows how many such requests are under way at the same time. */
function mostAtOnce(isMeant: RegExp): () => number {
  // The real function is taken before the spy replaces it, or the mock would call itself without
  // end.
  const send = globalThis.fetch;
  let [running, most] = [0, 0];
  const spy = vi.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
    if (typeof url !== 'string' || !isMeant.test(url)) return send(url, init);
    running += 1;
    most = Math.max(most, running);
    // Counts down on failure as well, so a dropped request doesn't raise the number for good.
    return send(url, init).finally(() => (running -= 1));
  });
  // Reading the result also removes the spy, so call it once, after the launch has ended.
  return () => {
    spy.mockRestore();
    return most;
  };
}

it('leads without a signal to all gardens that people look after, also to those they were in long ago', async () => {
  addClients(simulator.world);
  await startApp(simulator, 'keeper@tavlo.test');
  // Gives client20_0 to client49_0, which is also the range that the pattern for counting requests
  // below matches.
  const ids = Array.from({ length: 30 }, (_, at) => `client${at + 20}_0`);
  for (const id of ids) await fetch('device', id);
  // One of them has ended the access since.
  simulator.tables.device_authorizations.removeWhere(({ device_id }) => device_id === ids[7]);
  // Sets both times back to zero, so the rights look long out of date and the launch has to ask
  // for them again.
  for (const right of Object.values(read('records.device_authorizations', {})))
    writeAuthorizationToDbAndMmkv({ ...right, heard_at: 0, named_at: 0 });
  clear('fetch');
  await reopen(front);
  expect(nearbyDevices()).toEqual([]);
  const atOnce = mostAtOnce(/device_authorizations\?device_id=client[2-4]\d_0/);
  await appLaunchSetup();
  // Phones send only a few requests at a time, and a press on the water needs some, too.
  expect(atOnce()).toBe(3);
  const questions = asked().filter(path => path.startsWith('devices?') && path.includes('0a1b2cc01400'));
  expect(questions).toHaveLength(1);
  noNetwork();
  await reopen(front);
  const near = nearbyDevices().filter(mayControl);
  // All 29 others have to be there, and client27_0, whose access was removed in the cloud, must be
  // missing even though the phone once had it stored.
  expect(near.map(({ id }) => id)).toEqual(expect.arrayContaining(ids.filter(id => id !== ids[7])));
  expect(near.map(({ id }) => id)).not.toContain(ids[7]);
});

it('leaves room for what people press, also when it starts beside one of many gardens and the signal is weak', async () => {
  addClients(simulator.world);
  await startApp(simulator, 'keeper@tavlo.test');
  for (let at = 20; at < 40; at += 1) await fetch('device', `client${at}_0`);
  await reopen(front);
  // Counts both kinds of background request together, since they share the few places that a phone
  // has.
  const atOnce = mostAtOnce(/users\/device|device_authorizations/);
  await launchNearby();
  // Some phones send only five requests at a time.
  expect(atOnce()).toBeLessThan(5);
});

it('keeps nobody from their neighbour’s garden while the cloud says anew what they may do there', async () => {
  await startApp(simulator, 'kim@tavlo.test');
  await Promise.all([fetch('device', front), fetch('device_authorizations', front)]);
  // The rights are fetched properly and then dated eight days back, so the app no longer goes by
  // them until the cloud has confirmed them.
  const longAgo = Date.now() - 8 * 24 * 60 * 60_000;
  for (const right of Object.values(read('records.device_authorizations', {})))
    writeAuthorizationToDbAndMmkv({ ...right, heard_at: longAgo });
  await reopen();
  // The answer comes 1.5 seconds late, which leaves time for home to show before the rights are
  // confirmed.
  simulator.faults.add({ path: '/api/device_authorizations', fault: 'answersLate', ms: 1_500 });
  let isToldBefore: boolean | undefined;
  // Keeps only the first value, taken when loading changes. False there proves that home didn't
  // wait for the rights, and the wait below shows that they arrive afterwards.
  const stop = watch('common.session.loading', () => (isToldBefore ??= mayControl(readDevice(front))));
  const launched = appLaunchSetup();
  await vi.waitFor(() => expect(mayControl(readDevice(front))).toBe(true), 10_000);
  stop();
  expect(isToldBefore).toBe(false);
  await launched;
});

it('tries again by itself when people come back to an app that could not start', async () => {
  const backOnline = noNetwork();
  await appLaunchSetup();
  backOnline();
  // The app comes to the front twice in a row. Two requests for the first page are expected in
  // all, one from the failed launch and one from the new try, so the second call must not start
  // another.
  onAppStateChange('active');
  onAppStateChange('active');
  await vi.waitFor(() => expect(isLoading()).toBe(false));
  expect(asked().filter(path => path === 'devices?page=1&per-page=20')).toHaveLength(2);
});

it('waits while the cloud is being looked after and gives nothing', async () => {
  simulator.faults.add({ path: '/status/*', fault: 'answers', status: 200, body: { status: 'maintenance' } });
  const over = simulator.faults.add({ path: '/api/*', fault: 'answers', status: 503 });
  await appLaunchSetup();
  expect(isLoading()).toBe(true);
  // Only the API recovers here. The status page still speaks of maintenance, but that alone must
  // not hold up the launch.
  over();
  await appLaunchSetup();
  expect(isLoading()).toBe(false);
});

it.each([
  ['no empty home when the cloud gives nothing', 'api', 401, 'session.loading-devices'],
  ['the home of somebody without a device, whatever the status', 'status', 500, undefined],
] as const)('shows %s', async (_case, part, status, state) => {
  // This person has no devices, so an empty list is a valid answer for them. Only a refusal by the
  // API may lead to the loading state, not a broken status page.
  await startApp(simulator, 'new@tavlo.test');
  await reopen('sold_last_year');
  simulator.faults.add({ path: `/${part}/*`, fault: 'answers', status });
  await appLaunchSetup();
  expect([isLoading(), read('forms.download-data.state')]).toEqual([false, state]);
});

it('goes on without the live connection', async () => {
  // The live connection can't come about here, yet the user's record has to load all the same.
  write('config.web-socket-url', 'ws://127.0.0.1:1');
  await appLaunchSetup();
  expect(read('records.user.email')).toBe('demo@tavlo.test');
});

it('lets a new try take the place of one that hangs', async () => {
  const late = simulator.faults.add({ path: '/api/*', fault: 'answersLate', ms: 60_000 });
  const hanging = appLaunchSetup();
  // Waits until the first launch has sent its request, so that it hangs on the slow answer.
  // Lifting the fault then helps only the requests that follow.
  await vi.waitFor(() => expect(asked()).toHaveLength(1));
  late();
  await appLaunchSetup();
  expect(isLoading()).toBe(false);
  // The older launch has to end as well, long before its answer would arrive after a minute.
  await hanging;
});

it('ends with its user: nothing is fetched or written for somebody who has signed out', async () => {
  const launched = appLaunchSetup();
  await vi.waitFor(() => expect(isLoading()).toBe(false));
  // Home is already showing, but the rest is still loading behind it, which is when a sign-out
  // could be overtaken by late answers.
  clear('common.session');
  clear('records');
  const count = asked().length;
  await launched;
  expect(read('records')).toBeUndefined();
  // One more request is allowed, as it may have been on its way out when the session ended.
  expect(asked().length).toBeLessThanOrEqual(count + 1);
});
