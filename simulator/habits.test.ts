/*
 * Tries the simulator with the habits of `real`: losses noticed late, answers that take time, and
 * somebody else at the same devices. Both tests share one simulator, which is reset before each.
 * With speed 0 they advance its clock themselves, whereas the wait for an answer is measured in
 * real time.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import type { DeviceRecord } from '@/schema/device';
import type { Simulator } from './simulator';
import { person } from './testing';
import { real } from './habits';
import { startSimulator } from './start';

let simulator: Simulator & { close: () => Promise<void> };
beforeAll(async () => {
  simulator = await startSimulator({ clock: { speed: 0 }, habits: real });
});
beforeEach(() => simulator.reset());
afterAll(() => simulator.close());

test('the cloud takes a lost device for connected for minutes, and those behind a hub, too', () => {
  const { faults, clock, tables } = simulator;
  const isBelieved = () =>
    ['front_garden', 'greenhouse'].map(id => tables.devices.find(id)?.is_connected === true);
  const lose = () => ['Front garden', 'Garden hub'].map(name => simulator.device(name).mac);
  const heal = lose().map(device => faults.add({ device, fault: 'offline' }));
  // The limit is 5 * 60,000 = 300,000 ms: after 299,999 both still count as connected, and one
  // more ends that.
  clock.advance(real.noticesLossAfterMs - 1);
  expect(isBelieved()).toEqual([true, true]);
  clock.advance(1);
  expect(isBelieved()).toEqual([false, false]);
  for (const end of heal) end();
  expect(isBelieved()).toEqual([true, true]);

  // Who was only gone for a moment says hello all the same.
  const said: string[] = [];
  simulator.device('Front garden').connect({ send: ({ event }) => said.push(event), drop: () => {} });
  const [device = ''] = lose();
  const end = faults.add({ device, fault: 'offline' });
  clock.advance(60_000);
  end();
  expect(said).toEqual(['device_connected']);
  // With the minute before, 360,000 ms have passed since the loss, so a notice still pending from
  // it would show here.
  clock.advance(real.noticesLossAfterMs);
  expect(isBelieved()).toEqual([true, true]);
});

test('an app that sends an old record back has undone what somebody else changed', async () => {
  const { ask } = person(simulator, 'demo@tavlo.test');
  const started = performance.now();
  const device = (await ask('GET devices/front_garden')).answer as DeviceRecord;
  // Timers may fire a little early, so 380 of the 400 ms are enough.
  expect(performance.now() - started).toBeGreaterThan(real.answersAfterMs - 20);
  await ask('PUT devices/front_garden', { device: { name: 'Lawn' } });
  expect(simulator.world.company.undone).toEqual([]);
  // These zones were read before the first PUT, which makes them the old record.
  await ask('PUT devices/front_garden', { device: { zones: device.zones?.slice(0, 1) } });
  expect(simulator.world.company.undone).toEqual(['Front lawn']);
});
