/*
 * Checks when the Bluetooth link is given up after the app goes to the background. Each test
 * starts from a linked, idle device, starts the timer and lets fake time run out. What counts is
 * whether the mocked `disconnect` was called, since the decision falls when the timer ends, not
 * when it starts.
 */
import { type StorePath, clear, write } from '@/db/core';
import { beforeEach, expect, it, vi } from 'vitest';
import { removeBackgroundTimer, shouldDisconnect, startBackgroundTimer } from './background-link';
import { disconnect } from '@/lib/ble/core';

vi.mock('@/lib/ble/core');
/**
 * `vi.mock` is moved above the imports, so the state its factory reads must be hoisted too.
 */
const appState = vi.hoisted(() => ({ now: 'background' }));
vi.mock('@/platform/app-state', () => ({ appState: () => appState.now }));

const device = { id: 'balcony', type: 'sprinkler_timer', mac_address: '0a1b2c000001' } as const;

/** The phone is linked to the device, and nothing is under way. */
beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'log').mockReturnValue();
  vi.mocked(disconnect).mockClear().mockResolvedValue(true);
  appState.now = 'background';
  // The rows below leave their values in the store, and one left over would keep the link in the
  // next test.
  for (const path of ['onboarding', 'forms', 'common.firmware-update'] as const) clear(path);
  write([
    ['records.devices.balcony', device],
    ['common.active-device-id', device.id],
    ['sockets.active-device', { 'socket-type': 'ble' }],
    ['sockets.ble.state-machine', { state: 'ble-state/device-ready', mac_address: device.mac_address }],
  ]);
});

const uses: readonly (readonly [use: string, path: StorePath, value: unknown])[] = [
  ['another way to the device', 'sockets.active-device', { 'socket-type': 'websocket' }],
  ['new software', 'common.firmware-update.balcony', { state: 'sending-blocks', 'update-method': 'ota-v2' }],
  ['a set-up', 'onboarding', { 'current-device': { id: 'new' } }],
  ['a choice of Wi-Fi', 'forms.device-detail.state.wifi-ap-list', {}],
  ['a move to another group', 'forms.device-detail.state.active-mesh-id', 'garden_mesh'],
  ['no link', 'sockets.ble.state-machine', {}],
];

it.each(uses)(
  'leaves the link alone for %s, also one that begins while the app is away',
  (_use, path, value) => {
    expect(shouldDisconnect(device)).toBe(true);
    startBackgroundTimer();
    // Written after the timer began, so only the second look, when the time is up, can spare the
    // link. The casts are needed because path and value come from a list that no longer ties their
    // types together.
    write(path as never, value as never);
    expect(shouldDisconnect(device)).toBe(false);
    vi.runAllTimers();
    expect(disconnect).not.toHaveBeenCalled();
  },
);

it('ends a link that nobody has used for a while, once however often the app was left', () => {
  startBackgroundTimer();
  // A second start cancels the first timer; otherwise both would run out.
  startBackgroundTimer();
  vi.runAllTimers();
  expect(disconnect).toHaveBeenCalledTimes(1);
});

it('never cuts the link of people who are back', () => {
  startBackgroundTimer();
  startBackgroundTimer();
  // One removal is enough after two starts, as only the latest timer is still pending.
  removeBackgroundTimer();
  vi.runAllTimers();
  startBackgroundTimer();
  // This time the timer does run out, and the link stays because the app is active by then.
  appState.now = 'active';
  vi.runAllTimers();
  expect(disconnect).not.toHaveBeenCalled();
});
