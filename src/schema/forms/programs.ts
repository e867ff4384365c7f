/** What people enter while they plan. */
export interface ProgramsForms {}
