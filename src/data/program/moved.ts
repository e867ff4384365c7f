import type { SprinklerTimerProgram } from '@/schema/watering';
import { layOver } from '@/db/reader/lay-over';
import { ownPrograms } from '@/data/schedule/slots';
import { programDrafts } from './drafts';
import { programsEqual } from '@/models/sprinkler-timer-program';

/** The programs that were there when people began to edit one of them. */
let known: ReadonlySet<string | undefined> = new Set();

export function noteKnownPrograms(deviceId: string): void {
  known = new Set(ownPrograms(deviceId).map(({ id }) => id));
}

/**
 * Whoever puts a saved program into a place makes it anew there. Gives that one with the edits of who was still working
 * on the saved one, or nothing when it wasn't moved.
 */
export function followMove(edited: SprinklerTimerProgram): SprinklerTimerProgram | undefined {
  const original = edited.id === undefined ? undefined : programDrafts()[edited.id]?.original;
  if (original === undefined) return undefined;
  const { program, enabled } = original;
  const moved = ownPrograms(edited.device_id ?? '').find(
    one => !known.has(one.id) && programsEqual({ ...one, program, enabled }, original),
  );
  return moved && layOver(moved, original, { ...edited, program, enabled });
}
