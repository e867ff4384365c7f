import type { DeviceRecord } from '@/schema/device';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { fetch } from '@/data/fetch';
import { findMany } from '@/db/core';
import { isBleConnected } from '@/data/device/bluetooth';
import { setProgram } from '@/data/socket/writer';
import { switchOn } from './at-timer';

/** How the device hears of a changed program: from the phone, or else from the cloud. */
export const programUpdatedVia = (device: DeviceRecord | undefined): 'ble' | 'wifi' =>
  device !== undefined && isBleConnected(device) ? 'ble' : 'wifi';

/** The app writes the program to the device; smart programs are between the device and the cloud. */
export const isForSlot = ({ program, is_smart_program }: SprinklerTimerProgram) =>
  (program ?? '') !== '' && is_smart_program !== true;

/** Brings the program's slot on the device up to date, or empties it, and switches on the enabled slots. */
export async function writeProgramToDevice(program: SprinklerTimerProgram, isGone: boolean): Promise<void> {
  const { device_id, program: slot } = program;
  // The device rests in every slot that it is not told of, and others may have switched some since this phone asked.
  const newest = await fetch('sprinkler_timer_programs', device_id);
  if (newest === undefined) throw new Error('The other programs of the device are not known');
  if (isForSlot(program)) {
    await setProgram(device_id, isGone ? { program: slot, frequency: { type: 'not-set' } } : program);
  }
  const enabled = findMany('records.sprinkler_timer_programs', { device_id, enabled: true });
  await switchOn(enabled.filter(isForSlot), device_id);
}
