/*
 * Hebrew texts shared by input fields, and the messages for a change that could not be saved. The
 * save messages differ by what became of the change: kept on the phone, dropped unless tried
 * again, refused, blocked by another program, or pointless because its target is gone.
 */
import type * as english from '../en/inputs';
import type { TextsOf } from '../languages';

/**
 * Argument order shifts within the save texts. In `save-old.text` the first argument is the time
 * of the change, but in `save-old.text-of` it is the thing changed and the time comes second. In
 * `save-taken.text-of` the first is the program already there and the second the user's own: with
 * `Lawn` and `Roses`, Lawn moves to the saved programs.
 */
export const inputs: TextsOf<'iw', typeof english.inputs> = {
  date: 'תאריך',
  time: 'שעה',
  'number-range': 'יש להזין מספר מ-%1$s עד %2$s.',
  'reset-code': 'קוד איפוס',
  'show-password': 'הצגת הסיסמה',
  'hide-password': 'הסתרת הסיסמה',
  'take-photo': 'צילום תמונה',
  'camera-refused': 'אין לאפליקציה הרשאה להשתמש במצלמה. אפשר לתת אותה בהגדרות הטלפון.',
  'range-from': '\u200F%1$s, מינימום',
  'range-to': '\u200F%1$s, מקסימום',
  test: 'בדיקה',
  stop: 'עצירה',
  'page-of': 'עמוד %1$s מתוך %2$s',
  'program-details.how-long-question': 'כמה זמן?',

  'save-failed.title': 'עוד לא נשמר',
  'save-kept.text': 'לא הצלחנו לשמור את השינויים. הם שמורים בטלפון הזה.',
  'save-dropped.text': 'לא הצלחנו לשמור. בלי ניסיון נוסף הכול יישאר כפי שהיה.',
  'save-old.title': 'עדיין לשמור?',
  'save-old.text': 'לא הצלחנו לשמור את השינויים מ-%1$s.',
  'save-old.text-of': 'לא הצלחנו לשמור את השינויים ב-%1$s מ-%2$s.',
  'save-old.drop': 'לא לשמור',
  'save-refused.title': 'לא התקבל',
  'save-refused.text': 'אי אפשר לשמור את זה כך. אפשר לתקן, או לבטל את השינוי.',
  'save-refused.field-text': 'אי אפשר לשמור כך את ״%1$s״. אפשר לתקן, או לבטל את השינוי.',
  'save-refused.not-allowed': 'אין לך עוד אפשרות לשנות את זה. אם צריך, כדאי לפנות לבעלי המכשיר.',
  'save-refused.undo': 'ביטול השינוי',
  'save-taken.title': 'המקום תפוס',
  'save-taken.text':
    'מישהו שם כאן את ״%1$s״. אם התוכנית שלך תחליף אותה, התוכנית ההיא תעבור לתוכניות השמורות וכבר לא תשקה.',
  'save-taken.text-of':
    'מישהו שם כאן את ״%1$s״. אם ״%2$s״ תחליף אותה, התוכנית ההיא תעבור לתוכניות השמורות וכבר לא תשקה.',
  'save-taken.replace': 'החלפה',
  'save-gone.title': 'זה כבר לא קיים',
  'save-gone.text': 'מישהו הסיר את מה ששינית, ולכן לא נשאר מה לשמור.',

  'onboarding.ap.connect.security': 'אבטחה',
  'onboarding.ap.connect.wpa2': 'WPA2',
  'onboarding.ap.connect.wpa3': 'WPA3',
  'onboarding.ap.connect.wpa2-mixed': 'גם WPA וגם WPA2',
  'onboarding.ap.connect.wpa1': 'WPA',
  'onboarding.ap.connect.wep': 'WEP',
  'onboarding.ap.connect.open': 'ללא (רשת פתוחה)',
};
