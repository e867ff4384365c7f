/*
 * Drives the watcher through one visit with fake timers: first failures that must be ignored, then
 * one that counts, then one cut short by leaving. The mocks stand in for the dialog and the return
 * to the cloud, so their call counts show what the watcher decided. The steps build on each other,
 * as the counts are never reset.
 */
import { expect, it, vi } from 'vitest';
import { notifySubscribers } from '@/lib/socket';
import { returnToCloud } from '@/data/active-device/connect';
import { showDp41FactoryResetModal } from './dp41-factory-reset-modal';
import { watchForDeafTimer } from './deaf-timer';
import { write } from '@/db/core';

vi.mock('./dp41-factory-reset-modal', () => ({ showDp41FactoryResetModal: vi.fn() }));
vi.mock('@/data/active-device/connect');

it('asks to reset a hose timer that takes nothing over Bluetooth, while people look at it', async () => {
  vi.useFakeTimers();
  vi.spyOn(console, 'log').mockReturnValue();
  const visit = new AbortController();
  const timer = { id: 'd', mac_address: 'own', hardware_version: 'DP41-0001' };
  // The state is written before the event goes out, because the watcher reads it as soon as it
  // hears of the failure.
  const fail = (mac_address: string, state: 'device-ready' | 'device-disconnecting') => {
    write('sockets.ble.state-machine', { state: `ble-state/${state}`, mac_address: 'own' });
    notifySubscribers('ble', { event: 'error-writing', mac_address });
  };
  watchForDeafTimer(timer, visit.signal);
  fail('other', 'device-ready');
  fail('own', 'device-disconnecting');
  // The phone tells of the broken link only now, and has it back at once.
  fail('own', 'device-ready');
  await vi.advanceTimersByTimeAsync(1_000);
  // One second into the wait of two, the link gets a new `at`. It is ready again, yet no longer
  // the same link, so the failure is dropped.
  write('sockets.ble.state-machine', { state: 'ble-state/device-ready', mac_address: 'own', at: 'later' });
  await vi.advanceTimersByTimeAsync(2_000);
  expect(showDp41FactoryResetModal).not.toHaveBeenCalled();

  fail('own', 'device-ready');
  await vi.advanceTimersByTimeAsync(2_000);
  expect(returnToCloud).toHaveBeenCalledOnce();
  fail('own', 'device-ready');
  // Leaves during the wait: the count of one below is still that of the failure before.
  visit.abort();
  await vi.advanceTimersByTimeAsync(2_000);
  expect(showDp41FactoryResetModal).toHaveBeenCalledOnce();
  vi.useRealTimers();
});
