/*
 * Holds the Italian texts for current and past alerts, as a small constant table typed against the
 * English one.
 */
import type * as english from '../en/alerts';
import type { TextsOf } from '../languages';

/**
 * The serial number goes in at '%1$s', the only placeholder here; without it the user couldn't
 * tell which accessory is meant.
 */
export const alerts: TextsOf<'it', typeof english.alerts> = {
  'alerts.now': 'Adesso',
  'event-history': 'In passato',
  'no-active-alerts': 'Nessun avviso',
  'no-history-alerts': 'Finora nessun problema',
  'faults.smart_accessory.numbered': 'Numero di serie: %1$s',
};
