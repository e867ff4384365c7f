/*
 * Hebrew texts for rating the app, writing a comment and asking for help by email.
 */
import type * as english from '../en/feedback';
import type { TextsOf } from '../languages';

/**
 * The submit error tells users that their words are still there, which holds as long as the form
 * keeps its contents after a failed send. The reply prompt says to write below it, so its place in
 * the email matters.
 */
export const feedback: TextsOf<'iw', typeof english.feedback> = {
  send: 'שליחה',
  sorry: 'עוד לא נשלח',
  'thank-you': 'תודה',
  'feedback.leave-a-comment': 'איך האפליקציה?',
  'feedback.rating': 'הדירוג שלך',
  'feedback.write-feedback': 'מה טוב, ומה חסר?',
  'feedback.need-support': 'דרושה לי עזרה במשהו',
  'feedback.review-on-play-store': 'לספר לאחרים ב-Google Play',
  'feedback.review-on-app-store': 'לספר לאחרים ב-App Store',
  'feedback.received': 'אנחנו קוראים כל מילה וסופרים כל כוכב.',
  'feedback.error-submitting':
    'לא הצלחנו לשלוח את הדברים; הם עדיין כאן. כדאי לבדוק את החיבור לאינטרנט ולנסות שוב.',
  'feedback.send-email': 'שליחת אימייל',
  'feedback.info': 'הפרטים האלה עוזרים לנו לעזור:',
  'feedback.reply-prompt': 'אפשר לכתוב מתחת לשורה הזאת.',
};
