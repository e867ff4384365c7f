/** Plans by the clock, and the way to make them. */
export const programs = {
  program: 'Program',
  'new-program': 'New program',
  'saved-programs': 'Saved programs',
  'programs.programming': 'Zones to water',

  'programs.smart-watering-program': 'By the weather',
  'programs.timed-watering': 'By the clock',
  'programs.tap-to-set': 'Tap to plan',
  'programs.not-saved-yet': 'Not saved yet',
  'programs.pending': 'On its way to the timer',
  'programs.start-time': 'Starts at',
  'programs.watering': 'Waters',
  'programs.zone': 'Zone',
  'programs.zones': 'Zones',
  'programs.budget': 'Amount of water',
  'programs.every-interval-hour': 'every hour',
  'programs.every-interval-hours': 'every %1$s hours',
  'programs.every-interval-day': 'every day',
  'programs.every-interval-days': 'every %1$s days',
  'programs.even-days': 'on even dates',
  'programs.odd-days': 'on odd dates',
  'programs.smart-is': 'It is',
  'programs.off': 'off',
  'programs.not-schedule-zone': 'No program waters zone %1$s',
  'programs.not-schedule-zones': 'No program waters zones %1$s',
  'programs.none-yet': 'No programs yet',

  'programs.program-slot': 'Change a program',
  'programs.fill': 'Pick a program that you have for %1$s, or write a new one.',
  'programs.modify':
    'Edit program %1$s, or put another or a new one in its place. The old one is kept under Saved programs, and no longer waters.',
  'programs.modify-only':
    'Edit program %1$s, or write a new one in its place. The old one is kept under Saved programs, and no longer waters.',
  'programs.place-abc': 'A, B or\u00A0C',
  'programs.place-abcd': 'A, B, C or\u00A0D',
  'programs.waits':
    'This program waits under Saved programs. It doesn’t water until you put it in the place of %1$s.',
  'programs.not-watering': 'Doesn’t water · %1$s',
  'programs.pick-program': 'Pick a program',
  pick: 'Pick',
  replace: 'Replace',
  new: 'New',

  'programs.zones-needed-for-programming': 'Set up the zones that your timer waters, then plan for them.',
  'programs.custom-programs-intro.title': 'Plan your watering',
  'programs.custom-programs-intro.message':
    'Your timer holds the programs %1$s. Each has its own zones, days and times.',
  'programs.custom-programs-intro.abc': 'A, B and C',
  'programs.custom-programs-intro.abcd': 'A, B, C and D',

  'discard-changes': 'Save your changes?',
  'discard-changes-message': 'This program isn’t saved yet.',
  discard: 'Discard',
  'programs.delete-program?': 'Delete “%1$s”?',
  'programs.delete-program-message': 'It won’t water any more, and it can’t be brought back.',
  'programs.saving-program.message': 'Telling your timer…',
  'programs.deleting-program.message': 'Deleting…',
  'programs.updating': 'Updating…',

  'program-edit.program-name': 'Name',
  'program-edit.add-start-time': 'Add a start time',
  'programs.multiple-start-time-warning.title': 'Water once more?',
  'programs.multiple-start-time-warning.message':
    'At each start time the program waters all of its zones again.',
  'dont-ask': 'Don’t ask again',

  'programs.modify-add-zones': 'Add or change zones',
  'programs.clear-all': 'Clear all',
  'budget-format': ' (%1$s%%)',

  'watering-days': 'Days',
  weekdays: 'Days of the week',
  even: 'Even dates',
  'even.example': '2, 4, 6 …',
  odd: 'Odd dates',
  'odd.example': '1, 3, 5 …',
  interval: 'Every few days',
  'interval-start': 'Counted from',
  'program-edit.program-schedule': 'Season',
  'program-edit.start-date': 'Begins',
  'program-edit.end-date': 'No water from',

  'program-edit.overlapping-watering.title': 'At the same time',
  'program-edit.overlapping-watering.allow': 'Water with other programs',
  'program-edit.overlapping-watering.select': '%1$s may water together with:',
  'program-edit.overlapping-watering.number-zones': 'Zones: %1$s',
  'program-edit.overlapping-watering.about.title': 'Watering at the same time',
  'program-edit.overlapping-watering.about.message':
    'Programs usually wait for one another. Those that you choose here don’t: make sure that there is enough water for both.',
  'got-it': 'Got it',

  'watering-budget': 'Amount of water',
  'program-edit.budget-note':
    'More in a dry spell, less when it is cool. It changes all run times of this program.',

  'programs.suggested-start-time': 'Starts at',
  'programs.smart.set-time': 'Any time',
  'programs.smart.zones': 'Zones that it looks after',
  'programs.smart.watering-all-zones': 'All zones',
  'zone.smart-zone-details': 'Soil, plants, sun',
  'what-is-smart-watering?': 'Smart watering',
  'programs.smart.watch-video': 'Watch the film',
  'programs.smart.how-it-works-modal-title': 'It waters when your plants need it',
  'programs.smart.how-it-works-modal-body':
    'Tell it what grows in a zone and on which soil. It follows the weather, works out how much water the soil has left, and fills it up in time.',

  'programs.incomplete-program': 'Almost done',
  'programs.incomplete-program-message': 'This program still needs: %1$s.',
  'programs.incomplete-program.start-times': 'a start time',
  'programs.incomplete-program.run-times': 'a zone to water',
  'programs.incomplete-program.frequency': 'days to water on',
  'programs.incomplete-program.interval-hours':
    'A program that waters every few hours has one start time: it counts on from there.',
};
