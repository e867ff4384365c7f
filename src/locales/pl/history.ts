/*
 * Gives the watering history its Polish texts: period names, units, totals and headings. Amounts
 * use a bracketed list of three word forms, because Polish nouns change with the number in front
 * of them.
 */
import type * as english from '../en/history';
import type { TextsOf } from '../languages';

export const history: TextsOf<'pl', typeof english.history> = {
  'history.day': 'Dzień',
  'history.week': 'Tydzień',
  'history.month': 'Miesiąc',
  'history.year': 'Rok',
  'history.earlier': 'Wcześniej',
  'history.later': 'Później',
  'history.gal': 'gal',
  'history.l': 'l',
  'history.minutes': '%1$[minuta|minuty|minut]',
  'history.show-gallons': 'Pokaż galony',
  'history.show-liters': 'Pokaż litry',
  'history.show-minutes': 'Pokaż minuty',
  'history.no-timer': 'Wybierz sterownik, by zobaczyć jego podlewania',
  'week-format': 'Tyg.\u00A0%1$s',
  gallons: '%1$[galon|galony|galonów]',
  liters: '%1$[litr|litry|litrów]',
  'days-watered': '%1$[dzień|dni|dni] z podlewaniem',
  'no-watering': 'Nie było jeszcze podlewania',
  'my-tavlo.watering-history.daily-totals': 'Wszystkie strefy',
  'my-tavlo.watering-history.period-comparison': 'W porównaniu z zeszłym rokiem',
  'my-tavlo.watering-history.water-used-by-program': 'Według programów',
  'my-tavlo.watering-history.water-used-by-zone': 'Według stref',
  'session.loading-watering-history': 'Wczytywanie wcześniejszych podlewań…',
  'zone.last-watered-colon': 'Podlano: %1$s',
  'zone.history': 'Podlewania',
  'flume.know-your-flow': 'Liczy się każdy litr',
  'flume.get-it': 'Zobacz',
  'my-tavlo.watering-history.flume-ad-description':
    'Licznik Flume na rurze z wodą powie aplikacji, ile wody naprawdę zużywają dom i ogród.',
};
