/*
 * Exercises the Bluetooth link to simulated timers: making it, losing it, regaining it, and
 * sending commands and programs over it. Each test starts with the front garden active but offline
 * for the cloud, so that Bluetooth is the way to it. Faults on the timer, the phone or the network
 * shape what happens, and the link's state machine, the store and the simulated timer's own state
 * show the result. Where app timers are faked, pass and outcomeOf move them on in small steps,
 * since the simulated radio runs apart from them.
 */
import * as db from '@/db/core';
import { afterAll, afterEach, beforeEach, expect, it, vi } from 'vitest';
import { bleConnectModal, linkState } from '@/data/link/dialog';
import { deleteProgramAndNotifyDevice, saveProgramAndNotifyDevice } from '@/data/program';
import { getFullState, getState, isDeviceReady } from '@/lib/ble/state-machine';
import {
  isUsingBle,
  isUsingWebsocket,
  setBleSocket,
  setDeviceSocket,
  setWebsocket,
  startDeviceSession,
  stopDeviceSession,
  switchDevice,
} from '.';
import type { BleState } from '@/schema/ble';
import { afterOtherSaves } from '@/data/after-other-saves';
import { confirmReset } from '@/data/link/ble';
import { connectBle } from './connect';
import { fetch } from '@/data/fetch';
import { isBleConnecting } from '@/data/device';
import { metaWateringStatus } from '@/data/watering-status';
import { onAppStateChange } from '@/data/app-state';
import { sendConfirmed } from '@/data/command/confirmed';
import { startApp } from '@/data/testing/app';
import { stopWatering } from '@/data/command/water';
import { topScreen } from '@/lib/navigation';
import { waterNow } from '@simulator/devices/watering';
import { waterStations } from '@/data/socket/build-commands';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

vi.mock('@/lib/navigation');
/**
 * Mock factories are hoisted above ordinary constants, so the state they read has to be hoisted as
 * well. It is an object so that tests can change it later.
 */
const app = vi.hoisted(() => ({ state: 'active' }));
vi.mock('@/platform/app-state', async original => ({
  ...(await original<object>()),
  appState: () => app.state,
}));

const front = 'front_garden';
const device = (id = front) => db.read(['records', 'devices', id])!;
const mac = (id = front) => simulator.device(id).mac;
type Fault = Parameters<typeof simulator.faults.add>[0];
/**
 * Adds a fault to one device, by default the front garden, and returns the function that takes the
 * fault away again.
 */
const suffer = (fault: Fault['fault'], more: object = {}, id = front) =>
  simulator.faults.add({ device: mac(id), fault, ...more } as Fault);

/** Who still listens to Bluetooth: two of them always do. */
const waits = () => Object.keys(db.read('pipeline.ble', {})).filter(id => id.startsWith('wait.'));

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  await startApp(simulator);
  db.write('system.os', 'android');
  startDeviceSession();
  await fetch('devices');
  await fetch('sprinkler_timer_programs', front);
  db.write('common.active-device-id', front);
  // Added after the fetches, so that the records and programs are in the store before the cloud
  // loses the timer.
  suffer('offline');
});
afterEach(async () => {
  // The app is in the foreground and on real time again before the session stops, so that neither
  // can hold up the clean-up.
  app.state = 'active';
  vi.useRealTimers();
  await stopDeviceSession();
  // What a device has said is still on its way to the cloud.
  await afterOtherSaves(front, () => Promise.resolve());
  // Checked after every test: a wait that ended by success, failure or being overtaken must have
  // removed its listener.
  expect(waits()).toEqual([]);
});

/** Lets the app's time run a little. The air has a time of its own. */
async function pass(): Promise<void> {
  // Moves the faked timers by 250 ms, then yields two turns of the real event loop, so that work
  // outside the faked timers can get on before the next step.
  await vi.advanceTimersByTimeAsync(250);
  await new Promise(resolve => setImmediate(() => setImmediate(resolve)));
}

/** Lets the app's time run until the attempt has ended. */
async function outcomeOf(attempt: Promise<void>): Promise<'linked' | 'failed'> {
  // Both handlers are attached at once, so a rejection never goes unhandled. The loop gives the
  // attempt at most 400 × 250 ms, or 100 seconds of app time; one that is still undecided then
  // counts as failed.
  let outcome: 'linked' | 'failed' | undefined;
  attempt.then(
    () => (outcome = 'linked'),
    () => (outcome = 'failed'),
  );
  for (let times = 0; times < 400 && outcome === undefined; times += 1) await pass();
  return outcome ?? 'failed';
}

