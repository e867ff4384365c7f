import { languageOf, locale, readLanguage } from './common';
import { localDecimals } from './numbers';
import { mirroredLanguages } from '@/platform/mirrored-languages';

export type TextArgument = string | number | undefined;

const placeholder = /%(?:%|(?:(\d+)\$)?(?:\.(\d))?([sdf]))/g;

/** "%1$[zone|zones]": the word that goes with the first argument, which may itself hold placeholders. */
const counted = /%(\d+)\$\[([^\]]*)\]/g;

function shown(value: TextArgument, conversion: string | undefined, decimals: string | undefined): string {
  if (value === undefined) return '';
  if (conversion === 'd') return String(Math.trunc(Number(value)));
  if (decimals !== undefined) return localDecimals(Number(value).toFixed(Number(decimals)));
  return typeof value === 'number' ? localDecimals(String(value)) : value;
}

/** Where people read from the right, a sign would land behind its number. */
const keepSign = (text: string) =>
  /^[+-]\d/.test(text) && mirroredLanguages.includes(languageOf(locale() ?? ''))
    ? `\u2066${text}\u2069`
    : text;

function formFor(value: TextArgument, forms: readonly string[]): string {
  const count = typeof value === 'string' ? Number(value.replace(',', '.')) : (value ?? NaN);
  // What is no number, such as "1, 3", means several.
  const wanted = Number.isNaN(count)
    ? Infinity
    : readLanguage(locale() ?? '')
        ?.plural()
        .formFor(count);
  return forms[Math.min(wanted ?? 0, forms.length - 1)] ?? '';
}

/**
 * The text with its placeholders filled: "%2$s" takes the second argument, so that every language can put them
 * in its own order, and a plain "%s" the next one. Throws when an argument is missing.
 */
export function formatLocaleString(text: string, ...args: readonly TextArgument[]): string {
  let next = 0;
  return text
    .replace(counted, (_, position: string, forms: string) =>
      formFor(args[Number(position) - 1], forms.split('|')),
    )
    .replace(placeholder, (found, position?: string, decimals?: string, conversion?: string) => {
      if (found === '%%') return '%';
      const index = position === undefined ? next++ : Number(position) - 1;
      if (index < 0 || index >= args.length) throw new Error(`No argument for ${found} in "${text}"`);
      return keepSign(shown(args[index], conversion, decimals));
    });
}
