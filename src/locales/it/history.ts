/*
 * Provides the Italian wording for past waterings: period names, units, totals and comparisons.
 * Amounts come in two styles, a short unit sign and a full word with singular and plural forms.
 * The table only holds templates; numbers and names are filled in by whoever reads it.
 */
import type * as english from '../en/history';
import type { TextsOf } from '../languages';

/**
 * A bracketed placeholder such as %1$[minuto|minuti] carries two word forms, singular before the
 * bar and plural after it, so keep that order and the bar when editing. Plain %1$s takes a ready
 * value: week 12 turns 'week-format' into "Sett. 12". "Prima" and "Dopo" are a pair meaning
 * earlier and later, not "first".
 */
export const history: TextsOf<'it', typeof english.history> = {
  'history.day': 'Giorno',
  'history.week': 'Settimana',
  'history.month': 'Mese',
  'history.year': 'Anno',
  'history.earlier': 'Prima',
  'history.later': 'Dopo',
  'history.gal': 'gal',
  'history.l': 'l',
  'history.minutes': '%1$[minuto|minuti]',
  'history.show-gallons': 'Mostra i galloni',
  'history.show-liters': 'Mostra i litri',
  'history.show-minutes': 'Mostra i minuti',
  'history.no-timer': 'Scegli un programmatore per vedere le sue irrigazioni',
  'week-format': 'Sett. %1$s',
  gallons: '%1$[gallone|galloni]',
  liters: '%1$[litro|litri]',
  'days-watered': '%1$[giorno|giorni] di irrigazione',
  'no-watering': 'Ancora nessuna irrigazione',
  'my-tavlo.watering-history.daily-totals': 'Tutte le zone',
  'my-tavlo.watering-history.period-comparison': 'Confronto con un anno fa',
  'my-tavlo.watering-history.water-used-by-program': 'Per programma',
  'my-tavlo.watering-history.water-used-by-zone': 'Per zona',
  'session.loading-watering-history': 'Caricamento delle irrigazioni passate…',
  'zone.last-watered-colon': 'Irrigata: %1$s',
  'zone.history': 'Irrigazioni',
  'flume.know-your-flow': 'Conosci ogni litro',
  'flume.get-it': 'Scopri di più',
  'my-tavlo.watering-history.flume-ad-description':
    'Un contatore Flume sul tubo dell’acqua dice all’app quanta acqua usano davvero la casa e il giardino.',
};
