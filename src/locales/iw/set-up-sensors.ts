/*
 * Guides people in Hebrew through setting up flood sensors. The texts go from waking the sensors
 * and putting them in place, through finding them by code or from a list, to naming the room of
 * each and choosing when it should warn. A hub comes up along the way, because without one the
 * sensors can't warn anybody. Sensors are mostly "he" or "they" here, agreeing with the masculine
 * word "חיישן", so another noun for them would touch many sentences.
 */
import type * as english from '../en/set-up-sensors';
import type { TextsOf } from '../languages';

export const setUpSensors: TextsOf<'iw', typeof english.setUpSensors> = {
  'onboarding.flood-sensors.title': 'חיישני הצפה',
  'onboarding.flood-sensors.get-ready': 'מעירים אותם',
  'onboarding.flood-sensors.get-ready-why': 'בינתיים כדאי להשאיר את כולם קרוב לטלפון.',
  'onboarding.preinstruction.fs-steps':
    'מחברים את הרכזת לחשמל, ליד נתב ה-Wi-Fi.\nמושכים את הלשונית מכל חיישן עד שהנורית שלו מהבהבת.',
  'onboarding.preinstruction.find-good-spot': 'מניחים כל חיישן במקומו',
  'onboarding.preinstruction.choose-location-to-detect-water':
    'הוא צריך להיות במקום שהמים מגיעים אליו ראשונים.',
  'onboarding.preinstruction.place-steps':
    'מניחים אותו על הרצפה, בנקודה הנמוכה ביותר.\nהכי טוב ליד מכונת הכביסה, ליד הדוד או מתחת לכיור.',

  'onboarding.flood-sensors.find-quick-step-guide': 'סריקת הקוד שעל הקופסה',
  'onboarding.flood-sensors.select-manually': 'בחירה מרשימה',
  'onboarding.flood-sensors.qr-code-error': 'הקוד הזה שייך למשהו אחר.',
  'onboarding.flood-sensors.select-device-from-list': 'אלה שלך?',
  'onboarding.flood-sensors.all-device-on': 'כל המסומנים יוגדרו, אחד אחרי השני.',
  'onboarding.flood-sensors.not-heard': '\u200F%1$s · עוד לא נקלט',
  'onboarding.flood-sensors.needs-reset': '\u200F%1$s · דורש איפוס',
  'onboarding.flood-sensors.reset-ends-alarms': 'אם הם כבר מזהירים מישהו, האיפוס יפסיק את זה.',
  'onboarding.flood-sensors.saving-details': 'שומרים את המכשירים…',
  'onboarding.flood-sensors.error-saving-details':
    'לא הצלחנו לשמור את כולם. כדאי לבדוק את החיבור לאינטרנט ולנסות שוב.',

  'onboarding.flood-sensors.now-sensors': 'עכשיו תור החיישנים',
  'onboarding.flood-sensors.need-hub': 'עכשיו צריך רכזת',
  'onboarding.flood-sensors.mute': 'בלי רכזת הם לא יכולים להזהיר אותך.',
  'onboarding.flood-sensors.set-up-hub': 'הגדרת רכזת',
  'onboarding.flood-sensors.by-label': 'זה החיישן שעל התווית שלו כתוב %1$s.',
  'onboarding.flood-sensors.count': 'חיישן %1$s מתוך %2$s',
  'flood-sensor.settings.select-location': 'איפה הוא נמצא?',
  'onboarding.flood-sensors.locate-blinking-sensor': 'הוא מהבהב עכשיו. התראה תאמר באיזה חדר.',
  'onboarding.flood-sensors.blink-again': 'להבהב שוב',
  'flood-sensor.default-room.basement': 'מרתף',
  'flood-sensor.default-room.bathroom': 'חדר אמבטיה',
  'flood-sensor.default-room.bedroom': 'חדר שינה',
  'flood-sensor.default-room.furnace-room': 'חדר הסקה',
  'flood-sensor.default-room.kitchen': 'מטבח',
  'flood-sensor.default-room.laundry-room': 'חדר כביסה',
  'flood-sensor.default-room.living-room': 'סלון',
  'flood-sensor.settings.custom-location': 'מקום אחר',
  'flood-sensor.settings.custom-location-name': 'באיזה חדר?',

  'flood-sensor.settings.title': 'התראות',
  'flood-sensor.settings.question': 'מתי להזהיר אותך?',
  'flood-sensor.settings.always-when-wet': 'כשנרטב, הוא תמיד מזהיר.',
  'temp-alert-settings': 'טמפרטורה',
  'flood-sensor.settings.low-temp': 'גבול תחתון',
  'flood-sensor.settings.high-temp': 'גבול עליון',
  'flood-sensor.settings.set-temp-settings': 'קרה עלולה לפוצץ צינור.',
  'flood-sensor.settings.ensure-temp-order': 'הערך השני צריך להיות גבוה מהראשון.',
  'flood-sensor.settings.when-wet': 'כשנרטב',
  'flood-sensor.settings.auto-shut-off': 'סגירת המים',
  'flood-sensor.settings.auto-shut-off-description': 'דרוש ברז מים ראשי מחובר',
};
