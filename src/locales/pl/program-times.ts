/*
 * Names a program in Polish, either by its argument or as one without a name.
 */
import type * as english from '../en/program-times';
import type { TextsOf } from '../languages';

export const programTimes: TextsOf<'pl', typeof english.programTimes> = {
  'program-name': 'Program %1$s',
  'programs.manual-program-title': 'Program bez nazwy',
};
