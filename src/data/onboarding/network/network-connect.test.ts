/*
 * Runs the network step of the set-up against simulated devices, Wi-Fi networks and a simulated
 * cloud. A test finds a device, starts the step with `connect` or a later action, lets the
 * simulator run until the app has settled, and then compares what people see with what the device
 * and the cloud's tables hold. Faults put into the simulator make answers late, lost or silent.
 * The mocks of `navigate` and `goneOn` are shared by all tests and tell where the app went, so
 * they have to be cleared before a new result is awaited.
 */
import { type ConditionName, resetByHand, unbox } from '@simulator/devices/boxes';
import { afterAll, afterEach, beforeEach, expect, it, vi } from 'vitest';
import { attemptPath, cancelAttempt } from '@/data/networking/attempt';
import { beginPass, endPass } from '../pass';
import { choose, runUntil } from '@/data/testing/set-up';
import { clear, read, write } from '@/db/core';
import { getState, isDeviceReady } from '@/lib/ble/state-machine';
import { nextStep, setSteps } from '../runner';
import type { Flow } from '@/schema/onboarding';
import type { ModelName } from '@simulator/devices/models';
import type { SimulatedDevice } from '@simulator/devices/device';
import type { WifiForm } from '@/schema/network';
import { connectAp } from './wifi';
import { getBridgedMeshes } from '@/data/networking/meshes';
import { joinHub } from './hub';
import { navigate } from '@/lib/navigation';
import { networkConnect } from './network-connect';
import { noteUsable } from '@/data/onboarding/half-made';
import { setLocale } from '@/locales/core';
import { startApp } from '@/data/testing/app';
import { wifi } from '@simulator/wifi/networks';

/**
 * Hoisted so that the simulator runs before the imports above load the app's own modules.
 */
const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

// The mocked `navigate` opens nothing but records its calls, from which `opened` reads the screen.
vi.mock('@/lib/navigation');

/**
 * Start of the step after this one: a call means that the set-up went on without another screen.
 */
const goneOn = vi.fn(() => {});

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  // Calls left from the test before would make `isSettled` true at once.
  vi.clearAllMocks();
  simulator.reset();
  await startApp(simulator, 'new@tavlo.test');
  write('system.os', 'android');
  // The expected messages below are the English ones.
  setLocale('en_US');
  setSteps([networkConnect, { id: 'device-name', start: goneOn }]);
});
afterEach(() => {
  // Nobody talks to the device of this test while the next one runs.
  noteUsable(read('onboarding.current-device'));
  // Comes after `noteUsable`, since the end of the pass sets off `removeHalfMade` for a device
  // linked by Bluetooth.
  endPass();
  vi.useRealTimers();
});

/** People have found this device beside them. */
async function find(
  model: ModelName,
  flow: Flow,
  ...found: readonly ConditionName[]
): Promise<SimulatedDevice> {
  const device = unbox(simulator, model, ...found);
  await choose(flow, device);
  return device;
}
const until = (isReached: () => boolean) => runUntil(simulator, isReached);

/**
 * Only the latest screen counts; it is undefined while nothing has been opened since the mocks
 * were cleared.
 */
const opened = () => vi.mocked(navigate).mock.calls.at(-1)?.[0];
const trouble = () => read(attemptPath)?.trouble;
/**
 * The step can end in three ways: a screen, the next step, or a message about trouble.
 */
const isSettled = () => opened() !== undefined || goneOn.mock.calls.length > 0 || trouble() !== undefined;

/**
 * Starts the step without awaiting it, because the simulator has to run meanwhile. Trouble comes
 * first in the result, then the screen, then 'next step'. Once a screen has been opened, a second
 * call needs `vi.clearAllMocks()` before it, or it settles on the old screen.
 */
async function connect(): Promise<string | undefined> {
  void nextStep();
  await until(isSettled);
  return trouble()?.text ?? opened() ?? (goneOn.mock.calls.length > 0 ? 'next step' : undefined);
}

