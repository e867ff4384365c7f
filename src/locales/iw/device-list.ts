/*
 * Labels the Hebrew device list, its search, and the choice of what appears on the map.
 */
import type * as english from '../en/device-list';
import type { TextsOf } from '../languages';

/**
 * The empty-search hint names the device name, address and owner's name, so it must follow what
 * the search covers.
 */
export const deviceList: TextsOf<'iw', typeof english.deviceList> = {
  'flood-sensors': 'חיישני הצפה',
  'search-devices': 'חיפוש מכשירים',
  'switch-devices.control-by-selecting': 'בוחרים במכשיר שרוצים לעבוד איתו',
  'switch-devices.my-devices': 'המכשירים שלי',
  'switch-devices.shared': 'משותפים איתי',
  'switch-devices.last-used': 'בשימוש לאחרונה',
  'devices.pro-map': 'מה להציג במפה?',
  'devices.pro-map-all': 'הצגת הכול במפה',
  'devices.pro-map-selection': 'הצגת %1$s במפה',
  'devices.pro-choose': 'בחירת מכשירים',
  'devices.nothing-found': 'לא נמצא מכשיר',
  'devices.nothing-found.text': 'כדאי לנסות חלק אחר מהשם, מהכתובת או משם הבעלים.',
};
