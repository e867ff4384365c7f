/*
 * Speaks for watering in Hebrew while it is being started, followed, skipped or stopped, and for
 * choosing the zones to water by hand. Progress, delays by a pump or a rain sensor, and failures
 * each have their own texts. When stopping isn't confirmed, people are told that water may still
 * be flowing and that the controller itself can close it.
 */
import type * as english from '../en/watering';
import type { TextsOf } from '../languages';

export const watering: TextsOf<'iw', typeof english.watering> = {
  'manual-watering': 'השקיה ידנית',
  'home.choose-what-to-water': 'מה להשקות?',
  'scheduled-watering': 'השקיה לפי תוכנית',

  'manual-watering-status-modal.starting-manual-watering': 'פותחים את המים…',
  'manual-watering-status-modal.stopping-manual-watering': 'סוגרים את המים…',
  'stopping-scheduled-watering': 'סוגרים את המים…',
  'manual-watering-status-modal.skipping-station': 'עוברים לאזור הבא…',
  'manual-watering-status-modal.error-no-response-within-30-sec':
    '\u200F%1$s: אין תשובה. כדאי לוודא שיש חשמל ושיש חיבור, ולנסות שוב.',
  'manual-watering-status-modal.error-updating':
    '\u200F%1$s: תוכנה חדשה בדרך, ולכן זה לא אפשרי עכשיו. כדאי להשאיר את המכשיר דולק ולנסות שוב בעוד כמה דקות.',
  'may-only-look': '\u200F%1$s: אפשר לראות, אבל לא לשלוט. כדי לשלוט בו כדאי לפנות לבעלים.',
  'manual-watering-status-modal.may-still-water': 'ייתכן שהמים עדיין זורמים. אפשר לסגור אותם גם בבקר עצמו.',
  'your-timer': 'הבקר',
  'stop-watering': 'עצירת ההשקיה',
  'water-drop': '\u200F%1$s משקה עכשיו. הצגה.',
  'stop-named': 'עצירה: %1$s',

  add: 'עוד אזורים',
  all: 'הכול',
  clear: 'ניקוי',
  'all-stations': 'כל האזורים',
  'home.water-all-zones': 'השקיית כל האזורים',
  'home.water-zones': 'השקיה: %1$s',
  'home.water-manually.each-zone': 'לכל אזור',
  'home.water-manually.estimated-volume': 'בערך %1$s',
  'home.leave-out': 'בלי %1$s',
  'programs.save-program': 'שמירה כתוכנית',
  'programs.run-now': 'הפעלת תוכנית',
  'programs.manual-program-message': 'היא מתחילה מיד, בלי קשר ללוח הזמנים שלה.',

  'home.skip-zone': 'דילוג על האזור',
  'home.minutes-left': 'דקות נותרו',
  'home.next-zone': 'הבא בתור: %1$s\u200F, %2$s',
  'home.pump-delay-message': 'האזורים מחכים רגע למשאבה.',
  'home.rain-sensor-delay-message': 'חיישן גשם מעכב חלק מהאזורים.',

  'home.zone-photo': 'תמונה: %1$s',
  'home.zone-progress': 'התקדמות ההשקיה באזור',
  'home.water-used': 'עד כה %1$s',
  'home.measuring-flow': 'מודדים את הזרימה…',
  'home.of-time': 'מתוך %1$s',
  'home.active-rain-sensor.numbered': 'חיישן גשם %1$s מדווח על גשם',
  'home.active-rain-sensor.message': 'בינתיים הוא מעכב את האזור הזה.',
  'home.active-rain-sensor.suspended': 'מושהה בגלל גשם',
  start: 'התחלה',
  end: 'שעת סיום',
  'pump-numbered': 'משאבה %1$s',
  'device-details.master-pump-assigned': 'משאבה %1$s',
  'sprinkler-type-format': 'ממטרה: %1$s',
  'plant-type-format': 'צמחים: %1$s',
  'total-runtime': '%1$s בסך הכול',

  'home.watering-next': 'הבא בתור',
  'home.finished-watering': 'הסתיים',
  'home.finished-watering.title': 'הכול הושקה',
  'home.finished-watering.message': '\u200F%1$s: ההשקיה הסתיימה.',
};
