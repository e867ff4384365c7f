/*
 * Supplies the Italian texts for listing, placing and editing watering programs. The controller
 * holds programs in lettered places, three or four of them, and a program without a place waits
 * among the saved ones and does not water until it gets one. The editing texts go through name,
 * start times, zones, days, season, overlap with other programs and amount of water, then saving,
 * discarding or deleting. Smart watering, which follows the weather, has its own group. The last
 * group names what an unfinished program still lacks.
 */
import type * as english from '../en/programs';
import type { TextsOf } from '../languages';

/**
 * Many entries are fragments set into others, so their case, articles and full stops must fit the
 * frame. "un’ora di inizio" completes "A questo programma manca ancora: %1$s.", which brings the
 * full stop; "A, B e C" completes the introduction, while the forms with "o" offer a choice.
 * "spenta" is feminine to agree with "irrigazione". In "budget-format" the leading space parts it
 * from the text before it and %% prints one percent sign, so 80 gives " (80%)". Intervals of one
 * have their own wording: "ogni ora", but 3 gives "ogni 3 ore". Hourly programs take a single
 * start time, from which the count runs on.
 */
export const programs: TextsOf<'it', typeof english.programs> = {
  program: 'Programma',
  'new-program': 'Nuovo programma',
  'saved-programs': 'Programmi salvati',
  'programs.programming': 'Zone da irrigare',

  'programs.smart-watering-program': 'In base al meteo',
  'programs.timed-watering': 'A orari fissi',
  'programs.tap-to-set': 'Tocca per pianificare',
  'programs.not-saved-yet': 'Non ancora salvato',
  'programs.pending': 'In arrivo al programmatore',
  'programs.start-time': 'Parte alle',
  'programs.watering': 'Irriga',
  'programs.zone': 'Zona',
  'programs.zones': 'Zone',
  'programs.budget': 'Quantità d’acqua',
  'programs.every-interval-hour': 'ogni ora',
  'programs.every-interval-hours': 'ogni %1$s ore',
  'programs.every-interval-day': 'ogni giorno',
  'programs.every-interval-days': 'ogni %1$s giorni',
  'programs.even-days': 'nei giorni pari',
  'programs.odd-days': 'nei giorni dispari',
  'programs.smart-is': 'È',
  'programs.off': 'spenta',
  'programs.not-schedule-zone': 'Nessun programma irriga la zona\u00A0%1$s',
  'programs.not-schedule-zones': 'Nessun programma irriga le zone %1$s',
  'programs.none-yet': 'Ancora nessun programma',

  'programs.program-slot': 'Cambia un programma',
  'programs.fill': 'Scegli per %1$s un programma che hai già, o creane uno nuovo.',
  'programs.modify': 'Se un altro prende il suo posto, il programma %1$s aspetta tra i Programmi salvati.',
  'programs.place-abc': 'A, B o\u00A0C',
  'programs.place-abcd': 'A, B, C o\u00A0D',
  'programs.waits':
    'Questo programma aspetta tra i Programmi salvati. Non irriga finché non lo metti al posto di %1$s.',
  'programs.not-watering': 'Non irriga · %1$s',
  'programs.moves-from': 'Si sposta qui da %1$s',
  'programs.pick-program': 'Scegli un programma',
  pick: 'Scegli',
  replace: 'Usane un altro',
  new: 'Creane uno nuovo',

  'programs.zones-needed-for-programming': 'Configura le zone che il programmatore irriga, poi pianifica.',
  'programs.custom-programs-intro.title': 'Pianifica l’irrigazione',
  'programs.custom-programs-intro.message':
    'Il programmatore contiene i programmi %1$s. Ognuno ha le sue zone, i suoi giorni e i suoi orari.',
  'programs.custom-programs-intro.abc': 'A, B e C',
  'programs.custom-programs-intro.abcd': 'A, B, C e D',

  'discard-changes': 'Salvare le modifiche?',
  'discard-changes-message': 'Questo programma non è ancora salvato.',
  discard: 'Non salvare',
  'programs.delete-program?': 'Eliminare “%1$s”?',
  'programs.delete-program-message': 'Non irrigherà più, e non si può recuperare.',
  'programs.saving-program.message': 'Invio al programmatore…',
  'programs.deleting-program.message': 'Eliminazione…',
  'programs.updating': 'Aggiornamento…',

  'program-edit.program-name': 'Nome',
  'program-edit.add-start-time': 'Aggiungi un’ora di inizio',
  'programs.multiple-start-time-warning.title': 'Irrigare un’altra volta?',
  'programs.multiple-start-time-warning.message':
    'A ogni ora di inizio il programma irriga di nuovo tutte le sue zone.',
  'dont-ask': 'Non chiedere più',

  'programs.modify-add-zones': 'Aggiungi o cambia zone',
  'programs.clear-all': 'Azzera tutto',
  'budget-format': ' (%1$s%%)',

  'watering-days': 'Giorni',
  weekdays: 'Giorni della settimana',
  even: 'Giorni pari',
  'even.example': '2, 4, 6…',
  odd: 'Giorni dispari',
  'odd.example': '1, 3, 5…',
  interval: 'Ogni tot giorni',
  'interval-start': 'A partire da',
  'program-edit.program-schedule': 'Stagione',
  'program-edit.start-date': 'Inizio',
  'program-edit.end-date': 'Fine',

  'program-edit.overlapping-watering.title': 'In contemporanea',
  'program-edit.overlapping-watering.allow': 'Irriga insieme ad altri programmi',
  'program-edit.overlapping-watering.select': '%1$s può irrigare insieme a:',
  'program-edit.overlapping-watering.number-zones': 'Zone: %1$s',
  'program-edit.overlapping-watering.about.title': 'Irrigare in contemporanea',
  'program-edit.overlapping-watering.about.message':
    'Di solito i programmi si aspettano a vicenda. Quelli che scegli qui no: assicurati che l’acqua basti per tutti e due.',
  'got-it': 'Ho capito',

  'watering-budget': 'Quantità d’acqua',
  'program-edit.budget-note':
    'Di più quando è secco, di meno quando è fresco. Cambia tutte le durate di questo programma.',

  'programs.suggested-start-time': 'Ora di inizio',
  'programs.smart.set-time': 'Qualsiasi',
  'programs.smart.zones': 'Zone di cui si occupa',
  'programs.smart.watering-all-zones': 'Tutte le zone',
  'zone.smart-zone-details': 'Terreno, piante, sole',
  'what-is-smart-watering?': 'Irrigazione intelligente',
  'programs.smart.watch-video': 'Guarda il video',
  'programs.smart.how-it-works-modal-title': 'Irriga quando le piante ne hanno bisogno',
  'programs.smart.how-it-works-modal-body':
    'Dille cosa cresce in una zona e su quale terreno. Lei segue il meteo, calcola quanta acqua è rimasta nel terreno e la reintegra in tempo.',

  'programs.incomplete-program': 'Manca poco',
  'programs.incomplete-program-message': 'A questo programma manca ancora: %1$s.',
  'programs.incomplete-program.start-times': 'un’ora di inizio',
  'programs.incomplete-program.run-times': 'una zona da irrigare',
  'programs.incomplete-program.frequency': 'i giorni in cui irrigare',
  'programs.incomplete-program.interval-hours':
    'Un programma che irriga ogni tot ore ha una sola ora di inizio: da lì continua a contare.',
};
