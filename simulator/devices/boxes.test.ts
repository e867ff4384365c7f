/*
 * Takes devices fresh from the box and checks what they say of their uplinks and whether the
 * simulator's tables count them as connected. Every test builds simulators of its own with a clock
 * at speed 0, and ask moves the time on by hand. There commands go over a connection, while the
 * hub test drives the device directly.
 */
import { type ModelName, models } from './models';
import { conditions, resetByHand, unbox, unboxByName } from './boxes';
import { expect, it } from 'vitest';
import type { DeviceCommand } from '@/lib/protocol/commands';
import type { DeviceEvent } from '@/lib/protocol/events';
import type { SimulatedDevice } from './device';
import { Simulator } from '../simulator';
import { people } from '../seed/people';
import { uplinks } from './uplinks';
import { wifi } from '../wifi/networks';

const start = () => new Simulator('http://garden.test', { clock: { speed: 0 } });

/**
 * The fields in more come last, so a test can add to the record, as the hub test does with
 * mesh_id, or override it.
 */
const own = ({ tables }: Simulator, { mac, state }: SimulatedDevice, more: object = {}) =>
  tables.devices.put({
    id: mac,
    mac_address: mac,
    hardware_version: state.hardware_version,
    user_id: people.new.id,
    ...more,
  });

/** Tells the device something, and gives what it says of that way a moment later. */
function ask(
  { clock }: Simulator,
  device: SimulatedDevice,
  command: DeviceCommand,
  way: 'wifi' | 'ethernet' | 'cellular',
) {
  const said: DeviceEvent[] = [];
  const leave = device.connect({ send: event => said.push(event), drop: () => {} });
  const hear = (one: DeviceCommand) => device.hear(one, { drop: () => {} });
  hear(command);
  // Longer than the 1,500 ms a join takes, so the question after it meets the outcome and not the
  // connecting state.
  clock.advance(2_000);
  hear({ event: 'get_network_status', network_interface: `${way}_interface` });
  leave();
  // The answer to the last question; whatever the command itself made the device say comes before
  // it.
  return said.at(-1);
}

/**
 * A network without a password gets no password key at all, rather than one set to undefined.
 */
const join = ({
  ssid,
  ...network
}: {
  readonly ssid: string;
  readonly password?: string;
}): DeviceCommand => ({
  event: 'ap_connect',
  ssid,
  ...(network.password !== undefined && { password: network.password }),
  use_dhcp: true,
});

it.each([
  ['the Wi-Fi of the house', join(wifi.home), uplinks.connected],
  ['one without a password', join(wifi.open), uplinks.connected],
  ['one that has to be typed', join(wifi.hidden), uplinks.connected],
  ['a wrong password', join({ ...wifi.home, password: 'sprinkler' }), uplinks.notLetIn],
  ['a network that is nowhere', join({ ssid: 'Gardne' }), uplinks.notLetIn],
  ['one out of reach', join(wifi.outOfReach), uplinks.notLetIn],
  ['one that hands out no address', join(wifi.handsOutNoAddress), uplinks.withoutAddress],
  [
    'the same with an address of its own',
    { ...join(wifi.handsOutNoAddress), use_dhcp: false, ipv4_address: '192.168.1.9' } as DeviceCommand,
    uplinks.connected,
  ],
  ['one without internet', join(wifi.hasNoInternet), uplinks.withoutInternet],
])('a new timer is told to join %s', (_which, command, uplink) => {
  const simulator = start();
  const device = unbox(simulator, 'rk42');
  const isOnline = () => simulator.tables.devices.find(device.mac)?.is_connected;
  own(simulator, device);
  // Faults are taken away before the command, so that the outcome rests on the network and what
  // the command says.
  simulator.faults.clear();
  expect(isOnline()).toBe(false);
  expect(ask(simulator, device, command, 'wifi')).toMatchObject({ event: 'network_status', ...uplink });
  // Only the shared connected object counts as online: on a network without internet the device
  // stays offline.
  expect(isOnline()).toBe(uplink === uplinks.connected);
  resetByHand(device);
  expect(isOnline()).toBe(false);
});

it.each([
  ['jnv', 'ethernet', uplinks.connected],
  ['jnv:no-cable', 'ethernet', uplinks.withoutCable],
  ['pdg', 'cellular', uplinks.connected],
  ['pdg:no-sim', 'cellular', uplinks.withoutSim],
  ['jnv:no-module', 'cellular', uplinks.withoutCable],
  ['pdg:slow-mobile-network', 'cellular', uplinks.waitingForInit],
] as const)('%s goes by %s', (box, way, uplink) => {
  const simulator = start();
  const device = unboxByName(simulator, box);
  const command: DeviceCommand =
    way === 'ethernet'
      ? { event: 'network_connect', interface: 'ethernetInterface' }
      : { event: 'connect_cellular' };
  expect(ask(simulator, device, command, way)).toMatchObject(uplink);
});

it('a hose timer reaches the cloud through a hub that has the same key, once it knows which', () => {
  const simulator = start();
  const timer = unbox(simulator, 'dp41');
  const mesh = simulator.tables.meshes.find('garden_mesh')!;
  simulator.tables.meshes.put({
    ...mesh,
    devices: [...(mesh.devices ?? []), { device_id: timer.mac, ble_device_id: '9' }],
  });
  own(simulator, timer, { mesh_id: mesh.id });
  const isOnline = () => simulator.tables.devices.find(timer.mac)?.is_connected;
  // Knowing its hub isn't enough: the timer stays offline until it holds the key of the mesh as
  // well.
  timer.obey({ event: 'mesh_assign_bridge_device_id', bridge_device_id: 1 });
  expect(isOnline()).toBe(false);
  // The same pair of calls by which the command set_network_enc_key makes a device learn its key.
  timer.change({ network_key: mesh.ble_network_key });
  timer.moved();
  expect(isOnline()).toBe(true);
});

it('all kinds come in all states, and what never was has a word', () => {
  for (const model of Object.keys(models) as ModelName[]) {
    // One simulator takes a model in every condition, so the addresses, counted up from the
    // devices already there, must all differ.
    const simulator = start();
    const addresses = Object.keys(conditions).map(found => unboxByName(simulator, `${model}:${found}`).mac);
    expect(new Set(addresses).size).toBe(addresses.length);
  }
  // The model is checked before the condition, so it takes a known model to get as far as the
  // complaint about "wet".
  expect(() => unboxByName(start(), 'rk42:wet')).toThrow('No device is "wet"');
  expect(() => unboxByName(start(), 'rake')).toThrow('There is no "rake"');
});
