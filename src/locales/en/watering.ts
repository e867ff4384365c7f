/** Watering by hand, and what home shows while the garden is being watered. */
export const watering = {
  'manual-watering': 'Manual watering',
  'scheduled-watering': 'Scheduled watering',

  'manual-watering-status-modal.starting-manual-watering': 'Turning the water on…',
  'manual-watering-status-modal.stopping-manual-watering': 'Turning the water off…',
  'stopping-scheduled-watering': 'Turning the water off…',
  'manual-watering-status-modal.skipping-station': 'Going on to the next zone…',
  'manual-watering-status-modal.error-no-response-within-30-sec':
    '%1$s doesn’t answer. Check that it has power and is connected, then try again.',
  'manual-watering-status-modal.may-still-water':
    'The water may still be running. You can also turn it off at the timer.',
  'your-timer': 'Your timer',

  add: 'Add',
  all: 'All',
  clear: 'Clear',
  'all-stations': 'All zones',
  'home.water-all-zones': 'Water all zones',
  'home.water-zones': 'Water %1$s, %2$s',
  'home.water-manually.each-zone': 'For each zone',
  'home.water-manually.estimated-volume': 'About %1$s',
  'home.leave-out': 'Leave out %1$s',
  'programs.save-program': 'Save as program',
  'programs.run-now': 'Run a program',
  'programs.manual-program-message': 'It starts right away, whatever its schedule says.',

  'home.skip-zone': 'Skip zone',
  'home.minutes-left': 'minutes left',
  'home.next-zone': 'Next: %1$s, %2$s',
  'home.pump-delay-message': 'Zones wait a moment for their pump.',
  'home.rain-sensor-delay-message': 'A rain sensor holds some zones back.',

  'home.zone-photo': 'Photo of %1$s',
  'home.zone-progress': 'How far this zone has come',
  'home.water-used': '%1$s used',
  'home.active-rain-sensor.numbered': 'Rain sensor %1$s reports rain',
  'home.active-rain-sensor.message': 'It holds this zone back for now.',
  'home.active-rain-sensor.suspended': 'Paused by rain',
  start: 'Start',
  end: 'End',
  'pump-numbered': 'Pump %1$s',
  'device-details.master-pump-assigned': 'Pump %1$s',
  'sprinkler-type-format': 'Sprinkler: %1$s',
  'plant-type-format': 'Plants: %1$s',
  'total-runtime': '%1$s in all',

  'home.watering-next': 'Next',
  'home.finished-watering': 'Finished',
  'home.finished-watering.title': 'All done',
  'home.finished-watering.message': '%1$s has finished watering.',
};
