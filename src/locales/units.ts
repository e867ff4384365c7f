import { isImperial } from './common';
import { units } from './en/units';

const times = (factor: number) => (value: number) => value * factor;
const over = (factor: number) => (value: number) => value / factor;

/** How a value of the first unit becomes one of the second. */
export const unitConversions = {
  'units/mi:m': over(0.000621),
  'units/m:mi': times(0.000621),
  'units/ft:m': over(3.28084),
  'units/m:ft': times(3.28084),
  'units/mi:km': times(1.609344),
  'units/km:mi': over(1.609344),
  'units/in:cm': times(2.54),
  'units/cm:in': over(2.54),
  'units/gal:l': times(3.78541),
  'units/l:gal': over(3.78541),
  'units/f:c': (value: number) => (value - 32) / 1.8,
  'units/c:f': (value: number) => value * 1.8 + 32,
  'units/gpm:lpm': times(3.78541),
  'units/lpm:gpm': over(3.78541),
  'units/mph:kph': times(1.609344),
  'units/kph:mph': over(1.609344),
  'units/in-s:cm-s': times(2.54),
  'units/cm-s:in-s': over(2.54),
  'units/in-hr:cm-hr': times(2.54),
  'units/cm-hr:in-hr': over(2.54),
  'units/in-day:cm-day': times(2.54),
  'units/cm-day:in-day': over(2.54),
};

/** One unit, which is also the key of its text. */
export type Unit = keyof typeof units;
/** The unit that a value is kept in and the one that people with metric units see. */
export type UnitPair = keyof typeof unitConversions;
export type UnitKey = Unit | UnitPair;

type LocalUnit<Value> = readonly [unit: Unit, value: Value];

const unitsOf = (key: UnitKey) =>
  key
    .slice('units/'.length)
    .split(':')
    .map(name => `units/${name}` as Unit) as [Unit, Unit?];

const isPair = (key: UnitKey): key is UnitPair => Object.hasOwn(unitConversions, key);

/** What the person sees of a stored value: the unit and the value in that unit, not rounded. */
export function localizeUnit(key: UnitKey, value: number): LocalUnit<number>;
export function localizeUnit(key: UnitKey, value: number | undefined): LocalUnit<number | undefined>;
export function localizeUnit(key: UnitKey, value: number | undefined): LocalUnit<number | undefined> {
  const [stored, metric] = unitsOf(key);
  if (metric === undefined || !isPair(key) || isImperial()) return [stored, value];
  return [metric, value === undefined ? undefined : unitConversions[key](value)];
}

/** The way back: what the person entered, in the unit that it is stored in. */
export function invertLocalizeUnit(key: UnitKey, value: number): LocalUnit<number> {
  const [stored, metric] = unitsOf(key);
  if (metric === undefined || isImperial()) return [stored, value];
  const back = `${metric}:${stored.slice('units/'.length)}` as UnitPair;
  return [stored, unitConversions[back](value)];
}

const decimals: { readonly [Key in Unit]?: number } = { 'units/ml': 0, 'units/f': 1, 'units/c': 1 };

/** The number as its unit's text shows it: as many decimals as help, and no trailing zeros. */
export const roundForUnit = (unit: Unit, value: number): number => Number(value.toFixed(decimals[unit] ?? 2));

export const isUnitKey = (key: string): key is UnitKey =>
  Object.hasOwn(units, key) || Object.hasOwn(unitConversions, key);
