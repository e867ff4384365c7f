/*
 * Checks how run times are changed and programs deleted, from the call through to the simulated
 * cloud, the local records and the open form. Changes made directly in the simulator's tables
 * stand for those made elsewhere; a fetch brings them into the local records.
 */
import { afterAll, beforeEach, expect, it, vi } from 'vitest';
import { deleteWholeProgram, isOnlyRunTime, updateRuntimes } from '.';
import { findOneProgram, programDrafts } from '@/data/program';
import { read, write } from '@/db/core';
import { decideOnFailedSave } from '@/data/form';
import { fetch } from '@/data/fetch';
import { keepDraft } from '@/data/program/drafts';
import { startApp } from '@/data/testing/app';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

const front = 'front_garden';
/**
 * Looked up anew at each call, so that a step after a save works with the program as it is then.
 */
const program = (slot: string) => findOneProgram(front, slot)!;
const inCloud = (slot: string) => simulator.tables.sprinkler_timer_programs.find(`${front}_${slot}`);
const runTimes = (...minutes: readonly (readonly [station: number, run_time: number])[]) =>
  minutes.map(([station, run_time]) => ({ station, run_time }));

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  await startApp(simulator);
  await fetch('sprinkler_timer_programs', front);
});

it('a new run time stands in the place of the old one; other devices of the program keep theirs', async () => {
  const others = { device_id: 'back_garden', run_times: runTimes([1, 3]) };
  // The program now spans two devices, and station 1 occurs in both groups: a change by station
  // number alone would also hit the back garden.
  simulator.tables.sprinkler_timer_programs.merge(`${front}_a`, {
    group_run_times: [{ device_id: front, run_times: runTimes([1, 14], [2, 10]) }, others],
  });
  await fetch('sprinkler_timer_programs', front);
  await updateRuntimes(1, program('a'), 15);
  const changed = runTimes([1, 15], [2, 10]);
  expect(inCloud('a')).toMatchObject({
    run_times: changed,
    group_run_times: [{ device_id: front, run_times: changed }, others],
  });
  await updateRuntimes(1, program('a'), undefined);
  expect(inCloud('a')?.run_times).toEqual(runTimes([2, 10]));
  // One run time is left at the front, but the group of the back garden still has one too.
  expect(isOnlyRunTime(program('a')), 'it still waters another device').toBe(false);
});

it('only the run time is changed, also when it has to be tried again', async () => {
  const path = '/api/sprinkler_timer_programs/*';
  simulator.faults.add({ path, method: 'PUT', fault: 'answers', status: 422, times: 1 });
  // Not awaited here: the first save is refused, and the call stays pending until somebody decides
  // about it below.
  const saved = updateRuntimes(3, program('b'), 12);
  await vi.waitUntil(() => read('common.modal-stack', []).includes('save-failed'));
  // The rename arrives between the two tries. The second one applies the 12 minutes to the record
  // as it is then, so the new name survives; sending the first program again would undo it.
  simulator.tables.sprinkler_timer_programs.merge(`${front}_b`, { name: 'Renamed elsewhere' });
  await fetch('sprinkler_timer_programs', front);
  decideOnFailedSave(true);
  await saved;
  expect(inCloud('b')).toMatchObject({ name: 'Renamed elsewhere', run_times: runTimes([3, 12], [4, 6]) });
});

it('a deleted program is edited no longer', async () => {
  // Program b is open in the form while c has only a kept draft, so deleting c must drop the draft
  // and leave the form alone.
  write('forms.sprinkler-timer-program.data', program('b'));
  const edits = { data: { ...program('c'), budget: 60 }, original: program('c') };
  keepDraft(`${front}_c`, edits);
  await deleteWholeProgram(program('c'));
  expect(programDrafts(), 'what nobody can open is no unsaved change').toEqual({});
  expect([inCloud('c'), read('forms.sprinkler-timer-program.data.program')]).toEqual([undefined, 'b']);
  // This time the id in the form is that of the deleted program, so the form is emptied.
  await deleteWholeProgram(program('b'));
  expect(read('forms.sprinkler-timer-program.data')).toBeUndefined();
});
