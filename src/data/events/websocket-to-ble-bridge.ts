import { isForSlot, writeProgramToDevice } from '@/data/program/notify';
import type { DeviceRecord } from '@/schema/device';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { error } from '@/util/log';
import { isDeviceReady } from '@/lib/ble/state-machine';
import { isUpdatedViaBle } from '@/models/sprinkler-timer-program';
import { readActiveDeviceId } from '@/db/core';

/** The person works with the device, and the phone is linked to it over Bluetooth. */
const isActiveDeviceAndConnectedBle = (device: DeviceRecord): boolean =>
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
  if (!isForSlot(program) || isUpdatedViaBle(program) || !isActiveDeviceAndConnectedBle(device)) return;
  try {
    await writeProgramToDevice(program, isGone);
  } catch (failure) {
    error('Could not pass a program on to the device:', failure);
  }
}
