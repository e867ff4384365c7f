/*
 * Labels the dials that set and show a watering time, in Polish.
 */
import type * as english from '../en/dials';
import type { TextsOf } from '../languages';

/**
 * Step sizes are written into the words, ten minutes for less-minutes and more-minutes, so a
 * changed step needs new text here. The abbreviated units "godz.", "min" and "s" fit any number
 * without plural forms.
 */
export const dials: TextsOf<'pl', typeof english.dials> = {
  'watering-wheel.run-time': 'Czas podlewania',
  'watering-wheel.hours': 'godz.',
  'watering-wheel.minutes': 'min',
  'watering-wheel.seconds': 's',
  'watering-wheel.set-hours': 'Ustaw godziny',
  'watering-wheel.set-minutes': 'Ustaw minuty',
  'watering-wheel.set-seconds': 'Ustaw sekundy',
  'subtract-minute': '1 minuta mniej',
  'less-minutes': '10 minut mniej',
  'subtract-hour': '1 godzina mniej',
  'add-hour': '1 godzina więcej',
  'more-minutes': '10 minut więcej',
  'add-minute': '1 minuta więcej',

  'home.watering-progress': 'Postęp podlewania',
  'home.active-pump-delay': 'Pompa rusza',
  'home.active-rain-sensor': 'Przerwa: deszcz',
  'home.tap-for-more': 'Zobacz',
  'home.watering-details': 'zużycie wody',
  left: 'do końca',
};
