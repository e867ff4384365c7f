/*
 * Runs the long and the short text of each length and zone count through the same function, in US
 * English.
 */
import { expect, it } from 'vitest';
import { extentOf } from './program-texts';
import { minuteMs } from '@/util/wall-clock';
import { setLocale } from '@/locales/core';

/**
 * The run times need not add up to the minutes of a row, as the length comes from start and end.
 */
const zones = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ station: index + 1, run_time: 1 }));

it.each([
  [56, 3, '56 minutes · 3 zones', '56 min · 3 zones'],
  [95, 4, '1 hour, 35 minutes · 4 zones', '1 hr 35 min · 4 zones'],
  [120, 1, '2 hours · 1 zone', '2 hr · 1 zone'],
  [1.5, 1, '1 minute, 30 seconds · 1 zone', '2 min · 1 zone'],
  [0, 0, 'No zones chosen', 'No zones chosen'],
])('%s minutes for %s zones', (minutes, count, long, short) => {
  setLocale('en_US');
  const next = { program: {}, start: 0, end: minutes * minuteMs, runTimes: zones(count) };
  // No-break spaces become plain ones, to match the rows above.
  const texts = [false, true].map(isShort => extentOf(next, { id: 'd' }, isShort).replaceAll('\u00A0', ' '));
  expect(texts).toEqual([long, short]);
});
