import { areProgramsKnown, fetch } from '@/data/fetch';
import { setActivePrograms, setProgram } from '@/data/socket/writer';
import type { DeviceRecord } from '@/schema/device';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { findMany } from '@/db/core';
import { isBleConnected } from '@/data/device/bluetooth';

/** How the device hears of a changed program: from the phone, or else from the cloud. */
export const programUpdatedVia = (device: DeviceRecord | undefined): 'ble' | 'wifi' =>
  device !== undefined && isBleConnected(device) ? 'ble' : 'wifi';

/** The app writes the program to the device; smart programs are between the device and the cloud. */
export const isForSlot = ({ program, is_smart_program }: SprinklerTimerProgram) =>
  (program ?? '') !== '' && is_smart_program !== true;

/** Brings the program's slot on the device up to date, or empties it, and switches on the enabled slots. */
export async function writeProgramToDevice(program: SprinklerTimerProgram, isGone: boolean): Promise<void> {
  const { device_id, program: slot } = program;
  // The device rests in every slot that it is not told of.
  if (!areProgramsKnown(device_id)) await fetch('sprinkler_timer_programs', device_id);
  if (!areProgramsKnown(device_id)) throw new Error('The other programs of the device are not known');
  if (isForSlot(program)) {
    await setProgram(isGone ? { program: slot, frequency: { type: 'not-set' } } : program, device_id);
  }
  const enabled = findMany('records.sprinkler_timer_programs', { device_id, enabled: true });
  await setActivePrograms(enabled.filter(isForSlot), device_id);
}
