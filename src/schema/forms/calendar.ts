/** What people look at in the calendar. */
export interface CalendarForms {
  readonly calendar?: {
    /** The day that they have chosen, counted from 1970 on the device's calendar. */
    readonly 'focused-day'?: number;
    readonly 'loading?'?: boolean;
    /** Not all days of the month could be fetched. */
    readonly 'incomplete?'?: boolean;
  };
}
