import type { StationRunTime } from '../watering';

export interface ManualWateringForm {
  /** What people have picked, in the order in which it is to be watered. */
  readonly run_times?: readonly StationRunTime[];
  /** The zone that is asked about, or all of them; the minutes are where its dial starts. */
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
