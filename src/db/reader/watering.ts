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

const stationRunTime = record<StationRunTime>({ station: needed(count), run_time: needed(amount) });
/** Zones with their minutes. */
export const runTimes = row(stationRunTime);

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
    sureFrom: time,
  }),
  turn: record({ isOn: needed(flag), at: needed(time), isTold: needed(flag) }),
  open: record({ since: needed(time), due: needed(time), askedAt: time }),
});

export const frequency = record<ProgramFrequency>({
  type: word,
  days: list(number),
  interval: number,
  interval_hours: number,
  interval_start_time: text,
});

const runs = { start_times: list(text), run_times: runTimes };

const programFields = {
  ...runs,
  program: text,
  name: text,
  enabled: flag,
  budget: number,
  frequency,
  group_run_times: row(record<GroupRunTime>({ device_id: needed(text), run_times: needed(runTimes) })),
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

/** A program as a device tells of it, which knows no records. */
export const program = record<SprinklerTimerProgram>({ ...programFields, id: text, device_id: text });

type SavedProgram = SprinklerTimerProgram & { readonly id: string; readonly device_id: string };
export const savedProgram = record<SavedProgram>({
  ...programFields,
  id: needed(text),
  device_id: needed(text),
});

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
