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
    /** How far it is. It has failed when the device does not say that it is done. */
    readonly step: 'sent' | 'done' | 'failed';
  };
}
