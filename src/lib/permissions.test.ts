/*
 * Checks how the phone's answers turn into a resolved or rejected promise, and that questions wait
 * for each other. The platform's requests are mocked, and each case sets the answers it needs.
 */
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
  // Only a plain no is logged. The failing request below is also reported as a denial but adds no
  // line, so the count stays at one.
  expect(log).toHaveBeenCalledOnce();
  vi.mocked(requestPermissions).mockRejectedValueOnce(new Error('The phone is busy'));
  await expect(getPermissions('camera')).rejects.toThrow('Permission denied');
  expect(log).toHaveBeenCalledOnce();
  vi.mocked(requestNotifications).mockResolvedValueOnce(false);
  await expect(getNotificationsPermission()).rejects.toThrow('Notification permissions denied');
});

it('asks one thing after the other', async () => {
  // The calls of the case before are still counted, as afterEach clears only the log.
  const asked = vi.mocked(requestPermissions).mockClear().mockResolvedValue(true);
  let answer = (_isAllowed: boolean) => {};
  // Left pending, this question holds the queue until answer is called.
  vi.mocked(requestNotifications).mockReturnValueOnce(new Promise(resolve => (answer = resolve)));
  // The expectation is attached before the answer comes, so the rejection never goes unhandled.
  const refused = expect(getNotificationsPermission()).rejects.toThrow('denied');
  const granted = getPermissions('bluetooth-scan');
  // Lets all pending promise steps run: a second question that did not wait would have been asked
  // by now.
  await new Promise(setImmediate);
  expect(asked).not.toHaveBeenCalled();
  // A refusal frees the queue just as a grant does.
  answer(false);
  await refused;
  await expect(granted).resolves.toBe(true);
});