/** The key by which the cloud's record says that the device can be opened. */
function keyInCloud({ mac }: SimulatedDevice) {
  const { devices, meshes, network_topologies } = simulator.tables;
  const record = devices.all.find(one => one.mac_address === mac);
  // Where the key stands depends on the device: in its own record, in its network or in its group.
  // The first one found counts, in that order.
  return (
    record?.ble_network_key ??
    network_topologies.find(record?.network_topology_id ?? '')?.network_key ??
    meshes.find(record?.mesh_id ?? '')?.ble_network_key
  );
}

const wifiList = 'onboarding.network-connect.wifi-ap-list';

// The same model can lead to different ends: 'jnv' takes four ways by its flow alone, as
// `handOverOf` looks at the flow before the abilities of the device. 'dp41' goes straight on here
// because this account has no hub to choose yet.
it.each<[ModelName, Flow, string]>([
  ['rk42', 'onboarding/rk42-flow', wifiList],
  ['rk40', 'onboarding/rk40-flow', wifiList],
  ['rk41', 'onboarding/rk41-flow', wifiList],
  ['tl1', 'onboarding/tl1-flow', wifiList],
  ['jnv', 'onboarding/jnv-wifi-flow', wifiList],
  ['jnv', 'onboarding/jnv-bt-only-flow', 'next step'],
  ['jnv', 'onboarding/jnv-ethernet-flow', 'onboarding.network-connect.ethernet-success'],
  ['jnv', 'onboarding/jnv-cellular-flow', 'next step'],
  ['pdg', 'onboarding/pdg-flow', 'next step'],
  ['dp41', 'onboarding/dp41-flow', 'next step'],
  ['dp41g2', 'onboarding/dp41g2-flow', 'onboarding.network-connect.network-topology-client-success'],
  ['dp52', 'onboarding/dp5x-flow', 'onboarding.network-connect.network-topology-client-success'],
  ['wd1', 'onboarding/flood-sensor-flow', 'onboarding.preinstruction.fs-place-sensors'],
])('leads on from a new %s in the %s', async (model, flow, leadsTo) => {
  const device = await find(model, flow);
  expect(await connect()).toBe(leadsTo);
  // Checked first, because two missing keys would also be equal in the next line.
  expect(device.state.network_key).toBeDefined();
  expect(device.state.network_key).toBe(keyInCloud(device));
});

type Fault = Parameters<typeof simulator.faults.add>[0];

/**
 * Counts only what belongs to the account of these tests, to show that a second try makes no
 * second group.
 */
const count = (type: 'meshes' | 'network_topologies') =>
  simulator.tables[type].all.filter(({ user_id }) => user_id === 'new').length;

// The fault is a function of the device, because its `mac` is known only after unboxing.
it.each<[string, ModelName, Flow, (device: SimulatedDevice) => Fault, string]>([
  [
    'says nothing',
    'rk42',
    'onboarding/rk42-flow',
    ({ mac }) => ({ device: mac, fault: 'silent' }),
    'It isn’t answering',
  ],
  [
    'is out of reach',
    'tl1',
    'onboarding/tl1-flow',
    ({ mac }) => ({ device: mac, fault: 'outOfReach' }),
    'It isn’t answering',
  ],
  [
    'finds no cloud',
    'dp52',
    'onboarding/dp5x-flow',
    () => ({ path: '*', fault: 'dropsConnection' }),
    'couldn’t reach our service',
  ],
  [
    'may not be looked for',
    'rk42',
    'onboarding/rk42-flow',
    () => ({ phone: true, fault: 'refusesBluetooth' }),
    'nearby devices',
  ],
])(
  'says what to do when a device %s, and the next attempt works',
  async (_what, model, flow, fault, told) => {
    const device = await find(model, flow);
    // Added after `find`, so that the fault hits the step itself and not the choice of the device.
    const heal = simulator.faults.add(fault(device));
    expect(await connect()).toContain(told);
    heal();
    // Presses the main button of the message, as people would to try again.
    void trouble()?.main?.run();
    // `isSettled` won't do here: the trouble of the first attempt may still be there and would end
    // the wait at once.
    await until(() => opened() !== undefined);
    // The rows end on different screens, a Wi-Fi list or a success screen, so only the common
    // beginning is compared.
    expect(opened()).toContain('onboarding.network-connect.');
    expect(count('meshes')).toBeLessThan(2);
    expect(count('network_topologies')).toBeLessThan(2);
  },
);

