/*
 * Runs the app's zone tests against a simulated device and checks that water stops whenever people
 * leave. Time is held and moved on by pass, so work is started without waiting for it and then
 * given its seconds. The setUp function brings a device as far as the zone test, and leave checks
 * both the device and what the app believes about it. A last test checks that flow readings of two
 * zones do not mix.
 */
import { afterAll, afterEach, beforeEach, expect, it, vi } from 'vitest';
import { beginPass, endPass } from '@/data/onboarding/pass';
import { deviceModelToType, identify } from '@/models/device-models';
import {
  dropZone,
  leaveTests,
  newTests,
  queueZones,
  stopTests,
  testZone,
} from '@/data/onboarding/zones/test-water';
import { holdTime, pass } from '@/data/testing/time';
import { nextStep, setSteps } from '@/data/onboarding/runner';
import { read, write } from '@/db/core';
import type { Flow } from '@/schema/onboarding';
import type { ModelName } from '@simulator/devices/models';
import type { SimulatedDevice } from '@simulator/devices/device';
import { setTimeout as breath } from 'node:timers/promises';
import { mayBeWatering } from '@/data/water';
import { navigate } from '@/lib/navigation';
import { networkConnect } from '@/data/onboarding/network/network-connect';
import { noteUsable } from '@/data/onboarding/half-made';
import { saveCurrentDevice } from '@/data/onboarding/save-device';
import { setLocale } from '@/locales/core';
import { startApp } from '@/data/testing/app';
import { unbox } from '@simulator/devices/boxes';
import { watchForQuestions } from '@/data/active-device/questions';
import { zoneTest } from '@/data/onboarding/zones/zone-test';

/**
 * Hoisted code runs before the imports of this module, so the simulator is up before the app's
 * modules load. It has to import the simulator itself for the same reason.
 */
const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

// The mocked navigation opens no screens but records its calls, which setUp uses to tell that the
// step has been reached.
vi.mock('@/lib/navigation');

let stopAsking = () => {};
beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  vi.clearAllMocks();
  simulator.reset();
  // The app's time begins at the simulator's own, so that both agree on when something happened.
  holdTime(simulator.clock.now());
  await startApp(simulator, 'new@tavlo.test');
  write('system.os', 'android');
  setLocale('en_US');
  // Just these two steps are set, so nextStep in setUp leads to the zone test.
  setSteps([networkConnect, zoneTest]);
  stopAsking = watchForQuestions();
});
// The watcher and the pass are ended before real timers return, so that nothing of one test
// reaches into the next.
afterEach(() => {
  stopAsking();
  noteUsable(read('onboarding.current-device'));
  endPass();
  vi.useRealTimers();
});

const pump = { pump_id: 0, pump_start_delay_sec: 5, pump_interzone_delay_sec: 0 };

/** A new device with a pump and a flow meter, whose zones are to be tested. */
async function setUp(flow: Flow, model: ModelName = 'jnv'): Promise<SimulatedDevice> {
  const device = unbox(simulator, model);
  // Each of the four zones refers to pump 0, the one defined above, so its start delay comes into
  // play.
  const zones = [1, 2, 3, 4].map(station => ({ station, pump_ids: [0], flow_sensor_ids: [0] }));
  device.change({ zones, pumps: [pump] });
  const device_model = identify({ hardware_version: device.state.hardware_version });
  const current = { mac_address: device.mac, device_model, type: deviceModelToType(device_model), zones };
  beginPass({ flow, 'current-device': current });
  // The promise is kept and awaited only after time has moved, since the saving may need seconds
  // that pass has to supply.
  const saved = saveCurrentDevice();
  await pass(simulator, 2);
  await saved;
  void nextStep();
  // The condition is the first call of navigate. It depends on the mocks having been cleared
  // before each test, or an earlier call would count.
  await pass(simulator, 60, () => vi.mocked(navigate).mock.calls.length > 0);
  expect(vi.mocked(navigate).mock.lastCall?.[0]).toContain('onboarding.zone-test.');
  return device;
}

type Work = (device: SimulatedDevice) => unknown;

