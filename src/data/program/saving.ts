import { type Saved, notSaved } from '@/data/saved';
import { deleteProgram, saveProgram } from './cloud';
import { programUpdatedVia, writeProgramToDevice } from './notify';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { error } from '@/util/log';
import { findOneProgram } from './queries';
import { read } from '@/db/core';

type SavedProgram = Promise<Saved<SprinklerTimerProgram>>;

/** The cloud comes first: a device is never told what the cloud has refused. */
async function changeAndNotify(
  change: typeof saveProgram,
  program: SprinklerTimerProgram,
  isGone: boolean,
): SavedProgram {
  const updated_via = programUpdatedVia(read(['records', 'devices', program.device_id ?? '']));
  const saved = await change({ ...program, updated_via });
  if (saved.failure !== undefined || updated_via === 'wifi') return saved;
  try {
    await writeProgramToDevice(program, isGone);
    return saved;
  } catch (failure) {
    error('Could not tell the device of a program:', failure);
    return { ...saved, ...notSaved(failure) };
  }
}

/** Saves the program in the cloud and, over a Bluetooth link, on the device. */
export const saveProgramAndNotifyDevice = (program: SprinklerTimerProgram): SavedProgram =>
  changeAndNotify(saveProgram, program, false);

/** Deletes the program in the cloud and, over a Bluetooth link, from its slot on the device. */
export const deleteProgramAndNotifyDevice = (program: SprinklerTimerProgram): SavedProgram =>
  changeAndNotify(deleteProgram, program, true);

/**
 * Moves a program into a slot. What the slot held before becomes a saved program; the moved one is deleted from
 * its old place only when the cloud has it in the new one.
 */
export async function moveProgramToSlot(program: SprinklerTimerProgram, slot: string): SavedProgram {
  const { id: _id, ...content } = program;
  const replaced = findOneProgram(program.device_id ?? '', slot);
  if (replaced !== undefined) {
    const kept = await saveProgram({ ...replaced, program: null, enabled: false });
    if (kept.failure !== undefined) return kept;
  }
  const moved = { ...content, program: slot, enabled: true, is_basic_program: false };
  const saved = await saveProgramAndNotifyDevice(moved);
  if (saved.record === undefined) {
    if (replaced !== undefined) await saveProgram(replaced);
    return saved;
  }
  const { failure = saved.failure } = await deleteProgramAndNotifyDevice(program);
  return { ...saved, failure };
}
