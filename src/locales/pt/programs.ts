/*
 * Words the program list and the program editor, from choosing a place on the controller to days,
 * start times, season, overlap, water budget and smart watering. Many entries are whole sentences,
 * while others are lower-case fragments meant to stand inside or after another text. Saved
 * programs and programs that hold a lettered place are kept apart throughout: a program without a
 * place waits and does not water. The table only supplies words; the choice between singular and
 * plural, or between three and four places, is made by whoever picks the key.
 */
import type * as english from '../en/programs';
import type { TextsOf } from '../languages';

/**
 * The lettered places come in two wordings, since the sentences differ: 'A, B ou C' fits 'no lugar
 * de %1$s', while 'A, B e C' fits 'guarda os programas %1$s'. 'Programas salvos' inside the longer
 * texts repeats the 'saved-programs' label, so rename them together. 'um horário de início' and
 * its siblings have no capital or full stop, so that they fit after 'ainda precisa de:'.
 * 'budget-format' begins with a space to follow a label, and %% is a literal percent sign: 80
 * gives ' (80%)'. Intervals of one have their own text: 'a cada hora', but 'a cada 6 horas'.
 * 'Excluir' and 'Excluindo' have counterparts in regions.ts.
 */
export const programs: TextsOf<'pt', typeof english.programs> = {
  program: 'Programa',
  'new-program': 'Novo programa',
  'saved-programs': 'Programas salvos',
  'programs.programming': 'Zonas a regar',

  'programs.smart-watering-program': 'Conforme o tempo',
  'programs.timed-watering': 'Em horários fixos',
  'programs.tap-to-set': 'Toque para programar',
  'programs.not-saved-yet': 'Ainda não salvo',
  'programs.pending': 'A caminho do programador',
  'programs.start-time': 'Começa às',
  'programs.watering': 'Rega',
  'programs.zone': 'Zona',
  'programs.zones': 'Zonas',
  'programs.budget': 'Quantidade de água',
  'programs.every-interval-hour': 'a cada hora',
  'programs.every-interval-hours': 'a cada %1$s horas',
  'programs.every-interval-day': 'todos os dias',
  'programs.every-interval-days': 'a cada %1$s dias',
  'programs.even-days': 'em dias pares',
  'programs.odd-days': 'em dias ímpares',
  'programs.smart-is': 'Está',
  'programs.off': 'desligada',
  'programs.not-schedule-zone': 'Nenhum programa rega a zona\u00A0%1$s',
  'programs.not-schedule-zones': 'Nenhum programa rega as zonas %1$s',
  'programs.none-yet': 'Nenhum programa ainda',

  'programs.program-slot': 'Mudar um programa',
  'programs.fill': 'Escolha para %1$s um programa que você já tem ou comece um novo.',
  'programs.modify': 'Se outro ficar no lugar dele, o programa %1$s espera em Programas salvos.',
  'programs.place-abc': 'A, B ou\u00A0C',
  'programs.place-abcd': 'A, B, C ou\u00A0D',
  'programs.waits':
    'Este programa espera em Programas salvos. Ele só rega quando você o puser no lugar de %1$s.',
  'programs.not-watering': 'Não rega · %1$s',
  'programs.moves-from': 'Vem de %1$s para cá',
  'programs.pick-program': 'Escolher um programa',
  pick: 'Escolher',
  replace: 'Usar outro',
  new: 'Começar um novo',

  'programs.zones-needed-for-programming': 'Configure as zonas que o programador rega e depois programe.',
  'programs.custom-programs-intro.title': 'Programe a rega',
  'programs.custom-programs-intro.message':
    'Seu programador guarda os programas %1$s. Cada um tem suas próprias zonas, dias e horários.',
  'programs.custom-programs-intro.abc': 'A, B e C',
  'programs.custom-programs-intro.abcd': 'A, B, C e D',

  'discard-changes': 'Salvar as alterações?',
  'discard-changes-message': 'Este programa ainda não foi salvo.',
  discard: 'Descartar',
  'programs.delete-program?': 'Excluir “%1$s”?',
  'programs.delete-program-message': 'Ele não vai mais regar e não pode ser recuperado.',
  'programs.saving-program.message': 'Avisando o programador…',
  'programs.deleting-program.message': 'Excluindo…',
  'programs.updating': 'Atualizando…',

  'program-edit.program-name': 'Nome',
  'program-edit.add-start-time': 'Adicionar horário de início',
  'programs.multiple-start-time-warning.title': 'Regar mais uma vez?',
  'programs.multiple-start-time-warning.message':
    'A cada horário de início, o programa rega todas as suas zonas de novo.',
  'dont-ask': 'Não perguntar mais',

  'programs.modify-add-zones': 'Adicionar ou mudar zonas',
  'programs.clear-all': 'Limpar tudo',
  'budget-format': ' (%1$s%%)',

  'watering-days': 'Dias',
  weekdays: 'Dias da semana',
  even: 'Dias pares',
  'even.example': '2, 4, 6…',
  odd: 'Dias ímpares',
  'odd.example': '1, 3, 5…',
  interval: 'A cada tantos dias',
  'interval-start': 'A partir de',
  'program-edit.program-schedule': 'Temporada',
  'program-edit.start-date': 'Começa em',
  'program-edit.end-date': 'Termina em',

  'program-edit.overlapping-watering.title': 'Ao mesmo tempo',
  'program-edit.overlapping-watering.allow': 'Regar junto com outros programas',
  'program-edit.overlapping-watering.select': '%1$s pode regar junto com:',
  'program-edit.overlapping-watering.number-zones': 'Zonas: %1$s',
  'program-edit.overlapping-watering.about.title': 'Regar ao mesmo tempo',
  'program-edit.overlapping-watering.about.message':
    'Normalmente os programas esperam uns pelos outros. Os que você escolher aqui não esperam: confira se há água suficiente para todos.',
  'got-it': 'Entendi',

  'watering-budget': 'Quantidade de água',
  'program-edit.budget-note':
    'Mais quando está seco, menos quando está fresco. Isso muda todas as durações deste programa.',

  'programs.suggested-start-time': 'Horário de início',
  'programs.smart.set-time': 'Qualquer',
  'programs.smart.zones': 'Zonas de que ela cuida',
  'programs.smart.watering-all-zones': 'Todas as zonas',
  'zone.smart-zone-details': 'Solo, plantas, sol',
  'what-is-smart-watering?': 'Rega inteligente',
  'programs.smart.watch-video': 'Ver o vídeo',
  'programs.smart.how-it-works-modal-title': 'Ela rega quando as plantas precisam',
  'programs.smart.how-it-works-modal-body':
    'Diga o que cresce em cada zona e em que solo. Ela acompanha o tempo, calcula quanta água ainda há no solo e repõe na hora certa.',

  'programs.incomplete-program': 'Falta pouco',
  'programs.incomplete-program-message': 'Este programa ainda precisa de: %1$s.',
  'programs.incomplete-program.start-times': 'um horário de início',
  'programs.incomplete-program.run-times': 'uma zona para regar',
  'programs.incomplete-program.frequency': 'dias para regar',
  'programs.incomplete-program.interval-hours':
    'Um programa que rega a cada tantas horas tem um só horário de início: ele conta a partir daí.',
};
