/*
 * Holds the short German texts that show the next watering, its length and its zones, or say why
 * nothing is planned.
 */
import type * as english from '../en/program-cards';
import type { TextsOf } from '../languages';

/**
 * One zone has its own entry because x-zones is plural: 3 gives "3 Zonen", but 1 would give "1
 * Zonen". The caller picks by count, with no-zones for none.
 */
export const programCards: TextsOf<'de', typeof english.programCards> = {
  'scheduled-programs': 'Nächste Bewässerung',
  'programs.no-zones': 'Keine Zonen ausgewählt',
  'programs.one-zone': '1\u00A0Zone',
  'programs.x-zones': '%1$s\u00A0Zonen',
  'programs.until': 'bis %1$s',
  'programs.x-hours': '%1$s\u00A0Std.',
  'programs.x-minutes': '%1$s\u00A0Min.',
  'programs.x-seconds': '%1$s\u00A0Sek.',
  'programs.no-programs-scheduled': 'Es ist nichts geplant. Tippe, um ein Programm anzulegen.',
  'programs.no-smart-program': 'Die smarte Bewässerung ist an: Dein Garten hat im Moment genug Wasser.',
  'programs.newer-kind':
    'Diese Version der App weiß nicht, wann dein Programm bewässert. Die neueste zeigt es dir.',
  'program-details.not-planned': 'Für dieses Programm ist nichts geplant.',
};
