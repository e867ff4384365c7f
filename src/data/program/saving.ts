import { type Saved, notSaved } from '@/data/form/saved';
import { askForActive, forgetUndelivered, noteOnItsWay, noteUndelivered } from './undelivered';
import { deleteProgram, saveProgram } from './cloud';
import { findMany, read } from '@/db/core';
import { isForSlot, programUpdatedVia, writeProgramToDevice } from './notify';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { error } from '@/util/log';
import { isCloudCapable } from '@/data/device/connectivity';

type SavedProgram = Promise<Saved<SprinklerTimerProgram>>;

/** Written is not taken in: a timer that listens tells which of its slots are on. */
async function tellDevice(program: SprinklerTimerProgram, isGone: boolean): Promise<void> {
  await writeProgramToDevice(program, isGone);
  const active = await askForActive(program.device_id ?? '', new AbortController().signal);
  if (active === undefined) throw new Error('The timer has not heard of the program');
}

/** What the phone could not bring to the timer the cloud does, as soon as it is told that it has to. */
async function passToCloud(program: SprinklerTimerProgram): SavedProgram {
  const { device_id = '', program: slot } = program;
  const saved = await saveProgram({ ...program, updated_via: 'wifi' });
  if (saved.failure === undefined && typeof slot === 'string') noteOnItsWay(device_id, slot);
  return saved;
}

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
    await tellDevice(saved.record ?? program, isGone);
    if (typeof slot === 'string') forgetUndelivered(device_id, slot);
    return saved;
  } catch (failure) {
    error('Could not tell the device of a program:', failure);
    const device = read(['records', 'devices', device_id]);
    const isForCloud = !isGone && device !== undefined && isCloudCapable(device);
    const passed = isForCloud && saved.record !== undefined ? await passToCloud(saved.record) : undefined;
    if (passed !== undefined && passed.failure === undefined) return passed;
    return { ...saved, ...notSaved(failure) };
  }
}

/** A slot has room for one program. What it held before is kept as a saved one. */
async function saveInItsSlot(program: SprinklerTimerProgram): SavedProgram {
  const saved = await saveProgram(program);
  const { record } = saved;
  if (record === undefined || !isForSlot(record)) return saved;
  const { id, device_id, program: slot, updated_via } = record;
  const inSlot = () => findMany('records.sprinkler_timer_programs', { device_id, program: slot });
  for (const { id: otherId } of inSlot()) {
    // What others have changed since the first of them was saved is in the store by now.
    const other = inSlot().find(one => one.id === otherId);
    if (other === undefined || otherId === id) continue;
    const { failure } = await saveProgram({ ...other, program: null, enabled: false, updated_via });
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
