/*
 * Gives the Italian names for programs, one built around a value and one fixed for a program
 * without a name.
 */
import type * as english from '../en/program-times';
import type { TextsOf } from '../languages';

/**
 * With A as its value, "program-name" reads "Programma A"; the other text takes no value.
 */
export const programTimes: TextsOf<'it', typeof english.programTimes> = {
  'program-name': 'Programma %1$s',
  'programs.manual-program-title': 'Programma senza nome',
};
