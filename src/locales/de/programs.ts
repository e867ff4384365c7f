/*
 * Holds the German texts for listing, placing, editing, saving and deleting watering programs. A
 * timer has a few lettered places, and a program either sits in one and waters or waits among the
 * saved ones, so many texts explain moving between the two. The editor texts cover name, start
 * times, zones, days, season, water amount and running beside other programs, and a further group
 * names what a program still lacks. Another group describes the smart watering, which plans by
 * weather and soil instead of by the clock. Some entries are whole sentences and others mere
 * fragments meant to be put into them.
 */
import type * as english from '../en/programs';
import type { TextsOf } from '../languages';

/**
 * Fragments must fit their sentence: custom-programs-intro.abc put into the intro message gives
 * "die Programme A, B und C", while place-abc says "oder" because one place is chosen. Likewise
 * run-times gives "Diesem Programm fehlt noch: eine Zone, die Wasser bekommt", but
 * incomplete-program.interval-hours is a full sentence and doesn't go in that slot. An interval of
 * 1 needs its own text, "jeden Tag", and 3 gives "alle 3 Tage". In budget-format, %% is printf's
 * way to write one percent sign, so 80 gives " (80 %)"; the leading space sets it off from the
 * text before. discard-changes asks whether to save, so "Verwerfen" is the answer no.
 */
