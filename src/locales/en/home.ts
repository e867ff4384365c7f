/** The home of a timer: its header, what it shows when it can't show the garden, and how to water by hand. */
export const home = {
  'switch-devices.title': 'Choose another device',
  'home.switching-device': 'Opening your device…',
  'home.connecting': 'Connecting…',
  'home.asleep': 'Asleep',
  'home.no-connection': 'No connection',
  'home.connecting-to-tavlo-servers': 'Connecting to your garden…',
  'control-via-bluetooth': 'Connect with Bluetooth',
  'connecting-bluetooth': 'Connecting with Bluetooth…',
  'disconnect-bluetooth': 'Disconnect Bluetooth',
  'home.about-bluetooth': 'Near your timer, Bluetooth works even without Wi-Fi or internet.',
  'updates.update-ethernet-settings': 'Cable settings',
  'updates.update-cellular-settings': 'Cellular settings',
  'updates.update-wifi-settings': 'Wi-Fi settings',

  'weather-sunny': 'Sunny',
  'weather-partly-cloudy': 'Partly cloudy',
  'weather-cloudy': 'Cloudy',
  'weather-windy': 'Windy',
  'weather-rain': 'Rain',
  'weather-snow': 'Snow',
  'weather-unknown': 'Weather unknown',

  'home.water-manually': 'Water now',
  'home-screen.pdg-notice': 'To water now or set a rain delay, go to the timer and connect with Bluetooth.',
  'for-you.schedule': 'My garden',

  'home.device-offline.title': 'Your timer is offline',
  'home.device-offline.body':
    'If it has power, it still waters as planned. Check its power, then your Wi-Fi.',
  'home.device-offline.body-hub':
    'If its batteries are good, it still waters as planned. Check that its hub has power and Wi-Fi.',
  'home.device-offline.body-dp':
    'If its batteries are good, it still waters as planned. To see how it’s doing, go to it and connect with Bluetooth.',
  'home.cellular_connection_activating.title': 'Your timer is getting ready',
  'home.cellular_connection_activating':
    'Its cellular connection is being set up. That can take up to a day, and you don’t have to do anything.',
  'home.cellular_connection_failed.title': 'No cellular connection',
  'home.cellular_connection_failed':
    'Your timer keeps watering as planned, but it can’t reach the cellular network.',
  'home.cellular.get-help': 'Get help',
  'home.cellular_sleeping.tittle': 'Your timer is asleep',
  'home.cellular_sleeping.body':
    'It’s saving power and still waters as planned. It wakes up at %1$s. Until then, you can reach it with Bluetooth.',
  'home.device-low-battery.title': 'Time for new batteries',
  'home.device-low-battery':
    'The batteries are almost dead. Change them now, so your timer can still close its valve.',
  'home.no-timers.title': 'Let’s get your garden watered',
  'home.no-timers.body': 'Add your first timer. It takes about ten minutes.',
  'home.no-timers.add-a-timer': 'Add a timer',
  'device-details.timer-run-mode': 'Watering is off',
  'home-screen.device-off-mode': 'Your programs won’t run until you turn watering on again.',
  'home-screen.enable-watering': 'Turn watering on',
  'home-screen.enabling-watering': 'Turning watering on…',

  'no-zones.title': 'No zones yet',
  'home.zones-needed-to-water': 'Set up the zones your timer waters, then come back.',
  'home.more-zones-than-num-stations.title': 'Too many zones',
  'home.more-zones-than-num-stations':
    'There are more zones here than your timer can water. Delete the ones it doesn’t have.',
  'home.device-removed.title': '%1$s is gone',
  'home.device-removed.body': 'It was removed, or is no longer shared with you.',
  'home.next-device.title': 'Now on Home: %1$s',
  'home.next-device.body': 'You’ve given up your access to the other one.',
  'modals.low-battery.title': 'The battery is low',
  'modals.low-battery.body': 'It’ll last a few more weeks. Keep new batteries handy.',
  'modals.critical-low-battery.title': 'The battery is almost dead',
  'modals.critical-low-battery.body': 'Change it today, or nothing will get watered.',
  'modals.dp41-factory-reset.title': 'Your timer needs a reset',
  'modals.dp41-factory-reset.body':
    'It stopped listening to the app. Reset it to its factory settings, then connect to it again.',
  'modals.dp41-factory-reset.i-have-reset': 'I’ve reset it',
  'home.admin-user': 'This is an admin account',
  'home.admin-user-message': 'The app is for people and their gardens. Please log in with another account.',
};

/** How long watering waits for the weather. */
export const rainDelay = {
  'home.rain-delay': 'Rain delay',
  'home.rain-delay-x-hours': '%1$s hours',
  'home.rain-delay-x-days': '%1$s days',
  'home.rain-delay-until': 'No programs will run until %1$s, %2$s.',
  'home-screen.delay.manual': 'Rain delay',
  'home-screen.delay.rain': 'Paused by rain',
  'home-screen.delay.wind': 'Paused by wind',
  'home-screen.delay.freeze': 'Paused by frost',
  'home-screen.delay.left': '%1$s left',
  'home-screen.change-delay-sensitivity': 'Pauses too often?',
  'device-details.weather-adjustments': 'Weather settings',

  'home.clear-rain-delay': 'End rain delay',
  'home.clear-wind-delay': 'End wind delay',
  'home.clear-freeze-delay': 'End frost delay',
  'manual-watering-status-modal.setting-rain-delay': 'Setting the rain delay…',
  'manual-watering-status-modal.clearing-rain-delay': 'Ending the rain delay…',
  'manual-watering-status-modal.clearing-wind-delay': 'Ending the wind delay…',
  'manual-watering-status-modal.clearing-freeze-delay': 'Ending the frost delay…',
};
