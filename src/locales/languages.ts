import type { Documents } from './documents';
import type { Plural } from './plurals';
import type { lookUpIn } from '@/util/tables';

/** All that the app knows of a language. What isn't needed isn't read. */
export interface Language {
  readonly plural: () => Plural;
  /** What countries are called, by their codes; English names come with the app's list of countries. */
  readonly countries?: () => Readonly<Record<string, string>>;
  /** The English ones stand where they are shown. */
  readonly documents?: () => Documents | undefined;
  /** Makes the texts those of one country, such as "es_ES", where people say some things otherwise. */
  readonly regions?: () => Readonly<Record<string, (text: string) => string>>;
  /** Where its texts are, area by area as in English. */
  readonly areas: Parameters<typeof lookUpIn<string | undefined>>[0];
}

/** Languages whose every text is there: people get one of these, since a screen in two languages helps nobody. */
export const offered = ['de', 'en', 'es', 'fr', 'it', 'iw', 'pl', 'pt'] as const;

/**
 * An English area in another language. Once the language is offered, the compiler names each text that is missing or that
 * English doesn't have; until then `npm run texts` does.
 */
export type TextsOf<Language extends string, English> = Language extends (typeof offered)[number]
  ? { readonly [Name in keyof English]: string }
  : Readonly<Record<string, string>>;
