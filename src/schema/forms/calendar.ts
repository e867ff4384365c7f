/** What people look at in the calendar and the history. */
export interface CalendarForms {}