it('brings a flood sensor into the network of its hub also at the second try', async () => {
  const sensor = await find('wd1', 'onboarding/flood-sensor-flow');
  // Only changes to a network that exists are hit; reading it or making a new one still works.
  const heal = simulator.faults.add({
    path: '/api/network_topologies/*',
    method: 'PUT',
    fault: 'dropsConnection',
  });
  expect(await connect()).toContain('couldn’t reach our service');
  heal();
  void trouble()?.main?.run();
  await until(() => opened() !== undefined);
  expect(opened()).toBe('onboarding.preinstruction.fs-place-sensors');
  const { id } = simulator.tables.devices.all.find(({ mac_address }) => mac_address === sensor.mac)!;
  const [network] = simulator.tables.network_topologies.all.filter(({ user_id }) => user_id === 'new');
  // An array matches only at equal length, so the sensor is in the network exactly once, in spite
  // of two attempts.
  expect(network?.devices).toMatchObject([{ device_id: id }]);
});

it('links the last of many flood sensors once Android lets the phone hear again', async () => {
  await find('wd1', 'onboarding/flood-sensor-flow');
  // Five searches noted as begun just now: the phone has to wait before it may listen again, and
  // the step has to outlast that.
  write('sockets.ble.scans', Array(5).fill(Date.now()));
  expect(await connect()).toBe('onboarding.preinstruction.fs-place-sensors');
});

/** The hub was set up before, and waters the garden with whoever is in its group. */
async function ownHub() {
  const hub = await find('tl1', 'onboarding/tl1-flow');
  await connect();
  // Going on past the Wi-Fi list comes before `endPass`. Leaving right at that list would take the
  // hub out of the cloud again, as a test further down shows.
  await nextStep('network-connect');
  endPass();
  vi.clearAllMocks();
  return hub;
}

const meshOf = ({ mac }: SimulatedDevice) => {
  const { devices, meshes } = simulator.tables;
  return meshes.find(devices.all.find(one => one.mac_address === mac)?.mesh_id ?? '');
};

it('takes a hose timer into the group of a hub', async () => {
  const hub = await ownHub();
  const timer = await find('dp41', 'onboarding/dp41-flow');
  // With a hub in the account the same timer is asked to choose one, where it went straight on
  // without.
  expect(await connect()).toBe('onboarding.network-connect.mesh-client-how-to-connect');
  void joinHub(getBridgedMeshes()[0]!);
  // Waits for this very screen, as `opened` still gives the one from `connect` until then.
  await until(() => opened()?.endsWith('mesh-client-success') === true);
  expect(meshOf(timer)).toMatchObject({ id: meshOf(hub)?.id, ble_network_key: timer.state.network_key });
  // Two are in the group by now, so whoever isn't the bridge is the timer.
  const number = meshOf(hub)?.devices?.find(({ device_id }) => device_id !== meshOf(hub)?.bridge_device_id);
  // The group notes the number as text and the device holds it as a number, hence `Number`.
  expect(timer.state.mesh_device_id).toBe(Number(number?.ble_device_id));
  expect(timer.state.bridge_device_id).toBe(hub.state.mesh_device_id);
});

