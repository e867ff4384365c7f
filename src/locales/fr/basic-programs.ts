/*
 * Supplies the French wording for choosing between a simple and an advanced program, converting
 * one into the other, and creating a simple one step by step.
 */
import type * as english from '../en/basic-programs';
import type { TextsOf } from '../languages';

/**
 * "Quatre petites questions" counts the texts for name, start time, frequency and duration further
 * down, so adding or dropping a step means changing that word too. The text for converting to a
 * simple program warns of a loss: with three zones and two start times, only one of each remains.
 */
export const basicPrograms: TextsOf<'fr', typeof english.basicPrograms> = {
  'programs.basic': 'Simple',
  'programs.advanced': 'Avancé',
  'programs.basic-program': 'Programme simple',
  'programs.advanced-program': 'Programme avancé',
  'program-edit.convert-to-basic':
    'Un programme simple a une seule heure de départ et une seule zone. Le reste est laissé de côté.',
  'program-edit.convert-to-advanced':
    'Vous pourrez alors choisir plus de zones, d’heures de départ et de jours.',
  'program-edit.program-start-time': 'Heure de départ',
  'program-edit.how-long': 'Durée',

  'basic-programs.select-type': 'Comment voulez-vous planifier\u00A0?',
  'basic-programs.basic-program': 'Étape par étape',
  'basic-programs.five-steps': 'Quatre petites questions, et c’est enregistré.',
  'basic-programs.advanced-program': 'Tout sur une page',
  'basic-programs.advanced-programs':
    'Pour plusieurs zones ou heures de départ, ou pour certains jours de la semaine.',
  'basic-programs.program-name.question': 'Comment l’appeler\u00A0?',
  'basic-programs.what-start-time': 'Quand doit-il démarrer\u00A0?',
  'basic-programs.what-frequency': 'Tous les combien doit-il arroser\u00A0?',
  'basic-programs.program-frequency': 'Fréquence',
  'basic-programs.how-long': 'Combien de temps doit-il arroser\u00A0?',
};
