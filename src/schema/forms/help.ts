/** What people read, and what they write to us. */
export interface HelpForms {}
