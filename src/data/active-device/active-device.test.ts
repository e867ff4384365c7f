/*
 * Runs the app's device session against a simulated cloud with simulated devices. Before each test
 * signIn wipes the phone, signs in, starts the session, fetches the devices and switches to the
 * front garden; afterwards the session is stopped, so no connection is handed on. The tests
 * disturb the simulator through faults, tables or closed sockets, then compare what the app has in
 * its store with what the cloud heard or was asked. Two times run side by side: simulator.clock is
 * moved by hand for the devices, while some tests also fake the app's own timers.
 */
import * as db from '@/db/core';
import { afterAll, afterEach, beforeEach, expect, it, vi } from 'vitest';
import { areProgramsKnown, fetch } from '@/data/fetch';
import { disconnect, isConnected } from '@/lib/websocket/core';
import {
  isUsingWebsocket,
  modalName,
  removedModal,
  setWebsocket,
  startDeviceSession,
  stopDeviceSession,
  switchDevice,
} from '@/data/active-device';
import { navigate, startOver } from '@/lib/navigation';
import type { Session } from '@/schema/app-db';
import { TimedOut } from '@/util/waiting';
import { create } from '@/lib/http';
import { metaWateringStatus } from '@/data/watering-status';
import { publishAppState } from '@/lib/app-state';
import { sendConfirmed } from '@/data/command/confirmed';
import { sendEvent } from '@/platform/analytics';
import { syncWebsocket } from './sync';
import { waterStations } from '@/data/socket/build-commands';

/**
 * vi.hoisted runs ahead of the static imports, so the simulator has started before any app module
 * is evaluated.
 */
const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

vi.mock('@/lib/navigation');
// With spy: true the real functions still run and their calls are recorded, unlike the navigation
// mock above.
vi.mock('@/platform/analytics', { spy: true });

const front = 'front_garden';
/**
 * The exclamation mark only quiets the type checker: for an id that has not been fetched this is
 * undefined, so fetch('devices') must come first.
 */
const device = (id = front) => db.read(['records', 'devices', id])!;
const running = (id = front) => metaWateringStatus(device(id));
const heard = () => simulator.sockets.heard.map(({ event }) => event);

/** Sends the command and gives the devices the moment that they take to act. */
async function ask(command: Parameters<typeof sendConfirmed>[1]) {
  // Not awaited here, because the device acts only once its clock moves on. The clock may move
  // only after the command has been heard; earlier, the 200 ms would be spent before the device
  // had anything to do.
  const confirmed = sendConfirmed(front, command);
  await vi.waitFor(() => expect(heard().at(-1)).toBe(command.event));
  simulator.clock.advance(200);
  return confirmed;
}
const threeForTen = waterStations([{ station: 3, run_time: 10 }]);

/** Signs in on a phone that knows nobody. */
async function signIn(): Promise<void> {
  // The order matters: storage is wiped before init sets it up, the session is written before
  // anything is fetched with it, and the devices are fetched before device() can hand a record to
  // switchDevice.
  db.destroyAllMmkvInstances();
  await db.init('dev');
  await create(
    'session',
    { email: 'demo@tavlo.test', password: 'green-garden' },
    {
      success: session => db.writeSessionToDbAndMmkv(session as Session),
    },
  );
  startDeviceSession();
  await fetch('devices');
  await switchDevice(device());
}

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  await signIn();
});
afterEach(async () => {
  // Real timers come back first, so that a faked setTimeout can't hold up the end of the session.
  vi.useRealTimers();
  await stopDeviceSession();
});

it('waters a zone: that device confirms it and no other, and stops when it is told to', async () => {
  const other = simulator.device('back_garden');
  const confirmed = ask(threeForTen);
  // ask runs synchronously up to its first await, so the command is already under way when the
  // neighbour speaks. It uses the same event name, which means that the name alone must not count
  // as confirmation: the device id has to match too.
  other.say({ event: 'change_mode', mode: 'manual', stations: [{ station: 1, run_time: 1 }] });
  expect(await confirmed).toMatchObject({ event: 'change_mode', device_id: front });
  await vi.waitFor(() => expect(running()).toMatchObject({ currentStation: 3 }));
  expect(running('back_garden')).toEqual({ isWatering: false });

  await ask({ event: 'stop_watering' });
  await vi.waitFor(() => expect(device().status?.watering_status).toBeNull());
});

