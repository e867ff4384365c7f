import { type ProgramSlot, draftIn, ownPrograms, paramsOf, programRoute } from '@/data/program';
import { closeModal, read, showModal, write } from '@/db/core';
import { showNoZonesModal, updatingProgramModal } from './dialogs';
import { showWhile, tryUntilSaved } from '@/data/form';
import type { DeviceRecord } from '@/schema/device';
import { navigate } from '@/lib/navigation';
import { saveWhereItIs } from '@/data/program';
import { showModalIfNotSmartCapable } from '@/data/smart-watering';

/** The dialog that asks what to do with a slot. */
export const navigationModal = 'program-navigation';

const hasNoZones = ({ zones = [] }: DeviceRecord) => zones.length === 0;

/** Somebody has begun to change what the slot holds, or is to hold, and has neither saved nor given it up. */
export const isHalfDone = (device: DeviceRecord, slot: ProgramSlot): boolean =>
  draftIn(device.id, slot) !== undefined;

/** Opens the program of the slot, or makes one for it: on a hose timer by a few questions. */
export function openSlot(device: DeviceRecord, slot: ProgramSlot): void {
  closeModal();
  const draft = draftIn(device.id, slot);
  const params = paramsOf(draft ?? { ...slot, device_id: device.id });
  navigate(draft === undefined ? programRoute(device.id, slot) : 'programs.edit', params);
}

/** Leads to the program of a slot. Where there are others that could take its place, people are asked. */
export function selectSlot(device: DeviceRecord, slot: ProgramSlot): void {
  if (hasNoZones(device)) return showNoZonesModal();
  if (isHalfDone(device, slot) || ownPrograms(device.id).length === 0) return openSlot(device, slot);
  write('programs.program-letter-being-edited', slot.program);
  return showModal(navigationModal);
}

/** Switches the program of the slot on or off. An empty slot gets one first. */
export async function switchSlot(device: DeviceRecord, slot: ProgramSlot, enabled: boolean): Promise<void> {
  const { id } = slot;
  if (id === undefined) return selectSlot(device, slot);
  const newest = () => read(['records', 'sprinkler_timer_programs', id]);
  const save = async () => {
    const saved = await saveWhereItIs({ ...(newest() ?? slot), enabled });
    // Somebody else has deleted it meanwhile: there is nothing left to switch.
    return newest() === undefined ? { record: slot } : saved;
  };
  await showWhile(updatingProgramModal, tryUntilSaved(save, slot));
  return undefined;
}

export function openSavedPrograms(device: DeviceRecord): void {
  if (hasNoZones(device)) showNoZonesModal();
  else navigate('programs.saved-programs', { device_id: device.id });
}

/** Without a hub people may look at smart watering all the same, once they know what it needs. */
export function openSmartWatering(device: DeviceRecord): void {
  const open = () => navigate('programs.smart-watering', { device_id: device.id });
  const missing = showModalIfNotSmartCapable(device, { only: ['timer-needs-hub'], onContinue: open });
  if (missing === undefined) open();
}
