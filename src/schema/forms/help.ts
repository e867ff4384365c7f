/** What people read, and what they write to us. */
export interface HelpForms {
  /** Stays until it was sent. */
  readonly feedback?: { readonly text?: string };
}
