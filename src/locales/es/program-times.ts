import type * as english from '../en/program-times';
import type { TextsOf } from '../languages';

export const programTimes: TextsOf<'es', typeof english.programTimes> = {
  'program-name': 'Programa %1$s',
  'programs.manual-program-title': 'Programa guardado',
  'program.next-start.today-at-time': '%1$s empieza hoy, %2$s',
  'program.next-start.tomorrow-at-time': '%1$s empieza mañana, %2$s',
  'program.next-start.weekday-at-time': '%1$s empieza el %2$s, %3$s',
  'program.next-start.in-x-days-at-time': '%1$s empieza en %2$s días, %3$s',
  'home-screen.program-card-body': '%1$s: %2$s',
};
