/*
 * Labels the calendar in French, from weekday headings and month navigation to the weather, run
 * times and soil water of a day.
 */
import type * as english from '../en/calendar';
import type { TextsOf } from '../languages';

/**
 * The weekday keys are irregular: 'Weds' and 'Thurs' sit beside three-letter ones, so cutting an
 * English day name to three letters would miss both. The overlap text needs three arguments, two
 * programs and a time: "A", "B" and "6:00" give "A et B se chevauchent à 6:00".
 */
export const calendar: TextsOf<'fr', typeof english.calendar> = {
  'weekday.Sun': 'Di',
  'weekday.Mon': 'Lu',
  'weekday.Tue': 'Ma',
  'weekday.Weds': 'Me',
  'weekday.Thurs': 'Je',
  'weekday.Fri': 'Ve',
  'weekday.Sat': 'Sa',

  'calendar.previous-month': 'Mois précédent',
  'calendar.next-month': 'Mois suivant',
  'calendar.loading': 'Chargement du mois…',
  'calendar.incomplete': 'Impossible de charger tout ce mois. Vérifiez votre connexion Internet.',
  'calendar.watered': 'Arrosé\u00A0: %1$s',
  'calendar.planned': 'Prévu\u00A0: %1$s',
  'calendar.smart-expected': 'L’arrosage intelligent arrosera peut-être',

  'calendar.high': 'Maximum',
  'calendar.low': 'Minimum',
  'calendar.humidity': 'Humidité',
  'calendar.wind': 'Vent',
  'calendar.precip': 'Pluie',
  'calendar.eto': 'Évaporation',

  'calendar.run-times': 'Durées',
  'calendar.no-watering': 'Pas d’arrosage',
  total: 'Total',
  'calendar.moisture-levels': 'Eau dans le sol',
  'calendar.beginning-moisture': 'Au début',
  'calendar.irrigation': 'Arrosage',
  'calendar.rainfall': 'Pluie',
  'calendar.plant-water-use': 'Bue par les plantes',
  'calendar.ending-moisture': 'À la fin',

  'calendar.overlap-programs-format': '%1$s et %2$s se chevauchent à %3$s',
};
