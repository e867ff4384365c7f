/*
 * Checks the order of picks and the choice of a free program slot. The slot cases write to the
 * shared store, so each sets up its own programs and clears the fetch record first.
 */
import { type Picked, freeSlot, pick } from './picked';
import { expect, it } from 'vitest';
import { recordFetch } from '@/data/fetch-times';
import { write } from '@/db/core';

it('waters in the order in which zones were picked or changed last', () => {
  const steps: readonly (readonly [number[], number])[] = [
    [[3], 10],
    [[1], 5],
    [[3], 12],
  ];
  // Picking 3 again removes its entry of 10 minutes and appends one of 12, which puts it behind 1.
  const picked = steps.reduce<Picked>((before, [stations, minutes]) => pick(before, stations, minutes), []);
  expect(picked).toEqual([
    { station: 1, run_time: 5 },
    { station: 3, run_time: 12 },
  ]);
});

it.each([
  ['a timer with three slots', 'RK42-0001', 'ac', 'b'],
  ['the same when it is full', 'RK42-0001', 'abc', undefined],
  ['a controller with four', 'JNV-0001', 'abc', 'd'],
  ['the same when it is full', 'JNV-0001', 'abcd', undefined],
])('the next program of %s', (_device, hardware_version, taken, free) => {
  // 'ac' becomes programs in a, c and 'saved'; the last holds no lettered slot and must not count.
  const programs = [...taken.split(''), 'saved'].map(
    slot => [slot, { id: slot, device_id: 'd', program: slot }] as const,
  );
  write('fetch', {});
  write('records.sprinkler_timer_programs', {
    ...Object.fromEntries(programs),
    other: { id: 'other', device_id: 'other', program: 'b' },
  });
  // Before a fetch is recorded even a free slot is withheld, since the programs may be incomplete.
  expect(freeSlot({ id: 'd', hardware_version })).toBeUndefined();
  recordFetch('sprinkler_timer_programs', { device_id: 'd' });
  expect(freeSlot({ id: 'd', hardware_version })).toBe(free);
});
