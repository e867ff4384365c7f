import { type Saved, notSaved } from '@/data/saved';
import { deleteProgram, saveProgram } from './cloud';
import { findMany, read } from '@/db/core';
import { forgetUndelivered, noteUndelivered } from './undelivered';
import { isForSlot, programUpdatedVia, writeProgramToDevice } from './notify';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { error } from '@/util/log';

type SavedProgram = Promise<Saved<SprinklerTimerProgram>>;

/** The cloud comes first: a device is never told what the cloud has refused. */
async function changeAndNotify(
  change: typeof saveProgram,
  program: SprinklerTimerProgram,
  isGone: boolean,
): SavedProgram {
  const { device_id = '' } = program;
  const updated_via = programUpdatedVia(read(['records', 'devices', device_id]));
  const saved = await change({ ...program, updated_via });
  if (saved.failure !== undefined) return saved;
  const slot = isForSlot(program) ? program.program : undefined;
  if (typeof slot === 'string') noteUndelivered(device_id, slot);
  if (updated_via === 'wifi') return saved;
  try {
    await writeProgramToDevice(saved.record ?? program, isGone);
    if (typeof slot === 'string') forgetUndelivered(device_id, slot);
    return saved;
  } catch (failure) {
    error('Could not tell the device of a program:', failure);
    return { ...saved, ...notSaved(failure) };
  }
}

/** A slot has room for one program. What it held before is kept as a saved one. */
async function saveInItsSlot(program: SprinklerTimerProgram): SavedProgram {
  const saved = await saveProgram(program);
  const { record } = saved;
  if (record === undefined || !isForSlot(record)) return saved;
  const { id, device_id, program: slot } = record;
  const inSlot = () => findMany('records.sprinkler_timer_programs', { device_id, program: slot });
  for (const { id: otherId } of inSlot()) {
    // What others have changed since the first of them was saved is in the store by now.
    const other = inSlot().find(one => one.id === otherId);
    if (other === undefined || otherId === id) continue;
    const { failure } = await saveProgram({ ...other, program: null, enabled: false });
    if (failure !== undefined) return { record, failure };
  }
  return saved;
}

/** Saves the program in the cloud and, over a Bluetooth link, on the device. */
export const saveProgramAndNotifyDevice = (program: SprinklerTimerProgram): SavedProgram =>
  changeAndNotify(saveInItsSlot, program, false);

/** Deletes the program in the cloud and, over a Bluetooth link, from its slot on the device. */
export async function deleteProgramAndNotifyDevice(program: SprinklerTimerProgram): SavedProgram {
  const deleted = await changeAndNotify(deleteProgram, program, true);
  if (deleted.failure !== undefined) error('Error Deleting program ', program.id, deleted.failure);
  return deleted;
}
