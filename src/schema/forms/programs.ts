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
  readonly state?: {
    /** The name of the program that the form belongs to. */
    readonly 'opened-as'?: string;
    /** The screen on which people work on it. */
    readonly owner?: string;
    /** The copy that is on its way to the cloud. */
    readonly saving?: SprinklerTimerProgram;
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
  /** A new program as it was sent, when no answer told what came of it: the cloud may have made it. */
  readonly 'unanswered-program'?: SprinklerTimerProgram;
  readonly programs?: { readonly 'smart-watering'?: EditedRecord<SmartWatering> };
}
