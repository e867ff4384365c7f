import type { HeldProgram, PlacedProgram, SprinklerTimerProgram } from '@/schema/watering';
import { bring, isNear } from '@/data/program/bring';
import { deleteProgramFromDbAndMmkv, readActiveDeviceId, writeProgramToDbAndMmkv } from '@/db/core';
import {
  heldBy,
  isEmpty,
  isOn,
  isPlace,
  isReadable,
  newsIn,
  noteEmptied,
  noteInStep,
  noteOwed,
  noteReported,
  noteSupplied,
  placesOf,
  wantedIn,
} from '@/data/program/places';
import type { DeviceEvent } from '@/lib/protocol/events';
import type { DeviceRecord } from '@/schema/device';
import type { SocketType } from '@/lib/socket';
import { afterOtherSaves } from '@/data/after-other-saves';
import { deviceIsa } from '@/models/device-models';
import { error } from '@/util/log';
import { fetch } from '@/data/fetch';
import { isEqual } from '@/util/equal';
import { isUpdatedViaBle } from '@/models/sprinkler-timer-program';
import { noteChange } from '@/lib/http';
import { now } from '@/util/time';
import { saveProgram } from '@/data/program/cloud';
import { sleep } from '@/util/waiting';
import { slotFieldsOf } from '@/data/socket/build-commands';

interface PlaceReport extends HeldProgram {
  /** What the timer was known to hold there when the report came, with what it had reported before. */
  held: HeldProgram | undefined;
}

/** What people have changed at each timer and the cloud doesn't have yet, by place: the last report of each. */
const news = new Map<string, Map<string, PlaceReport>>();

/** Whether the timer has got another program since this report: that is the newer one. */
const isOutdated = (deviceId: string, slot: string, { held }: PlaceReport): boolean =>
  !isEqual(held, heldBy(deviceId)[slot]);

/** Notes what the cloud has taken from the timer. What people have changed there since then is still news. */
function noteTaken(deviceId: string, slot: string, note: () => void): void {
  const last = news.get(deviceId)?.get(slot);
  const isNews = last !== undefined && !isOutdated(deviceId, slot, last);
  note();
  if (isNews) last.held = heldBy(deviceId)[slot];
}

/** A timer reports all its places one after the other, the last one within this time. */
const toldWithinMs = 1_000;

/**
 * Whether the timer has lost its memory: nothing at all is left in it. Where people empty a single place, its program
 * is off from then on.
 */
function hasLostAll(deviceId: string, reports: ReadonlyMap<string, HeldProgram>): boolean {
  const planned = placesOf(deviceId).filter(slot => wantedIn(deviceId, slot).id !== undefined);
  const known = (slot: string) => (isOn(wantedIn(deviceId, slot)) ? heldBy(deviceId)[slot]?.plan : undefined);
  return planned.length > 0 && planned.every(slot => isEmpty(reports.get(slot)?.plan ?? known(slot) ?? {}));
}

/** A timer reports a plan as a whole: which of these it leaves out is gone. */
const bare: SprinklerTimerProgram = {
  start_times: [],
  run_times: [],
  program_start_date: null,
  program_end_date: null,
};

/**
 * The record with what people have changed at the timer. Its name stays; where they emptied the place, it is only off.
 */
function withNews(deviceId: string, slot: string, { plan, on }: HeldProgram): SprinklerTimerProgram {
  const stored = wantedIn(deviceId, slot);
  const { name = plan?.name } = stored;
  const planned = plan === undefined ? {} : isEmpty(plan) ? { enabled: false } : { ...bare, ...plan };
  const switched = on === undefined ? {} : { enabled: on };
  return { ...stored, ...planned, ...switched, name, device_id: deviceId, updated_via: 'ble' };
}

async function saveReport(deviceId: string, slot: string, report: PlaceReport): Promise<void> {
  if (isOutdated(deviceId, slot, report)) return;
  // Somebody may have changed the record since.
  const changed = newsIn(deviceId, slot, report);
  const isTaken = () => noteTaken(deviceId, slot, () => noteReported(deviceId, { [slot]: report }));
  if (Object.keys(changed).length === 0) return isTaken();
  const before = wantedIn(deviceId, slot);
  const inTurn = afterOtherSaves(before.id ?? '', () => Promise.resolve(wantedIn(deviceId, slot)));
  const { failure } = await saveProgram(withNews(deviceId, slot, changed));
  // What the cloud doesn't take remains news: nobody writes over it, and the timer reports it again.
  if (failure !== undefined) return;
  if (isEqual(await inTurn, before)) return isTaken();
  // The app has saved the program at the same moment, and may have brought the timer one that is still switched on.
  noteOwed(deviceId, slot);
  bringOwed(deviceId);
}

