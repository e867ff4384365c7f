/*
 * Polish wording for choosing between a simple and an advanced program, and for the questions that
 * build a simple one. Switching to simple drops whatever goes beyond one start time and one zone,
 * so the text warns of that.
 */
import type * as english from '../en/basic-programs';
import type { TextsOf } from '../languages';

/**
 * `basic-programs.five-steps` promises four questions and then saving, which makes five: name,
 * start time, how often and how long are the four asked below. Adding or dropping a question means
 * changing that sentence too.
 */
export const basicPrograms: TextsOf<'pl', typeof english.basicPrograms> = {
  'programs.basic': 'Prosty',
  'programs.advanced': 'Rozbudowany',
  'programs.basic-program': 'Prosty program',
  'programs.advanced-program': 'Rozbudowany program',
  'program-edit.convert-to-basic':
    'Prosty program ma jedną godzinę startu i jedną strefę. Wszystko ponad to zostanie pominięte.',
  'program-edit.convert-to-advanced': 'Możesz wtedy wybrać więcej stref, godzin startu i dni.',
  'program-edit.program-start-time': 'Godzina startu',
  'program-edit.how-long': 'Jak długo',

  'basic-programs.select-type': 'Jak chcesz planować?',
  'basic-programs.basic-program': 'Krok po kroku',
  'basic-programs.five-steps': 'Cztery krótkie pytania i zapis.',
  'basic-programs.advanced-program': 'Wszystko na jednej stronie',
  'basic-programs.advanced-programs': 'Dla kilku stref, godzin startu albo wybranych dni tygodnia.',
  'basic-programs.program-name.question': 'Jak ma się nazywać?',
  'basic-programs.what-start-time': 'O której ma się zaczynać?',
  'basic-programs.what-frequency': 'Jak często ma podlewać?',
  'basic-programs.program-frequency': 'Jak często',
  'basic-programs.how-long': 'Jak długo ma podlewać?',
};
