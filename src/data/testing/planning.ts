import * as db from '@/db/core';
import {
  changeProgram,
  closeProgram,
  deleteAfterSave,
  forgetEdits,
  hasUnsavedEdits,
  isLeftToWait,
  openProgram,
  saveOpenProgram,
  sendWaitingPrograms,
} from '@/data/program/form';
import {
  draftIn,
  loneDrafts,
  moveProgramToSlot,
  ownPrograms,
  programDrafts,
  programSlots,
  saveWhereItIs,
} from '@/data/program';
import { editZones, removeZones, saveZoneList, stopEditingZones, updateRuntimes } from '@/data/zones';
import { openSmartZones, setSmartZones } from '@/data/smart-watering';
import type { ProgramParams } from '@/schema/forms/programs';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { fetch } from '@/data/fetch';
import { tryUntilSaved } from '@/data/form';

/* What a person does on the pages that plan the water, as the screens would do it: without waiting for anything. */

export { changeProgram, ownPrograms, stopEditingZones };

const formPath = 'forms.sprinkler-timer-program';

let visits = 0;
/** The editor that is open, if one is. */
let page: string | undefined;

/** The programs whose edits people have given up. */
export const givenUp = new Set<string | undefined>();

/** Goes back, or on to another page. Whoever is asked gives up what they haven't saved. */
export function leaveProgram(): void {
  if (page === undefined) return;
  if (hasUnsavedEdits() && !isLeftToWait()) {
    givenUp.add(db.read(`${formPath}.data.name`));
    forgetEdits();
  }
  closeProgram(page);
  page = undefined;
}

export function visitProgram(params: ProgramParams): void {
  leaveProgram();
  visits += 1;
  page = `visit ${visits}`;
  openProgram(params, page);
}

/** Presses "Save". Resolves with whether people read that it's saved; with nothing where there is no such button. */
export async function saveProgram(): Promise<boolean | undefined> {
  const visit = page;
  if (db.read(`${formPath}.data`) === undefined || db.read(`${formPath}.state.saving`) !== undefined)
    return undefined;
  const saved = await saveOpenProgram();
  if (saved === undefined) return false;
  void fetch('sprinkler_timer_programs', saved.device_id);
  if (page === visit && !hasUnsavedEdits()) leaveProgram();
  return true;
}

/** The switch in the list of programs. */
export async function switchProgram(program: SprinklerTimerProgram, enabled: boolean): Promise<boolean> {
  const newest = () => db.read(['records', 'sprinkler_timer_programs', program.id ?? '']);
  const save = async () => {
    const saved = await saveWhereItIs({ ...(newest() ?? program), enabled });
    return newest() === undefined ? { record: program } : saved;
  };
  return (await tryUntilSaved(save, program)) !== undefined;
}

export const moveProgram = async (program: SprinklerTimerProgram, slot: string): Promise<boolean> =>
  (await moveProgramToSlot(program, slot)) !== undefined;

export const deleteProgram = async (program: SprinklerTimerProgram): Promise<boolean> =>
  (await tryUntilSaved(deleteAfterSave, program)) !== undefined;

/** Nothing but a dialog tells whether that is done. */
export async function switchSmartZone(
  deviceId: string,
  station: number,
  enabled: boolean,
): Promise<undefined> {
  openSmartZones(deviceId);
  await setSmartZones([station], enabled);
}

/** On the page of a zone people choose for how long the program waters it. */
export const setMinutes = async (
  program: SprinklerTimerProgram,
  station: number,
  minutes: number,
): Promise<boolean> => (await updateRuntimes(station, program, minutes)) !== undefined;

/** Takes the zone off the list and presses "Done". Nothing but a dialog tells whether that is done. */
export async function removeZone(deviceId: string, station: number): Promise<undefined> {
  editZones(deviceId);
  removeZones([{ station }]);
  await saveZoneList();
}

/** Looks at the timer, and at all of its programs. */
export async function lookAt(deviceId: string): Promise<void> {
  await Promise.all([fetch('device', deviceId), fetch('landscape_descriptions', deviceId)]);
  await fetch('sprinkler_timer_programs', deviceId);
  await sendWaitingPrograms();
}

interface Unsaved {
  readonly garden: string;
  readonly program: string;
  /** A list has it, with "Not saved yet" beside it. */
  readonly isShown: boolean;
}

/** The programs that wait on this phone. */
export function unsavedPrograms(garden: string): readonly Unsaved[] {
  const rows = [...ownPrograms(garden), ...programSlots(db.readDevice(garden))];
  const shown = [...rows.map(row => draftIn(garden, row)), ...loneDrafts(garden)];
  return Object.values(programDrafts()).flatMap(({ data }) =>
    data?.device_id === garden ? { garden, program: data.name ?? '', isShown: shown.includes(data) } : [],
  );
}
