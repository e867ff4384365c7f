import type { StationRunTime } from '@/schema/watering';

/** One station's part of a run. Moments are epoch milliseconds, run times minutes. */
export interface StationRun {
  readonly station: number;
  readonly run_time: number;
  readonly start: number;
  readonly end: number;
}

/** One run of a program. Its stations follow one another: `wateringEvents` tells when. */
export interface ProgramTiming {
  readonly start: number;
  /** When the last station ends, had the run not been cut short. */
  readonly end: number;
  readonly runTimes: readonly StationRunTime[];
  readonly program: string;
  /** A program of its own, a day's plan of a smart program, or that program's outline for the year. */
  readonly source: 'custom' | 'smart' | 'long-term-smart';
  /** When the first program of a later day cuts it short. */
  readonly canceledAt?: number;
}

/** What a device waters on one day; `day` is its midnight there. */
export interface ScheduleDay {
  readonly day: number;
  readonly programs: readonly ProgramTiming[];
}
