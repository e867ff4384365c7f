/*
 * Labels the alert list in Hebrew, covering current alerts, earlier ones, both empty states and an
 * accessory's serial number.
 */
import type * as english from '../en/alerts';
import type { TextsOf } from '../languages';

export const alerts: TextsOf<'iw', typeof english.alerts> = {
  'alerts.now': 'עכשיו',
  'event-history': 'קודם לכן',
  'no-active-alerts': 'אין התראות',
  'no-history-alerts': 'עד עכשיו לא היו תקלות',
  'faults.smart_accessory.numbered': 'מספר סידורי: %1$s',
};
