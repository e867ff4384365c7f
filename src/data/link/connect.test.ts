/*
 * Checks which way a command, the connect button and the link dialog take to a device, with the
 * modules that would really link, switch or navigate mocked. What decides is in the store: the
 * device's record, the active device and the state of the link, which the tests write by hand. By
 * default a mocked link step writes 'device-ready', as if the link had come about, and a test that
 * needs a failure overrides this. The dialog tests follow the same state through followLink and
 * must let go of it with unfollowLink.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { bleConnectModal, followLink, linkState, unfollowLink } from './dialog';
import { clear, read, write } from '@/db/core';
import { connectBle, connectBleAndNavTo, ensureConnected } from '@/data/active-device/connect';
import { connectDevice, reconnectBle } from './ble';
import { navigate, stayHere } from '@/lib/navigation';
import { setBleSocket, setWebsocket, switchDevice } from '@/data/active-device';
import type { BleState } from '@/schema/ble';
import type { DeviceRecord } from '@/schema/device';
import { holdLink } from '@/lib/ble/core';
import { publish } from '@/lib/pipeline';

vi.mock('./ble');
vi.mock('@/data/active-device');
vi.mock('@/lib/navigation');

const timer: DeviceRecord = { id: 'd', mac_address: 'aa', user_id: 'me', hardware_version: 'RK42-0001' };
/**
 * Reached over the cellular network, and yet, as the table below shows, being online doesn't spare
 * it the Bluetooth link.
 */
const system = { ...timer, hardware_version: 'PDG-0001', network_interface: 'cellular' } as const;
const online = { is_connected: true, status: { cellular_network_status: { network_operator: 'Air' } } };

/**
 * Uses the address of the timer above, so the state counts as that of its link.
 */
const linkIs = (state: BleState) => write('sockets.ble.state-machine', { state, mac_address: 'aa' });
const linked = async () => linkIs('ble-state/device-ready');
const steps = { setBleSocket, connectDevice, reconnectBle };

beforeEach(() => {
  // The reset also removes what the mocks were told to return, so stayHere and the link steps are
  // set up again below.
  vi.resetAllMocks();
  vi.mocked(stayHere).mockReturnValue(() => true);
  vi.spyOn(console, 'log').mockReturnValue();
  clear('sockets', 'records');
  write('common', { session: { user_id: 'me' }, 'active-device-id': 'd' });
  for (const step of Object.values(steps)) {
    vi.mocked<(device: DeviceRecord) => Promise<void>>(step).mockImplementation(linked);
  }
});

/**
 * Names the link steps that were called, in the order of the steps object and not in that of the
 * calls.
 */
const called = () =>
  Object.entries(steps)
    .filter(([, step]) => vi.mocked<(device: DeviceRecord) => unknown>(step).mock.calls.length > 0)
    .map(([name]) => name);

// No step is wanted where the device can already be reached. Otherwise the choice depends on the
// case: setBleSocket for the active device, connectDevice if its link is already being set up, and
// reconnectBle for a device that isn't the active one.
it.each<[string, DeviceRecord, BleState | undefined, readonly string[]]>([
  ['a timer that is online', { ...timer, ...online }, undefined, []],
  ['a timer that is offline', timer, undefined, ['setBleSocket']],
  ['a linked timer', timer, 'ble-state/device-ready', []],
  ['a timer whose link is being set up', timer, 'ble-state/device-connecting', ['connectDevice']],
  ['a system that only listens to Bluetooth', { ...system, ...online }, undefined, ['setBleSocket']],
  ['another timer than the active one', { ...timer, id: 'other' }, undefined, ['reconnectBle']],
])('a command to %s', async (_what, device, state, wanted) => {
  write('records.devices', { [device.id]: device });
  if (state !== undefined) linkIs(state);
  await ensureConnected(device);
  expect(called()).toEqual(wanted);
});

it('is not sent when no link comes about, nor when people have turned away from it', async () => {
  vi.mocked(setBleSocket).mockRejectedValue(new Error('not found'));
  await expect(ensureConnected(timer)).rejects.toThrow('not found');
  // This time the step succeeds but leaves no 'device-ready' behind, and that alone must keep the
  // command back.
  vi.mocked(setBleSocket).mockResolvedValue();
  await expect(ensureConnected(timer)).rejects.toThrow('out of reach');
  expect(setWebsocket).not.toHaveBeenCalled();
  vi.mocked(reconnectBle).mockResolvedValue();
  // Without an active device the timer is treated like any other device, which leads to
  // reconnectBle; the command must not make it the active one.
  clear('common.active-device-id');
  await expect(ensureConnected(timer)).rejects.toThrow('out of reach');
  expect(switchDevice).not.toHaveBeenCalled();
});

it('goes back to the cloud when the connect button finds no link, as far as there is one', async () => {
  vi.mocked(setBleSocket).mockRejectedValue(new Error('not found'));
  // Even the way back to the cloud fails here, and connectBle must still resolve instead of
  // throwing.
  vi.mocked(setWebsocket).mockRejectedValue(new Error('no internet'));
  await connectBle(timer);
  expect(setWebsocket).toHaveBeenCalledWith(timer);
});

