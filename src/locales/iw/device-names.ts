/*
 * Names device types and numbered zones in Hebrew.
 */
import type * as english from '../en/device-names';
import type { TextsOf } from '../languages';

/**
 * The two-value formats print the first value before the second: "3" and "Lawn" become "3. Lawn".
 */
export const deviceNames: TextsOf<'iw', typeof english.deviceNames> = {
  'device.name.smart-outdoor-timer': 'בקר חוץ',
  'device.name.smart-indoor-timer': 'בקר פנים',
  'device.name.smart-hose-tap-timer': 'טיימר לברז',
  'device.name.smart-sprinkler-timer': 'בקר ממטרות',
  'device.name.bridge': 'רכזת',
  'device.name.flood-sensor': 'חיישן הצפה',
  'zone-x': 'אזור %1$s',
  'zone.name-number-format': '%1$s. %2$s',
  'zone.text-name-number-format': 'אזור %1$s: %2$s',
};
