/*
 * Hebrew link texts that lead from a setting to an explanation of it.
 */
import type * as english from '../en/help-links';
import type { TextsOf } from '../languages';

export const helpLinks: TextsOf<'iw', typeof english.helpLinks> = {
  'help-on.programming': 'איך תוכניות עובדות?',
  'help-on.sprinkler-type': 'אילו ממטרות יש לי?',
  'help-on.soil-type': 'איזו קרקע יש לי?',
  'help-on.plant-type': 'אילו צמחים לבחור?',
  'help-on.slope-type': 'כמה הגינה משופעת?',
  'help-on.sunlight': 'כמה שמש יש שם?',
  'help-on.rainfall': 'כמה מהגשם נחשב?',
  'help-on.drought-settings': 'מה משתנה עם רמת הבצורת?',
  'help-on.advanced-details': 'מה אומרים הנתונים האלה?',
  'help-on.schedule-adjustments': 'מה אפשר לכוונן?',
  'help-on.adjust-run-time': 'איך נקבע משך ההשקיה?',
  'help-on.adjust-interval-days': 'איך נקבעים הימים?',
  'help-on.device-group': 'מהי קבוצת מכשירים?',
  'help-on.device-sharing': 'איך השיתוף עובד?',
  'help-on.which-device': 'קשה לי לדעת',
};
