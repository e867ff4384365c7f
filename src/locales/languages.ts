import type { NameIn, lookUpIn } from '@/util/tables';
import type { englishAreas } from './en-us';

/** Languages whose every text is there: people get one of these, since a screen in two languages helps nobody. */
export const offered = ['en'] as const;

/** Where the first release of a language has its texts, area by area as in English. */
export type Areas = Parameters<typeof lookUpIn<string | undefined>>[0];
export type TextName = NameIn<typeof englishAreas>;

/**
 * An English area in another language. The compiler names each text that English doesn't have and, once the language
 * is offered, each that is missing; until then `npm run texts` tells what is missing.
 */
export type TextsOf<Language extends string, English> = Language extends (typeof offered)[number]
  ? { readonly [Name in keyof English]: string }
  : { readonly [Name in keyof English]?: string };
