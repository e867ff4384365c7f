import type { HeldProgram, PlacedProgram, SprinklerTimerProgram } from '@/schema/watering';
import { findMany, read, readMmkv, write, writeMmkv } from '@/db/core';
import { isSmartSlot, isUpdatedViaBle, programsEqual } from '@/models/sprinkler-timer-program';
import type { DeviceRecord } from '@/schema/device';
import { areProgramsKnown } from '@/data/fetch';
import { compactMap } from '@/util/collection';
import { findOneProgram } from '@/data/schedule/queries';
import { isBleConnected } from '@/data/device/bluetooth';
import { isCloudConnected } from '@/data/device/connectivity';
import { isEqual } from '@/util/equal';
import { slotFieldsOf } from '@/data/socket/build-commands';

/*
 * A timer waters by what lies in its places; the cloud keeps the records. For each place the phone knows what the timer
 * holds. Where that differs from the record, the timer is owed the record. Where it doesn't and the timer says something
 * else, people have changed it there, and that is the last word.
 */

export type Places = Readonly<Record<string, HeldProgram>>;

const instance = 'held-programs';
const letters = ['a', 'b', 'c', 'd'];

const emptyPlace = (slot: string): PlacedProgram => ({ program: slot, frequency: { type: 'not-set' } });
export const isEmpty = ({ frequency }: SprinklerTimerProgram) => frequency?.type === 'not-set';
export const isOn = ({ enabled }: SprinklerTimerProgram) => enabled === true;

/** Whether this app knows on which days the program waters. Newer kinds it neither takes from timers nor brings them. */
export const isReadable = ({ frequency }: SprinklerTimerProgram): boolean =>
  ['days', 'interval', 'even', 'odd', 'not-set'].includes(frequency?.type ?? '');

/** Whether people plan for this place. Those of smart watering are between the cloud and the timer. */
export const isPlace = (slot: string | null | undefined): slot is string =>
  (slot ?? '') !== '' && !isSmartSlot(slot);

/**
 * Whether a timer waters alike by these plans. Their names don't count, nor whether they are on, which timers tell
 * apart. A plan without a start or a zone is like none.
 */
function isSamePlan(...plans: readonly SprinklerTimerProgram[]): boolean {
  const waters = ({ start_times = [], run_times = [] }: SprinklerTimerProgram) =>
    start_times.length > 0 && run_times.length > 0;
  const isNone = plans.some(isEmpty) && plans.every(plan => isEmpty(plan) || !waters(plan));
  return isNone || programsEqual(...plans.map(plan => ({ ...plan, enabled: false })));
}

/** What the timer is known to hold. */
export const heldBy = (deviceId: string): Places =>
  read(['programs', 'held', deviceId]) ?? (readMmkv(instance, deviceId, 'map') as Places | undefined) ?? {};

function keep(deviceId: string, news: Places): void {
  const before = heldBy(deviceId);
  const places = { ...before, ...news };
  if (isEqual(places, before)) return;
  write(['programs', 'held', deviceId], places);
  writeMmkv(instance, deviceId, places);
}

/** Whether anybody has said that the program is on or off. A record that was made of a timer's plan may lack it. */
export const isSwitchTold = ({ id, enabled }: PlacedProgram) => id === undefined || enabled !== undefined;

const fieldsOf = (plan: PlacedProgram) => slotFieldsOf(plan) as PlacedProgram;
const heldAs = (program: PlacedProgram): HeldProgram => ({
  plan: fieldsOf(program),
  ...(isSwitchTold(program) && { on: isOn(program) }),
});

/** Notes that the timer holds these programs, each in its place. */
export const noteBrought = (deviceId: string, programs: readonly PlacedProgram[]): void =>
  keep(deviceId, Object.fromEntries(programs.map(program => [program.program, heldAs(program)])));

/** Notes that this phone has saved or deleted the program of that place: whatever the timer holds there is older. */
export const noteOwed = (deviceId: string, slot: string): void =>
  keep(deviceId, { [slot]: { is_behind: true } });

/** What the place is to hold: the program of its record, or nothing. */
export const wantedIn = (deviceId: string, slot: string): PlacedProgram => ({
  ...(findOneProgram(deviceId, slot) ?? emptyPlace(slot)),
  program: slot,
});

/**
 * The last change of the record came from the timer, so it is there, whatever this phone knew before. Where the place has
 * been emptied since, only the record is left of it.
 */
const isFromTimer = ({ is_behind, plan }: HeldProgram, wanted: PlacedProgram) =>
  is_behind !== true && isUpdatedViaBle(wanted) && (plan === undefined || !isEmpty(plan));

/** Nobody has told this phone what is there, nor planned anything for it. */
const isFree = ({ is_behind }: HeldProgram, { id }: PlacedProgram) => is_behind !== true && id === undefined;

const hasPlan = (held: HeldProgram, wanted: PlacedProgram): boolean =>
  isFromTimer(held, wanted) ||
  (held.plan === undefined ? isFree(held, wanted) : isSamePlan(held.plan, wanted));

