import { type Saved, notSaved } from '@/data/form/saved';
import { bring, isNear } from './bring';
import { deleteProgram, leavePlace, saveProgram } from './cloud';
import { findMany, read } from '@/db/core';
import { isPlace, noteOwed } from './places';
import { keepDraft, nameOfProgram, paramsOf } from './drafts';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { afterOtherSaves } from '@/data/after-other-saves';
import { error } from '@/util/log';
import { fetch } from '@/data/fetch';
import { getDeviceStatus } from '@/data/socket/writer';
import { isCloudCapable } from '@/data/device/connectivity';
import { isDeviceGone } from '@/data/device/gone';
import { waitingIn } from '@/data/form/waiting';

type SavedProgram = Promise<Saved<SprinklerTimerProgram>>;

/** Sees to it that the timer hears of the change. Resolves with whether it has, or the cloud is going to tell it. */
async function tellTimer(deviceId: string): Promise<boolean> {
  const device = read(['records', 'devices', deviceId]);
  if (device === undefined) return true;
  if (isNear(deviceId)) return (await bring(deviceId)) || isCloudCapable(device);
  // Its answer proves that it is in touch with the cloud.
  getDeviceStatus(deviceId).catch(failure => error('Could not ask the timer:', failure));
  return true;
}

/** The cloud comes first: a timer is never told what the cloud has refused, and gets the rest from there, too. */
async function changeAndTell(change: typeof saveProgram, program: SprinklerTimerProgram): SavedProgram {
  const { program: before } = read(['records', 'sprinkler_timer_programs', program.id ?? '']) ?? {};
  const saved = await change({ ...program, updated_via: 'wifi' });
  const { device_id = '', program: slot } = saved.record ?? {};
  // Of one that has moved, the timer has two places to hear of.
  const places = [before, slot].filter(isPlace);
  if (saved.record === undefined || places.length === 0) return saved;
  for (const place of places) noteOwed(device_id, place);
  if (saved.failure !== undefined || (await tellTimer(device_id))) return saved;
  return { ...saved, ...notSaved(new Error('The timer has not heard of the program')) };
}

interface Unsettled {
  readonly device_id: string | undefined;
  readonly place: string;
  /** How it was there, if it is to come back. */
  readonly before?: Pick<SprinklerTimerProgram, 'program' | 'enabled'>;
}

/**
 * The programs that are still to leave their place, since people have saved another one there, or to come back to it,
 * since they have given that up.
 */
const unsettled = waitingIn<Unsettled>('unsettled-programs');

/** A slot has room for one program. What it held before is kept as a saved one. */
async function saveInItsSlot(program: SprinklerTimerProgram): SavedProgram {
  const saved = await saveProgram(program);
  const { record } = saved;
  const { id, device_id, program: slot } = record ?? {};
  if (record === undefined || !isPlace(slot)) return saved;
  const inSlot = findMany('records.sprinkler_timer_programs', { device_id, program: slot });
  for (const { id: otherId = '' } of inSlot.filter(other => other.id !== id)) {
    unsettled.keep(otherId, { device_id, place: slot });
    const { failure } = await leavePlace(otherId, slot);
    if (failure !== undefined) return { record, failure };
    unsettled.keep(otherId, undefined);
  }
  return saved;
}

/** Saves the program in the cloud and, over a Bluetooth link, on the device. */
export const saveProgramAndNotifyDevice = (program: SprinklerTimerProgram): SavedProgram =>
  changeAndTell(saveInItsSlot, program);

/** The same for a change that has nothing to do with its place: whatever has come there meanwhile stays. */
export const saveWhereItIs = (program: SprinklerTimerProgram): SavedProgram =>
  changeAndTell(saveProgram, program);

async function settle(id: string, { device_id = '', place, before }: Unsettled): SavedProgram {
  const isKnown = (await fetch('sprinkler_timer_programs', device_id)) !== undefined;
  if (!isKnown && !isDeviceGone(device_id)) return notSaved(undefined);
  const there = findMany('records.sprinkler_timer_programs', { device_id, program: place });
  if (before === undefined) return there.length > 1 ? changeAndTell(() => leavePlace(id, place), { id }) : {};
  const now = read(['records', 'sprinkler_timer_programs', id]);
  const isOut = now !== undefined && !isPlace(now.program);
  return isOut && there.length === 0 ? saveWhereItIs({ ...now, ...before }) : {};
}

/** What could not leave its place before, or come back to it, does so now, unless people have changed that since. */
export async function settlePlaces(): Promise<void> {
  for (const [id, one] of Object.entries(unsettled.all())) {
    const settled = await afterOtherSaves(`moves at ${one.device_id}`, () => settle(id, one));
    if (settled !== undefined && settled.failure === undefined) unsettled.keep(id, undefined);
  }
}

/** Puts a program that had to leave its place back as it was there: at once, or else with the next network. */
export function putBack({ id = '', device_id, program, enabled }: SprinklerTimerProgram): Promise<void> {
  unsettled.keep(id, { device_id, place: program ?? '', before: { program, enabled } });
  return settlePlaces();
}

/**
 * Deletes the program in the cloud and, over a Bluetooth link, from its slot on the device. Its edits go with it; one that
 * the cloud doesn't have yet is nothing else.
 */
export async function deleteProgramAndNotifyDevice(program: SprinklerTimerProgram): SavedProgram {
  const deleted =
    program.id === undefined ? { record: program } : await changeAndTell(deleteProgram, program);
  if (deleted.record !== undefined) keepDraft(nameOfProgram(paramsOf(program)), undefined);
  if (deleted.failure !== undefined) error('Error Deleting program ', program.id, deleted.failure);
  return deleted;
}
