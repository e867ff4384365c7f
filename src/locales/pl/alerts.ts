/*
 * Polish wording for current and earlier alerts, with a text for when there are none.
 */
import type * as english from '../en/alerts';
import type { TextsOf } from '../languages';

export const alerts: TextsOf<'pl', typeof english.alerts> = {
  'alerts.now': 'Teraz',
  'event-history': 'Wcześniej',
  'no-active-alerts': 'Brak alertów',
  'no-history-alerts': 'Jak dotąd bez problemów',
  'faults.smart_accessory.numbered': 'Numer seryjny: %1$s',
};
