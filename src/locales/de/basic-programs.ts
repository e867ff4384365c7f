/*
 * Holds the German wording for choosing between a simple and an advanced program and for the
 * guided questions that create a simple one. The conversion texts warn what is dropped or gained,
 * so they have to agree with what the two kinds can hold.
 */
import type * as english from '../en/basic-programs';
import type { TextsOf } from '../languages';

/**
 * The text of `five-steps` promises four questions, matching the four asked below: name, start
 * time, frequency and duration. Change the number when a question is added or removed.
 */
export const basicPrograms: TextsOf<'de', typeof english.basicPrograms> = {
  'programs.basic': 'Einfach',
  'programs.advanced': 'Erweitert',
  'programs.basic-program': 'Einfaches Programm',
  'programs.advanced-program': 'Erweitertes Programm',
  'program-edit.convert-to-basic':
    'Ein einfaches Programm hat eine Startzeit und eine Zone. Was darüber hinausgeht, fällt weg.',
  'program-edit.convert-to-advanced': 'Du kannst dann mehrere Zonen, Startzeiten und Tage wählen.',
  'program-edit.program-start-time': 'Startzeit',
  'program-edit.how-long': 'Wie lange',

  'basic-programs.select-type': 'Wie möchtest du planen?',
  'basic-programs.basic-program': 'Schritt für Schritt',
  'basic-programs.five-steps': 'Vier kurze Fragen, dann speichern.',
  'basic-programs.advanced-program': 'Alles auf einer Seite',
  'basic-programs.advanced-programs': 'Für mehrere Zonen, Startzeiten oder bestimmte Wochentage.',
  'basic-programs.program-name.question': 'Wie soll es heißen?',
  'basic-programs.what-start-time': 'Wann soll es starten?',
  'basic-programs.what-frequency': 'Wie oft soll es bewässern?',
  'basic-programs.program-frequency': 'Wie oft',
  'basic-programs.how-long': 'Wie lange soll es bewässern?',
};
