import { expect, it, vi } from 'vitest';
import { lookAgain, start } from './dropped-connection-watcher';
import { write } from '@/db/core';

vi.mock('@/platform/app-state', () => ({ appState: () => 'active' }));

it('looks for a lost device ever less often, as long as the cloud reaches it', async () => {
  vi.useFakeTimers();
  vi.spyOn(console, 'log').mockReturnValue();
  const reachedByCloud = (is_connected: boolean) =>
    write('records.devices', { front: { id: 'front', mac_address: 'aa01', is_connected } });
  write('sockets.ble.state-machine', { state: 'ble-state/dropped-device-not-found', mac_address: 'aa01' });
  const look = vi.fn().mockRejectedValue(new Error('It is far away'));
  const looksWithin = async (minutes: number) => {
    look.mockClear();
    await vi.advanceTimersByTimeAsync(minutes * 60_000);
    return look.mock.calls.length;
  };

  reachedByCloud(true);
  start(look);
  lookAgain();
  expect(await looksWithin(60)).toBeLessThan(12);
  // Now nothing else leads to the device.
  reachedByCloud(false);
  expect(await looksWithin(1)).toBeGreaterThan(2);
});