function loseInternet(): void {
  // All three steps are needed: the dead URL stops new sockets, the fault stops requests, and
  // closing the sockets ends those that are already open.
  db.write('config.web-socket-url', 'ws://127.0.0.1:1');
  simulator.faults.add({ path: '*', fault: 'dropsConnection' });
  simulator.sockets.closeAll();
}

const fakeTime = () => vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });

// Each row gives what befalls the link, how the attempt ends and what linkState then says. A
// success also reads 'connecting', since linkState is about the last attempt's dialog; the state
// machine is what tells that the timer is ready.
it.each<[string, () => unknown, 'linked' | 'failed', string]>([
  ['all is well', () => {}, 'linked', 'connecting'],
  ['on an iPhone', () => db.write('system.os', 'ios'), 'linked', 'connecting'],
  ['the phone has no internet', loseInternet, 'linked', 'connecting'],
  ['the timer is too far away', () => suffer('outOfReach'), 'failed', 'not-found'],
  ['the timer has another key', () => suffer('wrongKey'), 'failed', 'no-answer'],
  [
    'nobody knows its key',
    () => db.write(['records', 'devices', front, 'ble_network_key'], undefined),
    'failed',
    'factory-reset-needed',
  ],
  ['something calls itself new', () => suffer('noKey'), 'failed', 'was-reset'],
  [
    'people have reset the timer',
    () => {
      // The same fault as in the row before, but people have confirmed the reset, so a timer
      // without a key is accepted.
      suffer('noKey');
      confirmReset(device());
    },
    'linked',
    'connecting',
  ],
  ['a frame gets lost', () => suffer('losesFrame'), 'linked', 'connecting'],
  ['a frame is cut', () => suffer('cutsFrame'), 'linked', 'connecting'],
  ['the timer says nothing', () => suffer('silent'), 'failed', 'no-answer'],
  [
    'Bluetooth is off',
    () => simulator.faults.add({ phone: true, fault: 'bluetoothOff' }),
    'failed',
    'ble-not-available',
  ],
  [
    'it may not be used',
    () => simulator.faults.add({ phone: true, fault: 'refusesBluetooth' }),
    'failed',
    'nearby-devices-not-allowed',
  ],
  [
    'the phone hides where it is',
    () => simulator.faults.add({ phone: true, fault: 'locationOff' }),
    'failed',
    'location-services-disabled',
  ],
])('links to a timer, or says why not: %s', async (_what, befall, outcome, told) => {
  // The trouble begins before time is faked and the attempt starts, so that it is there from the
  // first step.
  befall();
  fakeTime();
  expect(await outcomeOf(setBleSocket(device()))).toBe(outcome);
  expect(linkState(device())).toBe(told);
  expect(getState() === 'ble-state/device-ready').toBe(outcome === 'linked');
});

// Runs once for each step from 1 to 32, so that a break is tried at each of these points and not
// just at a typical one.
it.each(Array.from({ length: 32 }, (_, step) => step + 1))(
  'finds its way also when the link breaks at step %i',
  async step => {
    suffer('dropsLinkAt', { step });
    fakeTime();
    expect(await outcomeOf(setBleSocket(device()))).toBe('linked');
    expect(getState()).toBe('ble-state/device-ready');
  },
);

it('turns to the timer that was chosen last, and leaves no link behind', async () => {
  // Out of reach, the older attempt keeps scanning, which leaves time to switch in the middle of
  // it.
  suffer('outOfReach');
  const older = setBleSocket(device());
  await vi.waitFor(() => expect(getState()).toBe('ble-state/scanning-for-device'));
  await switchDevice(device('back_garden'));
  // An attempt that was overtaken resolves quietly. It must leave no error behind either, or the
  // person would be told of a failure to reach a timer that they have left.
  await older;
  expect([isUsingWebsocket(), getFullState().error]).toEqual([true, undefined]);
  expect(getState()).toBe('ble-state/device-disconnected');
});

it('leaves the link alone that somebody who stops the water has begun, when a slow switch comes to its end', async () => {
  const id = 'back_garden';
  db.write('common.active-device-id', id);
  // Phones take their time to link.
  simulator.clock.speed = 1;
  // Begun as if by somebody who stops the water, and not awaited: setDeviceSocket below has to
  // meet a link that is only half made.
  const link = setBleSocket(device(id), { isQuiet: true });
  await vi.waitFor(() => expect(getState()).toBe('ble-state/device-connecting'));
  await setDeviceSocket(device(id));
  await link;
  expect([isUsingBle(), isDeviceReady(device(id))]).toEqual([true, true]);
});

