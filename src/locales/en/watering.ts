/** Watering by hand, and what home shows while the garden is being watered. */
export const watering = {
  'manual-watering': 'Manual watering',
  'scheduled-watering': 'Scheduled watering',

  'manual-watering-status-modal.starting-manual-watering': 'Turning the water on…',
  'manual-watering-status-modal.stopping-manual-watering': 'Turning the water off…',
  'stopping-scheduled-watering': 'Turning the water off…',
  'manual-watering-status-modal.skipping-station': 'Going on to the next zone…',
  'manual-watering-status-modal.error-no-response-within-30-sec':
    '%1$s does not answer. Check that it has power and is connected, then try again.',
  'manual-watering-status-modal.may-still-water':
    'The water may still be running. You can also turn it off at the timer.',
  'your-timer': 'Your timer',

  add: 'Add',
  all: 'All',
  clear: 'Clear',
  'all-stations': 'All zones',
  'home.water-all-zones': 'Water all zones',
  'home.water-manually.each-zone': 'For each zone',
  'home.water-manually.estimated-volume': 'About %1$s',
  'home.leave-out': 'Leave out %1$s',
  'programs.save-program': 'Save as program',
  'programs.run-now': 'Run a program',
  'programs.manual-program-message': 'It starts right away, whatever its schedule says.',

  'home.skip-zone': 'Skip zone',
  'home.minutes-left': 'minutes left',
  'home.next-zone': 'Next: %1$s, %2$s',
};
