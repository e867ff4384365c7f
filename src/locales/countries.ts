import { readLanguage } from './common';

/** What countries are called in the locale's language, by their codes; nothing in English. */
export const countryNames = (name: string): Readonly<Record<string, string>> | undefined =>
  readLanguage(name)?.countries?.();
