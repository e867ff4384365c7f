/** The home of a timer: its header, what it shows when it can't show the garden, and how to water by hand. */
export const home = {
  'switch-devices.title': 'Choose another device',
  'home.online': 'Online',
  'home.connecting': 'Connecting…',
  'home.asleep': 'Asleep',
  'home.offline': 'Offline',
  'home.connecting-to-tavlo-servers': 'Connecting to your garden…',
  'control-via-bluetooth': 'Connect by Bluetooth',
  'connecting-bluetooth': 'Connecting by Bluetooth…',
  'disconnect-bluetooth': 'End Bluetooth connection',
  'updates.update-ethernet-settings': 'Cable settings',
  'updates.update-cellular-settings': 'Mobile network settings',
  'updates.update-wifi-settings': 'Wi-Fi settings',

  'weather.sunny': 'Sunny',
  'weather.partly_cloudy': 'Partly cloudy',
  'weather.cloudy': 'Cloudy',
  'weather.windy': 'Windy',
  'weather.rain': 'Rain',
  'weather.snow': 'Snow',

  'home.water-manually': 'Water now',
  'home-screen.pdg-notice':
    'To water now or to set a rain delay, go near the timer and connect by Bluetooth.',
  'for-you.schedule': 'My garden',

  'home.device-offline.title': 'Your timer is offline',
  'home.device-offline.body': 'It keeps watering as planned. Check its power and your Wi-Fi.',
  'home.device-offline.body-dp':
    'It keeps watering as planned. Go near it and connect by Bluetooth to see how it is.',
  'home.cellular_connection_activating.title': 'Your timer is getting ready',
  'home.cellular_connection_activating':
    'Its mobile connection is being set up. That can take up to a day; you don’t have to do anything.',
  'home.cellular_connection_failed.title': 'No mobile connection',
  'home.cellular_connection_failed':
    'Your timer keeps watering as planned, but it can’t reach the mobile network.',
  'home.cellular.get-help': 'Get help',
  'home.cellular_sleeping.tittle': 'Your timer is asleep',
  'home.cellular_sleeping.body':
    'It saves power and waters as planned. It wakes up at %1$s; before that you can reach it by Bluetooth.',
  'home.device-low-battery.title': 'Time for new batteries',
  'home.device-low-battery':
    'The batteries are almost empty. Change them now, so that your timer can still close its valve.',
  'home.no-timers.title': 'Let’s get your garden watered',
  'home.no-timers.body': 'Connect your first timer. It takes a few minutes.',
  'home.no-timers.add-a-timer': 'Add a timer',
  'device-details.timer-run-mode': 'Watering is off',
  'home-screen.device-off-mode': 'None of your programs run until you turn watering on again.',
  'home-screen.enable-watering': 'Turn watering on',
  'home-screen.enabling-watering': 'Turning watering on…',

  'home.pump-delay-message': 'Zones wait a moment for their pump.',
  'home.rain-sensor-delay-message': 'A rain sensor holds some zones back.',
  'home.zone-fault': 'Zone %1$s has a wiring fault',
  'home.zone-faults': 'Zones %1$s have a wiring fault',
  'home.several-faults': 'Your timer reports %1$s problems',
  'home.see-faults': 'Tap to see what to check',

  'home.admin-user': 'This is an admin account',
  'home.admin-user-message': 'The app is for people and their gardens. Please sign in with another account.',
};

/** How long watering waits for the weather. */
export const rainDelay = {
  'home.rain-delay': 'Rain delay',
  'home.rain-delay-12': '12 hours',
  'home.rain-delay-24': '24 hours',
  'home.rain-delay-2-plus': '2+ days',
  'home.rain-delay-x-days': '%1$s days',
  'home.clear-rain-delay': 'End rain delay',
  'home.clear-wind-delay': 'End wind delay',
  'home.clear-freeze-delay': 'End frost delay',
  'manual-watering-status-modal.setting-rain-delay': 'Setting the rain delay…',
  'manual-watering-status-modal.clearing-rain-delay': 'Ending the rain delay…',
  'manual-watering-status-modal.clearing-wind-delay': 'Ending the wind delay…',
  'manual-watering-status-modal.clearing-freeze-delay': 'Ending the frost delay…',
};
