/*
 * Hebrew wording for the details and status lines of a device, typed against the English table of
 * the same name.
 */
import type * as english from '../en/device-rows';
import type { TextsOf } from '../languages';

/**
 * The bracketed text holds one wording each for one, two and more: 1 and 2 are spelled out in
 * words, while 3 is put in as a digit through the inner `%1$s`.
 */
export const deviceRows: TextsOf<'iw', typeof english.deviceRows> = {
  'device.name.generic': 'מכשיר',
  'name-colon-format': 'שם: %1$s',
  'mac-address-format': 'כתובת MAC: %1$s',
  'device-details.stations-setup': '%1$[הוגדר אזור אחד|הוגדרו שני אזורים|הוגדרו %1$s אזורים]',
  'connected-status-colon-format': 'מצב: %1$s',
  'my-tavlo.integrations.derovive.model-number': 'דגם: %1$s',
  'my-tavlo.integrations.derovive.location': 'מיקום: %1$s',
  'my-tavlo.integrations.derovive.water-status': 'מצב המים: %1$s',

  'device-sign.red-alert': 'דורש טיפול',
  'device-sign.yellow-warning': 'סוללה חלשה',
  'device-sign.bluetooth': 'מחובר ב-Bluetooth',
  'device-sign.green-check': 'הכול בסדר',
  'device-sign.in-use': 'בשימוש',
};
