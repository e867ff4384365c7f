/*
 * Phrases links to help topics as Portuguese questions, worded the way a gardener would ask them
 * beside the setting concerned.
 */
import type * as english from '../en/help-links';
import type { TextsOf } from '../languages';

/**
 * The questions are written in the first person or about the thing on screen, so each has to make
 * sense without a heading. 'help-on.which-device' is the exception: "Não sei" is an answer, and
 * reads properly only next to a question about which device someone has.
 */
export const helpLinks: TextsOf<'pt', typeof english.helpLinks> = {
  'help-on.programming': 'Como funcionam os programas?',
  'help-on.sprinkler-type': 'Que aspersores eu tenho?',
  'help-on.soil-type': 'Que solo eu tenho?',
  'help-on.plant-type': 'Que plantas devo escolher?',
  'help-on.slope-type': 'Qual é a inclinação do meu jardim?',
  'help-on.sunlight': 'Quanto sol bate lá?',
  'help-on.rainfall': 'Quanto da chuva conta?',
  'help-on.drought-settings': 'O que um nível de seca muda?',
  'help-on.advanced-details': 'O que significam estes números?',
  'help-on.schedule-adjustments': 'O que posso ajustar?',
  'help-on.adjust-run-time': 'Como a duração é escolhida?',
  'help-on.adjust-interval-days': 'Como os dias são escolhidos?',
  'help-on.device-group': 'O que é um grupo de dispositivos?',
  'help-on.device-sharing': 'Como funciona o compartilhamento?',
  'help-on.which-device': 'Não sei',
};
