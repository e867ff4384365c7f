import { documents as de } from './de/documents';
import { documents as es } from './es/documents';
import { documents as fr } from './fr/documents';
import { documents as it } from './it/documents';
import { documents as iw } from './iw/documents';
import { languageOf } from './common';
import { documents as pl } from './pl/documents';
import { documents as pt } from './pt/documents';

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

/** Only the person's own language is read. */
const translated = new Map([
  ['de', () => de],
  ['es', () => es],
  ['fr', () => fr],
  ['it', () => it],
  ['iw', () => iw],
  ['pl', () => pl],
  ['pt', () => pt],
]);

/** The documents in the locale's language; nothing where they are only there in English, the ones that count. */
export const documentsIn = (name: string): Documents | undefined => translated.get(languageOf(name))?.();
