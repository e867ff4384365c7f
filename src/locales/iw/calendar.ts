/*
 * Names the parts of the watering calendar in Hebrew: weekdays, month loading, weather figures and
 * a day's soil-water balance from morning to evening.
 */
import type * as english from '../en/calendar';
import type { TextsOf } from '../languages';

/**
 * The weekday keys are irregular ('Weds', 'Thurs') and must be matched exactly. The overlap text
 * puts the third value first: "A", "B" and "06:00" yield the time, then A, then B. The
 * right-to-left mark before the comma keeps two Latin names in Hebrew order.
 */
export const calendar: TextsOf<'iw', typeof english.calendar> = {
  'weekday.Sun': 'א׳',
  'weekday.Mon': 'ב׳',
  'weekday.Tue': 'ג׳',
  'weekday.Weds': 'ד׳',
  'weekday.Thurs': 'ה׳',
  'weekday.Fri': 'ו׳',
  'weekday.Sat': 'ש׳',

  'calendar.previous-month': 'החודש הקודם',
  'calendar.next-month': 'החודש הבא',
  'calendar.loading': 'טוענים את החודש…',
  'calendar.incomplete': 'לא הצלחנו לטעון את כל החודש הזה. כדאי לבדוק את החיבור לאינטרנט.',
  'calendar.watered': 'הושקה: %1$s',
  'calendar.planned': 'מתוכנן: %1$s',
  'calendar.smart-expected': 'ייתכן שההשקיה החכמה תשקה',

  'calendar.high': 'מרבית',
  'calendar.low': 'מזערית',
  'calendar.humidity': 'לחות',
  'calendar.wind': 'רוח',
  'calendar.precip': 'גשם',
  'calendar.eto': 'התאדות',

  'calendar.run-times': 'משכי ההשקיה',
  'calendar.no-watering': 'אין השקיה',
  total: 'סך הכול',
  'calendar.moisture-levels': 'המים בקרקע',
  'calendar.beginning-moisture': 'בתחילת היום',
  'calendar.irrigation': 'השקיה',
  'calendar.rainfall': 'גשם',
  'calendar.plant-water-use': 'נוצל בידי הצמחים',
  'calendar.ending-moisture': 'בסוף היום',

  'calendar.overlap-programs-format': 'חפיפה בשעה %3$s: %1$s\u200F, %2$s',
};
