import type { SprinklerTimerProgram, StationRunTime } from '../watering';
import type { EditedRecord } from './edited-record';

/** What the program editor is opened with. */
export type ProgramParams = {
  /** None for a program that is yet to be made. */
  readonly id?: string;
  readonly device_id: string;
  /** None for a program that waits outside of the slots. */
  readonly 'program-letter'?: string;
  /** When people have saved a new program that still waits for the cloud. */
  readonly 'saved-at'?: number;
  /** What the new program waters, where people have chosen that before. */
  readonly run_times?: readonly StationRunTime[];
};

/** A program while people edit it. What the program itself doesn't have never leaves the phone. */
export interface EditedProgram extends SprinklerTimerProgram {
  /** The programs that its timer had when people began, by id, each with its place: any other has come since. */
  readonly beside?: Readonly<Record<string, string>>;
  /** When people have saved it, in epoch milliseconds. It sets a new one that waits apart from the next new one. */
  readonly 'saved-at'?: number;
}

/** The program that somebody makes or changes. */
export interface ProgramForm extends EditedRecord<EditedProgram> {
  readonly state?: {
    /** The name of the program that the form belongs to. */
    readonly 'opened-as'?: string;
    /** The screen on which people work on it. */
    readonly owner?: string;
    /** The copy that is on its way to the cloud. */
    readonly saving?: EditedProgram;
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
