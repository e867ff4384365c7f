import { type TextName, type Translation, englishAreas } from './en-us';
import { read, readMmkv, write, writeMmkv } from '@/db/core';
import { Settings } from 'luxon';
import { localeDeDe } from './de-de';
import { localeEsMx } from './es-mx';
import { localeFrFr } from './fr-fr';
import { localeItIt } from './it-it';
import { localeIwIl } from './iw-il';
import { localePlPl } from './pl-pl';
import { localePtBr } from './pt-br';
import { lookUpIn } from '@/util/tables';
import { phoneLocale } from '@/platform/locale';

export const defaultLocale = 'en_US';

/** Only the person's own language is read. */
const languages = new Map<string, () => Translation>([
  ['en', () => Object.assign({}, ...englishAreas.map(area => area()))],
  ['de', () => localeDeDe],
  ['es', () => localeEsMx],
  ['it', () => localeItIt],
  ['pt', () => localePtBr],
  ['pl', () => localePlPl],
  ['fr', () => localeFrFr],
  ['iw', () => localeIwIl],
]);

const languageOf = (name: string): string => name.split('_')[0] ?? '';

/** The phone's language and region, such as "de_DE". Hebrew has two codes; the app and the cloud know the older one. */
export const getLocale = (): string =>
  phoneLocale()
    ?.replaceAll('-', '_')
    .replace(/^he(?=_|$)/, 'iw') ?? defaultLocale;

/** The texts of the locale's language alone, without the English ones below them. */
export const getLocaleStrings = (name: string): Translation | undefined =>
  languages.get(languageOf(name))?.();

/** The languages that have every text, as a test makes sure: a screen in two languages helps nobody. */
const offered: readonly string[] = ['en'];

export const isOffered = (name: string): boolean => offered.includes(languageOf(name));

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

const englishText = lookUpIn<string>(englishAreas);

/** The text in the locale's language, in English where the language lacks it. */
export function textIn(name: string, key: string): string | undefined {
  const own = languageOf(name) === 'en' ? undefined : getLocaleStrings(name);
  return own !== undefined && Object.hasOwn(own, key) ? own[key as TextName] : englishText(key);
}

/** Whether the person measures in feet and gallons, as everybody does who has not chosen metres and litres. */
export const isImperial = (): boolean => read('records.user.preferences.units') !== 'metric';
