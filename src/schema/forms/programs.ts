import type { SprinklerTimerProgram, StationRunTime } from '../watering';
import type { EditedRecord } from './edited-record';

/** What the program editor is opened with. */
export type ProgramParams = {
  /** None for a program that is yet to be made. */
  readonly id?: string;
  readonly device_id: string;
  /** None for a program that waits outside of the slots. */
  readonly 'program-letter'?: string;
  /** What the new program waters, where people have chosen that before. */
  readonly run_times?: readonly StationRunTime[];
};

/** The program that somebody makes or changes. */
export interface ProgramForm extends EditedRecord<SprinklerTimerProgram> {
  /** The program that its place held when people began to make this one; null for none. */
  readonly 'in-place'?: string | null;
  /** The program as people wanted it saved, as long as no answer has told what came of it. */
  readonly sent?: SprinklerTimerProgram;
  /** When that was, in epoch milliseconds. */
  readonly 'sent-at'?: number;
  readonly state?: {
    /** The name of the program that the form belongs to. */
    readonly 'opened-as'?: string;
    /** The screen on which people work on it. */
    readonly owner?: string;
    /** The copy that is on its way to the cloud. */
    readonly saving?: SprinklerTimerProgram;
    /** People have pressed "Save" since they opened it. */
    readonly tried?: boolean;
  };
}

/** What people decide about the smart watering of a device. */
export interface SmartWatering {
  readonly id: string;
  /** "HH:MM"; without one smart watering chooses the time itself. */
  readonly suggested_start_time?: string | null;
  /** Whether it looks after the zone, by its station. */
  readonly zones: Readonly<Record<string, boolean>>;
}

/** What people enter while they plan. */
export interface ProgramsForms {
  readonly 'sprinkler-timer-program'?: ProgramForm;
  /** What a program lacks that could not be saved. */
  readonly 'incomplete-program-message'?: string;
  readonly programs?: { readonly 'smart-watering'?: EditedRecord<SmartWatering> };
}
