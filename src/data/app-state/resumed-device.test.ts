/*
 * Fills the store with three devices that could be turned to at once, and checks in which order
 * resumedDeviceInfo prefers them. The current screen comes from a mocked topScreen, because the
 * device in the settings counts only while its page is open.
 */
import { clear, write } from '@/db/core';
import { expect, it, vi } from 'vitest';
import { resumedDeviceInfo } from './resumed-device';
import { topScreen } from '@/lib/navigation';

vi.mock('@/lib/navigation');

it('turns to the device in set-up, then to the one in its settings, then to the active one', () => {
  for (const id of ['set-up', 'detail', 'home'])
    write(['records', 'devices', id], { id, type: 'sprinkler_timer' });
  write([
    ['onboarding.current-device', { id: 'set-up' }],
    ['forms.device-detail.data' as string, { id: 'detail' }],
    ['common.active-device-id', 'home'],
  ]);
  const above = vi.mocked(topScreen).mockReturnValue('my-tavlo.device-detail.update-wifi');
  // Looks first and clears afterwards, so the next round meets the store without the source that
  // has just won.
  const kinds = ['onboarding', 'forms', 'records'].map(done => {
    const found = resumedDeviceInfo();
    clear(done);
    return [found?.kind, found?.device.id];
  });
  expect(kinds).toEqual([
    ['onboarding', 'set-up'],
    ['device-detail', 'detail'],
    ['active', 'home'],
  ]);
  expect(resumedDeviceInfo()).toBeUndefined();

  // Who has left the page is busy with the device at home again.
  write([
    ['records.devices', { detail: { id: 'detail' }, home: { id: 'home', type: 'sprinkler_timer' } }],
    ['forms.device-detail.data' as string, { id: 'detail' }],
    ['common.active-device-id', 'home'],
  ]);
  // The form still holds 'detail'; the screen's name alone makes the search fall through to the
  // active device.
  above.mockReturnValue('home.core');
  expect(resumedDeviceInfo()).toMatchObject({ kind: 'active', device: { id: 'home' } });
});
