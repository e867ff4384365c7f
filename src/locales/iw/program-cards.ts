/*
 * Hebrew wording for cards that tell when watering comes next, or why none is planned.
 */
import type * as english from '../en/program-cards';
import type { TextsOf } from '../languages';

/**
 * `programs.x-zones` holds three forms between bars: 1 gives "אזור אחד", 2 gives "שני אזורים", and
 * 5 falls to the last form, "5 אזורים".
 */
export const programCards: TextsOf<'iw', typeof english.programCards> = {
  'scheduled-programs': 'ההשקיה הבאה',
  'programs.no-zones': 'לא נבחרו אזורים',
  'programs.one-zone': 'אזור אחד',
  'programs.x-zones': '%1$[אזור אחד|שני אזורים|%1$s\u00A0אזורים]',
  'programs.until': 'עד %1$s',
  'programs.x-hours': '%1$s\u00A0שע׳',
  'programs.x-minutes': '%1$s\u00A0דק׳',
  'programs.x-seconds': '%1$s\u00A0שנ׳',
  'programs.no-programs-scheduled': 'שום דבר לא מתוכנן. אפשר להקיש כדי ליצור תוכנית.',
  'programs.no-smart-program': 'ההשקיה החכמה פועלת: כרגע יש לגינה די מים.',
  'programs.newer-kind': 'הגרסה הזאת של האפליקציה לא יודעת מתי התוכנית משקה. אחרי עדכון רואים את זה.',
  'program-details.not-planned': 'לא מתוכנן כלום לתוכנית הזאת.',
};
