/*
 * Moves a simulated hose timer between two hubs through the app's own entry point, with the
 * Bluetooth link and the cloud both simulated. A case starts from a reset simulator with a second
 * hub, lets the move run to its end under fake time, then compares what the timer holds with what
 * the cloud believes. The failure cases set a fault first, check the problem told and where the
 * timer is left, then clear the fault and move again to show that the app recovers.
 */
import { afterAll, afterEach, beforeEach, expect, it, vi } from 'vitest';
import { read, write } from '@/db/core';
import { startDeviceSession, stopDeviceSession } from '@/data/active-device';
import { addOrchardHub } from '@simulator/seed/crowd';
import { connect } from '@/lib/websocket/core';
import { fetch } from '@/data/fetch';
import { moveToDeviceGroup } from './move-to-group';
import { setLocale } from '@/locales/core';
import { startApp } from '@/data/testing/app';

/**
 * Hoisted above the imports, so the simulator is up before the app's modules load.
 */
const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

vi.mock('@/lib/navigation');

const timer = () => simulator.device('greenhouse');

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  addOrchardHub(simulator);
  await startApp(simulator);
  write('system.os', 'android');
  setLocale('en_US');
  startDeviceSession();
  await connect();
  await fetch('devices');
});
afterEach(async () => {
  await stopDeviceSession();
  vi.useRealTimers();
});

/**
 * Steps the simulator's clock and the app's timers together, 100 ms a turn, so that neither runs
 * ahead. 3,000 turns allow 300 seconds, well over the six waits of 10 seconds for the hub.
 */
async function settled(work: Promise<unknown>): Promise<void> {
  let isOver = false;
  void work.finally(() => {
    isOver = true;
  });
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'Date'] });
  for (let times = 0; times < 3_000 && !isOver; times += 1) {
    simulator.clock.advance(100);
    await vi.advanceTimersByTimeAsync(100);
    // setImmediate is not among the faked functions, so this really yields and lets pending
    // callbacks run before time moves on.
    await new Promise(resolve => setImmediate(() => setImmediate(resolve)));
  }
  vi.useRealTimers();
  expect(isOver).toBe(true);
}

/** The group that the device is in, by what it knows itself and by what the cloud believes. */
function groups() {
  // The key in the timer's state decides its group; without one, device is undefined. The table
  // holds hub numbers as strings, hence Number.
  const { meshes, devices } = simulator.tables;
  const { network_key, bridge_device_id } = timer().state;
  const own = meshes.all.find(mesh => mesh.ble_network_key === network_key);
  const hub = own?.devices?.find(({ device_id }) => device_id === own.bridge_device_id)?.ble_device_id;
  return {
    device: own?.id,
    knowsHub: hub !== undefined && Number(hub) === bridge_device_id,
    cloud: devices.find('greenhouse')?.mesh_id,
  };
}

const problem = () => read('forms.group-move')?.problem;
const move = (groupId = 'orchard_mesh') => settled(moveToDeviceGroup('greenhouse', groupId));
const old = { device: 'garden_mesh', knowsHub: true, cloud: 'garden_mesh' };
const moved = { device: 'orchard_mesh', knowsHub: true, cloud: 'orchard_mesh' };

it('takes a hose timer to another hub, which then reaches it', async () => {
  await move();
  expect([groups(), problem()]).toEqual([moved, undefined]);
  expect(simulator.tables.meshes.find('garden_mesh')?.devices).toEqual([
    { device_id: 'garden_hub', ble_device_id: '1' },
  ]);
  expect(read('records.devices.greenhouse')?.mesh_id).toBe('orchard_mesh');
});

it('takes it back and forth, though Android listens only so often', async () => {
  for (const groupId of ['orchard_mesh', 'garden_mesh', 'orchard_mesh']) {
    await move(groupId);
    expect([groups().device, problem()]).toEqual([groupId, undefined]);
  }
});

/** Once the cloud has taken the timer into its new group, it goes on like this. */
const afterwards = (go: () => void) => () => {
  const { meshes } = simulator.tables;
  // Bound before the spy replaces it; calling meshes.merge inside the mock would call the mock
  // again.
  const merge = meshes.merge.bind(meshes);
  vi.spyOn(meshes, 'merge').mockImplementation((id, fields) => {
    const saved = merge(id, fields);
    if (id === 'orchard_mesh') go();
    return saved;
  });
};

const device = '0a1b2c000004';
const fail = (fault: Parameters<typeof simulator.faults.add>[0]) => () => void simulator.faults.add(fault);
const path = '/api/meshes/orchard_mesh';
const free = { device: undefined, knowsHub: false, cloud: 'orchard_mesh' };

// Until the cloud accepts the timer, a failure leaves it in its old group or puts it back there.
// After that it only goes forward: without a group yet (free), or moved but not heard through its
// hub.
it.each<[string, () => unknown, string, object]>([
  ['the cloud is silent', fail({ path, fault: 'answers', status: 503 }), 'not-loaded', old],
  [
    'the hub has no number',
    () => simulator.tables.meshes.merge('orchard_mesh', { devices: [] }),
    'no-hub',
    old,
  ],
  ['the timer is too far away', fail({ device, fault: 'outOfReach' }), 'out-of-reach', old],
  ['the timer takes nothing in', fail({ device, fault: 'deaf' }), 'out-of-reach', old],
  ['the cloud refuses', fail({ path, method: 'PUT', fault: 'answers', status: 422 }), 'put-back', old],
  ['the cloud breaks off', fail({ path, method: 'PUT', fault: 'answers', status: 503 }), 'put-back', old],
  ['the phone has left', afterwards(fail({ device, fault: 'outOfReach' })), 'unfinished', free],
  ['the hub is off', fail({ device: '0a1b2c0000f1', fault: 'offline' }), 'not-heard', moved],
])(
  'has a timer back with its old hub, or on its way to the new one, when %s',
  async (_case, goWrong, told, where) => {
    goWrong();
    await move();
    expect([groups(), problem()]).toEqual([where, told]);

    // This removes the spy on merge, but also the silenced console.log, which is therefore set
    // again.
    vi.restoreAllMocks();
    vi.spyOn(console, 'log').mockReturnValue();
    simulator.faults.clear();
    // The emptied device list is no fault that clear() takes back, so a second move would fail
    // alike.
    if (told === 'no-hub') return;
    await move();
    expect([groups(), problem()]).toEqual([moved, undefined]);
  },
);

it('goes on with a timer that was left between two hubs, and is still in the old group for the cloud', async () => {
  // The timer loses its key while the cloud's table stays as it was, so the move must skip leaving
  // the old group and go straight on to entering the new one.
  const { network_key: _key, ...state } = timer().state;
  timer().restart({ ...state, bridge_device_id: undefined, mesh_device_id: undefined });
  await move();
  expect([groups(), problem()]).toEqual([moved, undefined]);
});

it('does not take a timer away from its hub while it waters', async () => {
  timer().hear(
    { event: 'change_mode', mode: 'manual', stations: [{ station: 1, run_time: 10 }] },
    { drop: () => {} },
  );
  simulator.clock.advance(2_000);
  await move();
  expect([groups(), problem()]).toEqual([old, 'watering']);
});
