import type {
  DailyPlan,
  FlowData,
  GroupRunTime,
  LongTermProgram,
  ProgramFrequency,
  SprinklerTimerProgram,
  StationRunTime,
  WaterBook,
  WateringStatus,
} from '@/schema/watering';
import type {
  DayWeather,
  DeviceAsset,
  DeviceDay,
  IrrigationEvent,
  WateringEvent,
  ZoneReport,
} from '@/schema/records';
import {
  type Reader,
  amount,
  count,
  either,
  flag,
  list,
  mapOf,
  moment,
  needed,
  number,
  orElse,
  record,
  row,
  text,
  time,
  word,
} from './forms';

/** Zones with their minutes, as a device tells what it waters. */
export const runTimes = row(record<StationRunTime>({ station: needed(count), run_time: needed(amount) }));

/** A zone whose time is left empty gets no water. */
const minutes: Reader<number> = {
  read: (value, flaws) => (value === null || value === undefined ? 0 : amount.read(value, flaws)),
};
const plannedTimes = row(record<StationRunTime>({ station: needed(count), run_time: needed(minutes) }));

export const flowData = record<FlowData>({
  cycle_run_time_sec: amount,
  flow_rate_gpm: amount,
  cycle_volume_gal: amount,
});

export const wateringStatus = record<WateringStatus>({
  program: text,
  current_station: count,
  stations: runTimes,
  turn: count,
  started_watering_station_at: moment,
  started_watering_at: moment,
  time_remaining_sec: number,
  total_run_time_sec: amount,
  rain_sensor_hold: flag,
  pump_status: text,
  flow_sensor: flowData,
});

export const waterBook = record<WaterBook>({
  own: record({
    wanted: needed(either(text, list(count))),
    until: needed(time),
    isAskedTwice: flag,
  }),
  turn: record({ isOn: needed(flag), at: needed(time), isReported: needed(flag) }),
  question: record({ since: needed(time), due: needed(time), askedAt: time }),
});

export const frequency = record<ProgramFrequency>({
  type: word,
  days: list(number),
  interval: number,
  interval_hours: number,
  interval_start_time: text,
});

const runs = { start_times: list(text), run_times: plannedTimes };

const programFields = {
  ...runs,
  program: text,
  name: text,
  enabled: flag,
  budget: number,
  frequency,
  group_run_times: row(record<GroupRunTime>({ device_id: needed(text), run_times: needed(plannedTimes) })),
  is_basic_program: flag,
  is_smart_program: flag,
  program_start_date: text,
  program_end_date: text,
  updated_via: text,
  pending_timer_ack: flag,
  'overlap-watering': record({ enabled: flag, programs: record({ program: mapOf(flag) }) }),
  watering_plan: list(record<DailyPlan>({ ...runs, date: needed(text) })),
  long_term_program: record<LongTermProgram>({
    ...runs,
    frequency: record({ intervals: row(number) }),
    budgets: row(number),
  }),
};

const planned = ['frequency', 'start_times', 'run_times', 'budget', 'program_start_date', 'program_end_date'];

/**
 * Nobody can tell when and what a program waters of whose plan a part can't be read: as with days that only newer apps
 * know, no timer shall get the rest of it. That it has no frequency says so.
 */
const withWholePlan = <Program extends SprinklerTimerProgram>({
  read,
}: Reader<Program>): Reader<Program> => ({
  read(value, flaws) {
    const before = flaws.length;
    const known = read(value, flaws);
    const isWhole = flaws.slice(before).every(flaw => !planned.includes(flaw.split('.', 1)[0] ?? ''));
    if (known === undefined || isWhole) return known;
    const { frequency: _, ...rest } = known;
    return rest as Program;
  },
});

/** A program as a device tells of it, which knows no records. */
export const program = withWholePlan(
  record<SprinklerTimerProgram>({ ...programFields, id: text, device_id: text }),
);

type SavedProgram = SprinklerTimerProgram & { readonly id: string; readonly device_id: string };
export const savedProgram = withWholePlan(
  record<SavedProgram>({ ...programFields, id: needed(text), device_id: needed(text) }),
);

/** Some runs come without how long they took. */
const length = orElse(amount, 0);

const irrigation = list(
  record<IrrigationEvent>({
    id: text,
    station: needed(count),
    program: text,
    start_time: needed(moment),
    end_time: moment,
    run_time: needed(length),
    water_volume_gal: amount,
  }),
);

export const wateringEvent = record<WateringEvent>({ id: needed(text), device_id: text, irrigation });

const day = {
  weather: record<DayWeather>({ weather: text, temp_high: number, temp_low: number }),
  watering_events: record({ irrigation }),
  zone_reports: list(record<ZoneReport>({ station: needed(count) })),
};
/** Where the cloud has the file of a day. */
export const dayFile = { date: needed(text), url: text, format_version: number, version: text };

export const deviceDay = record<DeviceDay>(day);
export const deviceAsset = record<DeviceAsset>({ ...day, ...dayFile, device_id: needed(text) });
