import { type UnitKey, invertLocalizeUnit, localizeUnit } from '@/locales/units';
import { parseNumber, toPrecision } from '@/util/math';
import { localDecimals } from '@/locales/numbers';

/** What a field shows of a stored number: rounded, in the person's unit. */
export function numberToText(value: number | undefined, unit?: UnitKey, precision = 2): string {
  if (value === undefined || !Number.isFinite(value)) return '';
  const shown = unit === undefined ? value : localizeUnit(unit, value)[1];
  return localDecimals(String(toPrecision(shown, precision)));
}

/** The number to store for what somebody typed; undefined when that is no number. */
export function textToNumber(text: string, unit?: UnitKey): number | undefined {
  const typed = parseNumber(text);
  return typed === undefined || unit === undefined ? typed : invertLocalizeUnit(unit, typed)[1];
}

/** Whether what was typed lies between two numbers as people see them, which may be rounded. No text is no end. */
export function isWithin(text: string, [from = '', to = '']: readonly string[]): boolean {
  const typed = parseNumber(text) ?? NaN;
  return typed >= (parseNumber(from) ?? -Infinity) && typed <= (parseNumber(to) ?? Infinity);
}
