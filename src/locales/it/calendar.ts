/*
 * Supplies the Italian texts for a month calendar of watering, from weekday abbreviations and
 * loading messages to weather figures and a day's soil water balance. It is a constant table
 * without logic, and both imports are type-only, so they are erased at run time and the English
 * module only shapes the type.
 */
import type * as english from '../en/calendar';
import type { TextsOf } from '../languages';

/**
 * The overlap text takes two programs and then a time: "A", "B" and "6:00" give "A e B si
 * sovrappongono alle 6:00". "Pioggia" appears twice on purpose of meaning: `calendar.precip` sits
 * among the weather labels, `calendar.rainfall` among the soil water labels, so either can be
 * reworded alone.
 */
export const calendar: TextsOf<'it', typeof english.calendar> = {
  'weekday.Sun': 'Dom',
  'weekday.Mon': 'Lun',
  'weekday.Tue': 'Mar',
  'weekday.Weds': 'Mer',
  'weekday.Thurs': 'Gio',
  'weekday.Fri': 'Ven',
  'weekday.Sat': 'Sab',

  'calendar.previous-month': 'Mese precedente',
  'calendar.next-month': 'Mese successivo',
  'calendar.loading': 'Caricamento del mese…',
  'calendar.incomplete': 'Non siamo riusciti a caricare tutto il mese. Controlla la connessione a internet.',
  'calendar.watered': 'Irrigato: %1$s',
  'calendar.planned': 'Previsto: %1$s',
  'calendar.smart-expected': 'Forse irrigazione intelligente',

  'calendar.high': 'Massima',
  'calendar.low': 'Minima',
  'calendar.humidity': 'Umidità',
  'calendar.wind': 'Vento',
  'calendar.precip': 'Pioggia',
  'calendar.eto': 'Evaporazione',

  'calendar.run-times': 'Durate',
  'calendar.no-watering': 'Nessuna irrigazione',
  total: 'Totale',
  'calendar.moisture-levels': 'Acqua nel terreno',
  'calendar.beginning-moisture': 'All’inizio',
  'calendar.irrigation': 'Irrigazione',
  'calendar.rainfall': 'Pioggia',
  'calendar.plant-water-use': 'Usata dalle piante',
  'calendar.ending-moisture': 'Alla fine',

  'calendar.overlap-programs-format': '%1$s e %2$s si sovrappongono alle %3$s',
};
