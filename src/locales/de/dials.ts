/*
 * Gives the German wording for the dials that set a run time and for the display of watering in
 * progress.
 */
import type * as english from '../en/dials';
import type { TextsOf } from '../languages';

/**
 * The step texts contain their amounts, so `less-minutes` and `more-minutes` must change if the
 * step is no longer ten minutes. `left` means time remaining, not a direction.
 */
export const dials: TextsOf<'de', typeof english.dials> = {
  'watering-wheel.run-time': 'Laufzeit',
  'watering-wheel.hours': 'Std.',
  'watering-wheel.minutes': 'Min.',
  'watering-wheel.seconds': 'Sek.',
  'watering-wheel.set-hours': 'Stunden einstellen',
  'watering-wheel.set-minutes': 'Minuten einstellen',
  'watering-wheel.set-seconds': 'Sekunden einstellen',
  'subtract-minute': '1 Minute weniger',
  'less-minutes': '10 Minuten weniger',
  'subtract-hour': '1 Stunde weniger',
  'add-hour': '1 Stunde mehr',
  'more-minutes': '10 Minuten mehr',
  'add-minute': '1 Minute mehr',

  'home.watering-progress': 'Fortschritt der Bewässerung',
  'home.active-pump-delay': 'Pumpe läuft an',
  'home.active-rain-sensor': 'Pause wegen Regen',
  'home.tap-for-more': 'Antippen für',
  'home.watering-details': 'Verbrauch',
  left: 'übrig',
};
