/*
 * Checks how a start reads from Wednesday, May 1 on: six days ahead is still a bare weekday, seven
 * days ahead brings the date.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { DateTime } from 'luxon';
import { formatDayAndTime } from './texts';
import { write } from '@/db/core';

const zone = 'Pacific/Auckland';
const device = { id: 'd', timezone: { timezone_id: zone } };
const at = (local: string) => DateTime.fromISO(local, { zone }).toMillis();

beforeEach(() => {
  write('system.locale-state.locale', 'en_US');
  vi.useFakeTimers({ now: at('2024-05-01T07:00') });
});

it.each([
  ['2024-05-01T18:00', 'Today, 6:00 PM'],
  ['2024-05-02T00:00', 'Tomorrow, 12:00 AM'],
  ['2024-05-07T06:00', 'Tuesday, 6:00 AM'],
  ['2024-05-08T06:00', 'Wed, May 8, 6:00 AM'],
])('a start at %s reads "%s"', (start, text) => {
  // Formatted times may hold a narrow no-break space before PM, so blanks are made plain first.
  expect(formatDayAndTime(device, at(start)).replaceAll(/\s/g, ' ')).toBe(text);
});
