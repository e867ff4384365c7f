/*
 * Holds the Hebrew wording for getting into an account and out of it: logging in, signing up,
 * resetting or changing a password, loading the garden and logging out. The English area is
 * imported as a type only, so it sets which keys must be here without being loaded at run time.
 * Blank lines keep the texts of one step together. Several steps share an idea but have their own
 * keys, so a change of wording in one, such as the name for the reset code, has to be carried
 * through the others by hand.
 */
import type * as english from '../en/session';
import type { TextsOf } from '../languages';

/**
 * The password texts take the minimum length as `%1$s`, so with 8 the rule reads "at least 8
 * characters, with a digit among them", and the limit isn't written here. `password-needs-digit`
 * says only "it lacks a digit", with a feminine "it" that means the password, so it makes sense
 * only beside that field. The four `session-create` texts from `terms-prefix` to `privacy-policy`
 * are pieces of one sentence and must still read well in that order. Infinitives and nouns, as in
 * "יש להזין" and "יציאה", avoid Hebrew imperatives, which would have to pick a gender.
 */
export const session: TextsOf<'iw', typeof english.session> = {
  'log-out': 'יציאה',
  'log-out-without-saving': 'יציאה בלי שמירה',
  'modals.logout-modal.do-you-really-want-to-log-out?': 'לצאת מהחשבון? הבקרים ימשיכו להשקות כמתוכנן.',
  'modals.logout-modal.ends-update':
    'הטלפון מעדכן עכשיו מכשיר. יציאה מהחשבון תפסיק את העדכון, וייתכן שלא תהיה השקיה עד שהמכשיר יעודכן.',
  'modals.logout-modal.loses-edits': 'חלק מהשינויים שלך עוד לא נשמרו. הם יאבדו ביציאה מהחשבון.',

  'session.create-account': 'יצירת חשבון',
  'session.forgot-password': 'שכחתי את הסיסמה',
  'session.password-reset-success': 'הסיסמה החדשה נשמרה. מעכשיו אפשר להיכנס איתה.',
  'session.account-created': 'החשבון מוכן. אפשר להיכנס אליו עכשיו.',
  'session.enter-email': 'יש להזין אימייל.',
  'session.enter-password': 'יש להזין סיסמה.',
  'session.login-failure-title': 'הכניסה לא הצליחה',
  'session.login-failure': 'האימייל והסיסמה לא מתאימים זה לזה. כדאי לבדוק את שניהם.',
  'session.cloud-trouble': 'השירות שלנו לא מגיב כמו שצריך. כדאי לנסות שוב בעוד כמה דקות.',
  'session.server': 'שרת',

  'create-account': 'יצירת חשבון',
  agreements: 'הסכמים',
  'first-name': 'שם פרטי',
  'last-name': 'שם משפחה',
  'session-create.confirm-email': 'האימייל פעם נוספת',
  'session-create.email-match-error': 'שתי כתובות האימייל אינן זהות.',
  'session-create.email-unique-error': 'כבר יש חשבון עם האימייל הזה.',
  'session-create.email-refused': 'אי אפשר להשתמש בכתובת האימייל הזאת. האם היא מלאה?',
  'session-create.account-refused': 'לא הצלחנו ליצור את החשבון. כדאי לבדוק את הפרטים שהוזנו.',
  'session-create.terms-prefix': 'יצירת החשבון היא הסכמה למסמכים האלה:',
  'session-create.terms-of-service': 'תנאי השימוש',
  'session-create.terms-and': 'וגם',
  'session-create.privacy-policy': 'מה נעשה בנתונים שלך',

  'confirm-password': 'הסיסמה פעם נוספת',
  'password-rules': 'לפחות %1$s תווים, ובהם ספרה.',
  'password-match-error': 'שתי הסיסמאות אינן זהות.',
  'password-needs-digit': 'חסרה בה ספרה.',
  'tavlo-account.errors.password-too-short': 'דרושים לפחות %1$s תווים.',

  'session-forgot.reset-code-email': 'מה האימייל שאיתו נכנסים לחשבון? נשלח אליו קוד איפוס לבחירת סיסמה חדשה.',
  'session-forgot.send-email': 'שליחת קוד איפוס',
  'session-forgot.email-not-found': 'אין חשבון עם האימייל הזה.',
  'session-forgot.have-a-code?': 'כבר יש לי קוד',
  'session-code.enter-code': 'יש להזין את קוד האיפוס מהאימייל שלנו ולבחור סיסמה חדשה.',
  'session-code.enter-it': 'יש להזין את הקוד מהאימייל שלנו.',
  'session-code.check-code': 'קוד האיפוס שגוי, או שפג תוקפו.',
  'session-code.password-weak': 'קל מדי לנחש את הסיסמה הזאת. כדאי לבחור סיסמה ארוכה יותר.',
  'session-code.reset-password': 'שמירת הסיסמה החדשה',

  'sesson-noficiations.explain-notifications': 'להודיע לך כשהגינה צריכה אותך?',
  'session-notifications.turn-on': 'כן, להודיע לי',

  'session.welcome-to-tavlo': 'ברוכים הבאים ל-Tavlo',
  'session.download-data.please-wait': 'מכינים את הגינה שלך.',
  'session.loading-user': 'טוענים את החשבון…',
  'session.loading-devices': 'טוענים את המכשירים…',
  'session.login-over': 'החיבור לחשבון הסתיים. כדי לראות את הגינה צריך להתחבר שוב.',
  'session.log-in-again': 'התחברות מחדש',
  'session.not-loaded':
    'לא הצלחנו לטעון את הגינה. כדאי לבדוק את החיבור לאינטרנט ולנסות שוב. אם זה לא עוזר, אפשר לצאת מהחשבון ולהיכנס מחדש.',

  'password-dialog.change-password': 'שינוי הסיסמה',
  'password-dialog.please-enter-new-password': 'מכאן והלאה נכנסים עם הסיסמה החדשה.',
  'password-dialog.new-password': 'סיסמה חדשה',
  'password-dialog.not-saved': 'לא הצלחנו לשמור את הסיסמה החדשה. כדאי לנסות שוב.',
};
