import { expect, it, vi } from 'vitest';
import { notifySubscribers } from '@/lib/socket';
import { returnToCloud } from './connect';
import { showDp41FactoryResetModal } from './dp41-factory-reset-modal';
import { watchForDeafTimer } from './deaf-timer';
import { write } from '@/db/core';

vi.mock('./dp41-factory-reset-modal', () => ({ showDp41FactoryResetModal: vi.fn() }));
vi.mock('./connect', () => ({ returnToCloud: vi.fn() }));

it('asks to reset a hose timer that takes nothing over Bluetooth, while people look at it', () => {
  const visit = new AbortController();
  const timer = { id: 'd', mac_address: 'own', hardware_version: 'DP41-0001' };
  const fail = (mac_address: string, state: 'device-ready' | 'device-disconnecting') => {
    write('sockets.ble.state-machine', { state: `ble-state/${state}`, mac_address: 'own' });
    notifySubscribers('ble', { event: 'error-writing', mac_address });
  };
  watchForDeafTimer(timer, visit.signal);
  fail('other', 'device-ready');
  fail('own', 'device-disconnecting');
  expect(showDp41FactoryResetModal).not.toHaveBeenCalled();

  fail('own', 'device-ready');
  expect(returnToCloud).toHaveBeenCalledOnce();
  visit.abort();
  fail('own', 'device-ready');
  expect(showDp41FactoryResetModal).toHaveBeenCalledOnce();
});
