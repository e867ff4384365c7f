/*
 * Supplies the short Italian texts that sum up upcoming watering: how many zones, how long, until
 * when, and why nothing is planned.
 */
import type * as english from '../en/program-cards';
import type { TextsOf } from '../languages';

export const programCards: TextsOf<'it', typeof english.programCards> = {
  'scheduled-programs': 'Prossima irrigazione',
  'programs.no-zones': 'Nessuna zona scelta',
  'programs.one-zone': '1\u00A0zona',
  'programs.x-zones': '%1$s\u00A0zone',
  'programs.until': 'fino alle %1$s',
  'programs.x-hours': '%1$s\u00A0h',
  'programs.x-minutes': '%1$s\u00A0min',
  'programs.x-seconds': '%1$s\u00A0s',
  'programs.no-programs-scheduled': 'Non c’è niente in programma. Tocca per creare un programma.',
  'programs.no-smart-program':
    'L’irrigazione intelligente è attiva: per ora il giardino ha abbastanza acqua.',
  'programs.newer-kind':
    'Questa versione dell’app non sa quando irriga il tuo programma. Aggiornala per vederlo.',
  'program-details.not-planned': 'Per questo programma non è previsto niente.',
};