/** Resolves with whether the timer has lost all that it held. */
async function saveNews(deviceId: string, reports: Map<string, PlaceReport>): Promise<boolean> {
  while (reports.size > 0) {
    if ([...reports.values()].some(({ plan }) => plan !== undefined && isEmpty(plan)))
      await sleep(toldWithinMs);
    const isKnown = (await fetch('sprinkler_timer_programs', deviceId)) !== undefined;
    const isLost = hasLostAll(deviceId, reports);
    if (isLost) noteEmptied(deviceId);
    if (isLost || !isKnown) return isLost;
    for (const [slot, report] of reports) {
      await saveReport(deviceId, slot, report);
      if (reports.get(slot) === report) reports.delete(slot);
    }
  }
  return false;
}

/** Takes in what a timer reports of its places, and tells the cloud what people have changed there. */
function hear(deviceId: string, places: Readonly<Record<string, HeldProgram>>): void {
  const waiting = news.get(deviceId);
  const reports = waiting ?? new Map<string, PlaceReport>();
  const known = Object.entries(places).filter(([slot, report]) => {
    const waits = reports.get(slot);
    const before = waits && !isOutdated(deviceId, slot, waits) ? waits : undefined;
    const isNew = before !== undefined || Object.keys(newsIn(deviceId, slot, report)).length > 0;
    if (isNew) reports.set(slot, { ...before, ...report, held: heldBy(deviceId)[slot] });
    return !isNew;
  });
  noteReported(deviceId, Object.fromEntries(known));
  if (waiting !== undefined || reports.size === 0) return;
  news.set(deviceId, reports);
  void saveNews(deviceId, reports)
    .catch(failure => error('Could not save what people have changed at the timer:', failure))
    .then(isLost => {
      news.delete(deviceId);
      if (isLost === true) bringOwed(deviceId, true);
    });
}

/** Brings the timer what it is owed if the phone is linked to it: it may not hear of that in any other way. */
function bringOwed(deviceId: string, onlySure = false): void {
  if (deviceId === readActiveDeviceId() && isNear(deviceId)) void bring(deviceId, { onlySure });
}

/** The timer reports the program of one of its places. */
export function programReported(device: DeviceRecord, event: DeviceEvent<'set_program'>): void {
  const plan = slotFieldsOf(event) as PlacedProgram;
  const isTold = isPlace(plan.program) && isReadable(plan);
  if (isTold && deviceIsa(device, 'device-model/sprinkler-timer'))
    hear(device.id, { [plan.program]: { plan } });
}

/** The timer reports which of its places are switched on. */
export function activeProgramsReported(
  { id }: DeviceRecord,
  { programs: active }: DeviceEvent<'active_programs'>,
  via: SocketType,
): void {
  if (active === undefined) return;
  // By then the timer had got from the cloud what others have saved, so what it reports now is newer.
  if (via === 'websocket') noteSupplied(id, 'others');
  hear(id, Object.fromEntries(placesOf(id).map(slot => [slot, { on: active.includes(slot) }])));
}

const smartDaysAhead = 15;

/** The cloud has a program changed, by whomever. */
export function programChanged(
  device: DeviceRecord,
  { program, lifecycle_phase }: DeviceEvent<'program_changed'>,
): void {
  if (program?.id === undefined) return;
  noteChange('sprinkler_timer_programs');
  const isGone = lifecycle_phase === 'destroy';
  const changed = { device_id: device.id, ...program };
  if (isGone) void deleteProgramFromDbAndMmkv(changed);
  else writeProgramToDbAndMmkv(changed);
  if (changed.is_smart_program === true) {
    const dayIn = (days: number) => now().plus({ days }).toFormat('yyyy-MM-dd');
    const date_range = { $gte: dayIn(0), $lte: dayIn(smartDaysAhead) };
    void fetch('device_assets', { device_id: device.id, date_range });
  }
  // Another phone has taken this from the timer, so it is there.
  const { program: slot } = changed;
  if (!isGone && isUpdatedViaBle(changed) && isPlace(slot))
    noteTaken(device.id, slot, () => noteInStep(device.id, [wantedIn(device.id, slot)]));
  bringOwed(device.id);
}
