import type { OrNewer } from './newer';

/** One station with its run time in minutes. */
export interface StationRunTime {
  readonly station: number;
  readonly run_time: number;
}

/** What a flow sensor measured while a zone watered. */
export interface FlowData {
  readonly cycle_run_time_sec?: number;
  readonly flow_rate_gpm?: number;
  readonly cycle_volume_gal?: number;
}

/** The run in progress as the device reports it. */
export interface WateringStatus {
  /** The slot letter of the running program, or "manual"; absent means manual. */
  readonly program?: string;
  readonly current_station?: number;
  readonly stations?: readonly StationRunTime[];
  /** The place among the stations of the one that is on, where the app has followed the run. */
  readonly turn?: number;
  readonly started_watering_station_at?: string;
  readonly started_watering_at?: string;
  readonly time_remaining_sec?: number;
  readonly total_run_time_sec?: number;
  readonly rain_sensor_hold?: boolean;
  readonly pump_status?: string;
  readonly flow_sensor?: FlowData;
}

/** On which days, or hours, a program runs. */
export interface ProgramFrequency {
  readonly type?: OrNewer<'days' | 'interval' | 'even' | 'odd' | 'not-set'>;
  /** Weekdays from 0, Sunday, to 6. */
  readonly days?: readonly number[];
  readonly interval?: number;
  readonly interval_hours?: number;
  readonly interval_start_time?: string;
}

export interface GroupRunTime {
  readonly device_id: string;
  readonly run_times: readonly StationRunTime[];
}

/** One day of a smart program. */
export interface DailyPlan {
  readonly date: string;
  readonly start_times?: readonly string[];
  readonly run_times?: readonly StationRunTime[];
}

/** The yearly outline of a smart program: twelve monthly values each, January first. */
export interface LongTermProgram {
  readonly run_times?: readonly StationRunTime[];
  readonly start_times?: readonly string[];
  readonly frequency?: { readonly intervals?: readonly number[] };
  readonly budgets?: readonly number[];
}

/** The programs, by the letters of their slots, that may water at the same time as this one. */
export interface OverlapWatering {
  readonly enabled?: boolean;
  readonly programs?: { readonly program?: Readonly<Record<string, boolean>> };
}

export interface SprinklerTimerProgram {
  readonly id?: string;
  readonly device_id?: string;
  /** The slot letter; empty for a saved program that no slot holds. */
  readonly program?: string | null;
  readonly name?: string;
  readonly enabled?: boolean;
  /** Percent of every run time; absent counts as 100. */
  readonly budget?: number;
  readonly frequency?: ProgramFrequency;
  /** "HH:MM" in the device's time zone. */
  readonly start_times?: readonly string[];
  readonly run_times?: readonly StationRunTime[];
  readonly group_run_times?: readonly GroupRunTime[];
  readonly is_basic_program?: boolean;
  readonly is_smart_program?: boolean;
  readonly program_start_date?: string | null;
  readonly program_end_date?: string | null;
  readonly updated_via?: string;
  /** The timer has not confirmed the last change yet. */
  readonly pending_timer_ack?: boolean;
  readonly 'overlap-watering'?: OverlapWatering;
  readonly watering_plan?: readonly DailyPlan[];
  readonly long_term_program?: LongTermProgram;
}

/** One zone of a test: it waits for its turn, gets water, or has been through. */
export interface ZoneTestEntry {
  readonly station: number;
  readonly status: 'waiting' | 'testing' | 'success' | 'stopped' | 'failed';
  /** When people asked for it, in epoch milliseconds; the first comes first. */
  readonly 'added-at': number;
  /** For how many minutes it shall water. */
  readonly run_time: number;
  /** The device has said that it will. */
  readonly 'accepted?'?: boolean;
  /** When it has had its water, in epoch milliseconds, and how many seconds that takes; only while it gets it. */
  readonly 'ends-at'?: number;
  readonly seconds?: number;
}

/** How the zones of a device do in their tests. */
export interface ZoneTests {
  /** By their stations. */
  readonly entries: Readonly<Record<string, ZoneTestEntry>>;
  /** The stations whose wire is faulty, as the device told last. */
  readonly faults: readonly number[];
  /** What flowed through each zone in its last test, where there is a meter. */
  readonly flows?: Readonly<Record<string, FlowData | undefined>>;
}

/** A program in a place of a timer. `program` is the letter of that place. */
export type PlacedProgram = SprinklerTimerProgram & { readonly program: string };

/** What a timer holds in one of its places. A timer reports the two parts one by one; what is missing isn't known. */
export interface HeldProgram {
  /** An empty place has the frequency "not-set". */
  readonly plan?: PlacedProgram;
  readonly on?: boolean;
  /** This phone has changed the record, and the timer isn't known to hold the change yet. */
  readonly is_behind?: boolean;
}

/** What is known of a device's water beside the run in its record. Times are epoch milliseconds. */
export interface WaterBook {
  /** What was started with this phone, and until when that water may flow. */
  readonly own?: {
    /** The letters of the slots, or the stations. */
    readonly wanted: string | readonly number[];
    readonly until: number;
    /** It was asked for again before the device had reported it: one of the commands may come late. */
    readonly isAskedTwice?: boolean;
  };
  /** How the water was turned last. Reported: the device has said so. Else the phone has only sent the command. */
  readonly turn?: { readonly isOn: boolean; readonly at: number; readonly isReported: boolean };
  /**
   * There while the app isn't sure how the water is: since when that is so, when the device is to be asked, and when it
   * was asked last.
   */
  readonly question?: { readonly since: number; readonly due: number; readonly askedAt?: number };
}
