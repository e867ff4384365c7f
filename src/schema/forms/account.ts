/** What people enter about themselves and their partners. */
export interface AccountForms {}
