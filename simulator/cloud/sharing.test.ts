/*
 * Checks over requests and sockets who may do what with a device, its group and its linked valves.
 * One running simulator serves all the tests and is reset before each, so a test may change any
 * record. Three people act in them: the owner of the demo garden, a stranger without rights to it,
 * and a guest whose abilities the owner sets.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import type { Simulator } from '../simulator';
import { person } from '../testing';
import { startSimulator } from '../start';

/**
 * Started once for the file and closed after the last test.
 */
let simulator: Simulator & { close: () => Promise<void> };
beforeAll(async () => {
  simulator = await startSimulator({ clock: { speed: 0 } });
});
// Undoes transfers, deletions and abilities of the test before, which later tests would otherwise
// meet.
beforeEach(() => simulator.reset());
afterAll(() => simulator.close());

const owner = () => person(simulator, 'demo@tavlo.test');
const stranger = () => person(simulator, 'new@tavlo.test');
const guest = () => person(simulator, 'kim@tavlo.test');

type Asks = ReturnType<typeof person>['ask'];

/**
 * For checks where only the permission counts and not the answer.
 */
const statusOf = async (ask: Asks, request: string, body?: object) => (await ask(request, body)).status;

/** Lets the neighbour do just that with the front garden. */
const allow = (abilities: object) =>
  owner().ask('PUT device_authorizations/front_garden_neighbour', { device_authorization: { abilities } });

// Follows one device from refusal to takeover. Knowing the hardware address doesn't allow adding
// or reading it; only the transfer changes its owner.
test('whoever has a device at hand takes it over, and its first owner has lost it', async () => {
  const { ask } = stranger();
  const mac_address = '0a1b2c000004';
  const transfer = (user_id: string, mac = mac_address) =>
    statusOf(ask, 'POST device_transfers', { device_transfer: { mac_address: mac, user_id } });
  // The address is already registered, so it can't be added as a new device.
  expect(await statusOf(ask, 'POST devices', { device: { mac_address, type: 'sprinkler_timer' } })).toBe(422);
  expect(await statusOf(ask, `GET devices?mac_address=${mac_address}`)).toBe(403);
  // A transfer to somebody else is forbidden, and an address that no device has is not found.
  expect([await transfer('neighbour'), await transfer('new', 'ffffffffffff')]).toEqual([403, 404]);

  expect(await transfer('new')).toBe(200);
  const { answer } = await ask(`GET devices?mac_address=${mac_address}`);
  // The null mesh_id shows that the device left its former owner's group along with the owner.
  expect(answer).toMatchObject([{ id: 'greenhouse', user_id: 'new', mesh_id: null }]);
  expect(await statusOf(ask, 'PUT devices/greenhouse', { device: { name: 'Mine' } })).toBe(200);
  expect(await statusOf(owner().ask, 'GET devices/greenhouse')).toBe(403);
  // toMatchObject compares the length of lists too, so this also proves that the greenhouse is
  // gone from the group.
  expect((await owner().ask('GET meshes/garden_mesh')).answer).toMatchObject({
    devices: [{ device_id: 'garden_hub' }],
  });
});

test('a device belongs to one group, and nobody groups devices of others', async () => {
  const { ask } = owner();
  const devices = [{ device_id: 'greenhouse', ble_device_id: '9' }];
  // The greenhouse is still in garden_mesh at this point; grouping it anew has to take it out
  // there.
  const made = await ask('POST meshes', { mesh: { ble_network_key: 'a2V5', devices } });
  const { id } = made.answer as { id: string };
  expect((await ask('GET devices/greenhouse')).answer).toMatchObject({ mesh_id: id });
  expect((await ask('GET meshes/garden_mesh')).answer).toMatchObject({
    devices: [{ device_id: 'garden_hub' }],
  });
  // The same devices that the owner could group are refused to someone who doesn't own them.
  expect(await statusOf(stranger().ask, 'POST meshes', { mesh: { devices } })).toBe(403);
  expect(await statusOf(stranger().ask, `PUT meshes/${id}`, { mesh: { devices: [] } })).toBe(403);

  // Deleting a device must also clear it from its group, or the group would point at nothing.
  await ask('DELETE devices/greenhouse');
  expect((await ask(`GET meshes/${id}`)).answer).toMatchObject({ devices: [] });
});

