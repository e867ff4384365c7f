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
 * A timer has a few places for programs, and waters by what it holds there. A place is named by its letter, the `slot`.
 * The cloud keeps a record of each program. For each place the phone notes what the timer was last known to hold:
 *
 * - Where that differs from the record, somebody has changed the record since: the timer is owed it.
 * - Where that is the record and the timer now reports something else, people have changed it with the timer's buttons:
 *   that is news for the cloud.
 */

export type Places = Readonly<Record<string, HeldProgram>>;

const instance = 'held-programs';
const letters = ['a', 'b', 'c', 'd'];

const emptyPlace = (slot: string): PlacedProgram => ({ program: slot, frequency: { type: 'not-set' } });
export const isEmpty = ({ frequency }: SprinklerTimerProgram) => frequency?.type === 'not-set';
export const isOn = ({ enabled }: SprinklerTimerProgram) => enabled === true;

/** Whether this app knows on which days the program waters. Newer kinds are neither taken from timers nor brought. */
export const isReadable = ({ frequency }: SprinklerTimerProgram): boolean =>
  ['days', 'interval', 'even', 'odd', 'not-set'].includes(frequency?.type ?? '');

/** Whether people plan for this place. Smart watering has places of its own, which the cloud fills. */
export const isPlace = (slot: string | null | undefined): slot is string =>
  (slot ?? '') !== '' && !isSmartSlot(slot);

/**
 * Whether a timer waters alike by these plans. Their names don't count, nor whether they are on: that a timer reports
 * apart from the plan. A plan without a start or a zone is like none.
 */
function isSamePlan(...plans: readonly SprinklerTimerProgram[]): boolean {
  const waters = ({ start_times = [], run_times = [] }: SprinklerTimerProgram) =>
    start_times.length > 0 && run_times.length > 0;
  const isNone = plans.some(isEmpty) && plans.every(plan => isEmpty(plan) || !waters(plan));
  return isNone || programsEqual(...plans.map(plan => ({ ...plan, enabled: false })));
}

/** What the timer was last known to hold. */
export const heldBy = (deviceId: string): Places =>
  read(['programs', 'held', deviceId]) ?? (readMmkv(instance, deviceId, 'map') as Places | undefined) ?? {};

function keep(deviceId: string, news: Places): void {
  const before = heldBy(deviceId);
  const places = { ...before, ...news };
  if (isEqual(places, before)) return;
  write(['programs', 'held', deviceId], places);
  writeMmkv(instance, deviceId, places);
}

/** Whether the record says if the program is on. One made of a timer's report may not; without a record it is off. */
export const isSwitchKnown = ({ id, enabled }: PlacedProgram) => id === undefined || enabled !== undefined;

const fieldsOf = (plan: PlacedProgram) => slotFieldsOf(plan) as PlacedProgram;
const heldAs = (program: PlacedProgram): HeldProgram => ({
  plan: fieldsOf(program),
  ...(isSwitchKnown(program) && { on: isOn(program) }),
});

/** Notes that the timer holds exactly these programs, each in its place, whether a phone or the cloud has brought them. */
export const noteInStep = (deviceId: string, programs: readonly PlacedProgram[]): void =>
  keep(deviceId, Object.fromEntries(programs.map(program => [program.program, heldAs(program)])));

/** Notes that this phone has saved or deleted the program of that place: whatever the timer holds there is older. */
export const noteOwed = (deviceId: string, slot: string): void =>
  keep(deviceId, { [slot]: { is_behind: true } });

/** What the timer should hold in this place: the program of the record, or an empty one. */
export const wantedIn = (deviceId: string, slot: string): PlacedProgram => ({
  ...(findOneProgram(deviceId, slot) ?? emptyPlace(slot)),
  program: slot,
});

/**
 * Whether the record was last changed at the timer, as another phone may have heard. Then the timer holds it, whatever
 * this phone knew before, unless the place was emptied since.
 */
const isFromTimer = ({ is_behind, plan }: HeldProgram, wanted: PlacedProgram) =>
  is_behind !== true && isUpdatedViaBle(wanted) && (plan === undefined || !isEmpty(plan));

/** Whether the place has no record, and this phone has changed nothing there. */
const isUntouched = ({ is_behind }: HeldProgram, { id }: PlacedProgram) =>
  is_behind !== true && id === undefined;

