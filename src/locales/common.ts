import { type Language, offered } from './languages';
import { read, readMmkv, write, writeMmkv } from '@/db/core';
import type { Documents } from './documents';
import { Settings } from 'luxon';
import type { TextName } from './en-us';
import { languages } from './every-language';
import { lengthen } from './invented';
import { lookUpIn } from '@/util/tables';
import { phoneLocale } from '@/platform/locale';
import { showsAllLanguages } from '@/config/settings';

export const defaultLocale = 'en_US';

export const languageOf = (name: string): string => name.split('_')[0] ?? '';

/** The parts of a language tag. Some systems say more, such as "en-US@posix" or "C", which no date could be written in. */
const tag = /^[a-z]{2,3}(?:[-_][a-z\d]+)*/i;

/** What the app knows of the locale's language; nothing where it has none of its texts. */
export const readLanguage = (name: string): Language | undefined => {
  const language = languageOf(name);
  return Object.hasOwn(languages, language) ? languages[language]?.() : undefined;
};

/** The documents in the locale's language; nothing where they are only there in English, the ones that count. */
export const documentsIn = (name: string): Documents | undefined => readLanguage(name)?.documents?.();

/** The phone's language and region, such as "de_DE". Hebrew has two codes; the app and the cloud know the older one. */
export const getLocale = (): string =>
  tag
    .exec(phoneLocale() ?? '')?.[0]
    .replaceAll('-', '_')
    .replace(/^he(?=_|$)/, 'iw') ?? defaultLocale;

/** The texts of the locale's language alone, without the English ones below them. */
export const getLocaleStrings = (name: string): { readonly [Name in TextName]?: string } | undefined => {
  const areas = readLanguage(name)?.areas;
  return areas && Object.assign({}, ...areas.map(open => open()));
};

export const isOffered = (name: string): boolean => {
  const language = languageOf(name);
  return offered.some(one => one === language) || (showsAllLanguages && Object.hasOwn(languages, language));
};

/** The locale that texts are shown in; none until start-up has set it. */
export const locale = (): string | undefined => read('system.locale-state.locale');

/** Where the phone keeps its locale's name, for messages that come while the app does not run. */
export const localeSetting = ['common', 'locale'] as const;

/** The person's own locale, for what is whole in languages that the app doesn't speak yet: messages, and the help. */
export const ownLocale = (): string => readMmkv(...localeSetting, 'string') ?? getLocale();

/** Shows texts and dates as people of this locale write them; in English where the app doesn't speak their language. */
export function setLocale(name: string): void {
  const shown = isOffered(name) ? name : defaultLocale;
  Settings.defaultLocale = shown.replaceAll('_', '-');
  writeMmkv(...localeSetting, name);
  write('system.locale-state.locale', shown);
}

const lookUps = new Map<string, (key: string) => string | undefined>();

/** Finds texts in the locale's language alone. */
function lookUpFor(name: string) {
  const language = languageOf(name);
  const known = lookUps.get(language) ?? lookUpIn(readLanguage(language)?.areas ?? []);
  lookUps.set(language, known);
  return known;
}

/** The locale of the invented language that shows whether a screen has room for others. */
const inventedLocale = 'en_XA';

/** The text as people say it in the locale's country. */
export const inRegion = (name: string, text: string): string =>
  readLanguage(name)?.regions?.()[name]?.(text) ?? text;

/** The text in the locale's language, in English where the language lacks it. */
export function textIn(name: string, key: string): string | undefined {
  const text = lookUpFor(name)(key) ?? lookUpFor(defaultLocale)(key);
  if (text === undefined) return undefined;
  return showsAllLanguages && name === inventedLocale ? lengthen(text) : inRegion(name, text);
}

/** Whether the person measures in feet and gallons, as everybody does who has not chosen metres and litres. */
export const isImperial = (): boolean => read('records.user.preferences.units') !== 'metric';