// Goes through three failures in one set-up. Out of reach and a lost cloud both give a message
// with another try; only a device that is linked but silent leads to the reset screen.
it('says that a hose timer needs a reset only when it takes nothing in, and keeps it out of the group', async () => {
  await ownHub();
  const timer = await find('dp41', 'onboarding/dp41-flow');
  await connect();
  const heal = simulator.faults.add({ device: timer.mac, fault: 'outOfReach' });
  void joinHub(getBridgedMeshes()[0]!);
  await until(() => trouble() !== undefined);
  heal();
  const healCloud = simulator.faults.add({ path: '/api/*', fault: 'dropsConnection' });
  void trouble()?.main?.run();
  // Looks for the words, because the trouble of the attempt before could still be read here.
  await until(() => trouble()?.text.includes('our service') === true);
  healCloud();
  simulator.faults.add({ device: timer.mac, fault: 'silent' });
  void trouble()?.main?.run();
  await until(() => opened() === 'onboarding.factory-reset-required');
  // Holds after three attempts because `stagesFor` saves the membership last, and none of them got
  // that far.
  expect(meshOf(timer)).toBeUndefined();
});

it('has one key for all that share a network, also after a reset of the hub', async () => {
  const hub = await ownHub();
  const timer = await find('dp52', 'onboarding/dp5x-flow');
  await connect();
  const key = timer.state.network_key;
  expect(key).toBe(hub.state.network_key);
  resetByHand(hub);
  const hubRecord = simulator.tables.devices.all.find(({ mac_address }) => mac_address === hub.mac);
  // Begins the pass by hand from the cloud's record, since `find` would unbox another device and
  // not the hub that was just reset.
  beginPass({
    flow: 'onboarding/tl1-flow',
    'current-device': { ...hubRecord, device_model: 'device-model/tl1g2' },
  });
  vi.clearAllMocks();
  await connect();
  // After the reset the hub gets the key that the others already use; a random one would shut it
  // out from them.
  expect(hub.state.network_key).toBe(key);
  expect([count('meshes'), count('network_topologies')]).toEqual([1, 1]);
});

it.each([
  ['cancels', cancelAttempt],
  ['leaves the set-up', endPass],
])('does nothing more for somebody who %s', async (_what, leave) => {
  const device = await find('rk42', 'onboarding/rk42-flow');
  void nextStep();
  // Leaves midway, when the device has its key but no screen has been opened.
  await until(() => device.state.network_key !== undefined);
  leave();
  // Never true on purpose: the simulator runs on until `runUntil` gives up, so that work left over
  // would have time to show.
  await until(() => false);
  expect([opened(), goneOn.mock.calls.length, read(attemptPath)]).toEqual([undefined, 0, undefined]);
  if (leave === endPass) expect([read('onboarding'), isDeviceReady()]).toEqual([undefined, false]);
});

it('lets go of the device when people leave the set-up, and nothing of it stays in the cloud', async () => {
  const hub = await find('tl1', 'onboarding/tl1-flow');
  await connect();
  // Makes sure that there is a link at all, or its absence later would prove nothing.
  expect(isDeviceReady()).toBe(true);
  endPass();
  // `endPass` doesn't wait for the clearing up that it sets off, so the link and the tables are
  // polled.
  await expect.poll(() => isDeviceReady()).toBe(false);
  await expect.poll(() => count('meshes')).toBe(0);
  await expect
    .poll(() => simulator.tables.devices.all.some(({ mac_address }) => mac_address === hub.mac))
    .toBe(false);
});

it.each([
  ['tries again after that has one', cancelAttempt, 1],
  ['leaves the set-up has none', endPass, 0],
])('whoever stops waiting while the cloud makes a group, and %s', async (_what, leave, groups) => {
  // The cloud makes the group at once but answers 300 ms later, which leaves a gap where the group
  // exists and the app doesn't know it.
  simulator.faults.add({ path: '/api/meshes', method: 'POST', fault: 'answersLate', ms: 300, times: 1 });
  await find('tl1', 'onboarding/tl1-flow');
  void nextStep();
  await expect.poll(() => count('meshes')).toBe(1);
  leave();
  // The new attempt has to find the group already made, by the device in it, so the count stays 1;
  // after `endPass` it drops to 0.
  if (leave === cancelAttempt) expect(await connect()).toBe(wifiList);
  await expect.poll(() => count('meshes')).toBe(groups);
});

