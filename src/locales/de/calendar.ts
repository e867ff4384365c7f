/*
 * Holds the German wording for the watering calendar: weekdays, weather, run times and the balance
 * of water in the soil. The balance labels run from the beginning level through irrigation, rain
 * and plant use to the ending level.
 */
import type * as english from '../en/calendar';
import type { TextsOf } from '../languages';

/**
 * The weekday keys vary in length, as in `Weds` and `Thurs`, so a key built from a day's name must
 * use these exact endings, or `translate` warns and shows the key itself. The overlap text takes
 * two program names and then a duration.
 */
export const calendar: TextsOf<'de', typeof english.calendar> = {
  'weekday.Sun': 'So',
  'weekday.Mon': 'Mo',
  'weekday.Tue': 'Di',
  'weekday.Weds': 'Mi',
  'weekday.Thurs': 'Do',
  'weekday.Fri': 'Fr',
  'weekday.Sat': 'Sa',

  'calendar.previous-month': 'Voriger Monat',
  'calendar.next-month': 'Nächster Monat',
  'calendar.loading': 'Der Monat wird geladen\u00A0…',
  'calendar.incomplete': 'Von diesem Monat ließ sich nicht alles laden. Prüfe deine Internetverbindung.',
  'calendar.watered': 'Bewässert: %1$s',
  'calendar.planned': 'Geplant: %1$s',
  'calendar.smart-expected': 'Vielleicht gießt die smarte Bewässerung',

  'calendar.high': 'Max.',
  'calendar.low': 'Min.',
  'calendar.humidity': 'Luftfeuchte',
  'calendar.wind': 'Wind',
  'calendar.precip': 'Regen',
  'calendar.eto': 'Verdunstung',

  'calendar.run-times': 'Laufzeiten',
  'calendar.no-watering': 'Keine Bewässerung',
  total: 'Gesamt',
  'calendar.moisture-levels': 'Wasser im Boden',
  'calendar.beginning-moisture': 'Zu Beginn',
  'calendar.irrigation': 'Bewässerung',
  'calendar.rainfall': 'Regen',
  'calendar.plant-water-use': 'Von den Pflanzen verbraucht',
  'calendar.ending-moisture': 'Am Ende',

  'calendar.overlap-programs-format': '%1$s und %2$s überschneiden sich um %3$s',
};
