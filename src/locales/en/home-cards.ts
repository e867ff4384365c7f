/** What home shows of the garden's plans, and the run in progress in detail. */
export const programCards = {
  'scheduled-programs': 'Next watering',
  'programs.no-zones': 'No zones chosen',
  'programs.one-zone': '1\u00A0zone',
  'programs.x-zones': '%1$s\u00A0zones',
  'programs.until': 'until %1$s',
  'programs.no-programs-scheduled': 'Nothing is planned. Tap to set up a program.',
  'programs.no-smart-program': 'Smart watering is on: your garden has enough water for now.',

  'home-screen.delay.manual': 'Rain delay',
  'home-screen.delay.rain': 'Paused because of rain',
  'home-screen.delay.wind': 'Paused because of wind',
  'home-screen.delay.freeze': 'Paused because of frost',
  'home-screen.delay.left': '%1$s left',
  'home-screen.change-delay-sensitivity': 'Too careful?',
  'device-details.weather-adjustments': 'Weather settings',

  'stations-colon-format': 'Zones: %1$s',
  'faults.how-to-clear': 'How to clear it',
  'faults.see-details': 'See details',
  'faults.dismiss.title': 'How to clear a problem',
  'faults.dismiss.body':
    'Mend what is wrong, then water the zone for a minute. The message goes away once the timer finds that all is well.',

  'program-details.not-planned': 'This program is not going to start.',
  'device-details.master-pump-assigned': 'Pump %1$s',

  start: 'Start',
  end: 'End',
  'total-runtime': '%1$s in all',
  'pump-numbered': 'Pump %1$s',
  'sprinkler-type-format': 'Sprinkler: %1$s',
  'plant-type-format': 'Plants: %1$s',
  'home.active-rain-sensor.numbered': 'Rain sensor %1$s reports rain',
  'home.active-rain-sensor.message': 'It keeps this zone dry for now.',
  'home.active-rain-sensor.suspended': 'Paused by rain',
  'home.zone-photo': 'Photo of %1$s',
  'home.zone-progress': 'How far this zone has come',
  'home.water-used': '%1$s used',
  'home.watering-next': 'Next',
  'home.finished-watering': 'Finished',
  'home.finished-watering.title': 'All done',
  'home.finished-watering.message': '%1$s has finished watering.',
};

/** Dialogs that home opens. */
export const homeDialogs = {
  'no-zones.title': 'No zones yet',
  'home.zones-needed-to-water': 'Tell the app first which zones your timer waters.',
  'home.more-zones-than-num-stations.title': 'Too many zones',
  'home.more-zones-than-num-stations':
    'There are more zones here than your timer can water. Remove those that it does not have.',
  'modals.dp41-factory-reset.title': 'Your timer needs a reset',
  'modals.dp41-factory-reset.body':
    'It no longer takes commands. Set it back to its factory settings, then connect to it again.',
  'modals.dp41-factory-reset.i-have-reset': 'I have reset it',
};
