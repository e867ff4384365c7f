/*
 * Hebrew wording for a single zone and for the list of zones: its details and faults, past and
 * coming watering, measuring its flow, correcting its soil moisture, its photo, and adding or
 * deleting zones. The measuring texts follow one another, from the instructions for the test run
 * to a result or a reason to measure again. Deleting is described as something that happens on
 * saving, so those warnings hold only while nothing is removed before that.
 */
import type * as english from '../en/zones';
import type { TextsOf } from '../languages';

/**
 * `zone.detail.runtime-format` picks its form by the second value: "10 דק׳" with 2 ends in "פעמיים
 * ביום", with 3 in "3 פעמים ביום". In `budget-label-format`, `%%` stands for one percent sign, as
 * in printf, so 80 gives "ב-80%". The short answers about the last and next watering are feminine
 * to agree with "השקיה" in `watering-events`; a masculine heading would need all of them changed.
 * The three `onboarding.zone-test` messages spell out half a minute in words, so they must be
 * changed by hand if the test run gets another length.
 */
export const zones: TextsOf<'iw', typeof english.zones> = {
  'zone.no-zones': 'הוספת אזורים',
  'zone.soil-moisture': 'לחות הקרקע',
  'zone.serial-number': 'מודול %1$s',
  'zone.zone-fault': 'תקלה בחיווט',
  'zone.potentially-over-watering': 'מושקה פעמיים',
  'smart-watering-enabled': 'ההשקיה החכמה פועלת',

  'zone.gone': 'האזור הזה כבר לא כאן',
  'zone.detail': 'אזור',
  'zone.change-photo': 'החלפת התמונה',
  'zone.edit-name': 'שינוי השם',
  'zone.zone-fault.message':
    '\u200F%1$s: תקלה בחיווט. כדאי לבדוק את החוטים ליד הברז ובבקר, ואז לבדוק את האזור.',
  'zone.scheduled-run-times': 'משכי ההשקיה',
  'zone.detail.runtime-format': '%1$s, %2$[פעם ביום|פעמיים ביום|%2$s פעמים ביום]',
  'budget-label-format': 'ב-%1$s%%',
  'zone.potentially-over-watering-message':
    'ההשקיה החכמה נותנת לאזור הזה את מה שהוא צריך. התוכניות האלה משקות אותו גם כן.',
  'zone.delete-program': 'למחוק את %1$s?',
  'zone.delete-program.message': 'התוכנית הזאת לא משקה שום אזור אחר.',
  'watering-events': 'השקיה',
  'zone.last-watering': 'האחרונה',
  'zone.next-watering': 'הבאה',
  'zone.not-watered': 'עוד לא הייתה',
  'zone.smart-next': 'כשהקרקע תצטרך',
  'zone.not-scheduled': 'לא מתוכננת',
  'zone.flow-sensor-data': 'זרימת המים',
  'zone.flow-rate': 'זרימה',
  'zone.recalibrate-flow-rate': 'מדידה חוזרת',
  'zone.correct-moisture': 'אפשר להקיש כדי לתקן',
  'zone.test-time': 'בדיקת האזור',

  'zone.flow-calibration': 'מדידת הזרימה',
  'zone.flow-volume': 'עד עכשיו',
  'zone.recalibration.start': 'מדידה',
  'zone.recalibration.test-finished': 'המדידה הסתיימה: באזור הזה זורמים %1$s.',
  'zone.recalibration.too-short': 'זה היה קצר מדי למדידה. כדאי למדוד שוב, ולתת לאזור להשקות עד הסוף.',
  'zone.recalibration.flow-too-low-message':
    'עברו פחות מ-%1$s. כדאי לוודא שהמים פתוחים ושהברז של האזור נפתח, ואז למדוד שוב.',
  'onboarding.zone-test.help-message':
    'האזור משקה חצי דקה. בינתיים כדאי לסגור כל צריכת מים אחרת, כדי שרק האזור הזה ייספר.',
  'onboarding.zone-test.help-message-pump':
    'אחרי שהמשאבה מתחילה לעבוד, האזור משקה חצי דקה. בינתיים כדאי לסגור כל צריכת מים אחרת, כדי שרק האזור הזה ייספר.',
  'onboarding.zone-test.help-message-hose-tap':
    'האזור משקה חצי דקה. יש לפתוח את ברז הגינה עד הסוף ולתת לצינור לזרום כרגיל.',

  'soil-moisture-level': 'לחות הקרקע',
  'zone.soil-moisture.accuracy':
    '\u200F%1$s: זו להערכתנו לחות הקרקע. אפשר לתחוב אצבע לאדמה, ואם היא מרגישה אחרת, לתקן.',
  'zone.soil-moisture.good-start-value': 'אחרי גשם טוב היא מלאה. כשהצמחים מתחילים לנבול היא ריקה.',
  'zone.soil-moisture.drag-to-adjust': 'גוררים את המים למעלה או למטה',

  photo: 'תמונה',
  'choose-from-library': 'בחירת תמונה',
  'modals.image-picker.enable-permissions': 'המצלמה כבויה',
  'modals.image-picker.enable-camera-permissions': 'יש לאשר את המצלמה בהגדרות הטלפון, ואז לצלם.',
  'app-settings': 'פתיחת ההגדרות',

  'add-all': 'הוספת הכול',
  'remove-all': 'הסרת הכול',
  'zones.number-unknown': 'כמה אזורים יש?',
  'zones.number-unknown.message': 'הבקר עוד לא מסר. כדאי לוודא שיש לו חשמל ושהוא מחובר.',
  'zone.now-watering': '\u200F%1$s: האזור מושקה עכשיו',
  'zone.add': 'הוספה: %1$s',
  'zone.delete-zone': 'למחוק את %1$s?',
  'zones.delete-one-zones-warning':
    'גם השם, התמונה וההגדרות שלו יימחקו, ואף תוכנית כבר לא תשקה אותו. זה יקרה עם השמירה.',
  'zone.delete-all-zones': 'למחוק את כל האזורים?',
  'zones.delete-all-zones-warning':
    'גם השמות, התמונות וההגדרות שלהם יימחקו, וכך גם כל התוכניות. זה יקרה עם השמירה.',
  'zones.choose-all': 'בחירת הכול',
  'zones.choose-none': 'ניקוי הבחירה',
};
