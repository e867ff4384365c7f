/*
 * Gives the Italian patterns that join a measured value to its unit, in imperial and metric forms.
 */
import type * as english from '../en/units';
import type { TextsOf } from '../languages';

/**
 * The no-break space keeps number and unit on one line. %1$s inserts the value as given, so
 * rounding belongs to the caller: the two ml patterns are identical, and "12" in units/kph gives
 * "12 km/h".
 */
export const units: TextsOf<'it', typeof english.units> = {
  'units/in': '%1$s\u00A0in',
  'units/cm': '%1$s\u00A0cm',
  'units/ft': '%1$s\u00A0ft',
  'units/m': '%1$s\u00A0m',
  'units/mi': '%1$s\u00A0mi',
  'units/km': '%1$s\u00A0km',
  'units/f': '%1$s\u00A0°F',
  'units/c': '%1$s\u00A0°C',
  'units/gal': '%1$s\u00A0gal',
  'units/l': '%1$s\u00A0l',
  'units/ml': '%1$s\u00A0ml',
  'units/ml-2-decimal': '%1$s\u00A0ml',
  'units/gpm': '%1$s\u00A0gal/min',
  'units/lpm': '%1$s\u00A0l/min',
  'units/mph': '%1$s\u00A0mph',
  'units/kph': '%1$s\u00A0km/h',
  'units/in-s': '%1$s\u00A0in/s',
  'units/cm-s': '%1$s\u00A0cm/s',
  'units/in-hr': '%1$s\u00A0in/h',
  'units/cm-hr': '%1$s\u00A0cm/h',
  'units/in-day': '%1$s\u00A0in/giorno',
  'units/cm-day': '%1$s\u00A0cm/giorno',
};
