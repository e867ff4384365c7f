import { Gone, PlaceTaken, Refusal, type Saved } from '@/data/form/saved';
import type { ProgramForm, ProgramParams } from '@/schema/forms/programs';
import { areProgramsKnown, fetch } from '@/data/fetch';
import { clear, read, watch, write } from '@/db/core';
import { createProgram, findMade } from './create';
import { editedFields, layOver } from '@/db/reader/lay-over';
import { followMove, noteKnownPrograms } from './moved';
import { keepDraft, nameOfProgram, programDrafts } from './drafts';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { compactMap } from '@/util/collection';
import { deviceIsa } from '@/models/device-models';
import { findOneProgram } from '@/data/schedule/queries';
import { isDeviceGone } from '@/data/device/gone';
import { programsEqual } from '@/models/sprinkler-timer-program';
import { recordForm } from '@/data/form';
import { saveProgramAndNotifyDevice } from './saving';
import { tidyProgram } from './tidy';
import { toIso } from '@/util/time';
import { trueNow } from '@/util/true-time';
import { withWish } from '@/data/form/remembered';

const formPath = 'forms.sprinkler-timer-program';

const storedProgram = ({ id }: { readonly id?: string }) =>
  id === undefined ? undefined : read(['records', 'sprinkler_timer_programs', id]);

/** The name of the draft of which this becomes a program. */
const draftOf = ({ id, device_id = '', program: slot }: SprinklerTimerProgram): string =>
  nameOfProgram({ id, device_id, 'program-letter': slot ?? undefined });

/** Notes in the draft how its save is getting on, and in the form, if people still work on it there. */
function noteInDraft(name: string, news: Partial<ProgramForm>): void {
  const { [name]: draft } = programDrafts();
  if (draft !== undefined) keepDraft(name, { ...draft, ...news });
  if (read(`${formPath}.state.opened-as`) === name) write(formPath, { ...read(formPath), ...news });
}

type Draft = Partial<Pick<ProgramForm, 'in-place' | 'sent'>>;

/** A program that somebody has deleted meanwhile is made anew: what people entered is not lost with it. */
async function makeAnew(
  { id, ...content }: SprinklerTimerProgram,
  { 'in-place': held = id, sent }: Draft,
): Promise<Saved<SprinklerTimerProgram>> {
  const moved = followMove({ ...content, id });
  return moved === undefined ? createProgram(content, held, sent) : saveProgramAndNotifyDevice(moved);
}

async function sendEdits(
  program: SprinklerTimerProgram,
  draft: Draft,
): Promise<Saved<SprinklerTimerProgram>> {
  if (program.id === undefined) return createProgram(program, draft['in-place'], draft.sent);
  const isGone = storedProgram(program) === undefined && areProgramsKnown(program.device_id);
  if (isGone) return makeAnew(program, draft);
  const saved = await saveProgramAndNotifyDevice(program);
  if (!(saved.failure instanceof Gone) || isDeviceGone(program.device_id ?? '')) return saved;
  await fetch('sprinkler_timer_programs', program.device_id);
  return makeAnew(program, draft);
}

/** After these the cloud has answered; else it may have taken the program, or never have heard of it. */
const answers = [Gone, PlaceTaken, Refusal];

async function saveEdits(
  program: SprinklerTimerProgram,
  isQuiet = false,
): Promise<Saved<SprinklerTimerProgram>> {
  const name = draftOf(program);
  const before = programDrafts()[name] ?? {};
  noteInDraft(name, { sent: program, ...(!isQuiet && { 'sent-at': trueNow() }) });
  const saved = await sendEdits(program, before);
  const { record, failure } = saved;
  if (record !== undefined || answers.some(kind => failure instanceof kind)) {
    noteInDraft(name, { sent: undefined });
  }
  // Who tries again, now that they know, takes the place.
  if (failure instanceof PlaceTaken && !isQuiet) noteInDraft(name, { 'in-place': failure.id });
  return saved;
}

const form = recordForm(formPath, {
  newest: storedProgram,
  save: saveEdits,
  identity: ({ id, device_id, program }) => id ?? [device_id, program ?? ''],
  tidy: tidyProgram,
  // The drafts of programs do.
  forgetsAtEnd: true,
});

const tenMinutes = 600;

/** A timer with a single zone has nothing to choose but for how long. */
function firstRunTimes(deviceId: string): Pick<SprinklerTimerProgram, 'run_times'> {
  const device = read(['records', 'devices', deviceId]);
  if (device === undefined || !deviceIsa(device, 'device-feature/single-zone-timer')) return {};
  return { run_times: [{ station: 1, run_time: (device.manual_preset_runtime_sec ?? tenMinutes) / 60 }] };
}

/** The copy to begin with, and what it is compared with: what was left unsaved, or the program as it is. */
function setUp(params: ProgramParams): Omit<ProgramForm, 'state'> {
  const { id, device_id, 'program-letter': slot, run_times } = params;
  const chosen = run_times && { run_times };
  const stored = storedProgram({ id });
  const draft = programDrafts()[nameOfProgram(params)];
  if (draft?.data !== undefined && draft.original !== undefined) {
    const { data, original } = draft;
    // What others have set since people were called away is the last word.
    const left =
      stored === undefined ? draft : { data: withWish(stored, { data, original }), original: stored };
    return { ...draft, ...left, data: { ...left.data, ...chosen } };
  }
  const empty: SprinklerTimerProgram = {
    frequency: { type: 'days' },
    ...(slot !== undefined && { program: slot }),
    ...(id !== undefined && { id }),
    device_id,
    ...firstRunTimes(device_id),
  };
  const isNew = id === undefined && slot !== undefined && areProgramsKnown(device_id);
  const { frequency: _, ...place } = empty;
  return {
    data: stored === undefined ? { ...empty, ...chosen } : { ...place, ...chosen, ...stored },
    original: stored ?? empty,
    ...(isNew && { 'in-place': findOneProgram(device_id, slot)?.id ?? null }),
  };
}

