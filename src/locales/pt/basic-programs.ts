/*
 * Supplies the Portuguese wording for choosing between a basic and an advanced program, converting
 * one into the other, and building one step by step.
 */
import type * as english from '../en/basic-programs';
import type { TextsOf } from '../languages';

/**
 * 'basic-programs.five-steps' speaks of four questions and then saving, which makes five steps:
 * name, start time, frequency and duration, then Salvar. Adding or dropping a question means
 * changing that number. The text on converting to basic warns of a loss: from three zones and two
 * start times, one of each stays.
 */
export const basicPrograms: TextsOf<'pt', typeof english.basicPrograms> = {
  'programs.basic': 'Básico',
  'programs.advanced': 'Avançado',
  'programs.basic-program': 'Programa básico',
  'programs.advanced-program': 'Programa avançado',
  'program-edit.convert-to-basic':
    'Um programa básico tem um só horário de início e uma só zona. O que passar disso fica de fora.',
  'program-edit.convert-to-advanced': 'Assim você pode escolher mais zonas, horários de início e dias.',
  'program-edit.program-start-time': 'Horário de início',
  'program-edit.how-long': 'Por quanto tempo',

  'basic-programs.select-type': 'Como você quer programar?',
  'basic-programs.basic-program': 'Passo a passo',
  'basic-programs.five-steps': 'Quatro perguntas curtas e depois Salvar.',
  'basic-programs.advanced-program': 'Tudo em uma página',
  'basic-programs.advanced-programs':
    'Para várias zonas, vários horários de início ou certos dias da semana.',
  'basic-programs.program-name.question': 'Como ele vai se chamar?',
  'basic-programs.what-start-time': 'Quando ele deve começar?',
  'basic-programs.what-frequency': 'De quanto em quanto tempo ele deve regar?',
  'basic-programs.program-frequency': 'Frequência',
  'basic-programs.how-long': 'Por quanto tempo ele deve regar?',
};
