import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { DeviceRecord } from '@/schema/device';
import { fetch } from '@/data/fetch';
import { isInCloud } from './leaves-own-wifi';
import { send } from '@/lib/websocket/core';
import { setLocale } from '@/locales/core';
import { write } from '@/db/core';

vi.mock('@/data/fetch');
vi.mock('@/lib/websocket/core', () => ({ send: vi.fn(async () => true) }));

beforeEach(() => {
  vi.useFakeTimers();
  setLocale('en_US');
});
afterEach(() => vi.useRealTimers());

it.each<[string, DeviceRecord | undefined, boolean | string]>([
  ['has the device online', { id: 'a', is_connected: true }, true],
  ['hears nothing of the device', { id: 'a', is_connected: false }, false],
  ['never answers', undefined, 'Your phone couldn’t reach our service. Nothing is lost.'],
])('tells whether a timer has joined its Wi-Fi when the cloud %s', async (_what, answer, told) => {
  vi.mocked(fetch).mockResolvedValue(answer as never);
  const outcome = isInCloud('a', new AbortController().signal).catch(({ message }: Error) => message);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(await outcome).toBe(told);
});

it('waits for a timer that takes most of a minute to come online, as after a restart of the router', async () => {
  const began = Date.now();
  vi.mocked(fetch).mockImplementation((async () => ({
    id: 'a',
    is_connected: Date.now() > began + 45_000,
  })) as never);
  const outcome = isInCloud('a', new AbortController().signal);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(await outcome).toBe(true);
});

it('takes the word of a timer that answers before the cloud says that it is online', async () => {
  vi.mocked(fetch).mockResolvedValue({ id: 'a' } as never);
  vi.mocked(send).mockImplementationOnce(async () => {
    write(['records', 'devices', 'a'], { id: 'a', is_connected: true });
    return true;
  });
  const outcome = isInCloud('a', new AbortController().signal);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(await outcome).toBe(true);
});