/**
 * The keys of those who listen to the websocket at this moment. Comparing them before and after
 * shows whether a wait has left its listener behind.
 */
const listeners = () => Object.keys(db.read('pipeline.websocket', {}));

it('tells in time that a device is silent, and goes on waiting for nothing', async () => {
  simulator.faults.add({ device: simulator.device(front).mac, fault: 'silent' });
  const before = listeners();
  // Only these two are faked; Date, setInterval and the sockets go on as usual. vi.waitFor moves
  // faked timers on a little with each check, so it still works here.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  // The expectation is attached before time moves, so the rejection finds a handler and isn't
  // reported as unhandled.
  const failed = expect(sendConfirmed(front, threeForTen)).rejects.toBeInstanceOf(TimedOut);
  await vi.waitFor(() => expect(heard()).toContain('change_mode'));
  await vi.advanceTimersByTimeAsync(30_000);
  await failed;
  expect(listeners()).toEqual(before);
  // Silence has two results: the app asks for the device's connection to be reset, and it fetches
  // the record anew instead of marking the device offline by itself.
  await vi.waitFor(() => expect(heard()).toContain('reset_device_connection'));
  // Online is what the cloud calls online.
  expect(simulator.requests.map(({ path }) => path)).toContain(`/api/devices/${front}`);
  expect(device().is_connected).toBe(true);
});

it('comes back by itself when the connection breaks during a run, and shows what is true then', async () => {
  await ask(threeForTen);
  await vi.waitFor(() => expect(running().isWatering).toBe(true));
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const state = () => db.read('sockets.websocket.core-websocket.connection-state');
  simulator.sockets.closeAll();
  await vi.waitFor(() => expect(state()).toBe('disconnected'));
  // Ten minutes pass for a run_time of 10, so the timer is done. The phone is cut off and can't
  // know, which is why the next line still expects a run.
  simulator.clock.advance(600_000);
  expect(running().isWatering).toBe(true);

  // Reconnecting waits on a faked timer, so a second of app time has to pass before the fresh
  // status can replace the old run.
  await vi.advanceTimersByTimeAsync(1_000);
  await vi.waitFor(() => expect(device().status?.watering_status).toBeUndefined());
  expect([state(), isUsingWebsocket()]).toEqual(['connected', true]);
});

it('shows the run of a timer that began to water while it had no connection', async () => {
  // This is the last thing heard once the connection has been set up. Adding the fault earlier
  // would cut into that exchange.
  await vi.waitFor(() => expect(heard().at(-1)).toBe('get_smart_accessories'));
  const heal = simulator.faults.add({ device: simulator.device(front).mac, fault: 'offline' });
  // The command goes straight to the simulated timer, past the app. Once heal takes the fault
  // away, the app has to learn of station 3 from the timer's return alone.
  simulator.device(front).obey(threeForTen);
  simulator.clock.advance(60_000);
  heal();
  await vi.waitFor(() => expect(running()).toMatchObject({ currentStation: 3 }));
});

it('knows what was changed elsewhere while people were away', async () => {
  simulator.sockets.closeAll();
  await vi.waitFor(() => expect(isConnected()).toBe(false));
  // Merging changes the rows in the cloud without the app having asked for it. One change is a
  // program of the active device, the other the name of a device that isn't active, so refreshing
  // only the active one would not be enough.
  simulator.tables.sprinkler_timer_programs.merge('front_garden_a', { name: 'Early lawns' });
  simulator.tables.devices.merge('balcony', { name: 'Roof' });
  publishAppState('active');
  await setWebsocket();
  const nameOf = (type: 'devices' | 'sprinkler_timer_programs', id: string) =>
    db.read(['records', type, id])?.name;
  await vi.waitFor(() => expect(nameOf('sprinkler_timer_programs', 'front_garden_a')).toBe('Early lawns'));
  await vi.waitFor(() => expect(nameOf('devices', 'balcony')).toBe('Roof'));
});

