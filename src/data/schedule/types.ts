/** One station's part of a run. Moments are epoch milliseconds, run times minutes. */
export interface StationRun {
  readonly station: number;
  readonly run_time: number;
  readonly start: number;
  readonly end: number;
}

/** One run of a program: its stations one after the other. */
export interface ProgramTiming {
  readonly start: number;
  /** When the last station ends, had the run not been cut short. */
  readonly end: number;
  readonly wateringEvents: readonly StationRun[];
  readonly program: string;
  /** A program of its own, a day's plan of a smart program, or that program's outline for the year. */
  readonly source: 'custom' | 'smart' | 'long-term-smart';
  /** The next day's first program cut it short. */
  readonly isCanceled?: boolean;
}

/** What a device waters on one day; `day` is its midnight there. */
export interface ScheduleDay {
  readonly day: number;
  readonly programs: readonly ProgramTiming[];
}
