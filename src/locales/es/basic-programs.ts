/*
 * Gives the Spanish texts for choosing between a basic and an advanced program, for converting one
 * into the other, and for the guided way of creating one. The conversion text warns that a basic
 * program keeps one start time and one zone.
 */
import type * as english from '../en/basic-programs';
import type { TextsOf } from '../languages';

/**
 * The "Cuatro" under the five-steps key matches the questions below: name, start time, frequency
 * and duration. Saving follows as a step of its own.
 */
export const basicPrograms: TextsOf<'es', typeof english.basicPrograms> = {
  'programs.basic': 'Básico',
  'programs.advanced': 'Avanzado',
  'programs.basic-program': 'Programa básico',
  'programs.advanced-program': 'Programa avanzado',
  'program-edit.convert-to-basic':
    'Un programa básico tiene una hora de inicio y una zona. Lo demás se omite.',
  'program-edit.convert-to-advanced': 'Después podrás elegir más zonas, horas de inicio y días.',
  'program-edit.program-start-time': 'Hora de inicio',
  'program-edit.how-long': 'Duración',

  'basic-programs.select-type': '¿Cómo quieres programar?',
  'basic-programs.basic-program': 'Paso a paso',
  'basic-programs.five-steps': 'Cuatro preguntas cortas, y a guardar.',
  'basic-programs.advanced-program': 'Todo en una página',
  'basic-programs.advanced-programs':
    'Para varias zonas u horas de inicio, o para ciertos días de la semana.',
  'basic-programs.program-name.question': '¿Cómo se va a llamar?',
  'basic-programs.what-start-time': '¿A qué hora debe empezar?',
  'basic-programs.what-frequency': '¿Cada cuánto debe regar?',
  'basic-programs.program-frequency': 'Cada cuánto',
  'basic-programs.how-long': '¿Cuánto tiempo debe regar?',
};