it('finds the cloud later when it was out of reach at first', async () => {
  // Kept so that the way to the cloud can be restored below. The session is restarted before the
  // URL is spoilt, so that setWebsocket can't fall back on the connection from signIn.
  const url = db.read('config.web-socket-url', '');
  await stopDeviceSession();
  startDeviceSession();
  db.write('config.web-socket-url', 'ws://127.0.0.1:1');
  await expect(setWebsocket()).rejects.toThrow();
  expect(isUsingWebsocket()).toBe(false);

  simulator.device(front).note({ run_mode: 'off' });
  db.write('config.web-socket-url', url);
  // Coming to the foreground is enough to try again; the test doesn't call setWebsocket a second
  // time.
  publishAppState('active');
  await vi.waitFor(() => expect(device().status?.run_mode).toBe('off'));
  expect(isUsingWebsocket()).toBe(true);
});

it('knows that a device has obeyed whose answer got lost with the connection', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const confirmed = sendConfirmed(front, threeForTen);
  await vi.waitFor(() => expect(heard().at(-1)).toBe('change_mode'));
  // The command has been heard, but the timer acts only when the clock moves in the next step. By
  // then the sockets are closed, so its answer reaches nobody.
  simulator.sockets.closeAll();
  simulator.clock.advance(200);
  await vi.waitFor(() => expect(isConnected()).toBe(false));
  await vi.advanceTimersByTimeAsync(1_000);
  // The confirmation is the status report after reconnecting, not a change_mode answer: the report
  // shows station 3 running, which is what the command wanted.
  expect(await confirmed).toMatchObject({ event: 'device_status' });
  expect(running()).toMatchObject({ currentStation: 3 });
});

/** How a command gets lost with its connection: closed, or dead without anybody having closed it. */
const losses = {
  closes: () => simulator.faults.add({ device: simulator.device(front).mac, fault: 'dropsLink' }),
  'dies unclosed': () => simulator.faults.add({ path: '/socket', fault: 'diesUnclosed' }),
};

it.each(['closes', 'dies unclosed'] as const)(
  'says again on a new connection what got lost when the old one %s',
  async how => {
    const loseAndSend = async (command: Parameters<typeof sendConfirmed>[1]) => {
      // The fault is set before sending, so that it strikes this very command.
      losses[how]();
      let isConfirmed = false;
      const confirmed = sendConfirmed(front, command).then(() => (isConfirmed = true));
      // Up to 15 rounds, each letting three times move: a second for the app's faked timers, 20 ms
      // of real time for the socket, and a second for the devices. The real pause uses setInterval
      // because setTimeout is faked and would not fire.
      for (let second = 0; second < 15 && !isConfirmed; second += 1) {
        await vi.advanceTimersByTimeAsync(1_000);
        // The connection itself is real, and takes its moment.
        await new Promise(resolve => setInterval(resolve, 20));
        simulator.clock.advance(1_000);
      }
      // Checked before the await, so that a command that never gets confirmed fails here instead
      // of hanging the test.
      expect(isConfirmed).toBe(true);
      await confirmed;
    };
    await vi.waitFor(() => expect(heard().at(-1)).toBe('get_smart_accessories'));
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    await loseAndSend(threeForTen);
    expect(simulator.device(front).state.run?.stations).toEqual(threeForTen.stations);
    await loseAndSend({ event: 'stop_watering' });
    expect(simulator.device(front).state.run).toBeUndefined();
  },
);

