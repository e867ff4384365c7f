/** What people look at in the watering history, until they leave it. */
export interface HistoryForms {
  readonly 'watering-history'?: {
    readonly state?: {
      readonly period?: 'day' | 'week' | 'month' | 'year';
      /** A day of the period, such as "2026-06-18". */
      readonly date?: string;
      readonly 'report-by'?: 'run_time' | 'water_volume_gal';
    };
  };
}
