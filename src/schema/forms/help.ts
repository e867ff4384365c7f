/** What people read, and what they write to us. */
export interface HelpForms {
  readonly help?: {
    /** Whose help people read last: the way back leads there. */
    readonly hw_match?: string;
    readonly 'loading?'?: boolean;
  };
  /** Stays until it was sent. */
  readonly feedback?: { readonly text?: string };
}
