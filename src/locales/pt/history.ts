/*
 * Supplies the Portuguese wording for watering history: the period switch, the unit labels, the
 * chart headings and an advert for a flow meter. It is plain data, typed against the English
 * table, which is imported for its type alone and so adds nothing at run time.
 */
import type * as english from '../en/history';
import type { TextsOf } from '../languages';

/**
 * Bracketed entries list the singular before the plural, split by a bar, and words outside the
 * bracket serve both: 'days-watered' reads "dia de rega" or "dias de rega". Keep that order in new
 * entries.
 */
export const history: TextsOf<'pt', typeof english.history> = {
  'history.day': 'Dia',
  'history.week': 'Semana',
  'history.month': 'Mês',
  'history.year': 'Ano',
  'history.earlier': 'Antes',
  'history.later': 'Depois',
  'history.gal': 'gal',
  'history.l': 'L',
  'history.minutes': '%1$[minuto|minutos]',
  'history.show-gallons': 'Mostrar galões',
  'history.show-liters': 'Mostrar litros',
  'history.show-minutes': 'Mostrar minutos',
  'history.no-timer': 'Escolha um programador para ver as regas dele',
  'week-format': 'Sem. %1$s',
  gallons: '%1$[galão|galões]',
  liters: '%1$[litro|litros]',
  'days-watered': '%1$[dia|dias] de rega',
  'no-watering': 'Nenhuma rega ainda',
  'my-tavlo.watering-history.daily-totals': 'Todas as zonas',
  'my-tavlo.watering-history.period-comparison': 'Comparado com um ano atrás',
  'my-tavlo.watering-history.water-used-by-program': 'Por programa',
  'my-tavlo.watering-history.water-used-by-zone': 'Por zona',
  'session.loading-watering-history': 'Carregando regas anteriores…',
  'zone.last-watered-colon': 'Regada: %1$s',
  'zone.history': 'Regas',
  'flume.know-your-flow': 'Saiba de cada litro',
  'flume.get-it': 'Conhecer',
  'my-tavlo.watering-history.flume-ad-description':
    'Um medidor Flume no cano de água diz ao app quanta água a casa e o jardim gastam de verdade.',
};
