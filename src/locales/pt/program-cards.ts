/*
 * Words the cards for upcoming watering: which zones run, until when, for how long, and why a card
 * may have nothing to show.
 */
import type * as english from '../en/program-cards';
import type { TextsOf } from '../languages';

export const programCards: TextsOf<'pt', typeof english.programCards> = {
  'scheduled-programs': 'Próxima rega',
  'programs.no-zones': 'Nenhuma zona escolhida',
  'programs.one-zone': '1\u00A0zona',
  'programs.x-zones': '%1$s\u00A0zonas',
  'programs.until': 'até %1$s',
  'programs.x-hours': '%1$s\u00A0h',
  'programs.x-minutes': '%1$s\u00A0min',
  'programs.x-seconds': '%1$s\u00A0s',
  'programs.no-programs-scheduled': 'Nada programado. Toque para criar um programa.',
  'programs.no-smart-program':
    'A rega inteligente está ligada: por enquanto, seu jardim tem água suficiente.',
  'programs.newer-kind': 'Esta versão do app não sabe quando seu programa rega. Atualize o app para ver.',
  'program-details.not-planned': 'Não há nada previsto para este programa.',
};
