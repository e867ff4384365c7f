/*
 * Labels the Spanish calendar: weekdays, month loading, weather, run times and soil water. The
 * soil labels read as a balance, from the water at the beginning, through irrigation, rain and
 * plant use, to what is left at the end.
 */
import type * as english from '../en/calendar';
import type { TextsOf } from '../languages';

/**
 * Weekday keys are irregular, such as Weds and Thurs, and must keep that spelling to be found. The
 * overlap text takes three values, the two overlapping names first and the detail after the colon
 * last.
 */
export const calendar: TextsOf<'es', typeof english.calendar> = {
  'weekday.Sun': 'Do',
  'weekday.Mon': 'Lu',
  'weekday.Tue': 'Ma',
  'weekday.Weds': 'Mi',
  'weekday.Thurs': 'Ju',
  'weekday.Fri': 'Vi',
  'weekday.Sat': 'Sa',

  'calendar.previous-month': 'Mes anterior',
  'calendar.next-month': 'Mes siguiente',
  'calendar.loading': 'Cargando el mes…',
  'calendar.incomplete': 'No pudimos cargar todo este mes. Revisa tu conexión a internet.',
  'calendar.watered': 'Regado: %1$s',
  'calendar.planned': 'Previsto: %1$s',
  'calendar.smart-expected': 'Quizá riegue el riego inteligente',

  'calendar.high': 'Máxima',
  'calendar.low': 'Mínima',
  'calendar.humidity': 'Humedad',
  'calendar.wind': 'Viento',
  'calendar.precip': 'Lluvia',
  'calendar.eto': 'Evaporación',

  'calendar.run-times': 'Duraciones',
  'calendar.no-watering': 'Sin riego',
  total: 'Total',
  'calendar.moisture-levels': 'Agua en el suelo',
  'calendar.beginning-moisture': 'Al principio',
  'calendar.irrigation': 'Riego',
  'calendar.rainfall': 'Lluvia',
  'calendar.plant-water-use': 'Usada por las plantas',
  'calendar.ending-moisture': 'Al final',

  'calendar.overlap-programs-format': '%1$s y %2$s se enciman: %3$s',
};
