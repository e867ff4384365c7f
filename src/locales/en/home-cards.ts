/** What home shows of the garden's plans, and the run in progress in detail. */
export const programCards = {
  'scheduled-programs': 'Next watering',
  'programs.one-zone': '1\u00A0zone',
  'programs.x-zones': '%1$s\u00A0zones',
  'programs.until': 'until %1$s',
  'programs.no-programs-scheduled': 'Nothing is planned. Tap to set up a program.',
  'programs.no-smart-program': 'Smart watering is on: your garden has enough water for now.',

  'home-screen.delay.manual': 'Rain delay: %1$s left.',
  'home-screen.delay.rain': 'Paused because of rain: %1$s left.',
  'home-screen.delay.wind': 'Paused because of wind: %1$s left.',
  'home-screen.delay.freeze': 'Paused because of frost: %1$s left.',
  'home-screen.change-delay-sensitivity': 'You decide how much rain, wind or frost it takes.',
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
  'home.active-rain-sensor.message': 'This zone waits. Its time goes on running.',
  'home.active-rain-sensor.suspended': 'Paused by rain',
  'home.zone-photo': 'Photo of %1$s',
  'home.zone-progress': 'How far this zone has come',
  'gallons-used-format': '%1$s gal used',
  'liters-used-format': '%1$s L used',
  'home.watering-next': 'Next',
  'home.finished-watering': 'Finished',
  'home.finished-watering.title': 'All done',
  'home.finished-watering.message': '%1$s has finished watering.',
};