// threeForTen has a run_time of 10, so after 60,000 ms (one minute) it still runs and after
// 3,600,000 ms (one hour) it is over. The app must count the command as obeyed in both cases.
it.each([
  ['still waters', 60_000, threeForTen],
  ['has watered and ended', 3_600_000, threeForTen],
  ['has stopped', 60_000, { event: 'stop_watering' }],
] as const)(
  'looks at the truth after the phone has slept: the device %s',
  async (_what, sleptMs, command) => {
    // Stopping needs a run to stop, so one is started first. The comparison is by identity, as the
    // table holds the same object.
    if (command !== threeForTen) await ask(threeForTen);
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
    const confirmed = sendConfirmed(front, command);
    await vi.waitFor(() => expect(heard().at(-1)).toBe(command.event));
    simulator.faults.add({ path: '/socket', fault: 'diesUnclosed' });
    simulator.clock.advance(sleptMs);
    // Setting the system time moves Date without firing any timer, which is how sleep looks to the
    // app: the clock has jumped, yet its timeouts are still pending. Hence Date is faked here as
    // well.
    vi.setSystemTime(Date.now() + sleptMs);
    await vi.advanceTimersByTimeAsync(30_000);
    expect(await confirmed).toMatchObject({ event: 'device_status' });
    // Sending it again would be wrong after such a gap: a timer that has finished would water a
    // second time.
    expect(heard().filter(event => event === command.event)).toHaveLength(1);
  },
);

it('waits for no answer to a command that can not leave the phone, nor to one of somebody who has left', async () => {
  simulator.faults.add({ device: simulator.device(front).mac, fault: 'silent' });
  const silent = expect(sendConfirmed(front, threeForTen)).rejects.toThrow('abort');
  const session = db.read('common.session')!;
  // Emptying the session ends the wait with an abort. The device is not to blame for that, so it
  // must stay online in the store.
  db.write('common.session', {});
  await silent;
  expect(device().is_connected).toBe(true);

  db.write('common.session', session);
  // The URL is spoilt before the connection is cut, so that a new attempt can't succeed.
  db.write('config.web-socket-url', 'ws://127.0.0.1:1');
  disconnect();
  await expect(sendConfirmed(front, threeForTen)).rejects.toThrow('out of reach');
  expect(device().is_connected).toBe(true);
});

const isOpen = (modal: string) => db.read('common.modal-stack', []).includes(modal);
/**
 * The id in the store and the one kept on the phone for the next start; the two must agree after a
 * switch.
 */
const activeId = () => [db.readActiveDeviceId(), db.readMmkv('common', 'active-device-id', 'string')];
const asked = () => simulator.requests.map(({ path }) => path);

it('turns to the device that was chosen last', async () => {
  const back = 'back_garden';
  // signIn has already switched once, so its calls are forgotten first.
  vi.mocked(startOver).mockClear();
  vi.mocked(sendEvent).mockClear();
  // The late answer keeps the older switch under way while the newer one overtakes it. The older
  // must then resolve to false and change neither the active id nor the screen.
  simulator.faults.add({ path: `/api/devices/${front}`, fault: 'answersLate', ms: 50 });
  const older = switchDevice(device(front));
  await vi.waitFor(() => expect(isOpen(modalName)).toBe(true));
  const newer = switchDevice(device(back));
  expect([await older, await newer]).toEqual([false, true]);
  expect([vi.mocked(startOver).mock.lastCall, activeId(), isOpen(modalName)]).toEqual([
    ['sprinkler-timer', { screen: 'home.core', device_id: back }],
    [back, back],
    false,
  ]);
  expect(Object.keys(db.read('records.last-accessed', {}))).toEqual([front, back]);
  const { type, hardware_version } = device(back);
  expect(sendEvent).toHaveBeenLastCalledWith(
    'switch_device',
    expect.objectContaining({ type, hardware_version, status: 'auto' }),
  );
});

it('opens the home of a device that is out of reach', async () => {
  simulator.faults.add({ device: simulator.device('allotment').mac, fault: 'offline' });
  await switchDevice(device('allotment'));
  // The switch counts although no websocket is in use: the active id is set regardless of whether
  // the device can be reached.
  expect([activeId()[0], isUsingWebsocket()]).toEqual(['allotment', false]);
});

