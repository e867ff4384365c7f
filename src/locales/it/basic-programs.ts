/*
 * Holds the Italian texts for simple and advanced programs: the names of both kinds, the notes on
 * converting one into the other, and the questions of the step-by-step way to create one. The
 * table is static and typed against the English one.
 */
import type * as english from '../en/basic-programs';
import type { TextsOf } from '../languages';

/**
 * The key 'basic-programs.five-steps' and its text agree: four questions (name, start time,
 * frequency, duration) plus saving make five, so adding or dropping a question means changing
 * 'Quattro' too. 'Salva' is quoted as the user sees it and has to match the label of the save
 * action. Converting to a simple program loses data, since only one start time and one zone
 * remain; the text must keep saying so.
 */
export const basicPrograms: TextsOf<'it', typeof english.basicPrograms> = {
  'programs.basic': 'Semplice',
  'programs.advanced': 'Avanzato',
  'programs.basic-program': 'Programma semplice',
  'programs.advanced-program': 'Programma avanzato',
  'program-edit.convert-to-basic':
    'Un programma semplice ha una sola ora di inizio e una sola zona. Il resto viene tolto.',
  'program-edit.convert-to-advanced': 'Così puoi scegliere più zone, ore di inizio e giorni.',
  'program-edit.program-start-time': 'Ora di inizio',
  'program-edit.how-long': 'Per quanto',

  'basic-programs.select-type': 'Come vuoi pianificare?',
  'basic-programs.basic-program': 'Passo per passo',
  'basic-programs.five-steps': 'Quattro domande brevi, poi Salva.',
  'basic-programs.advanced-program': 'Tutto in una pagina',
  'basic-programs.advanced-programs': 'Per più zone, più ore di inizio o certi giorni della settimana.',
  'basic-programs.program-name.question': 'Come vuoi chiamarlo?',
  'basic-programs.what-start-time': 'Quando deve partire?',
  'basic-programs.what-frequency': 'Ogni quanto deve irrigare?',
  'basic-programs.program-frequency': 'Ogni quanto',
  'basic-programs.how-long': 'Per quanto deve irrigare?',
};
