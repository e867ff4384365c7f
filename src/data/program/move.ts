import { type Held, createProgram } from './create';
import { deleteProgramAndNotifyDevice, saveProgramAndNotifyDevice } from './saving';
import { isPlace, isReadable, noteOwed } from './places';
import { PlaceTaken } from '@/data/form/saved';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { deleteProgram } from './cloud';
import { findOneProgram } from '@/data/schedule/queries';
import { moveDraft } from './drafts';
import { t } from '@/locales/core';
import { tryUntilSaved } from '@/data/form';

/** A program that is called after a place is called after its new one. */
function nameIn(slot: string, { name }: SprinklerTimerProgram): string | undefined {
  const isOfPlace = ['A', 'B', 'C', 'D'].some(letter => name === t('program-name', letter));
  return isOfPlace ? t('program-name', slot.toUpperCase()) : name;
}

/**
 * Moves a program into a slot; what the slot held before becomes a saved program. The moved one leaves its old place
 * only when the cloud has it in the new one. A failure is told. Gives the program in its slot.
 */
export async function moveProgramToSlot(
  program: SprinklerTimerProgram,
  slot: string,
): Promise<SprinklerTimerProgram | undefined> {
  const { id, ...content } = program;
  let held: Held = findOneProgram(program.device_id ?? '', slot)?.id ?? null;
  let sent: SprinklerTimerProgram | undefined;
  let inPlace: SprinklerTimerProgram | undefined;
  const copy = async (copied: SprinklerTimerProgram) => {
    const saved = await createProgram(copied, held, sent);
    sent = copied;
    // Who tries again takes the place.
    if (saved.failure instanceof PlaceTaken) held = saved.failure.id;
    inPlace = saved.record ?? inPlace;
    return saved;
  };
  const inSlot = {
    ...content,
    name: nameIn(slot, program),
    program: slot,
    enabled: true,
    is_basic_program: false,
  };
  // A copy would lack what this app can't read.
  if (!isReadable(program)) return tryUntilSaved(saveProgramAndNotifyDevice, { ...inSlot, id });
  const moved = await tryUntilSaved(copy, inSlot);
  if (inPlace === undefined) return moved;
  moveDraft(program, inPlace);
  // Who has just read that the timer is out of reach needn't read it again.
  const remove = moved === undefined ? deleteProgram : deleteProgramAndNotifyDevice;
  await tryUntilSaved(remove, program);
  const { device_id = '', program: place } = program;
  if (moved === undefined && isPlace(place)) noteOwed(device_id, place);
  return moved;
}
