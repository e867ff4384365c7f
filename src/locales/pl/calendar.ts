/*
 * Holds the Polish labels for the watering calendar: short weekday names, a day's weather, run
 * times and the soil's water from start to end of the day. It is a plain lookup table, typed
 * against its English counterpart.
 */
import type * as english from '../en/calendar';
import type { TextsOf } from '../languages';

/**
 * Weds and Thurs are longer than the other day keys, so a key built from a three-letter day name
 * would miss them. A colon before the placeholder, as in "Podlano: %1$s", lets the inserted value
 * stand without a Polish case ending.
 */
export const calendar: TextsOf<'pl', typeof english.calendar> = {
  'weekday.Sun': 'nd',
  'weekday.Mon': 'pn',
  'weekday.Tue': 'wt',
  'weekday.Weds': 'śr',
  'weekday.Thurs': 'cz',
  'weekday.Fri': 'pt',
  'weekday.Sat': 'sb',

  'calendar.previous-month': 'Poprzedni miesiąc',
  'calendar.next-month': 'Następny miesiąc',
  'calendar.loading': 'Wczytywanie miesiąca…',
  'calendar.incomplete': 'Nie udało się wczytać całego miesiąca. Sprawdź połączenie z internetem.',
  'calendar.watered': 'Podlano: %1$s',
  'calendar.planned': 'Zaplanowano: %1$s',
  'calendar.smart-expected': 'Możliwe inteligentne podlewanie',

  'calendar.high': 'Maks.',
  'calendar.low': 'Min.',
  'calendar.humidity': 'Wilgotność',
  'calendar.wind': 'Wiatr',
  'calendar.precip': 'Deszcz',
  'calendar.eto': 'Parowanie',

  'calendar.run-times': 'Czasy podlewania',
  'calendar.no-watering': 'Bez podlewania',
  total: 'Razem',
  'calendar.moisture-levels': 'Woda w glebie',
  'calendar.beginning-moisture': 'Na początku',
  'calendar.irrigation': 'Podlewanie',
  'calendar.rainfall': 'Deszcz',
  'calendar.plant-water-use': 'Zużyte przez rośliny',
  'calendar.ending-moisture': 'Na końcu',

  'calendar.overlap-programs-format': '%1$s i %2$s nakładają się o %3$s',
};
