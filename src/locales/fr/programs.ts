/*
 * Carries the French text for listing, editing, placing and deleting watering programs, and for
 * explaining weather-based watering. Many entries are lower-case fragments, not sentences, meant
 * to sit after a label or inside another entry's %1$s. Changing a fragment's case, article or
 * final punctuation therefore affects the sentence that receives it. Programs have lettered
 * places, A to C or A to D, and a saved program outside those places does not water, which the
 * "waits" and "modify" texts explain to the user.
 */
import type * as english from '../en/programs';
import type { TextsOf } from '../languages';

/**
 * Intervals have singular and plural keys: one hour is "toutes les heures", 6 gives "toutes les 6
 * heures"; days use "tous" because "jour" is masculine. The incomplete-program fragments carry
 * their own article to fit the message: "Il manque encore à ce programme : une heure de départ."
 * Its interval-hours entry is a full sentence and does not fit that slot. In budget-format the
 * leading space separates it from preceding text and %% is a printf-style literal percent sign, so
 * 80 becomes " (80 %)". The discard title asks whether to save, so "Abandonner" is the answer that
 * loses the edits.
 */
export const programs: TextsOf<'fr', typeof english.programs> = {
  program: 'Programme',
  'new-program': 'Nouveau programme',
  'saved-programs': 'Programmes enregistrés',
  'programs.programming': 'Zones à arroser',

  'programs.smart-watering-program': 'Selon la météo',
  'programs.timed-watering': 'À heures fixes',
  'programs.tap-to-set': 'Touchez pour planifier',
  'programs.not-saved-yet': 'Pas encore enregistré',
  'programs.pending': 'En route vers le programmateur',
  'programs.start-time': 'Démarre à',
  'programs.watering': 'Arrose',
  'programs.zone': 'Zone',
  'programs.zones': 'Zones',
  'programs.budget': 'Quantité d’eau',
  'programs.every-interval-hour': 'toutes les heures',
  'programs.every-interval-hours': 'toutes les %1$s heures',
  'programs.every-interval-day': 'tous les jours',
  'programs.every-interval-days': 'tous les %1$s jours',
  'programs.even-days': 'les jours pairs',
  'programs.odd-days': 'les jours impairs',
  'programs.smart-is': 'État',
  'programs.off': 'désactivé',
  'programs.not-schedule-zone': 'Aucun programme n’arrose la zone\u00A0%1$s',
  'programs.not-schedule-zones': 'Aucun programme n’arrose les zones %1$s',
  'programs.none-yet': 'Pas encore de programmes',

  'programs.program-slot': 'Changer un programme',
  'programs.fill': 'Choisissez pour %1$s un programme que vous avez déjà, ou créez-en un.',
  'programs.modify': 'Si un autre prend sa place, le programme %1$s attend dans les programmes enregistrés.',
  'programs.place-abc': 'A, B ou\u00A0C',
  'programs.place-abcd': 'A, B, C ou\u00A0D',
  'programs.waits':
    'Ce programme attend dans les programmes enregistrés. Il n’arrosera que si vous le mettez à la place de %1$s.',
  'programs.not-watering': 'N’arrose pas · %1$s',
  'programs.moves-from': 'Sera déplacé ici depuis %1$s',
  'programs.pick-program': 'Choisir un programme',
  pick: 'Choisir',
  replace: 'En utiliser un autre',
  new: 'En créer un nouveau',

  'programs.zones-needed-for-programming':
    'Configurez les zones que votre programmateur arrose, puis planifiez leur arrosage.',
  'programs.custom-programs-intro.title': 'Planifiez votre arrosage',
  'programs.custom-programs-intro.message':
    'Votre programmateur contient les programmes %1$s. Chacun a ses zones, ses jours et ses horaires.',
  'programs.custom-programs-intro.abc': 'A, B et C',
  'programs.custom-programs-intro.abcd': 'A, B, C et D',

  'discard-changes': 'Enregistrer vos modifications\u00A0?',
  'discard-changes-message': 'Ce programme n’est pas encore enregistré.',
  discard: 'Abandonner',
  'programs.delete-program?': 'Supprimer «\u00A0%1$s\u00A0»\u00A0?',
  'programs.delete-program-message': 'Il n’arrosera plus, et vous ne pourrez pas le récupérer.',
  'programs.saving-program.message': 'Envoi au programmateur…',
  'programs.deleting-program.message': 'Suppression…',
  'programs.updating': 'Mise à jour…',

  'program-edit.program-name': 'Nom',
  'program-edit.add-start-time': 'Ajouter une heure de départ',
  'programs.multiple-start-time-warning.title': 'Arroser une fois de plus\u00A0?',
  'programs.multiple-start-time-warning.message':
    'À chaque heure de départ, le programme arrose de nouveau toutes ses zones.',
  'dont-ask': 'Ne plus demander',

  'programs.modify-add-zones': 'Ajouter ou changer des zones',
  'programs.clear-all': 'Tout vider',
  'budget-format': ' (%1$s\u00A0%%)',

  'watering-days': 'Jours',
  weekdays: 'Jours de la semaine',
  even: 'Jours pairs',
  'even.example': '2, 4, 6…',
  odd: 'Jours impairs',
  'odd.example': '1, 3, 5…',
  interval: 'Tous les x jours',
  'interval-start': 'À partir du',
  'program-edit.program-schedule': 'Saison',
  'program-edit.start-date': 'Début',
  'program-edit.end-date': 'Fin',

  'program-edit.overlapping-watering.title': 'En même temps',
  'program-edit.overlapping-watering.allow': 'Arroser avec d’autres programmes',
  'program-edit.overlapping-watering.select': '%1$s peut arroser en même temps que\u00A0:',
  'program-edit.overlapping-watering.number-zones': 'Zones\u00A0: %1$s',
  'program-edit.overlapping-watering.about.title': 'Arroser en même temps',
  'program-edit.overlapping-watering.about.message':
    'D’habitude, les programmes s’attendent les uns les autres. Pas ceux que vous choisissez ici\u00A0: assurez-vous qu’il y a assez d’eau pour les deux.',
  'got-it': 'Compris',

  'watering-budget': 'Quantité d’eau',
  'program-edit.budget-note':
    'Plus quand il fait sec, moins quand il fait frais. Cela change toutes les durées de ce programme.',

  'programs.suggested-start-time': 'Heure de début',
  'programs.smart.set-time': 'N’importe laquelle',
  'programs.smart.zones': 'Zones dont il s’occupe',
  'programs.smart.watering-all-zones': 'Toutes les zones',
  'zone.smart-zone-details': 'Sol, plantes, soleil',
  'what-is-smart-watering?': 'Arrosage intelligent',
  'programs.smart.watch-video': 'Voir la vidéo',
  'programs.smart.how-it-works-modal-title': 'Il arrose quand vos plantes en ont besoin',
  'programs.smart.how-it-works-modal-body':
    'Dites-lui ce qui pousse dans une zone, et sur quel sol. Il suit la météo, calcule l’eau qui reste dans le sol et en remet à temps.',

  'programs.incomplete-program': 'Presque fini',
  'programs.incomplete-program-message': 'Il manque encore à ce programme\u00A0: %1$s.',
  'programs.incomplete-program.start-times': 'une heure de départ',
  'programs.incomplete-program.run-times': 'une zone à arroser',
  'programs.incomplete-program.frequency': 'des jours d’arrosage',
  'programs.incomplete-program.interval-hours':
    'Un programme qui arrose toutes les quelques heures n’a qu’une heure de départ\u00A0: il compte à partir d’elle.',
};
