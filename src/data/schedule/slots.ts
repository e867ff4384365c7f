import { findMany, read } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { deviceIsa } from '@/models/device-models';

/** A slot of the device, with the program that it holds; an empty one has no id. */
export interface ProgramSlot extends SprinklerTimerProgram {
  readonly program: string;
}

/** Which slots the device has: their letters, in their order. */
export const slotLetters = (device: DeviceRecord): readonly string[] =>
  deviceIsa(device, 'device-feature/three-slot-programmable') ? ['a', 'b', 'c'] : ['a', 'b', 'c', 'd'];

/** All that people have planned for the device themselves, in its slots and beside them. */
export const ownPrograms = (deviceId: string): readonly SprinklerTimerProgram[] =>
  findMany('records.sprinkler_timer_programs', {
    device_id: deviceId,
    is_smart_program: is => is !== true,
  });

/** The program that counts in a slot. Where a move broke off half-way, it is the newer one. */
export const holderOf = (
  programs: readonly SprinklerTimerProgram[],
  slot: string,
): SprinklerTimerProgram | undefined => {
  const inSlot = programs.filter(({ program }) => program === slot);
  return inSlot.findLast(({ enabled }) => enabled === true) ?? inSlot.at(-1);
};

export function programSlots(device: DeviceRecord): readonly ProgramSlot[] {
  const programs = ownPrograms(device.id);
  return slotLetters(device).map(letter => ({
    ...holderOf(programs, letter),
    program: letter,
  }));
}

const basicSlots = [
  ['device-feature/one-basic-program', 'a'],
  ['device-feature/two-basic-programs', 'ab'],
  ['device-feature/four-basic-programs', 'abcd'],
] as const;

/** Whether the slot belongs to one outlet of a hose timer, so that a few questions make its program. */
export function isSlotBasicProgrammable(device: DeviceRecord | undefined, slot: string | undefined): boolean {
  const [, slots = ''] = basicSlots.find(([ability]) => deviceIsa(device, ability)) ?? [];
  return slot !== undefined && slot !== '' && slots.includes(slot);
}

/** The outlet that a basic program waters: each slot has its own. */
export const stationOfSlot = (slot: string): number => 'abcd'.indexOf(slot) + 1;

/** The screen on which people make or change the program of the slot. */
export const programRoute = (deviceId: string, { id, program }: SprinklerTimerProgram) =>
  id === undefined && isSlotBasicProgrammable(read(['records', 'devices', deviceId]), program ?? undefined)
    ? 'basic-programs.basic-program-type'
    : 'programs.edit';
