/*
 * Checks what passes between phone, cloud and timer when others change things too. Each test
 * starts with the plans fetched and the timer cut off from the cloud, then changes the cloud's
 * tables or the timer behind the phone's back and links by Bluetooth with setBleSocket. What the
 * timer or the cloud holds afterwards shows whose version won.
 */
import * as db from '@/db/core';
import { afterAll, afterEach, beforeEach, expect, it, vi } from 'vitest';
import { setBleSocket, startDeviceSession, stopDeviceSession } from '.';
import { fetch } from '@/data/fetch';
import { getRainDelay } from '@/data/device';
import { saveProgramAndNotifyDevice } from '@/data/program';
import { startApp } from '@/data/testing/app';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

vi.mock('@/lib/navigation');

const front = 'front_garden';
const device = () => db.read(['records', 'devices', front])!;
const timer = () => simulator.device(front);

/** The phone is beside a timer that only it reaches. */
beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  await startApp(simulator);
  db.write('system.os', 'android');
  startDeviceSession();
  await fetch('devices');
  await fetch('sprinkler_timer_programs', front);
  db.write('common.active-device-id', front);
  simulator.faults.add({ device: timer().mac, fault: 'offline' });
});
afterEach(stopDeviceSession);

it('a new link brings the timer what others have planned meanwhile, not what this phone remembers', async () => {
  // Changed after beforeEach fetched the programs, so the phone's copy is out of date and has to
  // be refreshed before it goes to the timer.
  simulator.tables.sprinkler_timer_programs.merge(`${front}_a`, { start_times: ['22:15'] });
  await setBleSocket(device());
  expect(timer().state.programs.a?.start_times).toEqual(['22:15']);
});

it('without a network the timer gets only what this phone has saved and could not deliver', async () => {
  const roses = db.findOne('records.sprinkler_timer_programs', { device_id: front, program: 'b' })!;
  // The cloud takes the save, but the timer is offline, so this plan stays undelivered. Only slot
  // b may be sent later; slot a must keep the 22:15 that it got from somebody else.
  await saveProgramAndNotifyDevice({ ...roses, start_times: ['21:00'] });
  // Somebody beside the timer has told it something newer than this phone knows.
  const { programs } = timer().state;
  timer().change({ programs: { ...programs, a: { ...programs.a!, start_times: ['22:15'] } } });
  const offline = simulator.faults.add({ path: '*', fault: 'dropsConnection' });
  await setBleSocket(device());
  const starts = () => (['a', 'b'] as const).map(slot => timer().state.programs[slot]?.start_times?.[0]);
  expect(starts()).toEqual(['22:15', '21:00']);
  offline();
});

it('without a network a timer that is in touch with the cloud gets no plan that may be old', async () => {
  const roses = db.findOne('records.sprinkler_timer_programs', { device_id: front, program: 'b' })!;
  await saveProgramAndNotifyDevice({ ...roses, start_times: ['21:00'] });
  // With the fault gone the cloud can deliver the plan itself. From then on the phone owes the
  // timer nothing, and sending its 21:00 again would overwrite the newer 22:15.
  simulator.faults.clear();
  const start = () => timer().state.programs.b?.start_times?.[0];
  await vi.waitFor(() => expect(start()).toBe('21:00'));
  // Then the cloud brings what somebody else has planned.
  simulator.tables.sprinkler_timer_programs.merge(`${front}_b`, { start_times: ['22:15'] });
  const { programs } = timer().state;
  timer().change({ programs: { ...programs, b: { ...programs.b!, start_times: ['22:15'] } } });
  simulator.faults.add({ path: '*', fault: 'dropsConnection' });
  await setBleSocket(device());
  expect(start()).toBe('22:15');
});

it('what a linked timer says undoes nothing that others have set', async () => {
  await setBleSocket(device());
  // The phone still has the old name. If it passed on the whole record with the timer's news, it
  // would undo the renaming.
  simulator.tables.devices.merge(front, { name: 'Renamed by Ben' });
  timer().note({ run_mode: 'off' });
  timer().say({ event: 'change_mode', mode: 'off' });
  await vi.waitFor(() =>
    expect(simulator.tables.devices.find(front)).toMatchObject({
      name: 'Renamed by Ben',
      status: { run_mode: 'off' },
    }),
  );
});

it('half-way through a rain delay half of it is left', async () => {
  const hourMs = 3_600_000;
  // The delay of 24 hours began 12 hours ago by the simulator's clock, so 24 - 12 = 12 are left.
  // With a precision of 0 the result may be off by less than half an hour.
  const since = new Date(simulator.clock.now() - 12 * hourMs).toISOString();
  timer().note({ rain_delay: 24, rain_delay_started_at: since });
  await setBleSocket(device());
  await vi.waitFor(() => expect(getRainDelay(device())).toBeCloseTo(12, 0));
});
