import { beforeEach, expect, it, vi } from 'vitest';
import { formatDayAndTime, formatNextProgramStartTime, formatStartTime } from './texts';
import { DateTime } from 'luxon';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { logError } from '@/lib/analytics';
import { write } from '@/db/core';

vi.mock('@/lib/analytics');

const zone = 'Pacific/Auckland';
const device = { id: 'd', timezone: { timezone_id: zone }, ble_network_key: 'secret' };
const at = (local: string) => DateTime.fromISO(local, { zone }).toMillis();

beforeEach(() => {
  write('system.locale-state.locale', 'en_US');
  vi.useFakeTimers({ now: at('2024-05-01T07:00') });
});

it.each([
  ['2024-05-01T18:00', 'Lawns starts today at 6:00 PM', 'Today, 6:00 PM'],
  ['2024-05-02T00:00', 'Lawns starts tomorrow at 12:00 AM', 'Tomorrow, 12:00 AM'],
  ['2024-05-07T06:00', 'Lawns starts Tuesday at 6:00 AM', 'Tuesday, 6:00 AM'],
  ['2024-05-08T06:00', 'Lawns starts in 7 days at 6:00 AM', 'Wed, May 8, 6:00 AM'],
])('a start at %s reads "%s", or "%s"', (start, text, short) => {
  const texts = [formatStartTime(device, 'Lawns', at(start)), formatDayAndTime(device, at(start))];
  expect(texts.map(found => found.replaceAll(/\s/g, ' '))).toEqual([text, short]);
});

it('gives the whole date in other languages', () => {
  write('system.locale-state.locale', 'de_DE');
  expect(formatStartTime(device, 'Rasen', at('2024-05-01T18:00'))).toContain('May 1, 2024');
});

it('says nothing of a program that never starts, and reports one that it can’t read without its secrets', () => {
  expect(formatNextProgramStartTime(device, { id: 'p' })).toBeUndefined();
  const broken = { id: 'p', start_times: 5 } as unknown as SprinklerTimerProgram;
  expect(formatNextProgramStartTime(device, broken)).toBeUndefined();
  expect(vi.mocked(logError).mock.calls).toEqual([[expect.objectContaining({ device: 'd', program: 'p' })]]);
});
