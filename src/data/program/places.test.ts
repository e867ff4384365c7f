/*
 * Checks the bookkeeping of what a timer holds in place a, against one record of the cloud. A case
 * stores a record, lets reports, saves or deliveries change the notes, and then compares what the
 * timer is still owed. The notes live both in the app's state and in phone storage, so they are
 * emptied before each test. The tables cover reports and sequences of events; the two tests at the
 * end cover unknown programs and what is shown as on its way.
 */
import type { HeldProgram, PlacedProgram, ProgramFrequency } from '@/schema/watering';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { clear, destroyAllMmkvInstances, write } from '@/db/core';
import {
  isOnItsWay,
  newsIn,
  noteEmptied,
  noteInStep,
  noteOwed,
  noteReported,
  noteSupplied,
  owedTo,
} from './places';
import { recordFetch } from '@/data/fetch-times';

const id = 'front';
const plan = (budget: number, fields: Partial<PlacedProgram> = {}): PlacedProgram => ({
  program: 'a',
  budget,
  frequency: { type: 'days', days: [1] },
  start_times: ['06:00'],
  run_times: [{ station: 1, run_time: 10 }],
  ...fields,
});
/**
 * The three plans differ in nothing but the budget, so it alone tells which of them is owed.
 */
const [record, older, other] = [100, 50, 70].map(budget => plan(budget));
const empty: PlacedProgram = { program: 'a', frequency: { type: 'not-set' } };
/**
 * isReadable doesn't list this type, so a record of this kind is neither overwritten by a report
 * nor owed as a plan.
 */
const unknownKind = { type: 'lunar' } as unknown as ProgramFrequency;

/**
 * The given fields come last, so an explicit enabled of undefined replaces the true and makes a
 * record that doesn't say whether it is on.
 */
const store = (program: PlacedProgram | undefined) =>
  write(
    'records.sprinkler_timer_programs',
    program === undefined ? {} : { a1: { id: 'a1', device_id: id, enabled: true, ...program } },
  );
/**
 * Place and budget in one string: the record gives a100, and a place to be emptied gives a, since
 * an empty plan has no budget.
 */
const owed = (onlySure = false) =>
  owedTo(id, onlySure).map(({ program, budget }) => `${program}${budget ?? ''}`);

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  destroyAllMmkvInstances();
  // The last test leaves a Bluetooth connection under sockets, which would carry over.
  clear('programs', 'records', 'sockets');
  write(['records', 'devices', id], { id, hardware_version: 'RK42-0001' });
  // An empty place is owed only once the programs are known to have been fetched.
  recordFetch('sprinkler_timer_programs', { device_id: id });
  store(record);
});

/** What the timer says, what it is known to hold, whose record it is; whether that is news, and what it is owed then. */
describe('a report of the timer', () => {
  const on: HeldProgram = { plan: record, on: true };
  it.each<
    [
      what: string,
      says: HeldProgram,
      known: HeldProgram | undefined,
      record: PlacedProgram | undefined,
      news: boolean,
      owed: string[],
    ]
  >([
    ['the record', on, on, record, false, []],
    ['the record, which it didn’t hold before', on, { plan: older, on: true }, record, false, []],
    ['another plan than the record that it held', { plan: other }, on, record, true, []],
    ['a plan as old as known', { plan: older }, { plan: older, on: true }, record, false, ['a100']],
    ['a third plan, and it held an older one', { plan: other }, { plan: older }, record, false, ['a100']],
    [
      'a plan that nobody knew of, from the cloud’s record',
      { plan: other },
      undefined,
      record,
      false,
      ['a100'],
    ],
    [
      'a plan beside a record that came from it',
      { plan: other },
      undefined,
      plan(100, { updated_via: 'ble' }),
      true,
      [],
    ],
    [
      'a plan, and another phone has heard from it since what this one knew',
      { plan: other },
      { plan: older, on: true },
      plan(100, { updated_via: 'ble' }),
      true,
      [],
    ],
    [
      'that it is on, and another phone has heard from it that it was off',
      on,
      on,
      plan(100, { enabled: false, updated_via: 'ble' }),
      true,
      [],
    ],
    ['a plan without a record', { plan: other }, undefined, undefined, true, []],
    ['no plan and no record', { plan: empty, on: false }, undefined, undefined, false, []],
    [
      'a plan that the cloud has brought',
      { plan: plan(70, { updated_via: 'wifi' }) },
      on,
      record,
      false,
      ['a100'],
    ],
    ['off', { on: false }, on, record, true, []],
    ['off, of a plan that is older', { on: false }, { plan: older, on: true }, record, false, ['a100']],
    ['off, and it was off before', { on: false }, { plan: record, on: false }, record, false, ['a100']],
    ['on, where no record says whether it is', { on: true }, on, plan(100, { enabled: undefined }), true, []],
    ['that its place is empty', { plan: empty }, on, record, true, []],
    [
      'another plan than one of a new kind',
      { plan: other },
      undefined,
      plan(1, { frequency: unknownKind, updated_via: 'ble' }),
      false,
      [],
    ],
  ])('tells %s', (_what, says, known, stored, isNews, rest) => {
    store(stored);
    if (known !== undefined) noteReported(id, { a: known });
    // This has to come before the report is noted, as news is judged by what the timer held until
    // then.
    const news = newsIn(id, 'a', says);
    expect(Object.keys(news).length > 0).toBe(isNews);
    // News is left out of the notes: with 70 noted beside a record of 100, the timer would be owed
    // a100, and the change made at it would be overwritten.
    if (!isNews) noteReported(id, { a: says });
    expect(owed()).toEqual(rest);
  });
});

