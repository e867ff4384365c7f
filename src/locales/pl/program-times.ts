import type * as english from '../en/program-times';
import type { TextsOf } from '../languages';

export const programTimes: TextsOf<'pl', typeof english.programTimes> = {
  'program-name': 'Program %1$s',
  'programs.manual-program-title': 'Zapisany program',
  'program.next-start.today-at-time': '%1$s: start dzisiaj o %2$s',
  'program.next-start.tomorrow-at-time': '%1$s: start jutro o %2$s',
  'program.next-start.weekday-at-time': '%1$s: start – %2$s, %3$s',
  'program.next-start.in-x-days-at-time': '%1$s: start za %2$s %2$[dzień|dni|dni] o %3$s',
  'home-screen.program-card-body': '%1$s: %2$s',
};
