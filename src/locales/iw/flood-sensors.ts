/*
 * Hebrew texts for the flood sensors' home list and for the alerts they report, covering water,
 * temperature, battery and connection, along with the wording for their return to normal.
 */
import type * as english from '../en/flood-sensors';
import type { TextsOf } from '../languages';

/**
 * `unknown-alert` covers an alert this app version has no wording for and points to a newer one.
 * `silent` means no report so far, which is not the same as `device-disconnected`.
 */
export const floodSensors: TextsOf<'iw', typeof english.floodSensors> = {
  'for-you.sensors': 'החיישנים שלי',
  'flood-sensor.home.none': 'אין עדיין חיישני הצפה',
  'flood-sensor.home.anywhere': 'בלי חדר',
  'flood-sensor.battery': 'סוללה %1$s',
  'flood-sensor.alert.water-detected': 'זוהו מים',
  'flood-sensor.alert.what-to-do': 'סוגרים את ברז המים הראשי, ואז מייבשים את החיישן.',
  'flood-sensor.alert.no-water-detected': 'יבש',
  'flood-sensor.alert.high-temp-alert': 'חם מדי',
  'flood-sensor.alert.low-temp-alert': 'קר מדי',
  'flood-sensor.alert.temp-alert': 'כדאי לבדוק את הטמפרטורה',
  'flood-sensor.alert.temp-ok': 'הטמפרטורה תקינה',
  'flood-sensor.alert.silent': 'עוד לא דיווח',
  'flood-sensor.alert.low-battery': 'סוללה חלשה',
  'flood-sensor.alert.battery-good': 'הסוללה שוב תקינה',
  'flood-sensor.alert.device-connected': 'שוב מחובר',
  'flood-sensor.alert.device-disconnected': 'לא מחובר',
  'flood-sensor.alert.unknown-alert': 'להתראה הזאת דרושה גרסה חדשה יותר של האפליקציה',
  'no-past-alerts': 'עוד לא היו דיווחים',
};
