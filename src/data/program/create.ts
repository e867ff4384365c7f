import { PlaceTaken, type Saved, notSaved } from '@/data/form/saved';
import { clear, clearMmkv, read, readMmkv, write, writeMmkv } from '@/db/core';
import { findOneProgram, getProgramName } from '@/data/schedule/queries';
import { keepDraft, nameOfProgram, programDrafts } from './drafts';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { fetch } from '@/data/fetch';
import { ownPrograms } from '@/data/schedule/slots';
import { programsEqual } from '@/models/sprinkler-timer-program';
import { saveProgramAndNotifyDevice } from './saving';
import { tidyProgram } from './tidy';

const path = 'forms.unanswered-program';
const kept = ['program-drafts', 'unanswered'] as const;

/** A new program that was sent and no answer came yet: the cloud may have made it. The phone may have ended the app. */
const unanswered = (): SprinklerTimerProgram | undefined => read(path) ?? readMmkv(...kept, 'map');

function noteSent(program: SprinklerTimerProgram): void {
  write(path, program);
  writeMmkv(...kept, { ...program });
}

function noteAnswer(): void {
  clear(path);
  void clearMmkv(...kept);
}

const findMade = (sent: SprinklerTimerProgram | undefined): SprinklerTimerProgram | undefined =>
  sent &&
  ownPrograms(sent.device_id ?? '').find(
    program => program.name === sent.name && programsEqual(program, sent),
  );

/** The program that people were told of, by the place in which it is. Whoever tries again takes its place. */
const told = new Map<string, string | undefined>();

/** What the place held when people began: the id of a program, or null for none; undefined when nobody knows. */
export type Held = string | null | undefined;

function findNewcomer(program: SprinklerTimerProgram, held: Held): SprinklerTimerProgram | undefined {
  const { device_id = '', program: slot } = program;
  if (held === undefined || (slot ?? '') === '') return undefined;
  const holder = findOneProgram(device_id, slot ?? '');
  const place = `${device_id}/${slot}`;
  if (holder === undefined || holder.id === held || holder.id === told.get(place)) return undefined;
  told.set(place, holder.id);
  return holder;
}

/**
 * Makes a new program. A next try goes on with what the one before has made unheard, in place of a second one. What
 * somebody else has put in its place meanwhile is told first.
 */
export async function createProgram(
  program: SprinklerTimerProgram,
  held?: Held,
): Promise<Saved<SprinklerTimerProgram>> {
  const [before, userId] = [unanswered(), read('common.session.user_id')];
  const known = await fetch('sprinkler_timer_programs', program.device_id);
  if (known === undefined) return notSaved(undefined);
  const isSame = before?.device_id === program.device_id && before?.program === program.program;
  const made = isSame ? findMade(before) : undefined;
  const newcomer = made === undefined ? findNewcomer(program, held) : undefined;
  if (newcomer !== undefined) return { failure: new PlaceTaken(getProgramName(newcomer)) };
  noteSent(program);
  const saved = await saveProgramAndNotifyDevice({ ...program, ...(made && { id: made.id }) });
  if (read('common.session.user_id') === userId && saved.record !== undefined) noteAnswer();
  return saved;
}

/** The cloud has made a program whose answer never came, as when the phone ended the app: its draft is done with. */
export function forgetMadeDraft(deviceId: string): void {
  const sent = unanswered();
  if (sent?.device_id !== deviceId || findMade(sent) === undefined) return;
  const name = nameOfProgram({ device_id: deviceId, 'program-letter': sent.program ?? undefined });
  const draft = programDrafts()[name]?.data;
  noteAnswer();
  if (draft !== undefined && programsEqual(tidyProgram(draft), sent)) keepDraft(name, undefined);
}
