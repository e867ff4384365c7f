import type { SprinklerTimerProgram, StagedProgram } from '@/schema/watering';
import { areProgramsKnown, fetch } from '@/data/fetch';
import { changedAtTimer, switchedAtTimer } from '@/data/program/at-timer';
import { clear, deleteProgramFromDbAndMmkv, findMany, read, write, writeProgramToDbAndMmkv } from '@/db/core';
import { deleteProgram, saveProgram } from '@/data/program/cloud';
import { isUpdatedViaBle, programsEqual } from '@/models/sprinkler-timer-program';
import type { DeviceEvent } from '@/lib/protocol/events';
import type { DeviceRecord } from '@/schema/device';
import { bridgeProgram } from './websocket-to-ble-bridge';
import { deepMerge } from '@/util/collection';
import { deviceIsa } from '@/models/device-models';
import { findOneProgram } from '@/data/schedule/queries';
import { noteChange } from '@/lib/http';
import { now } from '@/util/time';
import { readableProgram } from '@/data/fetch/readable-program';
import { slotFieldsOf } from '@/data/socket/build-commands';
import { undeliveredSlots } from '@/data/program/undelivered';

const stagedOf = (deviceId: string) => ['ble', 'staged-programs', deviceId] as const;

/** The program has a record already, or waters something: a device's empty slots need none. */
const shouldUpdateProgram = ({ id, start_times = [], run_times = [] }: SprinklerTimerProgram) =>
  id !== undefined || (start_times.length > 0 && run_times.length > 0);

const busySlots = new Set<string>();

/** Somebody has worked on the slot since the device told of it: theirs is the last word. */
const isOutdated = ({ original }: StagedProgram, holder: SprinklerTimerProgram | undefined): boolean =>
  holder?.id !== original?.id ||
  (holder !== undefined && original !== undefined && !programsEqual(holder, original));

/** Saves what the device said of the slot; what it says meanwhile is saved after that, in the same record. */
async function saveStaged(deviceId: string, slot: string): Promise<void> {
  const path = [...stagedOf(deviceId), slot] as const;
  const name = path.join();
  if (busySlots.has(name)) return;
  busySlots.add(name);
  for (let staged = read(path); staged && shouldUpdateProgram(staged.data); staged = read(path)) {
    if ((await askForPrograms(deviceId)) === undefined) break;
    const holder = findOneProgram(deviceId, slot);
    const { record, failure } = isOutdated(staged, holder)
      ? { record: undefined, failure: undefined }
      : await saveProgram({ ...staged.data, id: holder?.id });
    if (failure !== undefined) break;
    const next = read(path);
    if (next === staged || record === undefined) clear(path);
    else if (next !== undefined) write(path, { ...next, original: record });
  }
  busySlots.delete(name);
}

function stage(deviceId: string, slot: string, data: SprinklerTimerProgram): void {
  const path = [...stagedOf(deviceId), slot] as const;
  const { original } = read(path) ?? { original: findOneProgram(deviceId, slot) };
  write(path, { data, original });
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
  const reported = slotFieldsOf(event);
  // What could not be saved is tried again.
  if (!changedAtTimer(device.id, reported, stored)) return void saveStaged(device.id, slot);
  if (frequency?.type === 'not-set') {
    if (stored !== undefined) void deleteProgram(stored);
    return;
  }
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
  for (const [slot, { data }] of Object.entries(read(stagedOf(device.id), {}))) bySlot.set(slot, data);
  const older = undeliveredSlots(device.id);
  const isSwitchedThere = switchedAtTimer(device.id, active);
  for (const [slot, program] of bySlot) {
    const enabled = active.includes(slot);
    if (older.includes(slot)) continue;
    if (slot === '' || program.is_smart_program === true || enabled === (program.enabled === true)) continue;
    if (isSwitchedThere(program)) stage(device.id, slot, { ...program, enabled });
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
