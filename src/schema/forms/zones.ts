/** What people enter about their zones. */
export interface ZonesForms {}
