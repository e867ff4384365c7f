import { findMany, readActiveDeviceId } from '@/db/core';
import { setActivePrograms, setProgram } from './writer';
import type { DeviceRecord } from '@/schema/device';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { error } from '@/util/log';
import { isDeviceReady } from '@/lib/ble/state-machine';
import { isUpdatedViaBle } from '@/models/sprinkler-timer-program';

/** The person works with the device, and the phone is linked to it over Bluetooth. */
export const isActiveDeviceAndConnectedBle = (device: DeviceRecord): boolean =>
  device.id === readActiveDeviceId() && isDeviceReady(device);

/**
 * Passes on what the cloud tells of a program: a device that is linked to the phone may have no other way to hear
 * of it. A change that came over Bluetooth is known there.
 */
export async function bridgeProgram(
  device: DeviceRecord,
  program: SprinklerTimerProgram,
  isGone: boolean,
): Promise<void> {
  const isForSlot = (program.program ?? '') !== '' && program.is_smart_program !== true;
  if (!isForSlot || isUpdatedViaBle(program) || !isActiveDeviceAndConnectedBle(device)) return;
  const emptied: SprinklerTimerProgram = { program: program.program, frequency: { type: 'not-set' } };
  const active = findMany('records.sprinkler_timer_programs', { device_id: device.id, enabled: true });
  try {
    await setProgram(isGone ? emptied : program, device.id);
    await setActivePrograms(
      active.filter(one => one.is_smart_program !== true),
      device.id,
    );
  } catch (failure) {
    error('Could not pass a program on to the device:', failure);
  }
}
