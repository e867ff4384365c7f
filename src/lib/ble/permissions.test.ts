import { expect, it, vi } from 'vitest';
import { checkPermissions } from './permissions';
import { write } from '@/db/core';

const phone = vi.hoisted(() => ({ isRoughAllowed: false }));
vi.mock('@/platform/permissions', () => ({
  requestPermissions: async () => false,
  knowsRoughLocation: async () => phone.isRoughAllowed,
}));

it.each([
  [false, 'location-not-authorized'],
  [true, 'location-only-rough'],
])('says what is missing where the rough location is allowed: %s', async (isRoughAllowed, reason) => {
  vi.spyOn(console, 'log').mockReturnValue();
  write('system.os', 'android');
  phone.isRoughAllowed = isRoughAllowed;
  await expect(checkPermissions(new AbortController().signal)).rejects.toMatchObject({ reason });
});
