import { defaultLocale, locale } from './common';

const tag = () => (locale() ?? defaultLocale).replaceAll('_', '-');

const decimalSigns = new Map<string, string>();

/** What people write before the decimals: "," in most of Europe and in Brazil. */
function decimalSign(): string {
  const name = tag();
  // The phone takes long to find out, the first time; home needs not ask in English.
  if (name.startsWith('en')) return '.';
  const known = decimalSigns.get(name) ?? (1.5).toLocaleString(name).charAt(1);
  decimalSigns.set(name, known);
  return known;
}

/** "2,5" for "2.5", where people write it so. */
export const localDecimals = (digits: string): string => digits.replace('.', decimalSign());

/** "2,269" for 2268.7: a large figure is read by its thousands. */
export const wholeNumber = (value: number): string => Math.round(value).toLocaleString(tag());
