import type { Language } from './languages';
import { de } from './de';
import { en } from './en-us';
import { es } from './es';
import { fr } from './fr';
import { it } from './it';
import { iw } from './iw';
import { pl } from './pl';
import { pt } from './pt';

/** Every language that has a folder. `npm run texts -- <language>` puts a new one here. */
export const languages: Readonly<Record<string, () => Language>> = {
  de: () => de,
  en: () => en,
  es: () => es,
  fr: () => fr,
  it: () => it,
  iw: () => iw,
  pl: () => pl,
  pt: () => pt,
};
