/*
 * Words the run-time dials and the watering progress display in French, with short unit signs to
 * show beside numbers and full phrases for the controls that change them.
 */
import type * as english from '../en/dials';
import type { TextsOf } from '../languages';

/**
 * `less-minutes` and `more-minutes` mean steps of 10, which their keys don't say; the amounts are
 * fixed text, so a different step needs new wording. `left` is time remaining, not a direction.
 */
export const dials: TextsOf<'fr', typeof english.dials> = {
  'watering-wheel.run-time': 'Durée',
  'watering-wheel.hours': 'h',
  'watering-wheel.minutes': 'min',
  'watering-wheel.seconds': 's',
  'watering-wheel.set-hours': 'Régler les heures',
  'watering-wheel.set-minutes': 'Régler les minutes',
  'watering-wheel.set-seconds': 'Régler les secondes',
  'subtract-minute': '1 minute de moins',
  'less-minutes': '10 minutes de moins',
  'subtract-hour': '1 heure de moins',
  'add-hour': '1 heure de plus',
  'more-minutes': '10 minutes de plus',
  'add-minute': '1 minute de plus',

  'home.watering-progress': 'Avancement de l’arrosage',
  'home.active-pump-delay': 'La pompe démarre',
  'home.active-rain-sensor': 'En pause\u00A0: pluie',
  'home.tap-for-more': 'Touchez pour',
  'home.watering-details': 'l’eau utilisée',
  left: 'restant',
};
