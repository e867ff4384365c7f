/*
 * Contains the Hebrew texts for account settings: which notifications to send, units of measure,
 * voice assistants, legal pages and account deletion. The locale code 'iw' is the older code for
 * Hebrew. Phrases such as "כדאי" and "אפשר" advise the reader without a gendered imperative, a
 * style worth keeping in new texts.
 */
import type * as english from '../en/account';
import type { TextsOf } from '../languages';

/**
 * The deletion texts build up from what stops working, through what stays on the devices, to the
 * warning that it cannot be undone. Neither outcome text says that the account still exists for
 * certain: 'failed' calls the result unclear and suggests another try, while 'login-over' offers a
 * test, since being able to sign in again means the account is still there.
 */
export const account: TextsOf<'iw', typeof english.account> = {
  'enable-notifications': 'הודעות מהגינה',
  'specific-notifications': 'על מה להודיע',
  'notifications.no-alarms': 'כדאי להפעיל הודעות, אחרת לא יגיעו התראות על הצפה.',
  'notifications.not-allowed': 'הטלפון לא מציג את ההודעות שלנו. יש לאשר אותן בהגדרות שלו.',
  'notifications.choose-some': 'בינתיים לא נודיע על כלום. כדאי להפעיל לפחות אחת מהאפשרויות האלה.',
  'my-tavlo.account-settings.freeze-delay': 'השהיית קרה',
  'notifications.watering-in-progress': 'התחלה של השקיה',
  'watering-complete': 'סיום של השקיה',
  'device-fault': 'תקלות',
  'notifications.mode-change': 'הפעלה או כיבוי של ההשקיה',

  'business-name': 'שם העסק',
  units: 'יחידות מידה',
  imperial: 'אימפריאליות',
  metric: 'מטריות',
  'my-tavlo.account-settings.measures': 'יחידות מידה',
  'my-tavlo.account-settings.voice-assistants': 'עוזרים קוליים',
  'my-tavlo.account-settings.alexa-device': 'Amazon Alexa',
  'my-tavlo.account-settings.google-device': 'Google Home',
  'my-tavlo.account-settings.no-timers': 'אין עדיין בקרים',
  'my-tavlo.account-settings.agreements': 'החשבון שלך',
  'my-tavlo.account-settings.terms-of-service': 'תנאי השימוש',
  'my-tavlo.account-settings.privacy-policy': 'מה נעשה בנתונים שלך',
  'my-tavlo.account-settings.delete-account': 'מחיקת החשבון שלי',
  'my-tavlo.account-settings.confirm-delete-account': 'למחוק אותו לתמיד?',
  'my-tavlo.account-settings.delete-my-account': 'מחיקה',
  'my-tavlo.account-settings.delete-account-modal.delete-account-content':
    'לא יהיה אפשר עוד להפעיל את המכשירים מהאפליקציה, גם לא לאנשים שהם משותפים איתם.',
  'my-tavlo.account-settings.delete-account-modal.confirm-delete-account-content':
    'במכשירים יישארו התוכניות האחרונות. כל מה שהאפליקציה יודעת על הגינה יימחק.',
  'my-tavlo.account-settings.delete-account-modal.last-warning': 'אי אפשר לבטל את המחיקה.',
  'my-tavlo.account-settings.delete-account-modal.login-over':
    'החיבור לחשבון הסתיים, ולכן לא ברור אם הוא נמחק. אם אפשר להתחבר שוב, החשבון עדיין קיים.',
  'my-tavlo.account-settings.delete-account-modal.failed': 'לא ברור אם הוא נמחק. כדאי לנסות שוב.',
};
