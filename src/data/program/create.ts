import { PlaceTaken, type Saved, notSaved } from '@/data/form/saved';
import { findOneProgram, getProgramName } from '@/data/schedule/queries';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { fetch } from '@/data/fetch';
import { ownPrograms } from '@/data/schedule/slots';
import { programsEqual } from '@/models/sprinkler-timer-program';
import { saveProgramAndNotifyDevice } from './saving';

/** The program that the cloud has made of one that was sent before, though its answer never came. */
export const findMade = (sent: SprinklerTimerProgram | undefined): SprinklerTimerProgram | undefined =>
  sent &&
  ownPrograms(sent.device_id ?? '').find(
    program => program.name === sent.name && programsEqual(program, sent),
  );

/** What the place held when people began: the id of a program, or null for none; undefined when nobody knows. */
export type Held = string | null | undefined;

function findNewcomer({ device_id = '', program: slot }: SprinklerTimerProgram, held: Held) {
  if (held === undefined || (slot ?? '') === '') return undefined;
  const holder = findOneProgram(device_id, slot ?? '');
  return holder?.id === held ? undefined : holder;
}

/**
 * Makes a new program. A next try goes on with what was made of the one sent before, in place of a second one. What
 * somebody else has put in its place meanwhile is told first.
 */
export async function createProgram(
  program: SprinklerTimerProgram,
  held?: Held,
  sentBefore?: SprinklerTimerProgram,
): Promise<Saved<SprinklerTimerProgram>> {
  const known = await fetch('sprinkler_timer_programs', program.device_id);
  if (known === undefined) return notSaved(undefined);
  const made = findMade(sentBefore);
  const newcomer = made === undefined ? findNewcomer(program, held) : undefined;
  if (newcomer !== undefined) return { failure: new PlaceTaken(getProgramName(newcomer), newcomer.id) };
  return saveProgramAndNotifyDevice({ ...program, ...(made && { id: made.id }) });
}
