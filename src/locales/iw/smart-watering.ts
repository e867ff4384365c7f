/*
 * Covers smart watering in Hebrew: what it needs before it can run, and the days and hours when it
 * must not water. Two connection problems are kept apart, since the remedies differ. A controller
 * that is offline needs its power and Wi-Fi checked, while one that can't reach the internet by
 * itself needs a hub.
 */
import type * as english from '../en/smart-watering';
import type { TextsOf } from '../languages';

/**
 * The hours here bound the time without watering, not the time for it: 10:00 and 18:00 mean no
 * watering between them. Both empty means that any hour is allowed, and only one of them set is
 * what `time-restriction-issue` complains about. Hebrew numbers its weekdays from Sunday, so "א׳"
 * is Sunday and "ו׳" Friday, while Saturday has a name of its own.
 */
export const smartWatering: TextsOf<'iw', typeof english.smartWatering> = {
  'smart-watering': 'השקיה חכמה',
  'learn-about-smart-watering': 'איך זה עובד',
  'smart-connected-modal-disconnected.title': 'הבקר לא מחובר',
  'smart-connected-modal-disconnected.message':
    'ההשקיה החכמה צריכה להגיע לבקר. כדאי לבדוק את החשמל שלו ואת ה-Wi-Fi ולנסות שוב.',
  'programs.smart.watering-disabled': 'להשקיה חכמה דרושה רכזת',
  'smart-connected-modal-disconnected-hub.message':
    'הבקר לא יכול להתחבר לאינטרנט לבדו. רכזת מחברת אותו, וכך הוא יכול לעקוב אחרי מזג האוויר.',
  'buy-now': 'לרכזות',
  'location-required-modal.title': 'איפה הגינה?',
  'location-required-modal.message': 'ההשקיה החכמה עוקבת אחרי מזג האוויר במקום. צריך רק לומר לה איפה הבקר.',
  'location-required-modal.set-location': 'הגדרת המיקום',
  'device-details.weather-delays.smart-message':
    'ההשקיה החכמה סומכת על השהיות מזג האוויר. בלעדיהן היא עלולה להשקות בזמן גשם.',

  'smart-watering-restrictions': 'הגבלות השקיה',
  'watering-restrictions': 'לפי ההגבלות',
  'device-details.watering-restrictions.note':
    'לפעמים הרשות המקומית קובעת מתי מותר להשקות. ההשקיה החכמה מקפידה על כך.',
  'device-details.community-water-restrictions': 'בלי השקיה בין',
  'device-details.watering-restrictions.do-not-water': 'אם שתי השעות ריקות, מותר להשקות בכל שעה.',
  'start-time': 'שעת התחלה',
  'end-time': 'שעת סיום',
  'watering-restrictions.not-set': 'לא נקבע',
  'watering-restrictions.allowed-days': 'ימים להשקיה',
  'watering-restrictions.no-day-left': 'לא נשאר אף יום להשקיה החכמה.',
  'smart-watering-restrictions.time-restriction-issue':
    'לשעות בלי השקיה דרושות התחלה וסוף. יש לקבוע את שתיהן, או להסיר את זו שנקבעה.',

  'weekday.Sunday': 'יום ראשון',
  'weekday.Monday': 'יום שני',
  'weekday.Tuesday': 'יום שלישי',
  'weekday.Wednesday': 'יום רביעי',
  'weekday.Thursday': 'יום חמישי',
  'weekday.Friday': 'יום שישי',
  'weekday.Saturday': 'שבת',
  'weekday.Su': 'א׳',
  'weekday.Mo': 'ב׳',
  'weekday.Tu': 'ג׳',
  'weekday.We': 'ד׳',
  'weekday.Th': 'ה׳',
  'weekday.Fr': 'ו׳',
  'weekday.Sa': 'ש׳',
};
