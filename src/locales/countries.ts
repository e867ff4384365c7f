import { countries as de } from './de/countries';
import { countries as es } from './es/countries';
import { countries as fr } from './fr/countries';
import { countries as it } from './it/countries';
import { countries as iw } from './iw/countries';
import { languageOf } from './common';
import { countries as pl } from './pl/countries';
import { countries as pt } from './pt/countries';

/** Only the person's own language is read. */
const names = new Map([
  ['de', () => de],
  ['es', () => es],
  ['fr', () => fr],
  ['it', () => it],
  ['iw', () => iw],
  ['pl', () => pl],
  ['pt', () => pt],
]);

/** What countries are called in the locale's language, by their codes; nothing in English. */
export const countryNames = (name: string): Readonly<Record<string, string>> | undefined =>
  names.get(languageOf(name))?.();
