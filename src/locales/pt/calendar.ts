/*
 * Supplies the Portuguese wording for the watering calendar: short weekday names, loading states,
 * weather, run times and the day's soil water, from its level at the start through gains and use
 * to its level at the end.
 */
import type * as english from '../en/calendar';
import type { TextsOf } from '../languages';

/**
 * The weekday keys vary in length: 'weekday.Weds' and 'weekday.Thurs' sit beside 'weekday.Mon', so
 * cutting English names to three letters would miss two of them. The overlap text takes two
 * program names and then a time.
 */
export const calendar: TextsOf<'pt', typeof english.calendar> = {
  'weekday.Sun': 'Dom',
  'weekday.Mon': 'Seg',
  'weekday.Tue': 'Ter',
  'weekday.Weds': 'Qua',
  'weekday.Thurs': 'Qui',
  'weekday.Fri': 'Sex',
  'weekday.Sat': 'Sáb',

  'calendar.previous-month': 'Mês anterior',
  'calendar.next-month': 'Próximo mês',
  'calendar.loading': 'Buscando o mês…',
  'calendar.incomplete': 'Não conseguimos buscar o mês inteiro. Verifique sua conexão com a internet.',
  'calendar.watered': 'Regado: %1$s',
  'calendar.planned': 'Previsto: %1$s',
  'calendar.smart-expected': 'A rega inteligente pode regar',

  'calendar.high': 'Máxima',
  'calendar.low': 'Mínima',
  'calendar.humidity': 'Umidade',
  'calendar.wind': 'Vento',
  'calendar.precip': 'Chuva',
  'calendar.eto': 'Evaporação',

  'calendar.run-times': 'Durações',
  'calendar.no-watering': 'Sem rega',
  total: 'Total',
  'calendar.moisture-levels': 'Água no solo',
  'calendar.beginning-moisture': 'No início',
  'calendar.irrigation': 'Rega',
  'calendar.rainfall': 'Chuva',
  'calendar.plant-water-use': 'Usada pelas plantas',
  'calendar.ending-moisture': 'No fim',

  'calendar.overlap-programs-format': '%1$s e %2$s coincidem às %3$s',
};
