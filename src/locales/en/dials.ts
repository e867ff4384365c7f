/** What stands on the dials and gauges, and what a screen reader says of them. */
export const dials = {
  'watering-wheel.run-time': 'Run time',
  'watering-wheel.hours': 'hr',
  'watering-wheel.minutes': 'min',
  'watering-wheel.seconds': 'sec',
  'watering-wheel.set-hours': 'Set the hours',
  'watering-wheel.set-minutes': 'Set the minutes',
  'watering-wheel.set-seconds': 'Set the seconds',
  'subtract-minute': '1 minute less',
  'less-minutes': '10 minutes less',
  'subtract-hour': '1 hour less',
  'add-hour': '1 hour more',
  'more-minutes': '10 minutes more',
  'add-minute': '1 minute more',

  'home.watering-progress': 'Watering progress',
  'home.active-pump-delay': 'Pump is starting',
  'home.active-rain-sensor': 'Paused by rain',
  'home.tap-for-more': 'Tap to see',
  'home.watering-details': 'water use',
  left: 'left',
};
