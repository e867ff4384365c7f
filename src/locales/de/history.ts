/*
 * German wording for past waterings, shown by day, week, month or year and measured in minutes,
 * gallons or litres.
 */
import type * as english from '../en/history';
import type { TextsOf } from '../languages';

/**
 * The form %1$[Minute|Minuten] carries the singular and the plural in one entry, singular first,
 * so that order and the bar must be kept. 'liters' needs no such pair because the German word is
 * the same for one and for many. 'history.gal' and 'history.l' are the short unit signs, separate
 * from the full words.
 */
export const history: TextsOf<'de', typeof english.history> = {
  'history.day': 'Tag',
  'history.week': 'Woche',
  'history.month': 'Monat',
  'history.year': 'Jahr',
  'history.earlier': 'Früher',
  'history.later': 'Später',
  'history.gal': 'gal',
  'history.l': 'l',
  'history.minutes': '%1$[Minute|Minuten]',
  'history.show-gallons': 'Gallonen zeigen',
  'history.show-liters': 'Liter zeigen',
  'history.show-minutes': 'Minuten zeigen',
  'history.no-timer': 'Wähle einen Timer, um seine Bewässerungen zu sehen',
  'week-format': 'Wo.\u00A0%1$s',
  gallons: '%1$[Gallone|Gallonen]',
  liters: 'Liter',
  'days-watered': '%1$[Tag|Tage] mit Bewässerung',
  'no-watering': 'Noch keine Bewässerung',
  'my-tavlo.watering-history.daily-totals': 'Alle Zonen',
  'my-tavlo.watering-history.period-comparison': 'Verglichen mit dem Vorjahr',
  'my-tavlo.watering-history.water-used-by-program': 'Nach Programm',
  'my-tavlo.watering-history.water-used-by-zone': 'Nach Zone',
  'session.loading-watering-history': 'Frühere Bewässerungen werden geladen\u00A0…',
  'zone.last-watered-colon': 'Bewässert: %1$s',
  'zone.history': 'Bewässerungen',
  'flume.know-your-flow': 'Jeden Liter kennen',
  'flume.get-it': 'Ansehen',
  'my-tavlo.watering-history.flume-ad-description':
    'Ein Flume-Zähler an deiner Wasserleitung sagt der App, wie viel Wasser Haus und Garten wirklich verbrauchen.',
};