it('opens a screen that needs the link only with a link', async () => {
  write('records.devices', { d: timer });
  // Fails only once: the second call falls back to the default and links, so the same request then
  // opens the screen.
  vi.mocked(setBleSocket).mockRejectedValueOnce(new Error('not found'));
  await connectBleAndNavTo(timer, 'my-tavlo.device-detail.pump-delays');
  expect(navigate).not.toHaveBeenCalled();
  await connectBleAndNavTo(timer, 'my-tavlo.device-detail.pump-delays');
  expect(navigate).toHaveBeenCalledWith('my-tavlo.device-detail.pump-delays', { 'device-id': 'd' });
  expect(read('sockets.ble.state-machine.state')).toBe('ble-state/device-ready');
  // People have gone elsewhere meanwhile.
  vi.mocked(stayHere).mockReturnValue(() => false);
  await connectBleAndNavTo(timer, 'my-tavlo.device-detail.pump-delays');
  // Still the one call from before: the link stood, but the check from stayHere said no, so
  // nothing was added.
  expect(navigate).toHaveBeenCalledOnce();
});

it('the dialog says at once that the phone is busy with the update of another device', () => {
  // Holding the link for 'bb' keeps the phone busy, so the dialog for 'aa' can say so without
  // trying. It is let go at the end, or the next tests would find the phone busy too.
  const other = holdLink({ mac_address: 'bb' });
  followLink(timer, true);
  expect([read('common.modal-stack'), linkState(timer)]).toEqual([[bleConnectModal], 'phone-busy']);
  unfollowLink();
  other.letGo();
});

it('the dialog closes with the link, unless the timer needs new firmware before it does anything', () => {
  followLink(timer, true);
  // Writes the state, publishes an empty message on 'ble' for those who follow the link, and
  // returns what the dialog says and whether it is still open.
  const reach = (state: BleState) => {
    linkIs(state);
    publish('ble', {});
    return [linkState(timer), read('common.modal-stack', []).includes(bleConnectModal)];
  };
  // With the bootloader flag set, 'device-ready' doesn't close the dialog. Once the flag is false,
  // the same state does.
  const inBootloader = { mac_address: 'aa', 'ble-id': 'p1', 'bootloader-mode': true };
  write('sockets.ble.devices', { aa: inBootloader });
  expect(reach('ble-state/device-connecting')).toEqual(['connecting', true]);
  expect(reach('ble-state/device-ready')).toEqual(['bootloader-mode', true]);
  write('sockets.ble.devices', { aa: { ...inBootloader, 'bootloader-mode': false } });
  expect(reach('ble-state/device-ready')).toEqual(['connecting', false]);
  unfollowLink();
});

it('the dialog makes room for Stop as soon as a link that comes about leads to water', () => {
  // The run starts at this moment, so it is still going on when the dialog looks at it.
  const timestamp = new Date().toISOString();
  const run = { program: 'a', stations: [{ station: 1, run_time: 10 }], current_station: 1 };
  const watering_status = { ...run, started_watering_station_at: timestamp };
  const isTold = (state: BleState, isWatering: boolean) => {
    const status = { timestamp, watering_status: isWatering ? watering_status : null };
    write('records.devices', { d: { ...timer, status } });
    linkIs(state);
    publish('ble', {});
    return read('common.modal-stack', []).includes(bleConnectModal);
  };
  // If the timer is already watering while the link is being set up, only a dialog that people
  // asked for shows. Without water it shows in both cases, and water that begins during 'syncing'
  // closes it in both.
  for (const isAskedFor of [false, true]) {
    followLink(timer, isAskedFor);
    expect(isTold('ble-state/device-connecting', true)).toBe(isAskedFor);
    expect(isTold('ble-state/syncing', false)).toBe(true);
    // Its program has begun by itself, and the phone hears of that over the link.
    expect(isTold('ble-state/syncing', true)).toBe(false);
    unfollowLink();
  }
});

it.each([
  ['another link', (other: DeviceRecord) => connectBle(other)],
  ['another device', async (other: DeviceRecord) => write('common.active-device-id', other.id)],
])('a late search ends nothing once people have asked for %s', async (_what, turnTo) => {
  // Keeps the promise's reject function, so that the test can let the search fail after people
  // have turned elsewhere.
  let fail = (_reason: Error) => {};
  vi.mocked(setBleSocket).mockReturnValueOnce(new Promise((_resolve, reject) => (fail = reject)));
  const search = connectBle(timer);
  await turnTo({ ...timer, id: 'other' });
  // Forgets calls made while turning to the other device, so that only what the late failure sets
  // off is counted.
  vi.mocked(setWebsocket).mockClear();
  fail(new Error('not found'));
  await search;
  expect(setWebsocket).not.toHaveBeenCalled();
});
