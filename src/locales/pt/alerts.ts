/*
 * Supplies the Portuguese headings, empty-list texts and serial number label for alerts.
 */
import type * as english from '../en/alerts';
import type { TextsOf } from '../languages';

/**
 * 'Agora' and 'Antes' work as a pair, so reword them together.
 */
export const alerts: TextsOf<'pt', typeof english.alerts> = {
  'alerts.now': 'Agora',
  'event-history': 'Antes',
  'no-active-alerts': 'Nenhum alerta',
  'no-history-alerts': 'Nenhum problema até agora',
  'faults.smart_accessory.numbered': 'Número de série: %1$s',
};
