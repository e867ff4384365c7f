import { Gone, PlaceTaken, type Saved, notSaved } from '@/data/form/saved';
import { findOneProgram, getProgramName } from '@/data/schedule/queries';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { changeInDraft } from './drafts';
import { fetch } from '@/data/fetch';
import { read } from '@/db/core';
import { saveProgramAndNotifyDevice } from './saving';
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
export function moveProgramToSlot(
  { id = '', device_id = '' }: SprinklerTimerProgram,
  slot: string,
): Promise<SprinklerTimerProgram | undefined> {
  let held = findOneProgram(device_id, slot)?.id;
  const move = async (): Promise<Saved<SprinklerTimerProgram>> => {
    if ((await fetch('sprinkler_timer_programs', device_id)) === undefined) return notSaved(undefined);
    const [newest, other] = [
      read(['records', 'sprinkler_timer_programs', id]),
      findOneProgram(device_id, slot),
    ];
    if (newest === undefined) return { failure: new Gone('Somebody has deleted the program') };
    if (other !== undefined && ![held, id].includes(other.id)) {
      // Who tries again, now that they know, takes the place.
      held = other.id;
      return { failure: new PlaceTaken(getProgramName(other), other.id) };
    }
    const place = { program: slot, enabled: true, is_basic_program: false };
    const saved = await saveProgramAndNotifyDevice({ ...newest, name: nameIn(slot, newest), ...place });
    // What people have changed in it and not saved yet goes along.
    if (saved.record !== undefined)
      changeInDraft(id, one => ({ ...one, name: nameIn(slot, one), program: slot }));
    return saved;
  };
  return tryUntilSaved(move, {});
}
