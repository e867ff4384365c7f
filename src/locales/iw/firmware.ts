/*
 * Tells the user in Hebrew how a firmware update is going, from the search for a new version
 * through sending and installing to the result. Several stages share one wording on purpose of the
 * key set: starting and sending read the same, as do up to date and finished, so the heading stays
 * put while the progress texts move. Around this path stand the questions asked beforehand, such
 * as the low battery warning, and the reset that follows when a device has lost its settings.
 */
import type * as english from '../en/firmware';
import type { TextsOf } from '../languages';

export const firmware: TextsOf<'iw', typeof english.firmware> = {
  updates: 'עדכון',
  'updates.up-to-date': 'מעודכן',
  'updates.available': 'זמין',
  'updates.your-device': 'המכשיר',

  'update-firmware-modal.checking-firmware': 'מחפשים עדכונים',
  'updates.device-up-to-date': '\u200F%1$s: הכול מעודכן',
  'updates.starting-update': '\u200F%1$s: מתעדכן',
  'updates.sending-blocks': '\u200F%1$s: מתעדכן',
  'updates.installing': 'כמעט סיימנו',
  'updates.finished': '\u200F%1$s: הכול מעודכן',
  'updates.error': 'העדכון הופסק',
  'updates.not-begun': 'העדכון עוד לא התחיל',
  'updates.updating-firmware-on-device': 'כדי שהמכשיר ידע לעשות כל מה שהאפליקציה יודעת.',
  'updates.installing-it': 'המכשיר מנסה את התוכנה החדשה שלו.',
  'updates.firmware-update-complete-message': 'המכשיר ממשיך כרגיל.',
  'updates.progress': 'עדכון: %1$s',
  'updates.parts': 'חלק %1$s מתוך %2$s',
  'updates.kilobytes': '%1$s מתוך %2$s KB',
  'updates.bluetooth-range': 'כדאי להישאר קרוב',
  'updates.do-not-turn-off-device': 'לא לכבות אותו',

  'updates.error-message':
    'שום דבר לא אבד, והמכשיר עובד כמו קודם. כדאי לעמוד לידו, להשאיר את האפליקציה פתוחה ולנסות שוב.',
  'updates.error-message.cloud': 'שום דבר לא אבד, והמכשיר עובד כמו קודם. כדאי לוודא שהוא מחובר ולנסות שוב.',
  'updates.error-message.stuck':
    'הוא לא יוכל להשקות בלי התוכנה החדשה. כדאי לוודא שיש לו חשמל, לעמוד לידו ולנסות שוב.',
  'updates.error-message.no-image': 'התוכנה החדשה לא הגיעה לטלפון. כדאי לבדוק את החיבור לאינטרנט ולנסות שוב.',
  'updates.error-message.not-heard': 'הוא עוד לא מסר איך זה הלך. כדאי לעמוד לידו ולנסות שוב.',
  'updates.error-message.pull-battery':
    'הוא עוד לא מסר איך זה הלך. כדאי להוציא את הסוללות, להחזיר אותן ולנסות שוב.',
  'updates.error-message.interrupted':
    'הטלפון היה צריך להתחבר למכשיר אחר. כדאי לעמוד ליד המכשיר הזה ולנסות שוב.',
  'updates.skip': 'דילוג בינתיים',
  'updates.set-up-later': 'הגדרה מאוחר יותר',

  'updates.update-taking-longer-than-expected': 'זה לוקח יותר זמן מהרגיל.',
  'updates.you-may-continue-to-use-the-app': 'אפשר להמשיך להשתמש באפליקציה.',
  'updates.continue-in-background': 'להמשיך בלי לחכות',

  'updates.instruct-factory-reset': 'עכשיו מאפסים את הבקר',
  'update-firmware-modal.needs-factory-reset.dp41':
    'יש לו תוכנה חדשה, אבל הוא שכח את ההגדרות. לוחצים על הכפתור שלו 10 שניות, עד שהנורית אדומה.',
  'onboarding.bootloader-recovery.press-next-after-reset': 'אחר כך האפליקציה תמצא אותו שוב.',
  'onboarding.bootloader-recovery.i-reset-my-device': 'איפסתי אותו',

  'updates.ask-update': 'יש עדכון',
  'updates.ask-update.text': '\u200F%1$s: העדכון לוקח כמה דקות. עד אז כדאי להישאר קרוב.',
  'updates.update-now': 'עדכון',
  'updates.not-now': 'לא עכשיו',
  'updates.low-battery.title': 'הסוללה חלשה',
  'updates.low-battery.body':
    'אם היא תתרוקן באמצע העדכון, המכשיר יפסיק לעבוד עד שיקבל סוללות חדשות. עדיף להחליף אותן קודם.',
  'updates.anyway': 'עדכון בכל זאת',

  'updates.connect-to-enable-updates': 'הוא לא מחובר',
  'updates.connected-device-can-update-firmware': 'העדכונים מגיעים דרך ה-Wi-Fi.',
  'updates.get-connected': 'חיבור המכשיר',

  'downgrade-firmware': 'כל הגרסאות',
  'updates.version': 'גרסה %1$s',
  'updates.fake': 'לדמות עדכון תוכנה?',
  'updates.fake.text': 'התוכנה של המכשיר מעודכנת. לדמות שדרוג?',
  'updates.fake.no': 'לא, עזבו אותי!',
  'updates.fake.yes': 'לדמות!',

  'background-action.firmware-upgrade-task.title': 'עדכוני תוכנה',
};
