import type { NameIn, lookUpIn } from '@/util/tables';
import type { englishAreas } from './en-us';

/** Languages whose every text is there: people get one of these, since a screen in two languages helps nobody. */
export const offered = ['de', 'en', 'es', 'fr', 'it', 'iw', 'pl', 'pt'] as const;

/** Where the first release of a language has its texts, area by area as in English. */
export type Areas = Parameters<typeof lookUpIn<string | undefined>>[0];
export type TextName = NameIn<typeof englishAreas>;

/**
 * An English area in another language. Once the language is offered, the compiler names each text that is missing or that
 * English doesn't have; until then `npm run texts` does.
 */
export type TextsOf<Language extends string, English> = Language extends (typeof offered)[number]
  ? { readonly [Name in keyof English]: string }
  : Readonly<Record<string, string>>;
