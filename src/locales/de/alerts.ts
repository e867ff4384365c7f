/*
 * Gives the German words for present and past alerts, with one placeholder for a serial number.
 */
import type * as english from '../en/alerts';
import type { TextsOf } from '../languages';

export const alerts: TextsOf<'de', typeof english.alerts> = {
  'alerts.now': 'Jetzt',
  'event-history': 'Früher',
  'no-active-alerts': 'Keine Meldungen',
  'no-history-alerts': 'Bisher keine Störung',
  'faults.smart_accessory.numbered': 'Seriennummer: %1$s',
};
