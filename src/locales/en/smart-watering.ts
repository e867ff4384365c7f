/** What smart watering needs, and when the garden must not be watered. */
export const smartWatering = {
  'smart-watering': 'Smart watering',
  'learn-about-smart-watering': 'How it works',
  'smart-connected-modal-disconnected.title': 'Your timer is offline',
  'smart-connected-modal-disconnected.message':
    'Smart watering needs to reach your timer. Check its power and your Wi-Fi, then try again.',
  'programs.smart.watering-disabled': 'Smart watering needs a hub',
  'smart-connected-modal-disconnected-hub.message':
    'Your timer can’t reach the internet on its own. A hub connects it, so it can follow the weather.',
  'buy-now': 'See hubs',
  'location-required-modal.title': 'Where’s your garden?',
  'location-required-modal.message': 'Smart watering follows the weather there. Tell it where your timer is.',
  'location-required-modal.set-location': 'Set location',
  'device-details.weather-delays.smart-message':
    'Smart watering counts on weather delays. Without them it may water while it rains.',

  'smart-watering-restrictions': 'Watering restrictions',
  'watering-restrictions': 'Follow restrictions',
  'device-details.watering-restrictions.note':
    'Your city may limit when you can water. Smart watering sticks to the rules.',
  'device-details.community-water-restrictions': 'No watering between',
  'device-details.watering-restrictions.do-not-water': 'Leave both empty to allow any time of day.',
  'start-time': 'Start time',
  'end-time': 'End time',
  'watering-restrictions.not-set': 'Not set',
  'watering-restrictions.allowed-days': 'Days to water',
  'watering-restrictions.no-day-left': 'That leaves no days for smart watering.',
  'smart-watering-restrictions.time-restriction-issue':
    'Set both a start time and an end time, or remove the one that’s set.',

  'weekday.Sunday': 'Sunday',
  'weekday.Monday': 'Monday',
  'weekday.Tuesday': 'Tuesday',
  'weekday.Wednesday': 'Wednesday',
  'weekday.Thursday': 'Thursday',
  'weekday.Friday': 'Friday',
  'weekday.Saturday': 'Saturday',
  'weekday.Su': 'Su',
  'weekday.Mo': 'Mo',
  'weekday.Tu': 'Tu',
  'weekday.We': 'We',
  'weekday.Th': 'Th',
  'weekday.Fr': 'Fr',
  'weekday.Sa': 'Sa',
};
