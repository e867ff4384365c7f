/*
 * Checks when the network settings open and that makeReachable waits for the battery dialog.
 * Linking, fetching and navigation are mocked, while the store, the dialogs and the code under
 * test are real. A test therefore steers the outcome through store records and mocked links, and
 * reads it from the calls to navigate.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { clear, closeModal, read, write } from '@/db/core';
import { ensureConnected, isReachable, linkBle } from '@/data/active-device/connect';
import { makeReachable, openNetworkSettings } from './connect';
import { lowModal } from '@/data/home/battery';
import { navigate } from '@/lib/navigation';
import { startVisit } from '@/components/screen/current-visit';

vi.mock('@/data/active-device/connect');
vi.mock('@/data/fetch');
vi.mock('@/lib/navigation');

/**
 * A new visit takes the place of the current one, which aborts the signal that the code under test
 * holds.
 */
const leave = () => void startVisit({ begin: () => {} });
/**
 * The address has to match the timer's mac_address, m, for the link to count as that timer's.
 */
const link = () => write('sockets.ble.state-machine', { state: 'ble-state/device-ready', mac_address: 'm' });

beforeEach(() => {
  vi.resetAllMocks();
  write('common.session', { user_id: 'me' });
  // Drops the link that an earlier case wrote, which would otherwise make the next timer look
  // connected.
  clear('sockets', 'forms');
  startVisit({ begin: () => {} });
});

interface Case {
  readonly hardware_version?: string;
  readonly is_connected?: boolean;
  /** What the attempt to link leads to. */
  readonly connect?: () => void;
}

it.each<[string, Case, opened: string | undefined]>([
  ['of a timer with a network of its own', { hardware_version: 'RK41-0001' }, 'update-wifi-g1-step1'],
  ['over Bluetooth', { connect: link }, 'update-wifi'],
  ['through the cloud when there is no Bluetooth', { is_connected: true }, 'update-wifi'],
  ['of no timer that is out of reach', {}, undefined],
  ['not once people have left', { connect: () => (link(), leave()) }, undefined],
])('opens the Wi-Fi settings %s', async (_how, { connect, ...device }, opened) => {
  // A case's own fields are spread over these, so the first one replaces RK42-0001 and gets the
  // other screen.
  const timer = { id: 'd', user_id: 'me', mac_address: 'm', hardware_version: 'RK42-0001' };
  write('records.devices', { d: { ...timer, ...device } });
  // A case without connect rejects, as when no device is found. The cloud case passes all the
  // same, since a connected timer doesn't go through linkBle.
  vi.mocked(linkBle).mockImplementation(async () => {
    if (connect === undefined) throw new Error('Nothing is found');
    connect();
  });
  await openNetworkSettings('d', 'wifi');
  const routes = vi.mocked(navigate).mock.calls.map(([route]) => route);
  expect(routes).toEqual(opened === undefined ? [] : [`my-tavlo.device-detail.${opened}`]);
});

it('goes on with what people asked for once they have read of a low battery', async () => {
  const battery = { mv: 2_050, percent: 5 };
  write('records.devices', { d: { id: 'd', user_id: 'me', hardware_version: 'DP41-0001', battery } });
  // Starts out of reach, or makeReachable would return true at once; the mocked ensureConnected
  // then turns the answer round.
  vi.mocked(isReachable).mockReturnValue(false);
  vi.mocked(ensureConnected).mockImplementation(
    async () => void vi.mocked(isReachable).mockReturnValue(true),
  );
  let isReached: boolean | undefined;
  // Not awaited, because the promise stays pending until the dialog is closed further down, and
  // awaiting it here would hang the test.
  void makeReachable('d').then(outcome => (isReached = outcome));
  await vi.waitFor(() => expect(read('common.modal-stack')).toEqual([lowModal]));
  expect(isReached).toBeUndefined();
  closeModal();
  await vi.waitFor(() => expect(isReached).toBe(true));
});
