import { readLanguage } from './common';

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

/** The documents in the locale's language; nothing where they are only there in English, the ones that count. */
export const documentsIn = (name: string): Documents | undefined => readLanguage(name)?.documents?.();
