/*
 * Saves edited devices while a phone is linked to a simulated controller, and records which
 * instructions reach which device. It covers a save over a working link, one to a controller that
 * keeps silent, and one without a link. Timers are faked, so after the set-up all work that waits
 * has to go through outcomeOf, which moves the app's time and the simulator's together.
 */
import * as db from '@/db/core';
import { afterAll, afterEach, beforeEach, expect, it, vi } from 'vitest';
import { connectDevice, disconnect } from '@/data/link/ble';
import { setBleSocket, setWebsocket, startDeviceSession, stopDeviceSession } from '@/data/active-device';
import { withDelay, withStations } from './kinds';
import type { DeviceCommand } from '@/lib/protocol/commands';
import type { DeviceRecord } from '@/schema/device';
import { fetch } from '@/data/fetch';
import { saveEditedDevice } from '@/data/device-form';
import { startApp } from '@/data/testing/app';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

vi.mock('@/lib/navigation');

const id = 'back_garden';
const known = () => db.read(['records', 'devices', id])!;

/** What each device is told of its zones and of what is attached to it. */
let told: readonly (readonly [mac: string, command: DeviceCommand['event']])[] = [];

/** Lets time run for the app and the garden alike, until the work has ended. */
async function outcomeOf<Result>(work: Promise<Result>): Promise<Result> {
  let isOver = false;
  // Sets the flag on success and failure alike. The catch only quiets this side branch; the caller
  // still gets the failure from the returned promise.
  void work.finally(() => (isOver = true)).catch(() => {});
  for (let times = 0; times < 400 && !isOver; times += 1) {
    simulator.clock.advance(250);
    await vi.advanceTimersByTimeAsync(250);
    // setImmediate isn't among the faked timers, so these turns let real input and output get
    // through between two steps of 250 ms.
    for (let turns = 0; turns < 4; turns += 1) await new Promise(resolve => setImmediate(resolve));
  }
  return work;
}

const save = (change: (device: DeviceRecord) => object) =>
  outcomeOf(saveEditedDevice({ ...known(), ...change(known()) }));

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  await startApp(simulator);
  db.write('system.os', 'android');
  startDeviceSession();
  await fetch('devices');
  db.write('common.active-device-id', 'front_garden');
  await setWebsocket();
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
  // tellChanges reports no failure for a device that is connected to the cloud, so the test with
  // the silent controller needs this one offline there.
  simulator.faults.add({ device: simulator.device(id).mac, fault: 'offline', ms: 0 });
  await outcomeOf(connectDevice(known()));
  await outcomeOf(fetch('device', id));
  told = [];
  for (const device of simulator.devices) {
    // Bound before the spy takes its place; calling device.obey inside the spy would call the spy
    // again.
    const obey = device.obey.bind(device);
    vi.spyOn(device, 'obey').mockImplementation(command => {
      if (/station_configs|pump_configs|flow_sensor_params/.test(command.event))
        told = [...told, [device.mac, command.event]];
      obey(command);
    });
  }
});
afterEach(async () => {
  vi.useRealTimers();
  await stopDeviceSession();
});

const { mac } = simulator.device(id);

it('tells a linked controller what is new for it, and no other device', async () => {
  await save(device => withDelay(device, 1, 'pump_start_delay_sec', 90));
  expect(told).toEqual([[mac, 'set_pump_configs']]);
  await save(device => withStations(device, 'rain-sensor', 1, [1]));
  // The name is part of no instruction, so this save sends nothing and the list below has just the
  // station configs.
  await save(() => ({ name: 'Orchard' }));
  expect(told.slice(1)).toEqual([[mac, 'set_station_configs']]);
  expect(simulator.device(id).state.pumps).toMatchObject([{}, { pump_start_delay_sec: 90 }]);
});

it('a controller that says nothing has not heard it, and is told all when it is back', async () => {
  const heal = simulator.faults.add({ device: mac, fault: 'silent' });
  const { record, failure } = await save(device => withDelay(device, 0, 'pump_start_delay_sec', 5));
  expect([record?.pumps?.[0]?.pump_start_delay_sec, failure?.message]).toEqual([
    5,
    'The controller did not answer',
  ]);
  heal();
  // Nothing changes in this save. The instructions go out because the failed attempt left the id
  // in untold, which makes tellChanges treat everything as new.
  expect((await save(() => ({}))).failure).toBeUndefined();
  expect(simulator.device(id).state.pumps[0]).toMatchObject({ pump_start_delay_sec: 5 });
});

it('what was set while nobody could tell it is told with the next link', async () => {
  await outcomeOf(disconnect());
  // Without a link tellChanges returns before it tries to send, so there is no failure to report.
  expect((await save(device => withDelay(device, 1, 'pump_start_delay_sec', 70))).failure).toBeUndefined();
  expect(told).toEqual([]);
  db.write('common.active-device-id', id);
  await outcomeOf(setBleSocket(known()));
  expect(simulator.device(id).state.pumps[1]).toMatchObject({ pump_start_delay_sec: 70 });
});
