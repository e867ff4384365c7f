import type * as english from '../en/program-times';
import type { TextsOf } from '../languages';

export const programTimes: TextsOf<'iw', typeof english.programTimes> = {
  'program-name': 'תוכנית %1$s',
  'programs.manual-program-title': 'תוכנית שמורה',
  'program.next-start.today-at-time': '\u200F%1$s: היום בשעה %2$s',
  'program.next-start.tomorrow-at-time': '\u200F%1$s: מחר בשעה %2$s',
  'program.next-start.weekday-at-time': '\u200F%1$s: ב%2$s בשעה %3$s',
  'program.next-start.in-x-days-at-time': '\u200F%1$s: בעוד %2$[יום אחד|יומיים|%2$s ימים] בשעה %3$s',
  'home-screen.program-card-body': '\u200F%1$s: %2$s',
};