/** Whether the timer holds the plan that it should. */
const holdsPlan = (held: HeldProgram, wanted: PlacedProgram): boolean =>
  isFromTimer(held, wanted) ||
  (held.plan === undefined ? isUntouched(held, wanted) : isSamePlan(held.plan, wanted));

/** Whether the program is on or off in the timer as it should be. */
const holdsSwitch = (held: HeldProgram, wanted: PlacedProgram): boolean =>
  !isSwitchKnown(wanted) ||
  isFromTimer(held, wanted) ||
  (held.on === undefined ? isUntouched(held, wanted) : held.on === isOn(wanted));

const isOwed = (held: HeldProgram, wanted: PlacedProgram): boolean =>
  (isReadable(wanted) && !holdsPlan(held, wanted)) || !holdsSwitch(held, wanted);

/** Notes what the timer reports of its places. Where it is owed a record, it stays so until it reports that one. */
export function noteReported(deviceId: string, places: Places): void {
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
 * The programs that the phone has to bring the timer. With `onlySure` these are only those that this phone has changed
 * itself, and those that the timer has lost. Others may have changed all the rest since, which only the cloud can tell.
 */
export const owedTo = (deviceId: string, onlySure = false): readonly PlacedProgram[] =>
  placesOf(deviceId).flatMap(slot => {
    const [held = {}, wanted] = [heldBy(deviceId)[slot], wantedIn(deviceId, slot)];
    const isSure = held.is_behind === true || (held.plan !== undefined && isEmpty(held.plan));
    // Only the cloud can tell that a place without a record is to be empty: this phone may not know the record yet.
    const isMeant = isEmpty(wanted) ? areProgramsKnown(deviceId) && !onlySure : isSure || !onlySure;
    return isMeant && isOwed(held, wanted) ? wanted : [];
  });

/**
 * Notes that the timer has got from the cloud what was saved there, as it does while the two are in touch. With
 * "others" that leaves out what this phone has changed itself, which may still be on its way.
 */
export function noteSupplied(deviceId: string, savedBy: 'anybody' | 'others' = 'anybody'): void {
  if (!areProgramsKnown(deviceId)) return;
  const held = heldBy(deviceId);
  // Where a timer has lost its program, the cloud may believe that it is still there, and not send it again.
  const isLost = ({ program }: PlacedProgram) => isEmpty(held[program]?.plan ?? {});
  const isNoted = ({ program }: PlacedProgram) => savedBy === 'anybody' || held[program]?.is_behind !== true;
  const wanted = placesOf(deviceId).map(slot => wantedIn(deviceId, slot));
  noteInStep(
    deviceId,
    wanted.filter(program => isNoted(program) && (isEmpty(program) || !isLost(program))),
  );
}

/** Notes that the timer holds no program at all, as after a reset. */
export const noteEmptied = (deviceId: string): void =>
  noteInStep(deviceId, placesOf(deviceId).map(emptyPlace));

/** Whether the timer says that it has this plan from the cloud. Then it is no news there. */
const isFromCloud = ({ updated_via }: SprinklerTimerProgram) =>
  ['wifi', 'ethernet', 'cellular'].includes(updated_via ?? '');

/**
 * What people have changed with the timer's buttons, of what it reports of this place; nothing where the timer is still
 * owed a newer plan.
 */
export function newsIn(deviceId: string, slot: string, { plan, on }: HeldProgram): HeldProgram {
  const [held = {}, wanted] = [heldBy(deviceId)[slot], wantedIn(deviceId, slot)];
  if (isReadable(wanted) && !holdsPlan(held, wanted)) return {};
  const isSame = plan === undefined || isSamePlan(plan, wanted);
  if (!isSame) return isFromCloud(plan) || !isReadable(wanted) ? {} : compactMap({ plan, on });
  // Without a record there is nothing to switch, and where the timer is owed a switch, it only repeats the older one.
  const isSwitched = wanted.id !== undefined && on !== isOn(wanted) && holdsSwitch(held, wanted);
  return isSwitched ? compactMap({ on }) : {};
}

/**
 * Whether the program is on its way to the timer, which waters by an older one until then: this phone is about to bring
 * it, or the timer is offline.
 */
export function isOnItsWay(device: DeviceRecord, slot: string): boolean {
  const held = heldBy(device.id)[slot];
  const isLate = held !== undefined && isOwed(held, wantedIn(device.id, slot));
  return isLate && (isBleConnected(device) || !isCloudConnected(device));
}
