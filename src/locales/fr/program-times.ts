import type * as english from '../en/program-times';
import type { TextsOf } from '../languages';

export const programTimes: TextsOf<'fr', typeof english.programTimes> = {
  'program-name': 'Programme %1$s',
  'programs.manual-program-title': 'Programme enregistré',
  'program.next-start.today-at-time': '%1$s démarre aujourd’hui à %2$s',
  'program.next-start.tomorrow-at-time': '%1$s démarre demain à %2$s',
  'program.next-start.weekday-at-time': '%1$s démarre %2$s à %3$s',
  'program.next-start.in-x-days-at-time': '%1$s démarre dans %2$s jours à %3$s',
  'home-screen.program-card-body': '%1$s\u00A0: %2$s',
};
