import type * as english from '../en/program-times';
import type { TextsOf } from '../languages';

export const programTimes: TextsOf<'de', typeof english.programTimes> = {
  'program-name': 'Programm %1$s',
  'programs.manual-program-title': 'Gespeichertes Programm',
  'program.next-start.today-at-time': '%1$s startet heute um %2$s',
  'program.next-start.tomorrow-at-time': '%1$s startet morgen um %2$s',
  'program.next-start.weekday-at-time': '%1$s startet am %2$s um %3$s',
  'program.next-start.in-x-days-at-time': '%1$s startet in %2$s Tagen um %3$s',
  'home-screen.program-card-body': '%1$s: %2$s',
};
