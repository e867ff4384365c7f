import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { DeviceRecord } from '@/schema/device';
import { fetch } from '@/data/fetch';
import { isInCloud } from './leaves-own-wifi';
import { setLocale } from '@/locales/core';

vi.mock('@/data/fetch');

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
