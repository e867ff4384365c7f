import type { EditedProgram, ProgramParams } from '@/schema/forms/programs';
import { Gone, PlaceTaken, type Saved, notSaved } from '@/data/form/saved';
import { areProgramsKnown, fetch } from '@/data/fetch';
import { clear, read, write } from '@/db/core';
import { createProgram, followMove, placesBeside } from './create';
import {
  deleteProgramAndNotifyDevice,
  saveProgramAndNotifyDevice,
  saveWhereItIs,
  settlePlaces,
} from './saving';
import { nameOfProgram, paramsOf, programDrafts } from './drafts';
import type { Attempt } from '@/data/form/sending';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { beginWith } from '@/data/form/editing';
import { compactMap } from '@/util/collection';
import { deviceIsa } from '@/models/device-models';
import { editedFields } from '@/db/reader/lay-over';
import { isDeviceGone } from '@/data/device/gone';
import { letGoOfRemovedZones } from './removed-zones';
import { recordForm } from '@/data/form';
import { tidyProgram } from './tidy';
import { toIso } from '@/util/time';
import { trueNow } from '@/util/true-time';

const formPath = 'forms.sprinkler-timer-program';

/** The program as the app knows it, beside what only the phone knows. */
function storedProgram({ id, beside }: EditedProgram): EditedProgram | undefined {
  const stored = id === undefined ? undefined : read(['records', 'sprinkler_timer_programs', id]);
  return stored && { ...stored, ...(beside && { beside }) };
}

/** Where people name no first day, that is the one on which they have saved it. */
const tidyEdited = ({ 'saved-at': at, ...program }: EditedProgram): EditedProgram => ({
  ...tidyProgram(program, at === undefined ? undefined : toIso(at)),
  ...(program.id === undefined && at !== undefined && { 'saved-at': at }),
});

/** A program that somebody has deleted meanwhile is made anew: what people entered is not lost with it. */
async function saveGone(
  { beside, ...program }: EditedProgram,
  { sentBefore, isByItself }: Attempt<EditedProgram>,
): Promise<Saved<SprinklerTimerProgram>> {
  const { id = '', ...content } = program;
  const moved = followMove(program, programDrafts()[id]?.original, beside);
  if (moved !== undefined) return saveProgramAndNotifyDevice(moved);
  // Nobody wants water back by itself that somebody else has ended.
  if (isByItself) return notSaved('Somebody has deleted the program');
  return createProgram(content, beside, sentBefore.map(tidyEdited));
}

async function sendEdits(
  edited: EditedProgram,
  attempt: Attempt<EditedProgram>,
): Promise<Saved<SprinklerTimerProgram>> {
  const { beside, 'saved-at': _, ...program } = edited;
  const { id, device_id = '' } = program;
  const { sentBefore } = attempt;
  if (isDeviceGone(device_id)) return { failure: new Gone('The timer is gone') };
  if (id === undefined) return createProgram(program, beside, sentBefore.map(tidyEdited));
  const isGone = storedProgram(program) === undefined && areProgramsKnown(device_id);
  if (isGone) return saveGone(edited, attempt);
  // One that stays in its place puts out nobody who has come there since.
  const save = beside?.[id] === program.program ? saveWhereItIs : saveProgramAndNotifyDevice;
  const saved = await save(program);
  if (!(saved.failure instanceof Gone) || isDeviceGone(device_id)) return saved;
  await fetch('sprinkler_timer_programs', device_id);
  return saveGone(edited, attempt);
}

async function saveEdits(
  edited: EditedProgram,
  attempt: Attempt<EditedProgram>,
): Promise<Saved<EditedProgram>> {
  const saved = await sendEdits(edited, attempt);
  const { failure } = saved;
  const held = form.records.find(edited);
  if (failure instanceof PlaceTaken && held !== undefined) {
    // Who tries again, now that they know, takes the place.
    const beside = { ...edited.beside, [failure.id ?? '']: edited.program ?? '' };
    const { data, original } = held;
    form.records.change(edited, { ...held, data: { ...data, beside }, original: { ...original, beside } });
  }
  return saved;
}

const form = recordForm(formPath, {
  newest: storedProgram,
  save: saveEdits,
  identity: program => nameOfProgram(paramsOf(program)),
  tidy: tidyEdited,
  sendsByItself: {
    askForNewest: async ({ device_id = '' }, signal) => {
      if ((await fetch('sprinkler_timer_programs', device_id, { signal })) !== undefined) return;
      await fetch('device', device_id, { signal });
      if (!isDeviceGone(device_id)) throw new Error('Nobody knows what has become of the program');
    },
  },
});

const tenMinutes = 600;

/** A timer with a single zone has nothing to choose but for how long. */
function firstRunTimes(deviceId: string): Pick<SprinklerTimerProgram, 'run_times'> {
  const device = read(['records', 'devices', deviceId]);
  if (device === undefined || !deviceIsa(device, 'device-feature/single-zone-timer')) return {};
  return { run_times: [{ station: 1, run_time: (device.manual_preset_runtime_sec ?? tenMinutes) / 60 }] };
}

/** What people begin with: the program as it is, or an empty one. */
function beginningOf(params: ProgramParams): EditedProgram {
  const { id, device_id, 'program-letter': program, 'saved-at': at } = params;
  const named = { device_id, ...compactMap({ id, program, 'saved-at': at }) };
  const before = form.records.find(named)?.original;
  const known = areProgramsKnown(device_id) ? { beside: placesBeside(device_id) } : {};
  const { beside } = before ?? known;
  const empty = { frequency: { type: 'days' }, ...named, ...known, ...firstRunTimes(device_id) } as const;
  return storedProgram({ ...named, ...(beside && { beside }) }) ?? before ?? empty;
}

