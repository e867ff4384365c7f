/*
 * Plans watering by itself for zones with smart watering on and keeps the plan as one program per
 * device. A balance of soil water is carried forward day by day from weather, zone figures and
 * past runs, and a run is set where the water won't last. Planning repeats after midnight in the
 * devices' own time zones and whenever a caller asks for it. Only a program that really changed is
 * stored and announced, and the devices are brought in step after each round.
 */
import type { DailyPlan, SprinklerTimerProgram, StationRunTime } from '@/schema/watering';
import type { DeviceRecord, WateringRestrictions } from '@/schema/device';
import type { Clock } from '../clock';
import { DateTime } from 'luxon';
import type { DeviceEvent } from '@/lib/protocol/events';
import type { LandscapeDescription } from '@/schema/records';
import type { Tables } from './tables';
import type { Weather } from './weather';
import { isDeepStrictEqual } from 'node:util';
import { soilOn } from './soil';

/** The slot that smart watering has on every timer. */
const slot = 'e';

/**
 * Counts today, so a plan reaches 14 days beyond it.
 */
const daysAhead = 15;

/** Without a wish it waters before the sun is up. */
const usualStart = '05:00';

interface Parts {
  readonly clock: Clock;
  readonly tables: Tables;
  readonly weather: Weather;
  readonly tell: (device: DeviceRecord, event: DeviceEvent) => void;
  /** Brings the devices in step with their programs. */
  readonly instruct: () => void;
}

type Landscape = Partial<LandscapeDescription>;

/** What the plants of a zone use on such a day, in inches. */
const usedOn = (date: string, weather: Weather, { landscape_coefficient = 0.8 }: Landscape) =>
  Number(weather(date).eto_in) * landscape_coefficient;

/** How long it takes to bring so much water into the zone's soil, in minutes. */
const minutesFor = (inches: number, { application_rate = 1.5, efficiency = 0.75 }: Landscape) =>
  Math.max(1, Math.round((inches / (application_rate * efficiency)) * 60));

/**
 * For odd and even the day of the month decides: the 31st is odd, the 4th is even. Otherwise the
 * weekday does, where luxon's 7 for Sunday becomes 0.
 */
const isAllowed = (day: DateTime, { type, days = [] }: WateringRestrictions) => {
  if (type === 'odd' || type === 'even') return (day.day % 2 === 1) === (type === 'odd');
  return days.includes(day.weekday % 7);
};

/** The start that people wish for, or the first moment after the hours without water. */
function startOf({ suggested_start_time: wish, restricted_frequency: limits }: DeviceRecord): string {
  const start = wish ?? usualStart;
  // Only the first span of restricted times is looked at.
  const { start_time: from, stop_time: to } = limits?.restricted_times?.[0] ?? {};
  if (from === undefined || to === undefined) return start;
  // Times are compared as HH:mm text. A span whose start isn't before its end runs over midnight:
  // with 22:00 to 06:00, a wish for 05:00 falls inside and becomes 06:00.
  const isDry = from < to ? start >= from && start < to : start >= from || start < to;
  return isDry ? to : start;
}

/** Waters what the plants need, when the soil has run out of it: a program of the cloud's own. */
export class SmartWatering {
  readonly #parts: Parts;
  /**
   * Cancels the waiting replan; it does nothing until the first one is set.
   */
  #forget = () => {};

  constructor(parts: Parts) {
    this.#parts = parts;
  }

