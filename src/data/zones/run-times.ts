import { deleteAfterSave, discardProgram } from '@/data/program/form';
import { saveWhereItIs, withStations } from '@/data/program';
import { savingModal, showWhile, tryUntilSaved } from '@/data/form';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { changeInDraft } from '@/data/program/drafts';
import { read } from '@/db/core';

/** How many minutes a program gives the station, before its budget. */
export const runTimeOf = ({ run_times = [] }: SprinklerTimerProgram, station: number): number | undefined =>
  run_times.find(entry => entry.station === station)?.run_time;

/**
 * Changes how long a program waters the station; without any minutes it does so no longer. Only that is changed,
 * whatever has become of the program meanwhile.
 */
export async function updateRuntimes(
  station: number,
  program: SprinklerTimerProgram,
  minutes: number | undefined,
): Promise<SprinklerTimerProgram | undefined> {
  const change = (one: SprinklerTimerProgram) => withStations(one, one.device_id ?? '', [station], minutes);
  const saving = tryUntilSaved(
    known => saveWhereItIs(change(read(['records', 'sprinkler_timer_programs', known.id ?? '']) ?? known)),
    program,
  );
  const saved = await showWhile(savingModal, saving);
  if (saved?.id !== undefined) changeInDraft(saved.id, change);
  return saved;
}

/** The zone is all that the program waters: without it there is nothing left to run. */
export const isOnlyRunTime = ({ run_times = [], group_run_times = [], device_id }: SprinklerTimerProgram) =>
  run_times.length <= 1 &&
  group_run_times.every(group => group.device_id === device_id || group.run_times.length === 0);

/** Deletes the program; nobody goes on editing it. */
export async function deleteWholeProgram(program: SprinklerTimerProgram): Promise<void> {
  const deleted = tryUntilSaved(deleteAfterSave, program);
  const isDeleted = (await showWhile(savingModal, deleted)) !== undefined;
  if (isDeleted && read('forms.sprinkler-timer-program.data.id') === program.id) discardProgram();
}
