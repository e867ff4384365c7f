/*
 * Labels the watering history in Spanish, with its periods, its units and its totals by program or
 * zone, and adds a short promotion for a water meter.
 */
import type * as english from '../en/history';
import type { TextsOf } from '../languages';

/**
 * Entries such as minutes, gallons and days contain the word but not the number, which has to be
 * shown beside them. The value only selects the form, singular first: 1 is meant to give “día de
 * riego” and 5 “días de riego”. In the week label a no-break space keeps “Sem.” and its number on
 * one line, so 23 reads “Sem. 23”.
 */
export const history: TextsOf<'es', typeof english.history> = {
  'history.day': 'Día',
  'history.week': 'Semana',
  'history.month': 'Mes',
  'history.year': 'Año',
  'history.earlier': 'Anterior',
  'history.later': 'Siguiente',
  'history.gal': 'gal',
  'history.l': 'L',
  'history.minutes': '%1$[minuto|minutos]',
  'history.show-gallons': 'Mostrar galones',
  'history.show-liters': 'Mostrar litros',
  'history.show-minutes': 'Mostrar minutos',
  'history.no-timer': 'Elige un programador para ver sus riegos',
  'week-format': 'Sem.\u00A0%1$s',
  gallons: '%1$[galón|galones]',
  liters: '%1$[litro|litros]',
  'days-watered': '%1$[día|días] de riego',
  'no-watering': 'Aún no hay riegos',
  'my-tavlo.watering-history.daily-totals': 'Todas las zonas',
  'my-tavlo.watering-history.period-comparison': 'Comparado con hace un año',
  'my-tavlo.watering-history.water-used-by-program': 'Por programa',
  'my-tavlo.watering-history.water-used-by-zone': 'Por zona',
  'session.loading-watering-history': 'Cargando riegos anteriores…',
  'zone.last-watered-colon': 'Regado: %1$s',
  'zone.history': 'Riegos',
  'flume.know-your-flow': 'Conoce cada gota',
  'flume.get-it': 'Ver más',
  'my-tavlo.watering-history.flume-ad-description':
    'Un medidor Flume en tu tubería le dice a la app cuánta agua usan realmente la casa y el jardín.',
};