it('shows without a network what the phone has kept of the device, and keeps nobody waiting', async () => {
  // Visiting the balcony once makes the phone keep its data. The second init then starts the store
  // again without wiping the storage, as a restart would. The greenhouse is never visited, so its
  // programs stay unknown.
  await switchDevice(device('balcony'));
  await switchDevice(device());
  await db.init('dev');
  await fetch('devices');
  simulator.requests = [];
  simulator.faults.add({ path: '*', fault: 'dropsConnection' });
  expect(await switchDevice(device('balcony'))).toBe(true);
  const kept = db.findMany('records.sprinkler_timer_programs', { device_id: 'balcony' });
  expect(kept.map(({ name }) => name)).toEqual(['Planters', 'Window boxes']);
  expect(['balcony', 'greenhouse'].map(areProgramsKnown)).toEqual([true, false]);
  expect(db.read('records.device-assets.balcony')).toBeDefined();
  expect(asked()).not.toContain('/api/network_topologies/garden_network');
});

it('tells when a switch failed', async () => {
  // An error in the caller's success step comes back as false, not as a rejection, and the modal
  // is closed all the same.
  const success = () => Promise.reject(new Error('no way there'));
  expect(await switchDevice(device('back_garden'), { success })).toBe(false);
  expect(isOpen(modalName)).toBe(false);
});

it('leaves who sets a device up where they are when theirs is removed, and tells them afterwards', async () => {
  const isTold = () => db.isModalOpen(removedModal);
  vi.mocked(navigate).mockClear();
  // While a set-up is stored here, the notice of removal is held back. Clearing it brings the
  // notice up, and in neither case may the app navigate.
  db.write('onboarding', { flow: 'onboarding/rk42-flow' });
  db.deleteDeviceFromDb({ id: front });
  expect([isTold(), vi.mocked(navigate).mock.calls]).toEqual([false, []]);
  db.clear('onboarding');
  expect([isTold(), vi.mocked(navigate).mock.calls]).toEqual([true, []]);
});

it('fetches every flood sensor and each of their networks once', async () => {
  simulator.requests = [];
  expect(await switchDevice(device('cellar'))).toBe(true);
  // Requests may go out in any order, hence the sorting. A repeated one would lengthen the list
  // and fail the comparison.
  expect(asked().toSorted()).toEqual([
    '/api/devices/cellar',
    '/api/devices/laundry',
    '/api/network_topologies/garden_network',
  ]);
});

it('hears of nothing after a log-out, and of everything after the next log-in', async () => {
  await stopDeviceSession();
  const state = db.read('sockets.websocket.core-websocket.connection-state');
  expect([state, listeners(), isUsingWebsocket()]).toEqual(['disconnected', [], false]);
  await signIn();
  simulator.device(front).note({ run_mode: 'off' });
  simulator.device(front).say({ event: 'change_mode', mode: 'off' });
  await vi.waitFor(() => expect(device().status?.run_mode).toBe('off'));
});

it.each([
  ['the cloud answers', 1],
  ['the cloud is silent', 0],
])('sets no clock by the old error of a phone that was put right: %s', async (_what, clocksSet) => {
  // Bound before the spy replaces Date.now; calling Date.now inside the mock would call the mock
  // itself without end.
  const fast = Date.now.bind(Date);
  const wrong = vi.spyOn(Date, 'now').mockImplementation(() => fast() + 3 * 3_600_000);
  // Fetched while the phone is three hours fast, so whatever the app concludes about its clock is
  // wrong once the mock is gone.
  await fetch('device', front);
  simulator.sockets.heard.length = 0;
  wrong.mockRestore();
  // Without an answer from here the app has nothing newer to go by, and must rather set no clock
  // than a wrong one.
  if (clocksSet === 0) simulator.faults.add({ path: '/api/users/*', fault: 'dropsConnection' });
  await syncWebsocket(front);
  await vi.waitFor(() => expect(heard()).toContain('get_smart_accessories'));
  const told = simulator.sockets.heard.filter(({ event }) => event === 'set_date_time');
  expect(told).toHaveLength(clocksSet);
  // With no clock set the loop has nothing to check. Otherwise five seconds of tolerance easily
  // tells a right time from one that is three hours off.
  for (const { current_time_iso8601: time } of told)
    expect(Math.abs(Date.parse(time as string) - Date.now())).toBeLessThan(5_000);
  // Fetches once more with the right clock, so that later tests don't inherit what was learnt from
  // the wrong one.
  await fetch('device', front);
});
