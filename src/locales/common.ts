import { read, write, writeMmkv } from '@/db/core';
import { Settings } from 'luxon';
import type { Translation } from './en-us';
import { localeDeDe } from './de-de';
import { localeEnUs } from './en-us';
import { localeEsMx } from './es-mx';
import { localeFrFr } from './fr-fr';
import { localeItIt } from './it-it';
import { localeIwIl } from './iw-il';
import { localePlPl } from './pl-pl';
import { localePtBr } from './pt-br';
import { phoneLocale } from '@/platform/locale';

export const defaultLocale = 'en_US';

const tables = new Map<string, Translation>([
  ['en', localeEnUs],
  ['de', localeDeDe],
  ['es', localeEsMx],
  ['it', localeItIt],
  ['pt', localePtBr],
  ['pl', localePlPl],
  ['fr', localeFrFr],
  ['iw', localeIwIl],
]);

/** The phone's language and region, such as "de_DE". Hebrew has two codes; the app and the cloud know the older one. */
export const getLocale = (): string =>
  phoneLocale()
    ?.replaceAll('-', '_')
    .replace(/^he(?=_|$)/, 'iw') ?? defaultLocale;

/** The texts of the locale's language alone, without the English ones below them. */
export const getLocaleStrings = (name: string): Translation | undefined =>
  tables.get(name.split('_')[0] ?? '');

/** A language is offered only once every text is there: a screen in two languages helps nobody. */
export function isOffered(name: string): boolean {
  const strings = getLocaleStrings(name) ?? {};
  return Object.keys(localeEnUs).every(key => key in strings);
}

/** The locale that texts are shown in; none until start-up has set it. */
export const locale = (): string | undefined => read('system.locale-state.locale');

export const localeIs = (name: string): boolean => locale() === name;

/** Where the phone keeps its locale's name, for messages that come while the app does not run. */
export const localeSetting = ['common', 'locale'] as const;

/** Shows texts and dates as people of this locale write them; in English where the app doesn't speak their language. */
export function setLocale(name: string): void {
  const shown = isOffered(name) ? name : defaultLocale;
  Settings.defaultLocale = shown.replaceAll('_', '-');
  writeMmkv(...localeSetting, name);
  write('system.locale-state.locale', shown);
}

const complete = new Map<string, Readonly<Record<string, string | undefined>>>();

/** Every text in the locale's language, in English where the language lacks it. */
export function localeStrings(name: string): Readonly<Record<string, string | undefined>> {
  let strings = complete.get(name);
  if (strings === undefined) {
    strings = { ...localeEnUs, ...getLocaleStrings(name) };
    complete.set(name, strings);
  }
  return strings;
}

/** Whether the person measures in feet and gallons, as everybody does who has not chosen metres and litres. */
export const isImperial = (): boolean => read('records.user.preferences.units') !== 'metric';
