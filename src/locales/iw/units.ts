/*
 * Puts Hebrew unit names after figures; converting and rounding have to happen before a figure
 * gets here.
 */
import type * as english from '../en/units';
import type { TextsOf } from '../languages';

export const units: TextsOf<'iw', typeof english.units> = {
  'units/in': '%1$s\u00A0אינץ׳',
  'units/cm': '%1$s\u00A0ס״מ',
  'units/ft': '%1$s\u00A0רגל',
  'units/m': '%1$s\u00A0מ׳',
  'units/mi': '%1$s\u00A0מייל',
  'units/km': '%1$s\u00A0ק״מ',
  'units/f': '%1$s°F',
  'units/c': '%1$s°C',
  'units/gal': '%1$s\u00A0גלון',
  'units/l': '%1$s\u00A0ל׳',
  'units/ml': '%1$s\u00A0מ״ל',
  'units/ml-2-decimal': '%1$s\u00A0מ״ל',
  'units/gpm': '%1$s\u00A0גלון/דק׳',
  'units/lpm': '%1$s\u00A0ל׳/דק׳',
  'units/mph': '%1$s\u00A0מייל/שעה',
  'units/kph': '%1$s\u00A0קמ״ש',
  'units/in-s': '%1$s\u00A0אינץ׳/שנ׳',
  'units/cm-s': '%1$s\u00A0ס״מ/שנ׳',
  'units/in-hr': '%1$s\u00A0אינץ׳/שעה',
  'units/cm-hr': '%1$s\u00A0ס״מ/שעה',
  'units/in-day': '%1$s\u00A0אינץ׳/יום',
  'units/cm-day': '%1$s\u00A0ס״מ/יום',
};
