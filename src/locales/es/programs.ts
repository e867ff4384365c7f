/*
 * Provides the Spanish wording for listing, placing, editing and deleting watering programs. Some
 * entries are whole sentences, while others are fragments meant to fill a %1$s slot in another
 * entry, so the two kinds have to be reworded together. The English import is type-only: it
 * vanishes when compiled and serves to check this object, not to supply fallback texts at run
 * time. Keys are the link to the code that shows a text, so only the values are free to change.
 */
import type * as english from '../en/programs';
import type { TextsOf } from '../languages';

/**
 * Fragments stay lower case and without a full stop because they land inside sentences:
 * 'programs.incomplete-program-message' with the start-times fragment reads "A este programa
 * todavía le falta: una hora de inicio." The interval-hours entry is a complete sentence and
 * doesn't fit that slot. The intro lists join with "y" ("los programas A, B y C"), the place lists
 * with "o", since a program takes one place. Intervals of one have their own entries, as "cada 1
 * horas" would be wrong. In 'budget-format' %% prints one percent sign, so 80 gives " (80%)", with
 * a leading space that separates it from the text before.
 */
export const programs: TextsOf<'es', typeof english.programs> = {
  program: 'Programa',
  'new-program': 'Programa nuevo',
  'saved-programs': 'Programas guardados',
  'programs.programming': 'Zonas por regar',

  'programs.smart-watering-program': 'Según el clima',
  'programs.timed-watering': 'Según el reloj',
  'programs.tap-to-set': 'Toca para programar',
  'programs.not-saved-yet': 'Aún no se ha guardado',
  'programs.pending': 'En camino al programador',
  'programs.start-time': 'Empieza',
  'programs.watering': 'Riega',
  'programs.zone': 'Zona',
  'programs.zones': 'Zonas',
  'programs.budget': 'Cantidad de agua',
  'programs.every-interval-hour': 'cada hora',
  'programs.every-interval-hours': 'cada %1$s horas',
  'programs.every-interval-day': 'todos los días',
  'programs.every-interval-days': 'cada %1$s días',
  'programs.even-days': 'los días pares',
  'programs.odd-days': 'los días impares',
  'programs.smart-is': 'Está',
  'programs.off': 'apagado',
  'programs.not-schedule-zone': 'Ningún programa riega la zona\u00A0%1$s',
  'programs.not-schedule-zones': 'Ningún programa riega las zonas %1$s',
  'programs.none-yet': 'Aún no hay programas',

  'programs.program-slot': 'Cambiar un programa',
  'programs.fill': 'Elige para %1$s un programa que ya tengas o empieza uno nuevo.',
  'programs.modify': 'Si otro ocupa su lugar, el programa %1$s espera en Programas guardados.',
  'programs.place-abc': 'A, B o\u00A0C',
  'programs.place-abcd': 'A, B, C o\u00A0D',
  'programs.waits':
    'Este programa espera en Programas guardados. No riega hasta que lo pongas en el lugar de %1$s.',
  'programs.not-watering': 'No riega · %1$s',
  'programs.moves-from': 'Se moverá aquí desde %1$s',
  'programs.pick-program': 'Elegir un programa',
  pick: 'Elegir',
  replace: 'Usar otro',
  new: 'Empezar uno nuevo',

  'programs.zones-needed-for-programming':
    'Configura las zonas que riega tu programador y luego programa su riego.',
  'programs.custom-programs-intro.title': 'Programa tu riego',
  'programs.custom-programs-intro.message':
    'En tu programador caben los programas %1$s. Cada uno tiene sus propias zonas, días y horas.',
  'programs.custom-programs-intro.abc': 'A, B y C',
  'programs.custom-programs-intro.abcd': 'A, B, C y D',

  'discard-changes': '¿Guardar tus cambios?',
  'discard-changes-message': 'Este programa aún no se ha guardado.',
  discard: 'Descartar',
  'programs.delete-program?': '¿Eliminar “%1$s”?',
  'programs.delete-program-message': 'Ya no regará, y no se puede recuperar.',
  'programs.saving-program.message': 'Avisando a tu programador…',
  'programs.deleting-program.message': 'Eliminando…',
  'programs.updating': 'Actualizando…',

  'program-edit.program-name': 'Nombre',
  'program-edit.add-start-time': 'Agregar hora de inicio',
  'programs.multiple-start-time-warning.title': '¿Regar una vez más?',
  'programs.multiple-start-time-warning.message':
    'A cada hora de inicio, el programa vuelve a regar todas sus zonas.',
  'dont-ask': 'No volver a preguntar',

  'programs.modify-add-zones': 'Agregar o cambiar zonas',
  'programs.clear-all': 'Vaciar todo',
  'budget-format': ' (%1$s%%)',

  'watering-days': 'Días',
  weekdays: 'Días de la semana',
  even: 'Días pares',
  'even.example': '2, 4, 6…',
  odd: 'Días impares',
  'odd.example': '1, 3, 5…',
  interval: 'Cada varios días',
  'interval-start': 'Desde',
  'program-edit.program-schedule': 'Temporada',
  'program-edit.start-date': 'Empieza',
  'program-edit.end-date': 'Termina',

  'program-edit.overlapping-watering.title': 'Al mismo tiempo',
  'program-edit.overlapping-watering.allow': 'Regar junto con otros programas',
  'program-edit.overlapping-watering.select': '%1$s puede regar al mismo tiempo que:',
  'program-edit.overlapping-watering.number-zones': 'Zonas: %1$s',
  'program-edit.overlapping-watering.about.title': 'Regar al mismo tiempo',
  'program-edit.overlapping-watering.about.message':
    'Normalmente los programas se esperan unos a otros. Los que elijas aquí no lo hacen: asegúrate de que haya agua suficiente para los dos.',
  'got-it': 'Entendido',

  'watering-budget': 'Cantidad de agua',
  'program-edit.budget-note':
    'Más cuando está seco, menos cuando está fresco. Cambia todas las duraciones de este programa.',

  'programs.suggested-start-time': 'Hora de inicio',
  'programs.smart.set-time': 'Cualquiera',
  'programs.smart.zones': 'Zonas que cuida',
  'programs.smart.watering-all-zones': 'Todas las zonas',
  'zone.smart-zone-details': 'Suelo, plantas, sol',
  'what-is-smart-watering?': 'Riego inteligente',
  'programs.smart.watch-video': 'Ver el video',
  'programs.smart.how-it-works-modal-title': 'Riega cuando tus plantas lo necesitan',
  'programs.smart.how-it-works-modal-body':
    'Dile qué crece en una zona y en qué suelo. Sigue el clima, calcula cuánta agua le queda al suelo y la repone a tiempo.',

  'programs.incomplete-program': 'Ya casi',
  'programs.incomplete-program-message': 'A este programa todavía le falta: %1$s.',
  'programs.incomplete-program.start-times': 'una hora de inicio',
  'programs.incomplete-program.run-times': 'una zona que regar',
  'programs.incomplete-program.frequency': 'días de riego',
  'programs.incomplete-program.interval-hours':
    'Un programa que riega cada varias horas tiene una sola hora de inicio: desde ahí sigue contando.',
};