test('a guest does what the owner chose, by request and by command', async () => {
  const { ask, connect } = guest();
  const { send } = await connect();
  const device = simulator.device('front_garden');
  // The spy still passes calls on to the device and keeps counting through the whole test, so
  // later expectations include earlier events.
  const heard = vi.spyOn(device, 'hear');
  // Waits until the simulator has taken in the event, refused ones included. Without that, a check
  // that the device heard nothing could pass simply because it ran too early.
  const say = async (event: string) => {
    const before = simulator.sockets.heard.length;
    send({ event, device_id: 'front_garden' });
    await vi.waitFor(() => expect(simulator.sockets.heard.length).toBe(before + 1));
  };
  // Reading, renaming, changing a program and sharing, in this order; the lists of statuses below
  // follow it.
  const tryAll = async () => [
    await statusOf(ask, 'GET devices/front_garden'),
    await statusOf(ask, 'PUT devices/front_garden', { device: { name: 'Lawn' } }),
    await statusOf(ask, 'PUT sprinkler_timer_programs/front_garden_a', {
      sprinkler_timer_program: { budget: 90 },
    }),
    await statusOf(ask, 'POST device_authorizations', {
      device_authorization: { device_id: 'front_garden' },
    }),
  ];

  await allow({ control_device: false });
  expect(await tryAll()).toEqual([200, 403, 403, 403]);
  await say('stop_watering');
  await say('get_device_status_info');
  // Stopping the water needs control and never reached the device, while asking for its status
  // did.
  expect(heard.mock.calls.map(([{ event }]) => event)).toEqual(['get_device_status_info']);

  await allow({ control_device: true });
  expect(await tryAll()).toEqual([200, 200, 200, 403]);
  await say('stop_watering');
  // The status question from before and the stop that now gets through make two.
  expect(heard).toHaveBeenCalledTimes(2);

  // Managing users opens the fourth request, sharing the device further.
  await allow({ control_device: true, manage_users: true });
  expect(await tryAll()).toEqual([200, 200, 200, 200]);
  const owners = simulator.tables.device_authorizations.find('front_garden_demo');
  // Even a guest who manages users can't remove the owner's own access.
  expect(await statusOf(ask, `DELETE device_authorizations/${owners?.id}`)).toBe(403);
});

test('a guest turns the valve that was shared with the device, and no other', async () => {
  const { tables } = simulator;
  tables.users.merge('demo', { has_derovive: true });
  const valves = [{ uid: 'main_valve' }, { uid: 'pool' }];
  tables.derovive_locations.merge('derovive_home', { devices: valves });
  // The rule ties main_valve to the shared device; no rule names the pool valve, so sharing the
  // garden doesn't reach it.
  const rule = { derovive_device_id: 'main_valve', devices: [{ device_id: 'front_garden' }] };
  tables.derovive_configs.merge('rules', { user_id: 'demo', derovive_device_config: [rule] });
  const { ask } = guest();
  const shut = (valve: string) =>
    statusOf(ask, `POST derovive/demo/locations/home/devices/${valve}/command`, { command: 'close' });

  // A share of the device alone isn't enough; control_derovive has to be granted as well.
  expect(await shut('main_valve')).toBe(403);
  await allow({ control_device: true, control_derovive: true });
  expect([await shut('main_valve'), await shut('pool')]).toEqual([200, 403]);
  // The guest's list holds the one shared valve, and its state shows that the command took effect.
  expect((await ask('GET derovive/demo/locations')).answer).toMatchObject([
    { devices: [{ uid: 'main_valve', motor_state: 'closed' }] },
  ]);
  // Rules stay with the owner, whatever a guest may turn.
  expect(await statusOf(ask, 'PUT derovive/demo/config', { config: {} })).toBe(403);
});
