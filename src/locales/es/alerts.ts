/*
 * Spanish texts for current and past alerts; only the serial number text takes a value, at %1$s.
 */
import type * as english from '../en/alerts';
import type { TextsOf } from '../languages';

export const alerts: TextsOf<'es', typeof english.alerts> = {
  'alerts.now': 'Ahora',
  'event-history': 'Antes',
  'no-active-alerts': 'Sin alertas',
  'no-history-alerts': 'Hasta ahora, ningún problema',
  'faults.smart_accessory.numbered': 'Número de serie: %1$s',
};
