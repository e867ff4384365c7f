import { afterEach, expect, it, vi } from 'vitest';
import { getNotificationsPermission, getPermissions } from './permissions';
import { requestNotifications, requestPermissions } from '@/platform/permissions';

vi.mock('@/platform/permissions');
const log = vi.spyOn(console, 'log').mockReturnValue();
afterEach(() => void log.mockClear());

it('resolves only when everything is granted', async () => {
  vi.mocked(requestPermissions).mockResolvedValueOnce(true);
  await expect(getPermissions('camera')).resolves.toBe(true);
  vi.mocked(requestPermissions).mockResolvedValueOnce(false);
  await expect(getPermissions('bluetooth-scan', 'bluetooth-connect')).rejects.toMatchObject({
    message: 'Permission denied',
    cause: ['bluetooth-scan', 'bluetooth-connect'],
  });
  expect(log).toHaveBeenCalledOnce();
  vi.mocked(requestPermissions).mockRejectedValueOnce(new Error('The phone is busy'));
  await expect(getPermissions('camera')).rejects.toThrow('Permission denied');
  expect(log).toHaveBeenCalledOnce();
  vi.mocked(requestNotifications).mockResolvedValueOnce(false);
  await expect(getNotificationsPermission()).rejects.toThrow('Notification permissions denied');
});
