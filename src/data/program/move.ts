import { forgetMove, noteMove } from './broken-moves';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { createProgram } from './create';
import { deleteProgram } from './cloud';
import { deleteProgramAndNotifyDevice } from './saving';
import { findOneProgram } from '@/data/schedule/queries';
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
  const { id: _id, ...content } = program;
  const held = findOneProgram(program.device_id ?? '', slot)?.id ?? null;
  let isCopied = false;
  const copy = async (copied: SprinklerTimerProgram) => {
    const saved = await createProgram(copied, held);
    isCopied ||= saved.record !== undefined;
    if (program.id !== undefined && saved.record?.id !== undefined) noteMove(program, saved.record.id);
    return saved;
  };
  const inSlot = {
    ...content,
    name: nameIn(slot, program),
    program: slot,
    enabled: true,
    is_basic_program: false,
  };
  const moved = await tryUntilSaved(copy, inSlot);
  // A device that was out of reach hears of the move when it is back, and must not water by both.
  const remove = moved === undefined ? deleteProgram : deleteProgramAndNotifyDevice;
  const removed = isCopied ? await tryUntilSaved(remove, program) : undefined;
  if (removed !== undefined && program.id !== undefined) forgetMove(program.id);
  return moved;
}
