import { Gone, PlaceTaken, type Saved, notSaved } from '@/data/form/saved';
import { findOneProgram, getProgramName } from '@/data/schedule/queries';
import { isPlace, noteOwed } from './places';
import { putBack, saveProgramAndNotifyDevice } from './saving';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { afterOtherSaves } from '@/data/after-other-saves';
import { changeInDraft } from './drafts';
import { fetch } from '@/data/fetch';
import { leavePlace } from './cloud';
import { read } from '@/db/core';
import { restoreSwitch } from './form';
import { t } from '@/locales/core';
import { tryUntilSaved } from '@/data/form';

/** A program that is called after a place is called after its new one. */
function nameIn(slot: string, { name }: SprinklerTimerProgram): string | undefined {
  const isOfPlace = ['A', 'B', 'C', 'D'].some(letter => name === t('program-name', letter));
  return isOfPlace ? t('program-name', slot.toUpperCase()) : name;
}

/**
 * Moves a program into a slot, as it is by then; what the slot held before becomes a saved program. It is never in two
 * places, where it would water twice. A failure is told. Gives the program in its slot.
 */
export async function moveProgramToSlot(
  { id = '', device_id = '' }: SprinklerTimerProgram,
  slot: string,
): Promise<SprinklerTimerProgram | undefined> {
  const newest = (of = id) => read(['records', 'sprinkler_timer_programs', of]);
  /** The same once all is done that was to be done with it before. */
  const settled = (of = id) => afterOtherSaves(of, () => Promise.resolve(newest(of)));
  const atPress = settled();
  /** Both programs as they were before the first try. */
  let before: Readonly<Record<string, SprinklerTimerProgram>> = {};
  const gone = { failure: new Gone('Somebody has deleted the program') };
  const move = async (): Promise<Saved<SprinklerTimerProgram>> => {
    // What people know to be there by now, also if they have moved it there a moment ago or have just read of it.
    const known = findOneProgram(device_id, slot)?.id;
    if ((await fetch('sprinkler_timer_programs', device_id)) === undefined) return notSaved(undefined);
    const other = findOneProgram(device_id, slot);
    if (newest() === undefined) return gone;
    if (other !== undefined && other.id !== id) {
      if (other.id !== known) return { failure: new PlaceTaken(getProgramName(other), other.id) };
      before = { [other.id ?? '']: (await settled(other.id)) ?? other, ...before };
      // The program that is put out goes first: else a network that breaks off leaves two in one place.
      const { failure } = await leavePlace(other.id ?? '', slot);
      if (failure !== undefined) return { failure };
      noteOwed(device_id, slot);
    }
    const [pressed, program] = [await atPress, await settled()];
    if (program === undefined) return gone;
    // A move turns the program on, unless people have switched it off since. One that was put out is off by itself.
    before = { [id]: program, ...before };
    const isSwitchedOff =
      pressed?.enabled === true && before[id]?.enabled === false && isPlace(before[id].program);
    const place = { program: slot, enabled: !isSwitchedOff, is_basic_program: false };
    const saved = await saveProgramAndNotifyDevice({ ...program, name: nameIn(slot, program), ...place });
    // What people have changed in it and not saved yet goes along.
    if (saved.record !== undefined)
      changeInDraft(id, one => ({ ...one, name: nameIn(slot, one), program: slot }));
    return saved;
  };
  // Two programs that change places would put each other out, so one move of a timer follows the other.
  const inTurn = async () => (await afterOtherSaves(`moves at ${device_id}`, move)) ?? notSaved(undefined);
  const moved = await tryUntilSaved(inTurn, {});
  const now = newest();
  if (moved === undefined && now !== undefined && now.program !== slot) {
    const { [id]: own, ...others } = before;
    for (const one of Object.values(others)) await putBack(one);
    // It was switched off to be moved, also where only the answer to that got lost.
    if (own?.enabled === true && now.program === own.program) await restoreSwitch(now);
  }
  return moved;
}
