/*
 * Runs askToRemove and releaseAccess against a simulated cloud with simulated devices, then
 * compares the outcome with the state of the device itself and the mode commands that were heard.
 * Before each test the app starts afresh, the front garden is watering and the back garden is the
 * device in use. Faults then lose answers, refuse the deletion or cut connections. Calling the
 * function that askToRemove returns is a press on the dialog's button, and closeModal stands for
 * people closing the dialog, which may switch the timer on again.
 */
import { afterAll, afterEach, beforeEach, expect, it, vi } from 'vitest';
import { askToRemove, nextDeviceModal, releaseAccess } from './remove-device';
import {
  closeModal,
  isModalOpen,
  read,
  readActiveDeviceId,
  readDevice,
  write,
  writeDeviceLastAccessToDbAndMmkv,
} from '@/db/core';
import { startDeviceSession, stopDeviceSession, switchDevice } from '@/data/active-device';
import { fetch } from '@/data/fetch';
import { letShut } from '@/data/derovive/shut-off';
import { refreshDerovive } from '@/data/derovive/config';
import { showState } from '@simulator/devices/states';
import { sleep } from '@/util/waiting';
import { startApp } from '@/data/testing/app';

/**
 * Hoisted, so that the simulator is up before the imports of the app's modules are evaluated.
 */
const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());
vi.mock('@/lib/navigation');

const id = 'front_garden';
/**
 * Simulated devices and their faults are found by this address, the app's records by id, so both
 * have to mean the same timer.
 */
const mac = '0a1b2c000001';
/** It goes on, whatever the cloud knows of it. */
const stateNow = () => {
  const { run, usual_mode } = simulator.devices.find(one => one.mac === mac)!.state;
  return { isWatering: run !== undefined, usual_mode };
};
/**
 * Never aborted: to leaveDevice, people are still on the page throughout.
 */
const visit = new AbortController().signal;

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  simulator.clock.speed = 1;
  await startApp(simulator);
  startDeviceSession();
  showState(simulator, 'watering-by-hand');
  await fetch('devices');
  // Another device is in use, so removing the front garden needs no successor. The fetch has to
  // come first, because readDevice takes the record from the store.
  await switchDevice(readDevice('back_garden'));
});
afterEach(stopDeviceSession);

const modal = 'remove';
/**
 * Each call opens the dialog with a fresh memory of the earlier mode and of earlier presses. A
 * test that presses twice must keep the returned function.
 */
const remove = () => askToRemove(readDevice(id), modal);
const modes = () =>
  simulator.sockets.heard.flatMap(({ event, mode }) => (event === 'change_mode' ? [mode] : []));
const isTold = (mode: string) => vi.waitFor(() => expect(stateNow().usual_mode).toBe(mode));
/**
 * Taken before fake timers replace the global one; patiently needs real pauses in which sockets
 * and requests can get on.
 */
const realTimeout = setTimeout;
/** What takes a while, 25 times as quick. */
async function patiently<Answer>(work: Promise<Answer>): Promise<Answer> {
  let isOver = false;
  // Set on rejection as well, so a failure also ends the loop and restores the timers before the
  // caller sees it.
  const ended = work.finally(() => (isOver = true));
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  while (!isOver) {
    // 500 faked ms for every 20 real ones: the 30 s that a command may take pass in 60 rounds,
    // about 1.2 s.
    await vi.advanceTimersByTimeAsync(500);
    await new Promise(resolve => realTimeout(resolve, 20));
  }
  vi.useRealTimers();
  return ended;
}
/** Time enough for a command that must not come. */
const later = () => sleep(300);

it('a timer that is removed waters no more', async () => {
  expect(await remove()(visit)).toBe('removed');
  closeModal();
  expect(stateNow()).toEqual({ isWatering: false, usual_mode: 'off' });
  expect(read(['records', 'devices', id])).toBeUndefined();
});

it('no valve goes by a flood sensor that was removed', async () => {
  simulator.tables.users.merge('demo', { has_derovive: true });
  await refreshDerovive(visit);
  const sensor = readDevice('laundry');
  const rules = () => simulator.tables.derovive_configs.all[0]?.derovive_device_config?.[0]?.devices;
  expect(await letShut(sensor, true)).toBe(true);
  expect(rules()).toMatchObject([{ device_id: 'laundry' }]);
  expect(await askToRemove(sensor, modal)(visit)).toBe('removed');
  // The removal doesn't wait for letShut, so the rule may vanish only after the answer.
  await vi.waitFor(() => expect(rules()).toEqual([]));
});

