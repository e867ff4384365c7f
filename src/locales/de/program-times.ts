/*
 * Titles a program in German, with or without a name.
 */
import type * as english from '../en/program-times';
import type { TextsOf } from '../languages';

/**
 * With A, program-name gives "Programm A"; the other text takes no value.
 */
export const programTimes: TextsOf<'de', typeof english.programTimes> = {
  'program-name': 'Programm %1$s',
  'programs.manual-program-title': 'Programm ohne Namen',
};
