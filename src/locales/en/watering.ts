/** Watering by hand, and what home shows while the garden is being watered. */
export const watering = {
  'manual-watering': 'Manual watering',
  'scheduled-watering': 'Scheduled watering',

  'manual-watering-status-modal.starting-manual-watering': 'Turning the water on…',
  'manual-watering-status-modal.stopping-manual-watering': 'Turning the water off…',
  'stopping-scheduled-watering': 'Turning the water off…',
  'manual-watering-status-modal.skipping-station': 'Going on to the next zone…',
  'manual-watering-status-modal.setting-rain-delay': 'Setting the rain delay…',
  'manual-watering-status-modal.clearing-rain-delay': 'Ending the rain delay…',
  'manual-watering-status-modal.clearing-wind-delay': 'Ending the wind delay…',
  'manual-watering-status-modal.clearing-freeze-delay': 'Ending the freeze delay…',
  'manual-watering-status-modal.error-no-response-within-30-sec':
    '%1$s does not answer. Check that it has power and is connected, then try again.',
  'manual-watering-status-modal.may-still-water':
    'The water may still be running. You can also turn it off at the timer.',
  'your-timer': 'Your timer',
};
