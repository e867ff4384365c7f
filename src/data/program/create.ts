import { PlaceTaken, type Saved, notSaved } from '@/data/form/saved';
import { findOneProgram, getProgramName } from '@/data/schedule/queries';
import type { EditedProgram } from '@/schema/forms/programs';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { fetch } from '@/data/fetch';
import { layOver } from '@/db/reader/lay-over';
import { ownPrograms } from '@/data/schedule/slots';
import { programsEqual } from '@/models/sprinkler-timer-program';
import { saveProgramAndNotifyDevice } from './saving';

type Beside = EditedProgram['beside'];

/** The programs that the timer has now, each with its place. */
export const placesBeside = (deviceId: string): Beside =>
  Object.fromEntries(ownPrograms(deviceId).map(({ id = '', program }) => [id, program ?? '']));

const newcomers = (deviceId: string | undefined, beside: Beside) =>
  ownPrograms(deviceId ?? '').filter(({ id = '' }) => beside?.[id] === undefined);

/**
 * Whoever put a program into a place may have made it anew there. Gives that one with the edits of who was still working
 * on the first one, or nothing when it wasn't moved.
 */
export function followMove(
  edited: SprinklerTimerProgram,
  original: SprinklerTimerProgram | undefined,
  beside: Beside,
): SprinklerTimerProgram | undefined {
  if (original === undefined || beside === undefined) return undefined;
  const { program, enabled } = original;
  const moved = newcomers(edited.device_id, beside).find(one =>
    programsEqual({ ...one, program, enabled }, original),
  );
  return moved && layOver(moved, original, { ...edited, program, enabled });
}

/**
 * Makes a new program. Where the cloud has made one of what was sent before, though its answer never came, a next try goes
 * on with that. What somebody else has put in its place meanwhile is told first.
 */
export async function createProgram(
  program: SprinklerTimerProgram,
  beside: Beside,
  sentBefore: readonly SprinklerTimerProgram[],
): Promise<Saved<SprinklerTimerProgram>> {
  const { device_id = '', program: slot } = program;
  if ((await fetch('sprinkler_timer_programs', device_id)) === undefined) return notSaved(undefined);
  const made = newcomers(device_id, beside).find(one =>
    sentBefore.some(sent => one.name === sent.name && programsEqual(one, sent)),
  );
  const holder = (slot ?? '') === '' ? undefined : findOneProgram(device_id, slot ?? '');
  const isTaken = beside !== undefined && holder !== undefined && beside[holder.id ?? ''] !== slot;
  if (made === undefined && isTaken) return { failure: new PlaceTaken(getProgramName(holder), holder.id) };
  return saveProgramAndNotifyDevice({ ...program, ...(made && { id: made.id }) });
}