/** Whatever people have entered survives an end of the app. */
function keepEdits(): void {
  const { data, original, state, 'in-place': held, sent, 'sent-at': sentAt } = read(formPath) ?? {};
  const name = state?.['opened-as'];
  if (name === undefined || data === undefined || original === undefined) return;
  const isEdited = editedFields(tidyProgram(original), tidyProgram(data)).length > 0;
  const draft = compactMap({ data, original, sent, 'sent-at': sentAt });
  keepDraft(name, isEdited ? { ...draft, ...(held !== undefined && { 'in-place': held }) } : undefined);
}

let isKeeping = false;

/**
 * Turns the form to a program. Who comes back to the one that they were editing finds their edits, also after the
 * app was closed in between. The owner is the screen that closes the form.
 */
export function openProgram(params: ProgramParams, owner?: string): void {
  if (!isKeeping) watch(formPath, keepEdits);
  isKeeping = true;
  const name = nameOfProgram(params);
  const { data, state } = read(formPath) ?? {};
  if (state?.['opened-as'] !== name) noteKnownPrograms(params.device_id);
  // Zones that were picked elsewhere come along once, as the editor opens.
  const brings = params.run_times !== undefined && state?.owner !== owner;
  if (data === undefined || state?.['opened-as'] !== name || brings) {
    write(formPath, { ...setUp(params), state: { 'opened-as': name } });
  }
  if (owner !== undefined) write(`${formPath}.state.owner`, owner);
  form.follow();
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
  const { state, ...draft } = read(formPath) ?? {};
  return state?.tried === true && state.saving === undefined && isWaiting(draft);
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

/** Forgets what was entered: people have given it up, or it is saved. */
export function forgetEdits(): void {
  const name = read(`${formPath}.state.opened-as`);
  if (name !== undefined) keepDraft(name, undefined);
}

/** Ends the editing and forgets what was entered. */
export function discardProgram(): void {
  forgetEdits();
  clear(formPath);
}

/**
 * Saves the program on which people work. Gives it as it is now, or undefined when it could not be saved: the edits
 * are still there. People may leave meanwhile.
 */
export async function saveOpenProgram(): Promise<SprinklerTimerProgram | undefined> {
  const { data, state } = read(formPath) ?? {};
  const name = state?.['opened-as'];
  if (data === undefined || name === undefined) return undefined;
  write(`${formPath}.state.saving`, data);
  const saved = await form.save();
  if (read(`${formPath}.state.opened-as`) === name) clear(`${formPath}.state.saving`);
  else if (saved !== undefined) keepDraft(name, undefined);
  if (read(`${formPath}.state.opened-as`) === name) write(`${formPath}.state.tried`, true);
  return saved;
}

/** So long people know what they wanted; after that its mark in the list asks them. */
const rememberedMs = 24 * 3_600_000;

const asSaved = (data: SprinklerTimerProgram, { 'sent-at': sentAt }: Partial<ProgramForm>) =>
  tidyProgram(data, toIso(sentAt));

const isAsSent = (draft: Partial<ProgramForm>): boolean => {
  const { data = {}, sent } = draft;
  const program = asSaved(data, draft);
  return sent !== undefined && program.name === sent.name && programsEqual(program, sent);
};

/** The draft is as people wanted it saved, and nothing has come of that yet. */
const isWaiting = (draft: Partial<ProgramForm>): boolean =>
  isAsSent(draft) && trueNow() - (draft['sent-at'] ?? 0) < rememberedMs;

let sending: Promise<void> | undefined;

/** Tells the form, if that program is open in it, what has become of it and what is on its way. */
function noteInForm(name: string, news: Partial<ProgramForm> = {}, saving?: SprinklerTimerProgram): void {
  const { state, ...open } = read(formPath) ?? {};
  if (state?.['opened-as'] === name)
    write(formPath, compactMap({ ...open, ...news, state: { ...state, saving } }));
}

async function sendWaiting(): Promise<void> {
  for (const [name, kept] of Object.entries(programDrafts())) {
    if (kept?.sent === undefined) continue;
    const known = await fetch('sprinkler_timer_programs', kept.sent.device_id);
    // By now people may work on it again, or have given it up.
    const isOpen = read(`${formPath}.state.opened-as`) === name;
    const { [name]: draft } = programDrafts();
    const { data, sent } = draft ?? {};
    if (known === undefined || (isOpen && !isLeftToWait()) || !draft || !data || !sent) continue;
    const { id, device_id = '', program: slot } = data;
    // Only its answer may have got lost, as when the phone ended the app.
    const made = isAsSent(draft) ? findMade(sent) : undefined;
    // Nobody wants water back by itself that somebody else has ended.
    const isGone = id !== undefined && storedProgram(data) === undefined;
    const { data: wanted = data } = setUp({ id, device_id, 'program-letter': slot ?? undefined });
    const isSent = made === undefined && !isGone && isWaiting(draft);
    if (isSent) noteInForm(name, undefined, data);
    const record = isSent ? (await saveEdits(asSaved(wanted, draft), true)).record : made;
    if (record !== undefined) keepDraft(name, undefined);
    const { data: now = data } = read(formPath) ?? {};
    noteInForm(name, record && { data: layOver(record, data, now), original: record, sent: undefined });
  }
}

/** What people have saved without a network goes to the cloud now that there is one. */
export const sendWaitingPrograms = (): Promise<void> =>
  (sending ??= sendWaiting().finally(() => {
    sending = undefined;
  }));
