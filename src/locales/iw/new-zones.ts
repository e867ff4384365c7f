/*
 * Hebrew texts for telling the app which zones are wired, trying them out and giving them names. A
 * test has wordings for before, during and after the watering, so the question changes from
 * whether the zone waters to whether it did. The same run measures the flow, which is why the
 * texts ask to let it stop by itself and offer to measure later if it is cut short. The `jnv` keys
 * serve a list where the zones are tested together.
 */
import type * as english from '../en/new-zones';
import type { TextsOf } from '../languages';

/**
 * Keys with `only` drop the zone number for a device with a single zone: `did-it-water` with 3
 * asks about zone 3, `did-only-water` just asks whether it watered. Some texts quote a button by
 * its label, so they change together with it: `press-test` quotes the test button and `if-not`
 * quotes `not-right`. The arguments of `flow-too-low-message` and `still-measuring` have to bring
 * their own unit, since the sentences contain none.
 */
export const newZones: TextsOf<'iw', typeof english.newZones> = {
  'onboarding.zone-connect': 'אזורים',
  'zone.connect': 'לאילו מספרים מחובר חוט?',
  'onboarding.zone-connect.select-zones': 'פותחים את המכסה ומסתכלים. כל חוט משקה חלק אחד של הגינה.',
  'onboarding.zone-connect.select-at-least-one': 'בוחרים את האזורים שמחובר אליהם חוט.',
  'onboarding.zone-connect.no-zones': 'יחידת הבקרה עוד לא מסרה כמה אזורים יש לה.',
  'onboarding.zone-connect.none': 'לא נבחר אזור',
  'onboarding.zone-connect.go-on-without': 'המשך בלי אזורים',

  'zone-test': 'בדיקת אזורים',
  'zone-test-one-station': 'בדיקה',
  'zone-test.count': '%1$s מתוך %2$s אזורים',
  'onboarding.zone-test.question': 'אזור %1$s משקה?',
  'onboarding.zone-test.press-test': 'לוחצים על ״בדיקה״ והולכים לראות אילו ממטרות פועלות.',
  'onboarding.zone-test.calibrate-flow-sensor': 'הבדיקה גם מודדת כמה מים זורמים, ולכן כדאי לתת לה להסתיים.',
  'onboarding.zone-test.does-it-water': 'אזור %1$s משקה עכשיו?',
  'onboarding.zone-test.go-and-look': 'כדאי ללכת ולראות. רק הממטרות שלו צריכות לפעול.',
  'onboarding.zone-test.did-it-water': 'אזור %1$s השקה?',
  'onboarding.zone-test.if-not': 'אם לא יצאו מים, כדאי לראות ב״משהו לא בסדר?״.',
  'onboarding.zone-test.only-question': 'הוא משקה?',
  'onboarding.zone-test.does-only-water': 'הוא משקה עכשיו?',
  'onboarding.zone-test.go-and-look-only': 'כדאי ללכת ולראות.',
  'onboarding.zone-test.did-only-water': 'הוא השקה?',
  'onboarding.zone-test.stops-by-itself': 'אחר כך נעצר לבד',
  'onboarding.zone-test.photo': 'תמונה של האזור',
  'onboarding.zone-test.photo-of': 'תמונה: %1$s',
  'onboarding.zone-test.not-right': 'משהו לא בסדר?',
  'onboarding.zone-test.help':
    'אם שום דבר לא משקה, כדאי לוודא שהמים הראשיים פתוחים ושני החוטים של האזור מחוברים היטב בבקר ובברז. אם פועלות ממטרות אחרות, שני חוטים התחלפו.',
  'onboarding.zone-test.help-hose-tap':
    'אם לא יוצאים מים, כדאי לפתוח את ברז הגינה עד הסוף ולוודא שהצינור לא מקופל ולא סגור בקצה.',
  'onboarding.zone-test.fault': 'תקלה בחיווט באזור %1$s. כדאי לבדוק את החוטים, ואז לבדוק אותו שוב.',
  'onboarding.zone-test.not-measured': 'הזרימה עוד לא נמדדה',
  'onboarding.zone-test.measure-later': 'למדוד אחר כך',
  'zone-test.still-measuring': 'המדידה עוד נמשכת. נשארו %1$s.',
  'onboarding.zone-test.let-it-run': 'להמשיך להשקות',
  'onboarding.zone-test.skip-calibration-warning':
    'בודקים את האזור ונותנים לו להשקות עד שייעצר לבד. אפשר גם למדוד את הזרימה מאוחר יותר, בעמוד שלו.',
  'onboarding.zone-test.flow-too-low-title': 'מעט מדי מים',
  'onboarding.zone-test.flow-too-low-message':
    'עברו פחות מ-%1$s. כדאי לוודא שהמים פתוחים ושהברז של האזור נפתח, ואז לבדוק שוב.',
  'zone-test.test-again': 'בדיקה חוזרת',

  'onboarding.zone-name.question': 'מה משקה אזור %1$s?',
  'onboarding.zone-test.name-photo-zone': 'שם אומר יותר ממספר.',
  'onboarding.zone-name.name': 'שם',

  'zone-test.jnv.question': 'כל האזורים משקים?',
  'zone-test.jnv.instruct-test-zones': 'לוחצים על ״בדיקה״ והולכים לראות.',
  'zone-test.jnv.edit-name': 'שינוי שם: %1$s',
  'zone-test.jnv.what-is-it-called': '\u200F%1$s: איך לקרוא לאזור?',
  'zone-test.test': 'בדיקה',
  'zone-test.test-all': 'בדיקת הכול',
  'zone-test.stop-all': 'עצירת הכול',
  'clear-all': 'ניקוי הכול',
  'zone-test.waiting': 'ממתין',
  'zone-test.works': 'תקין',
  'zone-test.fault': 'תקלה',
  'zone-test.check-wire': 'כדאי לבדוק את החוט',
};
