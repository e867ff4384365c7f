/*
 * Carries the Spanish texts for the dials that set a watering time and for the one that shows
 * watering in progress.
 */
import type * as english from '../en/dials';
import type { TextsOf } from '../languages';

/**
 * The step labels have their amounts written into them (1 minute, 10 minutes, 1 hour), so they
 * must be changed by hand if the steps change. “Toca para ver” and “el consumo” are two halves of
 * one sentence, hence the lower case in the second.
 */
export const dials: TextsOf<'es', typeof english.dials> = {
  'watering-wheel.run-time': 'Duración',
  'watering-wheel.hours': 'h',
  'watering-wheel.minutes': 'min',
  'watering-wheel.seconds': 's',
  'watering-wheel.set-hours': 'Ajustar las horas',
  'watering-wheel.set-minutes': 'Ajustar los minutos',
  'watering-wheel.set-seconds': 'Ajustar los segundos',
  'subtract-minute': '1 minuto menos',
  'less-minutes': '10 minutos menos',
  'subtract-hour': '1 hora menos',
  'add-hour': '1 hora más',
  'more-minutes': '10 minutos más',
  'add-minute': '1 minuto más',

  'home.watering-progress': 'Avance del riego',
  'home.active-pump-delay': 'Arranca la bomba',
  'home.active-rain-sensor': 'En pausa por lluvia',
  'home.tap-for-more': 'Toca para ver',
  'home.watering-details': 'el consumo',
  left: 'restante',
};
