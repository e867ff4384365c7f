/** The phone talks to a timer itself. */
export const bluetooth = {
  bluetooth: 'Bluetooth',
  'ble-connect-modal.scanning': 'Looking for your timer.\nStay close to it.',
  'ble-connect-modal.connecting': 'Connecting to your timer…',
  'ble-connect-modal.syncing': 'Bringing your timer up to date…',
  'ble-connect-modal.device-not-found':
    'We can’t find your timer. Stand close to it and check that it has power. Another phone may be connected to it.',
  'ble-connect-modal.no-key':
    'We couldn’t load what your timer wants to know. Check your internet connection, then try again.',
  'ble-connect-modal.cant-connect': 'The connection to your timer failed. Stand close to it, then try again.',
  'ble-connect-modal.device-sync-failed': 'Your timer stopped answering. Stand close to it, then try again.',
  'ble-connect-modal.no-answer':
    'Your timer doesn’t answer this phone. Stand close to it, then try again. If that never helps, reset it and set it up again.',
  'ble-connect-modal.factory-reset':
    'The key to your timer is missing. Reset the timer to its factory settings, then set it up again.',
  'ble-connect-modal.location-services-disabled':
    'To find your timer, your phone needs its location turned on.',
  'ble-connect-modal.location-not-authorized':
    'To find your timer, the app needs to know your location. Allow that in the settings.',
  'ble-connect-modal.location-only-rough':
    'To find your timer, the app needs to know exactly where you are. Allow the precise location in the settings.',
  'ble-connect-modal.scanned-too-often':
    'Your phone has looked for devices too often and takes a short break. Try again in half a minute.',
  'ble-connect-modal.phone-busy':
    'Your phone is bringing new software to another device. That takes some minutes; then it can connect here.',
  'ble-connect-modal.nearby-devices':
    'To find your timer, the app needs to see nearby devices. Allow that in the settings.',
  'ble-connect-modal.bluetooth-not-available': 'Turn on Bluetooth and let the app use it, then try again.',
  'firmware-update-required.title': 'Your timer needs an update',
  'firmware-update-required.body': 'It waits for new software and can’t water until it has it.',
};