export const programs: TextsOf<'de', typeof english.programs> = {
  program: 'Programm',
  'new-program': 'Neues Programm',
  'saved-programs': 'Gespeicherte Programme',
  'programs.programming': 'Zonen im Programm',

  'programs.smart-watering-program': 'Nach dem Wetter',
  'programs.timed-watering': 'Nach der Uhr',
  'programs.tap-to-set': 'Tippe, um zu planen',
  'programs.not-saved-yet': 'Noch nicht gespeichert',
  'programs.pending': 'Auf dem Weg zum Timer',
  'programs.start-time': 'Startet um',
  'programs.watering': 'Bewässert',
  'programs.zone': 'Zone',
  'programs.zones': 'Zonen',
  'programs.budget': 'Wassermenge',
  'programs.every-interval-hour': 'jede Stunde',
  'programs.every-interval-hours': 'alle %1$s Stunden',
  'programs.every-interval-day': 'jeden Tag',
  'programs.every-interval-days': 'alle %1$s Tage',
  'programs.even-days': 'an geraden Tagen',
  'programs.odd-days': 'an ungeraden Tagen',
  'programs.smart-is': 'Sie ist',
  'programs.off': 'aus',
  'programs.not-schedule-zone': 'Kein Programm bewässert Zone\u00A0%1$s',
  'programs.not-schedule-zones': 'Kein Programm bewässert die Zonen %1$s',
  'programs.none-yet': 'Noch keine Programme',

  'programs.program-slot': 'Programm ändern',
  'programs.fill': 'Nimm für %1$s eines deiner Programme oder beginne ein neues.',
  'programs.modify': 'Kommt ein anderes an seine Stelle, wartet Programm %1$s bei den gespeicherten.',
  'programs.place-abc': 'A, B oder\u00A0C',
  'programs.place-abcd': 'A, B, C oder\u00A0D',
  'programs.waits':
    'Dieses Programm wartet bei den gespeicherten Programmen. Es bewässert erst, wenn du es an die Stelle von %1$s setzt.',
  'programs.not-watering': 'Bewässert nicht · %1$s',
  'programs.moves-from': 'Zieht von %1$s hierher um',
  'programs.pick-program': 'Programm aussuchen',
  pick: 'Auswählen',
  replace: 'Anderes nehmen',
  new: 'Neues beginnen',

  'programs.zones-needed-for-programming':
    'Richte die Zonen ein, die dein Timer bewässert, und plane dann für sie.',
  'programs.custom-programs-intro.title': 'Plane deine Bewässerung',
  'programs.custom-programs-intro.message':
    'In deinen Timer passen die Programme %1$s. Jedes hat eigene Zonen, Tage und Zeiten.',
  'programs.custom-programs-intro.abc': 'A, B und C',
  'programs.custom-programs-intro.abcd': 'A, B, C und D',

  'discard-changes': 'Änderungen speichern?',
  'discard-changes-message': 'Dieses Programm ist noch nicht gespeichert.',
  discard: 'Verwerfen',
  'programs.delete-program?': '„%1$s“ löschen?',
  'programs.delete-program-message': 'Es bewässert dann nicht mehr und lässt sich nicht zurückholen.',
  'programs.saving-program.message': 'Dein Timer erfährt davon\u00A0…',
  'programs.deleting-program.message': 'Wird gelöscht\u00A0…',
  'programs.updating': 'Wird aktualisiert\u00A0…',

  'program-edit.program-name': 'Name',
  'program-edit.add-start-time': 'Startzeit hinzufügen',
  'programs.multiple-start-time-warning.title': 'Noch einmal bewässern?',
  'programs.multiple-start-time-warning.message':
    'Zu jeder Startzeit bewässert das Programm wieder alle seine Zonen.',
  'dont-ask': 'Nicht mehr fragen',

  'programs.modify-add-zones': 'Zonen hinzufügen oder ändern',
  'programs.clear-all': 'Alle leeren',
  'budget-format': ' (%1$s\u00A0%%)',

  'watering-days': 'Tage',
  weekdays: 'Wochentage',
  even: 'Gerade Tage',
  'even.example': '2., 4., 6.\u00A0…',
  odd: 'Ungerade Tage',
  'odd.example': '1., 3., 5.\u00A0…',
  interval: 'Alle paar Tage',
  'interval-start': 'Ab',
  'program-edit.program-schedule': 'Saison',
  'program-edit.start-date': 'Beginnt',
  'program-edit.end-date': 'Endet',

  'program-edit.overlapping-watering.title': 'Zur selben Zeit',
  'program-edit.overlapping-watering.allow': 'Neben anderen Programmen bewässern',
  'program-edit.overlapping-watering.select': '%1$s darf gleichzeitig laufen mit:',
  'program-edit.overlapping-watering.number-zones': 'Zonen: %1$s',
  'program-edit.overlapping-watering.about.title': 'Gleichzeitig bewässern',
  'program-edit.overlapping-watering.about.message':
    'Normalerweise warten Programme aufeinander. Die, die du hier auswählst, tun das nicht: Achte darauf, dass das Wasser für beide reicht.',
  'got-it': 'Verstanden',

  'watering-budget': 'Wassermenge',
  'program-edit.budget-note':
    'Mehr, wenn es trocken ist, weniger, wenn es kühl ist. Das ändert alle Laufzeiten dieses Programms.',

  'programs.suggested-start-time': 'Startzeit',
  'programs.smart.set-time': 'Beliebig',
  'programs.smart.zones': 'Zonen, um die sie sich kümmert',
  'programs.smart.watering-all-zones': 'Alle Zonen',
  'zone.smart-zone-details': 'Boden, Pflanzen, Sonne',
  'what-is-smart-watering?': 'Smarte Bewässerung',
  'programs.smart.watch-video': 'Film ansehen',
  'programs.smart.how-it-works-modal-title': 'Sie gießt, wenn deine Pflanzen es brauchen',
  'programs.smart.how-it-works-modal-body':
    'Sag ihr, was in einer Zone wächst und auf welchem Boden. Sie verfolgt das Wetter, rechnet aus, wie viel Wasser der Boden noch hat, und füllt es rechtzeitig auf.',

  'programs.incomplete-program': 'Fast fertig',
  'programs.incomplete-program-message': 'Diesem Programm fehlt noch: %1$s.',
  'programs.incomplete-program.start-times': 'eine Startzeit',
  'programs.incomplete-program.run-times': 'eine Zone, die Wasser bekommt',
  'programs.incomplete-program.frequency': 'Tage, an denen es bewässert',
  'programs.incomplete-program.interval-hours':
    'Ein Programm, das alle paar Stunden bewässert, hat eine einzige Startzeit: Von da an zählt es weiter.',
};