const hasSwitch = (held: HeldProgram, wanted: PlacedProgram): boolean =>
  !isSwitchTold(wanted) ||
  isFromTimer(held, wanted) ||
  (held.on === undefined ? isFree(held, wanted) : held.on === isOn(wanted));

const isOwed = (held: HeldProgram, wanted: PlacedProgram): boolean =>
  (isReadable(wanted) && !hasPlan(held, wanted)) || !hasSwitch(held, wanted);

/** Notes what the timer says that it holds. */
export function noteHeld(deviceId: string, places: Places): void {
  const before = heldBy(deviceId);
  const withNews = ([slot, { plan, on }]: readonly [string, HeldProgram]) => {
    const held = { ...before[slot], ...compactMap({ plan: plan && fieldsOf(plan), on }) };
    const { is_behind: _, ...inStep } = held;
    return [slot, isOwed(held, wantedIn(deviceId, slot)) ? held : inStep] as const;
  };
  keep(deviceId, Object.fromEntries(Object.entries(places).map(withNews)));
}

/** The places of the timer that people plan for. */
export const placesOf = (deviceId: string): readonly string[] => {
  const records = findMany('records.sprinkler_timer_programs', { device_id: deviceId });
  const slots = [...letters, ...records.map(({ program }) => program), ...Object.keys(heldBy(deviceId))];
  return [...new Set(slots.filter(isPlace))];
};

/** The places that are on, as far as anybody knows. */
export const placesOn = (deviceId: string): readonly string[] =>
  placesOf(deviceId).filter(slot => heldBy(deviceId)[slot]?.on ?? isOn(wantedIn(deviceId, slot)));

/**
 * The programs that the timer isn't known to hold as it should. Without the cloud a phone brings only what it has changed
 * itself, and what a place has lost: others may have changed all else since.
 */
export const owedTo = (deviceId: string, isAlone = false): readonly PlacedProgram[] =>
  placesOf(deviceId).flatMap(slot => {
    const [held = {}, wanted] = [heldBy(deviceId)[slot], wantedIn(deviceId, slot)];
    const isSure = held.is_behind === true || (held.plan !== undefined && isEmpty(held.plan));
    // Of a place without a record only the cloud knows that it is to be empty.
    const isMeant = isEmpty(wanted) ? areProgramsKnown(deviceId) && !isAlone : isSure || !isAlone;
    return isMeant && isOwed(held, wanted) ? wanted : [];
  });

/**
 * Notes that a timer which is in touch with the cloud has got from there whatever was saved: by anybody, or only by
 * others, since what this phone has just changed may still be on its way.
 */
export function noteSupplied(deviceId: string, by: 'anybody' | 'others' = 'anybody'): void {
  if (!areProgramsKnown(deviceId)) return;
  const held = heldBy(deviceId);
  // What a timer has lost the cloud may believe to be there.
  const isLost = ({ program }: PlacedProgram) => isEmpty(held[program]?.plan ?? {});
  const isNoted = ({ program }: PlacedProgram) => by === 'anybody' || held[program]?.is_behind !== true;
  const wanted = placesOf(deviceId).map(slot => wantedIn(deviceId, slot));
  noteBrought(
    deviceId,
    wanted.filter(program => isNoted(program) && (isEmpty(program) || !isLost(program))),
  );
}

/** Notes that the timer holds no program at all, as after a reset. */
export const noteEmptied = (deviceId: string): void =>
  noteBrought(deviceId, placesOf(deviceId).map(emptyPlace));

/** Whether the timer has its plan from the cloud: then the cloud needn't learn of it. */
const isFromCloud = ({ updated_via }: SprinklerTimerProgram) =>
  ['wifi', 'ethernet', 'cellular'].includes(updated_via ?? '');

/** What people have changed at the timer itself, of all that it says of a place. */
export function newsIn(deviceId: string, slot: string, { plan, on }: HeldProgram): HeldProgram {
  const [held = {}, wanted] = [heldBy(deviceId)[slot], wantedIn(deviceId, slot)];
  if (isReadable(wanted) && !hasPlan(held, wanted)) return {};
  const isSame = plan === undefined || isSamePlan(plan, wanted);
  if (!isSame) return isFromCloud(plan) || !isReadable(wanted) ? {} : compactMap({ plan, on });
  // That a place is off says nothing where the timer holds an older plan, or where there is no record.
  const isSwitched = wanted.id !== undefined && on !== isOn(wanted) && hasSwitch(held, wanted);
  return isSwitched ? compactMap({ on }) : {};
}

/** Whether the timer still waters by an older plan: the phone is about to bring the new one, or the timer is offline. */
export function isOnItsWay(device: DeviceRecord, slot: string): boolean {
  const held = heldBy(device.id)[slot];
  const isLate = held !== undefined && isOwed(held, wantedIn(device.id, slot));
  return isLate && (isBleConnected(device) || !isCloudConnected(device));
}
