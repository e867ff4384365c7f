/*
 * Contains the short Polish texts for upcoming watering: zone counts, durations, end times and the
 * messages for when nothing is planned.
 */
import type * as english from '../en/program-cards';
import type { TextsOf } from '../languages';

export const programCards: TextsOf<'pl', typeof english.programCards> = {
  'scheduled-programs': 'Najbliższe podlewanie',
  'programs.no-zones': 'Nie wybrano stref',
  'programs.one-zone': '1\u00A0strefa',
  'programs.x-zones': '%1$s\u00A0%1$[strefa|strefy|stref]',
  'programs.until': 'do %1$s',
  'programs.x-hours': '%1$s\u00A0godz.',
  'programs.x-minutes': '%1$s\u00A0min',
  'programs.x-seconds': '%1$s\u00A0s',
  'programs.no-programs-scheduled': 'Nic nie jest zaplanowane. Dotknij, by ułożyć program.',
  'programs.no-smart-program': 'Inteligentne podlewanie jest włączone: ogród ma na razie dość wody.',
  'programs.newer-kind':
    'Ta wersja aplikacji nie wie, kiedy podlewa twój program. Zaktualizuj ją, by to zobaczyć.',
  'program-details.not-planned': 'Dla tego programu nic nie jest zaplanowane.',
};
