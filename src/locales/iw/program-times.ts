/*
 * Hebrew titles for programs, with a fallback for one without a name.
 */
import type * as english from '../en/program-times';
import type { TextsOf } from '../languages';

export const programTimes: TextsOf<'iw', typeof english.programTimes> = {
  'program-name': 'תוכנית %1$s',
  'programs.manual-program-title': 'תוכנית ללא שם',
};
