/** A page of text: paragraphs as HTML, and tables with what each line is about in their first column. */
export interface DocumentText {
  readonly title: string;
  readonly parts: readonly (string | Readonly<Record<string, string>>)[];
}

/** What people agree on when they create an account. */
export interface Documents {
  readonly terms: DocumentText;
  readonly dataUse: DocumentText;
}