it.each([
  ['refuses twice', 422],
  ['is in trouble', 500],
])('a timer goes on with its programs when the cloud %s, and people let it be', async (_why, status) => {
  // Only DELETE fails. After an unclear failure the record can still be fetched, which proves that
  // the cloud kept it.
  simulator.faults.add({ path: `/api/devices/${id}`, method: 'DELETE', fault: 'answers', status });
  const confirm = remove();
  for (let press = 0; press < 2; press += 1) {
    expect(await confirm(visit)).toBe('kept');
    await isTold('auto');
    // It says so, too.
    await later();
  }
  // Both presses have already switched it on again, so closing the dialog must send nothing more.
  const told = modes().length;
  closeModal();
  await later();
  expect([stateNow().usual_mode, modes().slice(told)]).toEqual(['auto', []]);
});

it('a timer whose answer got lost is on again once people cancel', async () => {
  // The command arrives but its answer doesn't, so the timer is off while the app counts it as not
  // told. That is why isSwitchedOff is set before sending.
  const hearIt = simulator.faults.add({ device: mac, fault: 'losesNextAnswer', times: Infinity });
  expect(await patiently(remove()(visit))).toBe('out-of-reach');
  expect(stateNow().usual_mode).toBe('off');
  hearIt();
  closeModal();
  await isTold('auto');
});

it('a timer that was off for the winter stays off once people cancel, though their phone doesn’t know its mode', async () => {
  const timer = simulator.devices.find(one => one.mac === mac)!;
  timer.obey({ event: 'change_mode', mode: 'off' });
  simulator.faults.add({ path: '/api/*', fault: 'dropsConnection' });
  // With neither a stored mode nor a cloud to ask, modeBefore stays undefined, and an unknown mode
  // never counts as having been on.
  write(['records', 'devices', id, 'status'], undefined);
  simulator.faults.add({ device: mac, fault: 'losesNextAnswer', times: Infinity });
  expect(await patiently(remove()(visit))).toBe('out-of-reach');
  closeModal();
  await later();
  expect([stateNow().usual_mode, modes().includes('auto')]).toEqual(['off', false]);
});

it('a timer that the cloud may have let go is never switched on again', async () => {
  // Without a method the fault also hits the fetch after the failed deletion, so nobody can tell
  // whether the record is gone.
  simulator.faults.add({ path: `/api/devices/${id}`, fault: 'dropsConnection' });
  expect(await patiently(remove()(visit))).toBe('stays-off');
  closeModal();
  await later();
  expect([stateNow().usual_mode, modes()]).toEqual(['off', ['off']]);
});

it('who has read that a timer is out of reach, and walks nearer, stops it all the same', async () => {
  const faults = (['offline', 'outOfReach'] as const).map(fault =>
    simulator.faults.add({ device: mac, fault }),
  );
  await fetch('device', id);
  const confirm = remove();
  expect(await patiently(confirm(visit))).toBe('out-of-reach');
  for (const end of faults) end();
  // Reachability is judged by the stored record, which must be refreshed once the faults have
  // ended.
  await fetch('device', id);
  expect(await patiently(confirm(visit))).toBe('removed');
  expect(stateNow()).toEqual({ isWatering: false, usual_mode: 'off' });
});

it('nobody removes a timer that they can not stop without knowing it', async () => {
  for (const fault of ['offline', 'outOfReach'] as const) simulator.faults.add({ device: mac, fault });
  await fetch('device', id);
  const confirm = remove();
  expect(await patiently(confirm(visit))).toBe('out-of-reach');
  expect(read(['records', 'devices', id])?.id).toBe(id);
  // The first press set mayWaterOn, so the second one goes ahead although the timer still can't be
  // told.
  expect(await patiently(confirm(visit))).toBe('removed');
  // The cloud tells a timer nothing when it is removed.
  expect(stateNow()).toEqual({ isWatering: true, usual_mode: 'auto' });
});

it('who gives up their access goes on with what they used before, though that is not loaded yet', async () => {
  await startApp(simulator, 'keeper@tavlo.test');
  for (const used of ['chapel', 'vineyard', id]) writeDeviceLastAccessToDbAndMmkv(used);
  // Puts the chapel far behind the vineyard, which is then the last one used before this timer.
  // The vineyard is left out of the loading below, so findSuccessor has to fetch it.
  write(['records', 'last-accessed', 'chapel', 'last-accessed'], 1);
  for (const loaded of ['chapel', 'museum', id]) await fetch('device', loaded);
  await switchDevice(readDevice(id));
  await releaseAccess(readDevice(id), visit);
  expect([readActiveDeviceId(), isModalOpen(nextDeviceModal)]).toEqual(['vineyard', true]);
});
