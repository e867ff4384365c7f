/*
 * Hebrew wording for entering an address and for locating a garden by GPS or on a map.
 */
import type * as english from '../en/place';
import type { TextsOf } from '../languages';

/**
 * `address.no-such-place` states a range rather than an error: filled with -90 and 90 it reads
 * "from -90 to 90", so the lower bound has to come first.
 */
export const place: TextsOf<'iw', typeof english.place> = {
  street: 'רחוב ומספר',
  'line-2': 'שורת כתובת 2',
  'address.line-2-example': 'דירה, כניסה',
  'address.city': 'יישוב',
  'address.state': 'מחוז',
  'address.postal_code': 'מיקוד',
  'address.country': 'מדינה',
  'address.need-to-know-postal-code': 'המיקוד דרוש לנו כדי לבדוק את מזג האוויר במקום.',
  'address.location': 'מיקום',
  'address.use-current-location': 'להשתמש במיקום שלי',
  'address.getting-location': 'מאתרים את המיקום…',
  'address.getting-location-error':
    'הטלפון לא מצליח לאתר את המיקום. כדאי לוודא ששירותי המיקום פועלים ושלאפליקציה מותר להשתמש בהם.',
  'address.gps-accuracy': 'כדאי לבדוק את הכתובת: הטלפון עלול לטעות בכמה בתים.',
  'address.move-the-map': 'מזיזים את המפה עד שהסיכה במקום הנכון.',
  'address.no-such-place': 'מ־%1$s עד %2$s',
  latitude: 'קו רוחב',
  longitude: 'קו אורך',
};
