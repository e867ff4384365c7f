import type { SprinklerTimerProgram } from '@/schema/watering';
import { createProgram } from './create';
import { deleteProgramAndNotifyDevice } from './saving';
import { tryUntilSaved } from '@/data/form';

/**
 * Moves a program into a slot; what the slot held before becomes a saved program. The moved one leaves its old place
 * only when the cloud has it in the new one. A failure is told. Gives the program in its slot.
 */
export async function moveProgramToSlot(
  program: SprinklerTimerProgram,
  slot: string,
): Promise<SprinklerTimerProgram | undefined> {
  const { id: _id, ...content } = program;
  const copy = { ...content, program: slot, enabled: true, is_basic_program: false };
  const moved = await tryUntilSaved(createProgram, copy);
  if (moved !== undefined) await tryUntilSaved(deleteProgramAndNotifyDevice, program);
  return moved;
}
