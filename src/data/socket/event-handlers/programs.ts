import { areProgramsKnown, fetch } from '@/data/fetch';
import { clear, deleteProgramFromDbAndMmkv, findMany, read, write, writeProgramToDbAndMmkv } from '@/db/core';
import { deleteProgram, saveProgram } from '@/data/program/cloud';
import { isUpdatedViaBle, programsEqual } from '@/models/sprinkler-timer-program';
import type { DeviceEvent } from '@/lib/protocol/events';
import type { DeviceRecord } from '@/schema/device';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { bridgeProgram } from '../websocket-to-ble-bridge';
import { deepMerge } from '@/util/collection';
import { deviceIsa } from '@/models/device-models';
import { findOneProgram } from '@/data/program/queries';
import { noteChange } from '@/lib/http';
import { now } from '@/util/time';
import { readableProgram } from '@/data/program/readable';
import { slotFieldsOf } from '../util';
import { undeliveredSlots } from '@/data/program/undelivered';

const stagedOf = (deviceId: string) => ['ble', 'staged-programs', deviceId] as const;

/** The program has a record already, or waters something: a device's empty slots need none. */
const shouldUpdateProgram = ({ id, start_times = [], run_times = [] }: SprinklerTimerProgram) =>
  id !== undefined || (start_times.length > 0 && run_times.length > 0);

const busySlots = new Set<string>();

/** Saves what the device said of the slot; what it says meanwhile is saved after that, in the same record. */
async function saveStaged(deviceId: string, slot: string): Promise<void> {
  const path = [...stagedOf(deviceId), slot] as const;
  const name = path.join();
  if (busySlots.has(name)) return;
  busySlots.add(name);
  for (let staged = read(path); staged && shouldUpdateProgram(staged); staged = read(path)) {
    const { failure } = await saveProgram({ ...staged, id: findOneProgram(deviceId, slot)?.id });
    if (failure !== undefined) break;
    if (read(path) === staged) clear(path);
  }
  busySlots.delete(name);
}

function stage(deviceId: string, slot: string, program: SprinklerTimerProgram): void {
  write([...stagedOf(deviceId), slot], program);
  void saveStaged(deviceId, slot);
}

const asked = new Map<string, Promise<unknown>>();

/** One question for all that a device tells at once. */
function askForPrograms(deviceId: string): Promise<unknown> {
  const asking =
    asked.get(deviceId) ??
    fetch('sprinkler_timer_programs', deviceId).finally(() => void asked.delete(deviceId));
  asked.set(deviceId, asking);
  return asking;
}

/**
 * As long as the cloud's programs are not known, one that the device tells of would become a second one there, and
 * an emptied slot would seem to have held none.
 */
const onceKnown =
  <Event>(take: (device: DeviceRecord, event: Event) => void) =>
  async (device: DeviceRecord, event: Event): Promise<void> => {
    if (!areProgramsKnown(device.id)) await askForPrograms(device.id);
    if (areProgramsKnown(device.id)) take(device, event);
  };

/** A device that the phone is linked to tells the program of one of its slots: the cloud learns it from here. */
export const programReported = onceKnown<DeviceEvent<'set_program'>>((device, event) => {
  const { program: slot, frequency } = event;
  if (slot === undefined || undeliveredSlots(device.id).includes(slot)) return;
  const stored = findOneProgram(device.id, slot);
  if (frequency?.type === 'not-set') {
    if (stored !== undefined) void deleteProgram(stored);
    return;
  }
  const reported = slotFieldsOf(event);
  if (!isUpdatedViaBle(reported) || !deviceIsa(device, 'device-model/sprinkler-timer')) return;
  const program: SprinklerTimerProgram = {
    ...deepMerge<SprinklerTimerProgram>({ device_id: device.id, ...stored }, reported),
    frequency,
  };
  if (stored !== undefined && programsEqual(program, stored)) clear([...stagedOf(device.id), slot]);
  else stage(device.id, slot, program);
});

/** The device tells which of its slots are switched on. Smart programs are the cloud's business alone. */
export const activeProgramsReported = onceKnown<DeviceEvent<'active_programs'>>((device, event) => {
  const { programs: active } = event;
  if (active === undefined) return;
  const stored = findMany('records.sprinkler_timer_programs', { device_id: device.id });
  const bySlot = new Map(stored.map(program => [program.program ?? '', program]));
  for (const [slot, program] of Object.entries(read(stagedOf(device.id), {}))) bySlot.set(slot, program);
  const older = undeliveredSlots(device.id);
  for (const [slot, program] of bySlot) {
    const enabled = active.includes(slot);
    if (older.includes(slot)) continue;
    if (slot === '' || program.is_smart_program === true || enabled === (program.enabled === true)) continue;
    stage(device.id, slot, { ...program, enabled });
  }
});

const smartDaysAhead = 15;

/** The cloud has a program changed, by whomever. */
export function programChanged(
  device: DeviceRecord,
  { program, lifecycle_phase }: DeviceEvent<'program_changed'>,
): void {
  if (program?.id === undefined) return;
  noteChange('sprinkler_timer_programs');
  const isGone = lifecycle_phase === 'destroy';
  const changed = { device_id: device.id, ...readableProgram(program) };
  if (isGone) void deleteProgramFromDbAndMmkv(changed);
  else writeProgramToDbAndMmkv(changed);
  if (changed.is_smart_program === true) {
    const dayIn = (days: number) => now().plus({ days }).toFormat('yyyy-MM-dd');
    const date_range = { $gte: dayIn(0), $lte: dayIn(smartDaysAhead) };
    void fetch('device_assets', { device_id: device.id, date_range });
  }
  void bridgeProgram(device, changed, isGone);
}
