/*
 * Words the cards that announce the next watering in Spanish, from zone counts and durations to
 * the reasons why nothing is planned.
 */
import type * as english from '../en/program-cards';
import type { TextsOf } from '../languages';

export const programCards: TextsOf<'es', typeof english.programCards> = {
  'scheduled-programs': 'Próximo riego',
  'programs.no-zones': 'Ninguna zona elegida',
  'programs.one-zone': '1\u00A0zona',
  'programs.x-zones': '%1$s\u00A0zonas',
  'programs.until': 'hasta %1$s',
  'programs.x-hours': '%1$s\u00A0h',
  'programs.x-minutes': '%1$s\u00A0min',
  'programs.x-seconds': '%1$s\u00A0s',
  'programs.no-programs-scheduled': 'No hay nada programado. Toca para crear un programa.',
  'programs.no-smart-program':
    'El riego inteligente está encendido: por ahora tu jardín tiene agua suficiente.',
  'programs.newer-kind': 'Esta versión de la app no sabe cuándo riega tu programa. Actualízala para verlo.',
  'program-details.not-planned': 'No hay nada previsto para este programa.',
};
