/*
 * Builds the short lines that name a program and tell when it starts next.
 */
import type * as english from '../en/program-times';
import type { TextsOf } from '../languages';

/**
 * Argument 1 is the program, and the time comes last. The weekday form takes three: 'Programa A',
 * 'segunda' and '06:00' give 'Programa A: segunda às 06:00'. Its colon avoids a preposition that
 * would change with the day, 'na segunda' but 'no sábado'. The form with a count of days says
 * 'dias', so 1 belongs to the 'amanhã' text.
 */
export const programTimes: TextsOf<'pt', typeof english.programTimes> = {
  'program-name': 'Programa %1$s',
  'programs.manual-program-title': 'Programa salvo',
  'program.next-start.today-at-time': '%1$s começa hoje às %2$s',
  'program.next-start.tomorrow-at-time': '%1$s começa amanhã às %2$s',
  'program.next-start.weekday-at-time': '%1$s: %2$s às %3$s',
  'program.next-start.in-x-days-at-time': '%1$s começa em %2$s dias às %3$s',
  'home-screen.program-card-body': '%1$s: %2$s',
};
