import { type UnitKey, invertLocalizeUnit, localizeUnit } from '@/locales/units';
import { parseNumber, toPrecision } from '@/util/math';

/** What a field shows of a stored number: rounded, in the person's unit. */
export function numberToText(value: number | undefined, unit?: UnitKey, precision = 2): string {
  if (value === undefined || !Number.isFinite(value)) return '';
  const shown = unit === undefined ? value : localizeUnit(unit, value)[1];
  return String(toPrecision(shown, precision));
}

/** The number to store for what somebody typed; undefined when that is no number. */
export function textToNumber(text: string, unit?: UnitKey): number | undefined {
  const typed = parseNumber(text);
  return typed === undefined || unit === undefined ? typed : invertLocalizeUnit(unit, typed)[1];
}
