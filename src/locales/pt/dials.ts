/*
 * Carries the Portuguese texts for setting a watering duration and for the home dial that shows a
 * watering in progress.
 */
import type * as english from '../en/dials';
import type { TextsOf } from '../languages';

/**
 * Step labels spell out amount and direction, so "10 minutos a menos" has to match what its button
 * really subtracts. 'home.tap-for-more' stops after the article "o" and is completed by "consumo"
 * in 'home.watering-details'; change one and the gender must still fit the other.
 */
export const dials: TextsOf<'pt', typeof english.dials> = {
  'watering-wheel.run-time': 'Duração',
  'watering-wheel.hours': 'h',
  'watering-wheel.minutes': 'min',
  'watering-wheel.seconds': 's',
  'watering-wheel.set-hours': 'Definir as horas',
  'watering-wheel.set-minutes': 'Definir os minutos',
  'watering-wheel.set-seconds': 'Definir os segundos',
  'subtract-minute': '1 minuto a menos',
  'less-minutes': '10 minutos a menos',
  'subtract-hour': '1 hora a menos',
  'add-hour': '1 hora a mais',
  'more-minutes': '10 minutos a mais',
  'add-minute': '1 minuto a mais',

  'home.watering-progress': 'Progresso da rega',
  'home.active-pump-delay': 'A bomba está ligando',
  'home.active-rain-sensor': 'Em pausa pela chuva',
  'home.tap-for-more': 'Toque para ver o',
  'home.watering-details': 'consumo',
  left: 'restantes',
};