it('keeps the link to a timer that people choose once more where only Bluetooth leads to it', async () => {
  simulator.faults.clear();
  // The record is fetched while the timer is online, and only then does the phone lose the
  // internet. Choosing the timer again must not give up the working link for a cloud that can't be
  // reached.
  await fetch('device', front);
  loseInternet();
  await setBleSocket(device());
  await switchDevice(device());
  expect([isDeviceReady(device()), isUsingBle()]).toEqual([true, true]);
});

it('keeps the link that is just coming about when people stop the water of a timer without a hub', async () => {
  const id = 'greenhouse';
  // Takes the hub away in the cloud and fetches the mesh, so that the store knows it too.
  simulator.tables.meshes.merge('garden_mesh', { bridge_device_id: null });
  await fetch('mesh', 'garden_mesh');
  db.write('common.active-device-id', id);
  waterNow(simulator.device(id), [{ program: 'a', stations: [{ station: 1, run_time: 600 }] }]);
  simulator.clock.speed = 1;
  const link = setBleSocket(device(id));
  // Syncing is over quickly, so the check runs every 5 ms to catch it. The Stop then arrives
  // before the link is ready and has to use it, not replace it.
  await vi.waitFor(() => expect(getState()).toBe('ble-state/syncing'), { interval: 5 });
  expect(await stopWatering(id)).toBe(true);
  await link;
  expect([simulator.device(id).state.run, isDeviceReady(device(id))]).toEqual([undefined, true]);
});

it.each(['front_garden', 'back_garden', 'greenhouse', 'balcony', 'allotment'])(
  'tells %s to water and to stop, and knows what it does',
  async id => {
    db.write('common.active-device-id', id);
    await fetch('sprinkler_timer_programs', id);
    await setBleSocket(device(id));
    // However long the command takes to get there, the timer acts on it.
    simulator.clock.speed = 1;
    // Unlike the helper of the same name in the websocket tests, this one leaves the clock alone:
    // at speed 1 the simulator's time runs by itself.
    const ask = (command: Parameters<typeof sendConfirmed>[1]) => sendConfirmed(id, command);
    await ask(waterStations([{ station: 1, run_time: 5 }]));
    await vi.waitFor(() => expect(metaWateringStatus(device(id))).toMatchObject({ currentStation: 1 }));
    const stationsOn = () => simulator.device(id).state.run?.stations;
    await vi.waitFor(() => expect(stationsOn()).toEqual([{ station: 1, run_time: 5 }]));
    await ask({ event: 'rain_delay', delay: 24 });
    // Read right after the await: once a command is confirmed, the store must already show its
    // effect.
    expect(device(id).status?.rain_delay).toBe(24);
    await ask({ event: 'stop_watering' });
    await vi.waitFor(() => expect(stationsOn()).toBeUndefined());
    await vi.waitFor(() => expect(metaWateringStatus(device(id)).isWatering).toBe(false));
  },
);

it.each([
  ['Bluetooth', () => setBleSocket(device())],
  ['the cloud', () => setWebsocket()],
])(
  'tells a linked timer once to stop what %s started: a late copy would end the next water',
  async (_way, reach) => {
    simulator.faults.clear();
    // Both cases begin with the cloud connected. They differ in whether Bluetooth is linked before
    // the water starts, or only afterwards by the setBleSocket call further down.
    await setWebsocket();
    await reach();
    simulator.clock.speed = 1;
    await sendConfirmed(front, waterStations([{ station: 1, run_time: 5 }]));
    await setBleSocket(device());
    // The spy lets each command through and records it, whichever way it came. A Stop sent by both
    // ways would show up twice, and the second could end the run on station 2.
    const heard = vi.spyOn(simulator.device(front), 'hear');
    await sendConfirmed(front, { event: 'stop_watering' });
    await sendConfirmed(front, waterStations([{ station: 2, run_time: 5 }]));
    const commands = heard.mock.calls.map(([{ event }]) => event);
    expect(commands.filter(event => event === 'stop_watering')).toHaveLength(1);
  },
);

