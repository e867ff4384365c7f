/*
 * Offers the Hebrew texts for choosing between a simple and an advanced program, converting
 * between them and answering the step-by-step questions.
 */
import type * as english from '../en/basic-programs';
import type { TextsOf } from '../languages';

/**
 * 'basic-programs.five-steps' promises four short questions and then saving; the four are name,
 * start time, frequency and duration, so adding a question means changing that number. Converting
 * to a simple program keeps one start time and one zone and drops the rest.
 */
export const basicPrograms: TextsOf<'iw', typeof english.basicPrograms> = {
  'programs.basic': 'פשוטה',
  'programs.advanced': 'מורחבת',
  'programs.basic-program': 'תוכנית פשוטה',
  'programs.advanced-program': 'תוכנית מורחבת',
  'program-edit.convert-to-basic': 'בתוכנית פשוטה יש שעת התחלה אחת ואזור אחד. מה שמעבר לזה יושמט.',
  'program-edit.convert-to-advanced': 'אחר כך אפשר לבחור עוד אזורים, שעות התחלה וימים.',
  'program-edit.program-start-time': 'שעת התחלה',
  'program-edit.how-long': 'כמה זמן',

  'basic-programs.select-type': 'איך לתכנן?',
  'basic-programs.basic-program': 'צעד אחר צעד',
  'basic-programs.five-steps': 'ארבע שאלות קצרות, ואז שמירה.',
  'basic-programs.advanced-program': 'הכול בעמוד אחד',
  'basic-programs.advanced-programs': 'לכמה אזורים, לכמה שעות התחלה או לימים מסוימים בשבוע.',
  'basic-programs.program-name.question': 'איך לקרוא לתוכנית?',
  'basic-programs.what-start-time': 'מתי להתחיל?',
  'basic-programs.what-frequency': 'כל כמה זמן להשקות?',
  'basic-programs.program-frequency': 'תדירות',
  'basic-programs.how-long': 'כמה זמן להשקות?',
};