it('keeps the device for the next attempt when people cancel one that is under way', async () => {
  const device = await find('rk42', 'onboarding/rk42-flow');
  void nextStep();
  // Cancels while the link is being made, which is where `linkByBluetooth` lets go of the device
  // but leaves it in the account.
  await until(() => getState() === 'ble-state/device-connecting');
  cancelAttempt();
  await until(() => false);
  expect(await connect()).toBe(wifiList);
  expect(device.state.network_key).toBe(keyInCloud(device));
});

it.each<[keyof typeof wifi, WifiForm, string]>([
  ['home', { password: 'wattering-can' }, '“Garden” didn’t let it in'],
  ['handsOutNoAddress', {}, 'It couldn’t join “Old router”'],
  ['findsNoServer', {}, 'can’t find anything on the internet'],
  ['hasNoInternet', {}, 'didn’t get online within a minute'],
  ['open', {}, 'next step'],
])('says what is wrong with a Wi-Fi: %s', async (name, typed, told) => {
  const device = await find('rk42', 'onboarding/rk42-flow');
  await connect();
  // The Wi-Fi list opened by `connect` would otherwise count as the result of `connectAp`.
  vi.clearAllMocks();
  // What is typed replaces the network's own values: the 'home' row joins a real network with a
  // wrong password.
  void connectAp({ ...wifi[name], ...typed });
  await until(isSettled);
  expect(trouble()?.text ?? 'next step').toContain(told);
  const record = simulator.tables.devices.all.find(({ mac_address }) => mac_address === device.mac);
  // The cloud has to agree with the message: of these rows, only 'open' ends with a connected
  // device.
  expect(record?.is_connected).toBe(told === 'next step');
});

/**
 * Loses a single answer to a read; the same question asked again gets through.
 */
const losesOnce = (path: string) =>
  simulator.faults.add({ path, method: 'GET', fault: 'dropsConnection', times: 1 });

it.each([
  ['dp52', 'onboarding/dp5x-flow', 'network-topology-client-how-to-connect'],
  ['dp41', 'onboarding/dp41-flow', 'mesh-client-how-to-connect'],
] as const)(
  'finds the hub of somebody with more devices than one page holds for a %s, though an answer gets lost',
  async (model, flow, leadsTo) => {
    const hub = await ownHub();
    const { id = '' } = simulator.tables.devices.all.find(({ mac_address }) => mac_address === hub.mac) ?? {};
    // The phone forgets the hub, as if its record hadn't been on the page it loaded, and has to
    // ask the cloud for it.
    clear(['records', 'devices', id]);
    await find(model, flow);
    losesOnce(`/api/devices/${id}`);
    expect(await connect()).toContain(leadsTo);
    expect(read(['records', 'devices', id])).toBeDefined();
  },
);

it('leaves in their groups what another phone has just brought there, though an answer gets lost', async () => {
  await ownHub();
  const { meshes, network_topologies: networks } = simulator.tables;
  const timer = await find('dp41', 'onboarding/dp41-flow');
  await connect();
  const [mesh] = meshes.all.filter(({ user_id }) => user_id === 'new');
  const other = { device_id: 'other', ble_device_id: '7' };
  // Changes the group in the cloud alone, so the phone's copy lacks this member. Saving from that
  // copy would throw it out.
  meshes.merge(mesh!.id, { devices: [...(mesh!.devices ?? []), other] });
  // The loss hits the read of the fresh group. `saveMembership` refuses to save without that
  // answer, so joining has to ask again.
  losesOnce(`/api/meshes/${mesh!.id}`);
  void joinHub(getBridgedMeshes()[0]!);
  await until(() => opened()?.endsWith('mesh-client-success') === true);
  expect(meshOf(timer)?.devices).toContainEqual(other);

  const [network] = networks.all.filter(({ user_id }) => user_id === 'new');
  networks.merge(network!.id, { devices: [...(network!.devices ?? []), { device_id: 'other' }] });
  await find('dp52', 'onboarding/dp5x-flow');
  losesOnce(`/api/network_topologies/${network!.id}`);
  await connect();
  expect(networks.find(network!.id)?.devices).toContainEqual({ device_id: 'other' });
});
