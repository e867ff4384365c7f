/*
 * Hebrew texts for past watering, shown by day, week, month or year, in gallons, liters or
 * minutes, and broken down by zone or program.
 */
import type * as english from '../en/history';
import type { TextsOf } from '../languages';

/**
 * The unit words choose their form by the count but leave the number out, so it has to be shown
 * beside them: 1 gives the singular for liter, 5 the plural. Their second and third forms are
 * equal because two takes the ordinary plural here, yet both places stay filled to keep the one,
 * two, more order.
 */
export const history: TextsOf<'iw', typeof english.history> = {
  'history.day': 'יום',
  'history.week': 'שבוע',
  'history.month': 'חודש',
  'history.year': 'שנה',
  'history.earlier': 'מוקדם יותר',
  'history.later': 'מאוחר יותר',
  'history.gal': 'גלון',
  'history.l': 'ל׳',
  'history.minutes': '%1$[דקה|דקות|דקות]',
  'history.show-gallons': 'הצגה בגלונים',
  'history.show-liters': 'הצגה בליטרים',
  'history.show-minutes': 'הצגה בדקות',
  'history.no-timer': 'יש לבחור בקר כדי לראות את ההשקיות שלו',
  'week-format': 'שבוע %1$s',
  gallons: '%1$[גלון|גלונים|גלונים]',
  liters: '%1$[ליטר|ליטרים|ליטרים]',
  'days-watered': '%1$[יום השקיה|ימי השקיה|ימי השקיה]',
  'no-watering': 'עוד לא הייתה השקיה',
  'my-tavlo.watering-history.daily-totals': 'כל האזורים',
  'my-tavlo.watering-history.period-comparison': 'בהשוואה לשנה שעברה',
  'my-tavlo.watering-history.water-used-by-program': 'לפי תוכניות',
  'my-tavlo.watering-history.water-used-by-zone': 'לפי אזורים',
  'session.loading-watering-history': 'טוענים השקיות קודמות…',
  'zone.last-watered-colon': 'הושקה: %1$s',
  'zone.history': 'השקיות',
  'flume.know-your-flow': 'כל ליטר נספר',
  'flume.get-it': 'פרטים נוספים',
  'my-tavlo.watering-history.flume-ad-description':
    'מד מים של Flume על צינור המים מספר לאפליקציה כמה מים הבית והגינה באמת צורכים.',
};
