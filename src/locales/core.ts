import { type TextArgument, formatLocaleString } from './format';
import { type UnitKey, isUnitKey, localizeUnit, roundForUnit } from './units';
import { isImperial, locale, textIn } from './common';
import { localDecimals, wholeNumber } from './numbers';
import type { TextName } from './en-us';
import { useMemo } from 'react';
import { useTracked } from '@/db/core';
import { warn } from '@/util/log';

export { formatLocaleString } from './format';
export { setLocale } from './common';
export { wholeNumber } from './numbers';
export { localizeUnit as units } from './units';

/** The name of a text, or a pair of units such as "units/ft:m" for a number with its unit. */
export type TextKey = TextName | UnitKey;

function unitText(current: string, key: UnitKey, value: TextArgument): string {
  const [unit, local] = localizeUnit(key, value === undefined ? undefined : Number(value));
  const shown = local !== undefined && (local < 1_000 ? roundForUnit(unit, local) : wholeNumber(local));
  return formatLocaleString(textIn(current, unit) ?? '', shown === false ? undefined : shown);
}

/** `t` for a key that is put together while the app runs; a key without a text shows itself. */
export function translate(key: string | undefined, ...args: readonly TextArgument[]): string {
  const current = locale();
  if (key === undefined || current === undefined) return '';
  try {
    if (isUnitKey(key)) return unitText(current, key, args[0]);
    const text = textIn(current, key);
    if (text !== undefined) return text.includes('%') ? formatLocaleString(text, ...args) : text;
  } catch (error) {
    warn('*** LOCALE STRING ERROR:', error);
    warn('*** Locale arguments: ', key, args);
    return '';
  }
  warn('No locale string found in', current, 'for', `:${key}`);
  return `:${key}`;
}

/**
 * The text of the key in the person's language with its arguments put in; a unit key shows its number in the
 * person's units. Components take it from `useT`, so that they draw again when one of the two changes.
 */
export const t: (key: TextKey | undefined, ...args: readonly TextArgument[]) => string = translate;

/** A number with its unit, always so many decimals and a sign, if one is given, for figures that stand below each other. */
export function tDecimals(key: UnitKey, value: number, decimals: number, sign = ''): string {
  const [unit, local] = localizeUnit(key, value);
  const figure = local.toFixed(decimals);
  // Nothing is neither more nor less.
  const shown = Number(figure) === 0 ? (0).toFixed(decimals) : sign + figure;
  return formatLocaleString(textIn(locale() ?? '', unit) ?? '', localDecimals(shown));
}

/** `t` for a component: a new function whenever the language or the units change, so that all is drawn anew. */
export function useT(): typeof t {
  const settings = useTracked(() => `${locale()} ${isImperial()}`);
  return useMemo(
    () =>
      (key, ...args) =>
        t(key, ...args),
    // eslint-disable-next-line react/exhaustive-deps -- the new function is the signal
    [settings],
  );
}
