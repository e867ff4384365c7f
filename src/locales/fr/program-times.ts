/*
 * Names programs in French, either from a value or as unnamed.
 */
import type * as english from '../en/program-times';
import type { TextsOf } from '../languages';

/**
 * With "A" as argument, program-name gives "Programme A"; the other title takes no argument.
 */
export const programTimes: TextsOf<'fr', typeof english.programTimes> = {
  'program-name': 'Programme %1$s',
  'programs.manual-program-title': 'Programme sans nom',
};
