/*
 * Checks that programs are compared by what they make the timer do, not by how they are written
 * down. One table holds spellings that must count as equal to a stored program; the other changes
 * one field at a time, and each change must break the equality.
 */
import { describe, expect, it } from 'vitest';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { programsEqual } from './sprinkler-timer-program';

/**
 * Station 3 runs 22 / 3 minutes, which is 440 seconds. The 7.333 below gives 439.98 and rounds to
 * 440 too, since run times are compared in whole seconds. A missing budget counts as 100.
 */
const stored: SprinklerTimerProgram = {
  id: 'p1',
  device_id: 'd',
  program: 'a',
  name: 'Mornings',
  enabled: true,
  frequency: { type: 'interval', interval: 2, interval_start_time: '2024-05-01T00:00:00.000-04:00' },
  start_times: ['06:00', '18:00'],
  run_times: [
    { station: 1, run_time: 10 },
    { station: 3, run_time: 22 / 3 },
  ],
};

describe('programs that make the timer do the same', () => {
  it.each<[string, SprinklerTimerProgram]>([
    [
      'reported by the timer in its own words',
      {
        program: 'a',
        enabled: true,
        updated_via: 'ble',
        budget: 100,
        frequency: {
          type: 'interval',
          interval: 2,
          interval_hours: 0,
          interval_start_time: '2024-05-01T04:00:00Z',
        },
        start_times: ['18:00', '06:00'],
        run_times: [
          { station: 3, run_time: 7.333 },
          { station: 2, run_time: 0 },
          { station: 1, run_time: 10 },
        ],
      },
    ],
    ['under another name', { ...stored, id: 'p2', name: 'Evenings' }],
  ])('are equal when %s', (_case, other) => {
    expect(programsEqual(stored, other)).toBe(true);
    expect(programsEqual(stored, stored, other)).toBe(true);
  });

  it.each<[string, Partial<SprinklerTimerProgram>]>([
    ['slot', { program: 'b' }],
    ['switch', { enabled: false }],
    ['budget', { budget: 90 }],
    ['start times', { start_times: ['06:00'] }],
    ['run times', { run_times: [{ station: 1, run_time: 11 }] }],
    ['interval', { frequency: { ...stored.frequency, interval: 3 } }],
    ['hours', { frequency: { ...stored.frequency, interval_hours: 6 } }],
    ['weekdays', { frequency: { type: 'days', days: [1] } }],
    ['end', { program_end_date: '2024-06-01T04:00:00Z' }],
  ])('differ by their %s', (_field, change) => {
    // The stored program stands twice, so only the third differs: a comparison that ended after
    // the second would wrongly find them equal.
    expect(programsEqual(stored, stored, { ...stored, ...change })).toBe(false);
  });
});
