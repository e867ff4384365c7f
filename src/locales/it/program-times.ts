import type * as english from '../en/program-times';
import type { TextsOf } from '../languages';

export const programTimes: TextsOf<'it', typeof english.programTimes> = {
  'program-name': 'Programma %1$s',
  'programs.manual-program-title': 'Programma salvato',
  'program.next-start.today-at-time': '%1$s parte oggi alle %2$s',
  'program.next-start.tomorrow-at-time': '%1$s parte domani alle %2$s',
  'program.next-start.weekday-at-time': '%1$s parte %2$s alle %3$s',
  'program.next-start.in-x-days-at-time': '%1$s parte fra %2$s giorni alle %3$s',
  'home-screen.program-card-body': '%1$s: %2$s',
};