  /** Plans anew for every timer, now and after each midnight. */
  follow(): void {
    const { clock, tables } = this.#parts;
    // Dropping the earlier timer first means that many calls in a row still leave at most one
    // waiting.
    this.#forget();
    // The filter does the work as well: planning writes the program and returns whether the device
    // needs another round.
    const smart = tables.devices.all.filter(device => this.#plan(device));
    // Midnight differs by time zone, so the earliest one is awaited and that round sets the next.
    // Without smart devices no timer is set.
    const midnights = smart.map(device => this.#dayOf(device).plus({ days: 1 }).toMillis());
    if (midnights.length > 0) {
      this.#forget = clock.after(Math.min(...midnights) - clock.now(), () => this.follow());
    }
    // Runs even when nothing is planned any more, so that devices also let go of removed programs.
    this.#parts.instruct();
  }

  #dayOf({ timezone }: DeviceRecord): DateTime {
    // A device without a known time zone keeps its days in UTC.
    const zone = timezone?.timezone_id ?? 'UTC';
    return DateTime.fromMillis(this.#parts.clock.now(), { zone }).startOf('day');
  }

  /** Whether there is anything to plan for the device. */
  #plan(device: DeviceRecord): boolean {
    const { tables, tell } = this.#parts;
    const { sprinkler_timer_programs: table } = tables;
    const before = table.all.find(one => one.device_id === device.id && one.is_smart_program === true);
    const stations = (device.zones ?? [])
      .filter(zone => zone.smart_watering_enabled)
      .map(zone => zone.station);
    // With the last smart zone switched off, the program is removed and its end announced; a
    // device that never had one is passed over quietly.
    if (stations.length === 0) {
      if (before) {
        table.remove(before.id);
        tell(device, { event: 'program_changed', program: before, lifecycle_phase: 'destroy' });
      }
      return false;
    }
    // Keeping the id makes a new plan replace the old one; a first plan gets the device id
    // followed by "_e".
    const id = before?.id ?? `${device.id}_${slot}`;
    const program = { ...before, id, ...this.#programFor(device, stations, before?.watering_plan) };
    // An unchanged plan is neither stored nor announced, but the device still counts as smart and
    // keeps its midnight round.
    if (isDeepStrictEqual(program, before)) return true;
    table.put(program);
    tell(device, { event: 'program_changed', program, lifecycle_phase: 'update' });
    return true;
  }

  #programFor(
    device: DeviceRecord,
    stations: readonly number[],
    before: readonly DailyPlan[] = [],
  ): SprinklerTimerProgram {
    const start = startOf(device);
    const start_times = [start];
    const today = this.#dayOf(device);
    const now = DateTime.fromMillis(this.#parts.clock.now(), { zone: today.zone }).toFormat('HH:mm');
    // 0 while today's start is still to come, otherwise 1: at 12:00 a start of 04:30 has passed,
    // so planning begins tomorrow.
    const first = now < start ? 0 : 1;
    const days = stations.map(station => this.#daysOf(device, station, first));
    // What had its time today stays as it was.
    const past = before.filter(({ date }) => first === 1 && date === today.toISODate());
    // Zones that need water on the same day share one entry, and days without a run are left out.
    // Once today's start has passed, today has no new runs, so it can't appear twice beside the
    // entry kept above.
    const ahead = Array.from({ length: daysAhead }, (_, day): DailyPlan => {
      const date = today.plus({ days: day }).toISODate() ?? '';
      return { date, start_times, run_times: days.flatMap(byDate => byDate.get(date) ?? []) };
    }).filter(({ run_times = [] }) => run_times.length > 0);
    const watering_plan = [...past, ...ahead];
    // Takes the earliest planned run of each zone, since a Map keeps the order in which days were
    // added. A zone with no planned day adds nothing.
    const run_times = days.flatMap(byDate => [...byDate.values()].slice(0, 1));
    // Months count from 0, so May to September get 3 and the others 7.
    const intervals = Array.from({ length: 12 }, (_, month) => (month > 3 && month < 9 ? 3 : 7));
    return {
      device_id: device.id,
      program: slot,
      enabled: true,
      budget: 100,
      is_basic_program: false,
      is_smart_program: true,
      start_times,
      run_times,
      watering_plan,
      long_term_program: {
        run_times,
        start_times,
        frequency: { intervals },
        budgets: intervals.map(() => 100),
      },
    };
  }

  /** On which days the zone needs water, and how much. */
  #daysOf(device: DeviceRecord, station: number, first: number): ReadonlyMap<string, StationRunTime> {
    const { tables, weather } = this.#parts;
    const isItsOwn = (one: { readonly device_id?: string; readonly station?: number }) =>
      one.device_id === device.id && one.station === station;
    const landscape: Landscape = tables.landscape_descriptions.all.find(isItsOwn) ?? {};
    const runs = tables.watering_events.all
      .filter(({ device_id }) => device_id === device.id)
      .flatMap(({ irrigation = [] }) => irrigation.filter(run => run.station === station));
    const today = this.#dayOf(device);
    // The fallback of 0.48 is what the default zone figures work out to: (0.29 - 0.13) * 6 * 0.5.
    const { readily_available_water: full = 0.48, rainfall_efficiency = 0.8 } = landscape;
    // Without restrictions all weekdays are allowed.
    const limits = device.restricted_frequency ?? { type: 'days', days: [0, 1, 2, 3, 4, 5, 6] };
    const found = new Map<string, StationRunTime>();
    const soil = soilOn(today.toISODate() ?? '', weather, landscape, runs);
    // When today is still to be planned, the loop below takes off today's use itself and so begins
    // with the starting figure; otherwise it goes on from the ending one.
    let water = first === 0 ? Number(soil.starting_moisture) : soil.ending_moisture;
    for (let ahead = first; ahead < daysAhead; ahead += 1) {
      const day = today.plus({ days: ahead });
      const date = day.toISODate() ?? '';
      const used = usedOn(date, weather, landscape);
      // With 0.48 inches full, 0.2 used a day and no rain, 0.08 is left on the third day. That is
      // less than a day's use, so 0.4 inches are given: 21 minutes at the default rates. On a
      // forbidden day the run waits for the next allowed one.
      if (water < used && isAllowed(day, limits)) {
        found.set(date, { station, run_time: minutesFor(full - water, landscape) });
        water = full;
      }
      const rain = Number(weather(date).precip_in) * rainfall_efficiency;
      // The floor at 0 keeps dry days from adding up to a debt, so a run never brings more than a
      // full soil holds; rain beyond full is lost.
      water = Math.min(full, Math.max(0, water - used) + rain);
    }
    return found;
  }
}
