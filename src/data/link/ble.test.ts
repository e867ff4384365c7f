/*
 * Drives the phone's Bluetooth layer against simulated radios: scanning, linking, sending commands
 * and searching for one device. The state machine's current state shows how far a step has come,
 * and the simulator shows what the device itself noticed. Link and state outlive a single test, so
 * each begins by disconnecting, lifting the faults and emptying the sockets.
 */
import * as link from '@/lib/ble/core';
import { afterAll, beforeEach, expect, it, vi } from 'vitest';
import { clear, read, write } from '@/db/core';
import { getState, isDeviceConnecting } from '@/lib/ble/state-machine';

const { connectToDevice, disconnect, scan, stop, stopScan } = link;

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

/**
 * Counts what the scan has noted in the store, not what the simulator has on offer.
 */
const near = () => Object.keys(read('sockets.ble.devices', {})).length;

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  await disconnect();
  simulator.faults.clear();
  clear('sockets');
  write('system.os', 'android');
});

it('notes the devices that are near, until it is told to stop', async () => {
  const scanned = scan(30);
  await vi.waitFor(() => expect(near()).toBe(25));
  expect(getState()).toBe('ble-state/scanning');
  await stopScan();
  expect(getState()).toBe('ble-state/scan-stopped');

  const timer = { mac_address: simulator.device('front_garden').mac };
  const linked = connectToDevice(timer, {
    'network-key': simulator.device('front_garden').state.network_key,
  });
  // Whoever asks again gets the same link.
  expect(connectToDevice(timer)).toBe(linked);
  await Promise.all([scanned, linked]);
  // A disconnect that names another device answers false and leaves this link as it is; stop,
  // further down, ends it whatever it leads to and forgets the devices found.
  expect(await disconnect({ mac_address: 'other' })).toBe(false);
  expect(getState()).toBe('ble-state/device-ready');
  expect(simulator.radios.isTaken(simulator.device('front_garden'))).toBe(true);

  await stop();
  expect([getState(), near(), isDeviceConnecting(timer)]).toEqual(['ble-state/blm-stopped', 0, false]);
  expect(simulator.radios.isTaken(simulator.device('front_garden'))).toBe(false);
});

const frontGarden = () => {
  const { mac, state } = simulator.device('front_garden');
  return { mac_address: mac, options: { 'network-key': state.network_key ?? '' } };
};
/**
 * Looks for a part of the state's name, so that it serves a scan for all devices as well as a
 * search for one.
 */
const isScanning = () => getState()?.includes('scanning') === true;

it.each([
  ['for all', () => scan(30)],
  ['for one', () => link.scanForDevice(() => false)],
  ['for another', () => connectToDevice({ mac_address: 'far' })],
])('links while a search %s runs, and takes commands by the address alone', async (_which, look) => {
  const { mac_address, options } = frontGarden();
  // The search may fail once it is stopped; caught here, that doesn't count as an unhandled
  // rejection while the test waits for the link.
  const searched = look().catch(() => 'given up');
  await vi.waitFor(() => expect(isScanning()).toBe(true));
  // A running search is not a link: the command is refused until connectToDevice has come through.
  await expect(link.write(mac_address, { event: 'get_device_info' })).rejects.toThrow('No BLE service');
  const linked = connectToDevice({ mac_address }, options);
  // Screens end their search when people leave them: by then it is another's turn.
  await stopScan();
  await linked;
  await searched;
  await link.write(mac_address, { event: 'rain_delay', delay: 24 });
  simulator.clock.advance(1_000);
  expect(simulator.device('front_garden').state.status.rain_delay).toBe(24);
  await disconnect();
  await expect(link.write(mac_address, { event: 'get_device_info' })).rejects.toThrow('not ready');
});

it('tells how a search came out', async () => {
  // Only an explicit false counts, so a device that says nothing about it is not taken for new.
  const isNew = ({ provisioned }: { readonly provisioned?: boolean }) => provisioned === false;
  expect(await link.scanForDevice(isNew, { seconds: 1 })).toEqual({ outcome: 'not-found' });
  expect(getState()).toBe('ble-state/device-not-found');

  let owner = new AbortController();
  // Three ways to end a search: stopping it, starting a scan of no length, and aborting its
  // signal. The last one reads owner when it is called, which is why owner is declared outside the
  // loop and gets a new controller on each round.
  for (const end of [stopScan, () => scan(0), async () => owner.abort()]) {
    owner = new AbortController();
    const search = link.scanForDevice(isNew, { signal: owner.signal });
    await vi.waitFor(() => expect(isScanning()).toBe(true));
    await end();
    expect(await search).toEqual({ outcome: 'stopped' });
    expect(isScanning()).toBe(false);
  }

  const refused = simulator.faults.add({ phone: true, fault: 'refusesBluetooth' });
  expect(await link.scanForDevice(isNew)).toEqual({
    outcome: 'refused',
    reason: 'nearby-devices-not-allowed',
  });
  refused();

  const { mac_address } = frontGarden();
  // This makes the front garden's timer the one that isNew accepts; before it, the search found
  // none.
  simulator.faults.add({ device: mac_address, fault: 'noKey' });
  // Android takes no sixth search within half a minute, and doesn't say so.
  expect(await link.scanForDevice(isNew)).toEqual({ outcome: 'refused', reason: 'scanned-too-often' });
  // Emptying the noted scans lets the next search start without waiting out the half minute.
  clear('sockets.ble.scans');
  expect(await link.scanForDevice(isNew)).toMatchObject({ outcome: 'found', device: { mac_address } });
});