/** What people do besides, and in which second they leave. */
const moments: readonly (readonly [string, seconds: number, ...work: readonly Work[]])[] = [
  ['at once', 0],
  ['while it is on its way', 0.2],
  ['while the pump starts', 3],
  ['while it waters', 10],
  ['between two zones', 66],
  ['as one more zone is asked for', 10, () => queueZones([3])],
  ['as two more zones are asked for', 10, () => queueZones([3]), () => queueZones([4])],
  ['as a zone is taken out', 10, () => dropZone(2)],
  ['as a zone is skipped', 10, () => dropZone(1)],
  ['as others are tested right after a stop', 10, () => stopTests(), () => queueZones([4])],
];

/**
 * Leaves the tests and checks twice that no water runs: once when it should be over, and again 30
 * seconds later.
 */
async function leave(device: SimulatedDevice): Promise<void> {
  // Both sides have to agree: the simulated device has no run, and the app no longer thinks it may
  // be watering.
  const isOver = () => device.state.run === undefined && !mayBeWatering(newTests().id);
  void leaveTests();
  await pass(simulator, 0.2);
  // A link takes its time to break, whatever the clock says.
  await breath(30);
  await pass(simulator, 40, isOver);
  expect([device.state.run, mayBeWatering(newTests().id)]).toEqual([undefined, false]);
  // Nothing that was asked for before waters after it.
  await pass(simulator, 30);
  expect([device.state.run, mayBeWatering(newTests().id)]).toEqual([undefined, false]);
}

// Each moment becomes a test. For the two added zones, 10 seconds pass, zone 3 is queued, then
// zone 4 after 0.1 seconds, and people leave 0.1 seconds after that.
it.each(moments.map(([moment, seconds, ...work]) => ({ moment, seconds, work })))(
  'no water runs on when people leave $moment',
  async ({ seconds, work }) => {
    const device = await setUp('onboarding/jnv-bt-only-flow');
    void queueZones([1, 2]);
    await pass(simulator, seconds);
    for (const act of work) {
      // Not awaited, so that the next act or the leaving can come while this one is still under
      // way.
      void act(device);
      await pass(simulator, 0.1);
    }
    await leave(device);
  },
);

const troubles = ['dropsLink', 'outOfReach', 'losesNextAnswer', 'answersLate'] as const;
const ways = ['onboarding/jnv-cellular-flow', 'onboarding/jnv-bt-only-flow'] as const;

// Two flows with four faults each give eight tests.
it.each(ways.flatMap(flow => troubles.map(fault => ({ flow, fault }))))(
  'no water runs on when people leave a device that $fault in the $flow',
  async ({ flow, fault }) => {
    const device = await setUp(flow);
    void queueZones([1, 2]);
    await pass(simulator, 10);
    // The fault begins before leave is called, so the request to stop has to cope with it, too.
    const end = simulator.faults.add({ device: device.mac, fault, ms: 3_000 });
    // Whoever was too far away comes back.
    setTimeout(end, 5_000);
    await leave(device);
  },
);

it('the flow of a zone is its own, also when the test before it was broken off', async () => {
  const device = await setUp('onboarding/pdg-flow', 'pdg');
  // Only zone 1 is clogged, which makes its flow differ clearly from that of zone 2.
  device.change({ clogged: [1] });
  void testZone(1);
  await pass(simulator, 27);
  void stopTests();
  await pass(simulator, 2);
  void testZone(2);
  await pass(simulator, 60);
  // Without recorded flows, the empty default lets the comparison below fail instead of the line
  // that reads them.
  const { entries, flows = {} } = newTests().now;
  expect([entries[1]?.status, entries[2]?.status]).toEqual(['stopped', 'success']);
  // By default closeTo allows less than 0.005 of difference, so readings of about 0.1 from zone 1
  // mixed into zone 2 would pull it off 2.4.
  expect([flows[1]?.flow_rate_gpm, flows[2]?.flow_rate_gpm]).toEqual([
    expect.closeTo(0.1),
    expect.closeTo(2.4),
  ]);
});
