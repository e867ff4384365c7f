/*
 * Puts nonsense in place of one value somewhere in a valid program, passes the result through the
 * record reader, and stores it beside a sound program. Whatever was spoilt, the sound one must
 * still be among the next programs, the schedule must have its days, the device must count as
 * watering, and the program's name must be a string.
 */
import { expect, it } from 'vitest';
import type { SprinklerTimerProgram } from '@/schema/watering';
import fc from 'fast-check';
import { getProgramName } from '@/data/schedule/queries';
import { kinds } from '@/db/reader';
import { metaWateringStatus } from '@/data/watering-status';
import { nextPrograms } from '@/data/home/next-programs';
import { scheduleDays } from '@/data/schedule';
import { write } from '@/db/core';

const runs = { start_times: ['06:00'], run_times: [{ station: 1, run_time: 10 }] };
const whole = {
  id: 'a',
  device_id: 'd',
  program: 'a',
  enabled: true,
  ...runs,
  frequency: { type: 'days', days: [0, 1, 2, 3, 4, 5, 6] },
  program_start_date: '2026-01-01',
  program_end_date: null,
} as const satisfies SprinklerTimerProgram;
const smart = {
  ...whole,
  is_smart_program: true,
  watering_plan: [{ date: '2026-06-01', ...runs }],
  long_term_program: { ...runs, frequency: { intervals: [1, 2] }, budgets: [100, 50] },
};

/** The record with one value somewhere in it replaced. */
const spoilt = (record: object): fc.Arbitrary<object> => {
  const nonsense = fc.constantFrom<unknown>(null, 0, -1, 1e300, '', '?', true, [], [null], [[]], {}, [{}]);
  return fc.constantFrom(...Object.keys(record)).chain(name => {
    const value: unknown = Reflect.get(record, name);
    // Only a filled object or array is gone into: an empty one has no key to choose from, and
    // constantFrom needs at least one value.
    const inside = typeof value === 'object' && value !== null && Object.keys(value).length > 0;
    const changed = inside ? fc.oneof(nonsense, spoilt(value)) : nonsense;
    // An array shrinks to its spoilt element, so the seven days can become [null], while an object
    // keeps its other fields.
    return changed.map(bad => (Array.isArray(record) ? [bad] : { ...record, [name]: bad }));
  });
};

it('lets a program that makes no sense cost its own line only', () => {
  const device = { id: 'd', status: { watering_status: { program: 'a', current_station: 1 } } };
  const other = { ...whole, id: 'b', program: 'b' };
  fc.assert(
    fc.property(fc.oneof(spoilt(whole), spoilt(smart)), program => {
      // The ids are set again after the spoiling, since a program with a spoilt device_id would no
      // longer belong to this device.
      const a = kinds.sprinkler_timer_programs.read({ ...program, id: 'a', device_id: 'd' }, [])!;
      write('records.sprinkler_timer_programs', { a, b: other });
      expect(nextPrograms(device).map(next => next.program.id)).toContain('b');
      expect(scheduleDays(device, Date.now() + 200_000_000).length).toBeGreaterThan(1);
      expect(metaWateringStatus(device).isWatering).toBe(true);
      expect(typeof getProgramName(a)).toBe('string');
    }),
    { numRuns: 500 },
  );
});