/** What happens, one after the other; what the timer is owed then, and what of that a phone without the cloud brings. */
describe('a timer is owed', () => {
  // Replaces the whole note of the place, so the plan held before is forgotten with it.
  const saved = () => noteOwed(id, 'a');
  const supplied = () => noteSupplied(id);
  // Without enabled the plan, having no id, would be noted as off, and the timer would still be
  // owed the switch.
  const brought = () => noteInStep(id, [plan(100, { enabled: true })]);
  const lost = () => noteEmptied(id);
  const saysOlder = () => noteReported(id, { a: { plan: older, on: true } });
  const saysRecord = () => noteReported(id, { a: { plan: record, on: true } });
  // Only the record changes and no note does, so the phone can't be sure of it without the cloud.
  const changedByOthers = () => store(other);
  const deleted = () => store(undefined);

  it.each<[string, steps: (() => void)[], owed: string[], alone: string[]]>([
    ['what it was never told', [], ['a100'], []],
    ['nothing that it was brought', [brought], [], []],
    ['what this phone has saved since', [brought, saved], ['a100'], ['a100']],
    ['that also when it says what it holds', [brought, saved, saysOlder], ['a100'], ['a100']],
    ['nothing when the cloud reaches it', [saved, supplied], [], []],
    ['what others have saved since', [brought, changedByOthers], ['a70'], []],
    [
      'that also when it has taken in what this phone saved',
      [saved, saysRecord, changedByOthers],
      ['a70'],
      [],
    ],
    ['an empty place for a program that is gone', [brought, deleted], ['a'], []],
    ['that also when this phone has deleted it', [deleted, saved], ['a'], []],
    ['all that it has lost', [brought, lost], ['a100'], ['a100']],
    ['that also while the cloud believes it to be there', [brought, lost, supplied], ['a100'], ['a100']],
    ['nothing after that', [lost, brought], [], []],
  ])('%s', (_what, steps, all, alone) => {
    for (const step of steps) step();
    expect([owed(), owed(true)]).toEqual([all, alone]);
    // The phone may end the app at any time.
    clear('programs');
    // With the state cleared, heldBy falls back to the copy in phone storage.
    expect(owed()).toEqual(all);
  });
});

it('empties no place while the programs of the cloud are not known', () => {
  noteInStep(id, [plan(100, { enabled: true })]);
  // A missing record looks the same as a deleted one; only the missing fetch time keeps place a
  // from being emptied.
  write(Object.entries({ fetch: {}, 'records.sprinkler_timer_programs': {} }));
  expect(owed()).toEqual([]);
});

it('shows a program as on its way while the timer is offline, or the phone brings it', () => {
  const device = { id, mac_address: 'aa', hardware_version: 'RK42-0001' };
  // The timer is owed the record here too, but without any note of the place it isn't shown as
  // late.
  expect(isOnItsWay(device, 'a'), 'nobody knows').toBe(false);
  noteOwed(id, 'a');
  expect(isOnItsWay(device, 'a')).toBe(true);
  // A timer in touch with the cloud gets the program from there, so nothing is shown as waiting.
  expect(isOnItsWay({ ...device, is_connected: true }, 'a')).toBe(false);
  write('sockets.ble.state-machine', { state: 'ble-state/device-ready', mac_address: 'aa' });
  expect(isOnItsWay({ ...device, is_connected: true }, 'a')).toBe(true);
  noteSupplied(id);
  expect(isOnItsWay(device, 'a')).toBe(false);
});