it('does not take the receipt of Stop for the end of the water', async () => {
  const id = 'greenhouse';
  db.write('common.active-device-id', id);
  await setBleSocket(device(id));
  simulator.clock.speed = 1;
  await sendConfirmed(id, waterStations([{ station: 1, run_time: 5 }]));
  // Stops the simulator's time, so that the timer can receive the Stop but not carry it out.
  simulator.clock.speed = 0;
  const stopped = vi.fn();
  void sendConfirmed(id, { event: 'stop_watering' }).then(stopped, () => {});
  // Waits in real time, long enough for a mere receipt to arrive. If that settled the promise,
  // stopped would have been called by now.
  await new Promise(resolve => setTimeout(resolve, 1_500));
  // Its valve is still open.
  expect([stopped.mock.calls.length, metaWateringStatus(device(id)).isWatering]).toEqual([0, true]);
  simulator.clock.speed = 1;
  await vi.waitFor(() => expect(stopped).toHaveBeenCalled(), { timeout: 3_000 });
  expect(metaWateringStatus(device(id)).isWatering).toBe(false);
});

it('says a command again that got lost with the link, and takes no report for its answer', async () => {
  simulator.clock.speed = 1;
  await setBleSocket(device());
  // Set only after the link stands, so that it is the command that gets lost and not the linking.
  suffer('dropsLink');
  const stations = [{ station: 1, run_time: 5 }];
  // The answer has to carry the mode of the command itself; a general report that comes with the
  // new link doesn't count.
  expect(await sendConfirmed(front, waterStations(stations))).toMatchObject({ mode: 'manual' });
  expect(simulator.device(front).state.run?.stations).toEqual(stations);
});

it('gives a timer that hears nothing any more a new link, and tells it the command there', async () => {
  await setBleSocket(device());
  const heal = suffer('deaf');
  fakeTime();
  const confirmed = vi.fn();
  void sendConfirmed(front, { event: 'change_mode', mode: 'off' }).then(({ mode }) => confirmed(mode));
  // At most 60 × 250 ms, or 15 seconds of app time, until the app gives up a link on which nothing
  // is answered. Until the fault is healed nothing may be confirmed.
  for (let times = 0; times < 60 && getState() === 'ble-state/device-ready'; times += 1) await pass();
  expect(confirmed).not.toHaveBeenCalled();
  heal();
  for (let times = 0; times < 60 && confirmed.mock.calls.length === 0; times += 1) {
    await pass();
    // The timer lives by its own clock, so it needs this push in each round to act on the command
    // and answer.
    simulator.clock.advance(200);
  }
  expect(confirmed).toHaveBeenCalledExactlyOnceWith('off');
});

it('brings a lost link back when people are near again, however long that took', async () => {
  await setBleSocket(device());
  fakeTime();
  const comeBack = suffer('outOfReach');
  const passUntil = async (state: BleState) => {
    for (let times = 0; times < 400 && getState() !== state; times += 1) await pass();
    expect(getState()).toBe(state);
  };
  // Not found, scanning, and not found again: seeing the state twice proves that the search is
  // repeated and does not end after the first failure.
  await passUntil('ble-state/dropped-device-not-found');
  await passUntil('ble-state/scanning-for-dropped-device');
  await passUntil('ble-state/dropped-device-not-found');
  comeBack();
  await passUntil('ble-state/device-ready');
});

it('looks at once for a timer without a hub, also while the cloud is slow', async () => {
  await fetch('mesh', device('greenhouse').mesh_id);
  db.write(['records', 'meshes', device('greenhouse').mesh_id!, 'bridge_device_id'], undefined);
  // The cloud takes 2,000 ms to answer while the check below allows 1,000 ms, so the search has to
  // begin without waiting for it.
  simulator.faults.add({ path: '/api/*', fault: 'answersLate', ms: 2_000 });
  void switchDevice(device('greenhouse'));
  await vi.waitFor(() => expect(isBleConnecting(device('greenhouse'))).toBe(true), { timeout: 1_000 });
});

it('gives its key to nobody who calls themselves new once the link is lost', async () => {
  suffer('noKey');
  confirmReset(device());
  await setBleSocket(device());
  fakeTime();
  // The timer calls itself new once more, and the loss of reach breaks the link. The confirmation
  // given above was for the first link only, so the return must end in 'was-reset', not in a ready
  // device.
  suffer('noKey');
  const comeBack = suffer('outOfReach');
  while (isDeviceReady(device())) await pass();
  comeBack();
  for (let times = 0; times < 400 && getFullState().error === undefined; times += 1) await pass();
  expect([getFullState().error, isDeviceReady(device())]).toEqual(['was-reset', false]);
});

