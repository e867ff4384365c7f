import type { StationRunTime } from '../watering';

/** What people have picked to water by hand, in the order in which it is to be watered. */
export interface ManualWateringForm {
  readonly run_times?: readonly StationRunTime[];
  /** The zone, or all of them, whose run time is being chosen, and where the choice starts. */
  readonly asked?: { readonly station: number | 'all'; readonly run_time?: number };
}

/** What the dialog says about the command that people gave last. */
export interface CommandForm {
  readonly state?: {
    readonly title: string;
    readonly body: string;
    /** The device has not done it, as far as the app can tell. */
    readonly 'failed?'?: boolean;
  };
}
