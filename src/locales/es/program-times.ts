/*
 * Spanish program titles: one takes an inserted value, the other stands for a nameless program.
 */
import type * as english from '../en/program-times';
import type { TextsOf } from '../languages';

export const programTimes: TextsOf<'es', typeof english.programTimes> = {
  'program-name': 'Programa %1$s',
  'programs.manual-program-title': 'Programa sin nombre',
};