it('leaves it to the phone to find a lost timer while nobody sees the app', async () => {
  await setBleSocket(device());
  app.state = 'background';
  const comeBack = suffer('outOfReach');
  // In the background the app leaves a connection request with the phone instead of scanning in
  // turns, so no faked time is needed to bring the link back.
  await vi.waitFor(() => expect(getState()).toBe('ble-state/device-connecting-in-background'));
  comeBack();
  await vi.waitFor(() => expect(getState()).toBe('ble-state/device-ready'));
});

it('asks a linked timer what became of it while the app was away', async () => {
  await setBleSocket(device());
  onAppStateChange('background');
  // Changed while the app is away and without an event being said, so the app finds out only if it
  // asks on its return.
  simulator.device(front).note({ run_mode: 'off' });
  onAppStateChange('active');
  await vi.waitFor(() => expect(device().status?.run_mode).toBe('off'));
});

it('goes on linking to a timer from its page when the phone has asked people something meanwhile', async () => {
  const id = 'back_garden';
  db.write('forms.device-detail.data', device(id));
  // Makes the app believe once that the timer's own page is on top, as the link is started from
  // there.
  vi.mocked(topScreen).mockReturnValueOnce('my-tavlo.device-detail');
  simulator.clock.speed = 1;
  const link = connectBle(device(id));
  await vi.waitFor(() => expect(getState()).toBe('ble-state/device-connecting'));
  // A system question takes the app out of the foreground and back. That return must not restart
  // or break off the link that is under way.
  onAppStateChange('active');
  await link;
  expect(isDeviceReady(device(id))).toBe(true);
});

it('unlocks the buttons of a timer that was out of reach when people did, and puts out its lights', async () => {
  const wanted = { ui_lockout_enabled: false, ui_lights_enabled: false };
  // The timer has the opposite of what the cloud wants. Being offline it could not be told, so the
  // settings have to be handed over when the link is made.
  simulator
    .device(front)
    .change({ local_ui_settings: { ui_lockout_enabled: true, ui_lights_enabled: true } });
  simulator.tables.devices.merge(front, { local_ui_settings: wanted });
  await setBleSocket(device());
  await vi.waitFor(() => expect(simulator.device(front).state.local_ui_settings).toEqual(wanted));
});

it('changes programs in the cloud and on the timer, and leaves the slot of a deleted one empty', async () => {
  await setBleSocket(device());
  const slots = () => simulator.device(front).state.programs;
  const roses = db.findOne('records.sprinkler_timer_programs', { device_id: front, program: 'b' })!;
  const changed = { ...roses, name: 'Roses alone', run_times: [{ station: 3, run_time: 7 }] };
  // A failure is reported in the result instead of being thrown, so its absence is what shows
  // success.
  expect(await saveProgramAndNotifyDevice(changed)).not.toHaveProperty('failure');
  expect(slots().b).toMatchObject({
    name: 'Roses alone',
    run_times: [{ station: 3, run_time: 7 }],
    enabled: true,
  });
  expect(simulator.tables.sprinkler_timer_programs.find(roses.id!)).toMatchObject({ name: 'Roses alone' });
  await deleteProgramAndNotifyDevice(changed);
  // Slots are fixed places: without b the others stay a and c, and c does not move up.
  await vi.waitFor(() => expect(Object.keys(slots())).toEqual(['a', 'c']));
});

it('says that the key of a group can’t be fetched, and the dialog stays while people try again', async () => {
  const balcony = device('balcony');
  db.write('common.active-device-id', 'balcony');
  const isTold = () => db.read('common.modal-stack', []).includes(bleConnectModal);
  // The balcony's key comes with its network, so blocking that request leaves the link without a
  // key.
  const heal = simulator.faults.add({ path: '/api/network_topologies*', fault: 'dropsConnection' });
  fakeTime();
  expect(await outcomeOf(setBleSocket(balcony, { isAskedFor: true }))).toBe('failed');
  expect([linkState(balcony), isTold()]).toEqual(['no-key', true]);

  heal();
  let isGone = false;
  // Remembers whether the dialog was ever closed before the timer was ready. Looking only at the
  // end would miss a dialog that vanished and came back during the second attempt.
  const stop = db.watch('common.modal-stack', () => (isGone ||= !isTold() && !isDeviceReady(balcony)));
  expect(await outcomeOf(setBleSocket(balcony, { isAskedFor: true }))).toBe('linked');
  stop();
  expect([isGone, isTold()]).toEqual([false, false]);
});
