/*
 * Gives the Italian texts for setting a run time and for following a watering in progress.
 */
import type * as english from '../en/dials';
import type { TextsOf } from '../languages';

/**
 * "Tocca per il" and "consumo" form one phrase across two keys, so the article must agree with the
 * noun if either changes. The steps of 1 minute, 10 minutes and 1 hour are written into the texts
 * and must equal what the buttons do.
 */
export const dials: TextsOf<'it', typeof english.dials> = {
  'watering-wheel.run-time': 'Durata',
  'watering-wheel.hours': 'ore',
  'watering-wheel.minutes': 'min',
  'watering-wheel.seconds': 'sec',
  'watering-wheel.set-hours': 'Imposta le ore',
  'watering-wheel.set-minutes': 'Imposta i minuti',
  'watering-wheel.set-seconds': 'Imposta i secondi',
  'subtract-minute': '1 minuto in meno',
  'less-minutes': '10 minuti in meno',
  'subtract-hour': '1 ora in meno',
  'add-hour': '1 ora in più',
  'more-minutes': '10 minuti in più',
  'add-minute': '1 minuto in più',

  'home.watering-progress': 'Avanzamento dell’irrigazione',
  'home.active-pump-delay': 'La pompa si avvia',
  'home.active-rain-sensor': 'In pausa per pioggia',
  'home.tap-for-more': 'Tocca per il',
  'home.watering-details': 'consumo',
  left: 'rimasti',
};
