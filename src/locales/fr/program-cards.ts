/*
 * Gives the French wording for cards that show the next watering, with short count and duration
 * pieces plus sentences for when nothing is planned.
 */
import type * as english from '../en/program-cards';
import type { TextsOf } from '../languages';

/**
 * Zone counts use separate keys because French needs a different noun form: none is "Aucune zone
 * choisie", one is the fixed "1 zone", and 4 passed to x-zones gives "4 zones". The no-break space
 * keeps a number with its unit, so "2 h" never splits across lines. The "until" text starts in
 * lower case because it continues a phrase.
 */
export const programCards: TextsOf<'fr', typeof english.programCards> = {
  'scheduled-programs': 'Prochain arrosage',
  'programs.no-zones': 'Aucune zone choisie',
  'programs.one-zone': '1\u00A0zone',
  'programs.x-zones': '%1$s\u00A0zones',
  'programs.until': 'jusqu’à %1$s',
  'programs.x-hours': '%1$s\u00A0h',
  'programs.x-minutes': '%1$s\u00A0min',
  'programs.x-seconds': '%1$s\u00A0s',
  'programs.no-programs-scheduled': 'Rien n’est prévu. Touchez pour créer un programme.',
  'programs.no-smart-program':
    'L’arrosage intelligent est activé\u00A0: votre jardin a assez d’eau pour l’instant.',
  'programs.newer-kind':
    'Cette version de l’app ne sait pas quand votre programme arrose. Mettez-la à jour pour le voir.',
  'program-details.not-planned': 'Rien n’est prévu pour ce programme.',
};