/**
 * Turns the form to a program. Who comes back to the one that they were editing finds their edits, also after the
 * app was closed in between. The owner is the screen that closes the form.
 */
export function openProgram(params: ProgramParams, owner?: string): void {
  const name = nameOfProgram(params);
  const { run_times } = params;
  const { data, state } = read(formPath) ?? {};
  // Zones that were picked elsewhere come along once, as the editor opens.
  const brings = run_times !== undefined && state?.owner !== owner;
  if (data === undefined || state?.['opened-as'] !== name || brings) {
    form.open(beginningOf(params));
    write(`${formPath}.state`, { 'opened-as': name });
    if (run_times !== undefined) changeProgram(program => ({ ...program, run_times }));
  }
  if (owner !== undefined) write(`${formPath}.state.owner`, owner);
}

const basicStart: SprinklerTimerProgram = {
  is_basic_program: true,
  frequency: { type: 'interval', interval: 1, interval_hours: 0 },
};

/** Turns the form to a program that is made step by step, with the answers that people have given already. */
export function openBasicProgram(params: ProgramParams): void {
  openProgram(params);
  const { data, original, ...rest } = read(formPath) ?? {};
  if (data?.is_basic_program === true) return;
  write(formPath, { ...rest, data: { ...data, ...basicStart }, original: { ...original, ...basicStart } });
}

/** People go on with all that a program can have. What they have answered already comes along. */
export function goOnWithAdvancedProgram(params: ProgramParams): void {
  if (programDrafts()[nameOfProgram(params)] === undefined) clear(formPath);
  else changeProgram(program => ({ ...program, is_basic_program: false }));
}

/** Whether something would be lost if people left now; what is being saved is safe, and what nobody can save is gone. */
export function hasUnsavedEdits(): boolean {
  const { data, state } = read(formPath) ?? {};
  return form.isEdited() && state?.saving !== data && !isDeviceGone(data?.device_id ?? '');
}

/** People have saved it as it is now, and it goes to the cloud by itself as soon as that can be reached. */
export function isLeftToWait(): boolean {
  const { data = {}, asked, state } = read(formPath) ?? {};
  return asked !== undefined && state?.saving === undefined && editedFields(asked, data).length === 0;
}

/** Changes the program on which people work. */
export function changeProgram(change: (program: SprinklerTimerProgram) => SprinklerTimerProgram): void {
  const program = read(`${formPath}.data`);
  if (program !== undefined) write(`${formPath}.data`, change(program));
}

/** Ends the editing, unless another screen has taken over. What was entered is still known to the phone. */
export function closeProgram(owner: string): void {
  if (read(`${formPath}.state.owner`) === owner) clear(formPath);
}

/** Forgets what was entered, but for what is on its way: people have given it up, or it is saved. */
export function forgetEdits(): void {
  const held = form.records.top();
  if (held === undefined) return;
  const { data, asked } = held;
  const isOnItsWay = asked !== undefined && form.isLeaving(data);
  // The screen that they leave goes on showing the rest.
  form.records.change(data, isOnItsWay ? { ...held, data: asked } : { data, original: data });
}

/** Ends the editing and forgets what was entered. */
export function discardProgram(): void {
  forgetEdits();
  clear(formPath);
}

/** Notes that people save the program now. A new one keeps the time of the first try, by which it is known. */
function noteSaving(): void {
  const held = form.records.top();
  if (held === undefined) return;
  const { data, original } = held;
  const { id, 'saved-at': before = trueNow() } = data;
  const saving = { ...data, 'saved-at': id === undefined ? before : trueNow() };
  const begun = id === undefined ? { ...original, 'saved-at': before } : original;
  form.records.change(data, { ...held, data: saving, original: begun });
  write(`${formPath}.state.saving`, read(`${formPath}.data`));
}

/**
 * Saves the program on which people work. Gives it as it is now, or undefined when it could not be saved: the edits
 * are still there. People may leave meanwhile.
 */
export async function saveOpenProgram(): Promise<SprinklerTimerProgram | undefined> {
  const { data, state } = read(formPath) ?? {};
  const name = state?.['opened-as'];
  if (data === undefined || name === undefined) return undefined;
  if (state?.saving !== data) noteSaving();
  const saved = await form.save();
  if (read(`${formPath}.state.opened-as`) === name) clear(`${formPath}.state.saving`);
  return saved;
}

/** Deletes the program, after all saves of it: these would make it anew, and only what comes of a first one can go. */
export const deleteAfterSave = async (
  program: SprinklerTimerProgram,
): Promise<Saved<SprinklerTimerProgram>> =>
  deleteProgramAndNotifyDevice((await form.outcomeOf(program)) ?? program);

/** Switches the program back on: at once, or else with the next network, since people believe that it is on. */
export async function restoreSwitch(program: SprinklerTimerProgram): Promise<void> {
  const on = (one: EditedProgram) => ({ ...one, enabled: true });
  const { data, original, asked = original } = form.records.find(program) ?? beginWith(program);
  const wanted = { data: on(data), original: { ...original, enabled: false }, asked: on(asked) };
  form.records.change(program, { ...wanted, at: trueNow() });
  await form.resume();
}

/** What people have saved without a network goes to the cloud now that there is one, and removed zones from programs. */
export async function sendWaitingPrograms(): Promise<void> {
  await form.resume();
  await settlePlaces();
  await letGoOfRemovedZones();
}
