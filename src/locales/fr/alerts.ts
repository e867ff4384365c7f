/*
 * Names in French the current alerts, the past ones, their empty lists and an accessory's serial
 * number.
 */
import type * as english from '../en/alerts';
import type { TextsOf } from '../languages';

export const alerts: TextsOf<'fr', typeof english.alerts> = {
  'alerts.now': 'Maintenant',
  'event-history': 'Avant',
  'no-active-alerts': 'Aucune alerte',
  'no-history-alerts': 'Aucun problème jusqu’ici',
  'faults.smart_accessory.numbered': 'Numéro de série\u00A0: %1$s',
};
