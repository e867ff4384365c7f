/*
 * Hebrew labels for the run-time dial, its step buttons and the watering progress shown on the
 * home screen.
 */
import type * as english from '../en/dials';
import type { TextsOf } from '../languages';

/**
 * The step labels spell out their amounts, 1 or 10 minutes and 1 hour, so they have to change
 * together with the steps the buttons take.
 */
export const dials: TextsOf<'iw', typeof english.dials> = {
  'watering-wheel.run-time': 'משך ההשקיה',
  'watering-wheel.hours': 'שע׳',
  'watering-wheel.minutes': 'דק׳',
  'watering-wheel.seconds': 'שנ׳',
  'watering-wheel.set-hours': 'קביעת השעות',
  'watering-wheel.set-minutes': 'קביעת הדקות',
  'watering-wheel.set-seconds': 'קביעת השניות',
  'subtract-minute': 'דקה אחת פחות',
  'less-minutes': '10 דקות פחות',
  'subtract-hour': 'שעה אחת פחות',
  'add-hour': 'שעה אחת יותר',
  'more-minutes': '10 דקות יותר',
  'add-minute': 'דקה אחת יותר',

  'home.watering-progress': 'התקדמות ההשקיה',
  'home.active-pump-delay': 'המשאבה מתחילה לעבוד',
  'home.active-rain-sensor': 'מושהה בגלל גשם',
  'home.tap-for-more': 'להקיש כדי לראות',
  'home.watering-details': 'צריכת מים',
  left: 'נותרו',
};
