/** The phone talks to a timer itself. */
export const bluetooth = {
  bluetooth: 'Bluetooth',
  'ble-connect-modal.scanning': 'Looking for your timer.\nStay close to it.',
  'ble-connect-modal.connecting': 'Connecting to your timer…',
  'ble-connect-modal.syncing': 'Syncing with your timer…',
  'ble-connect-modal.device-not-found':
    'We can’t find your timer. Stand close to it and check that it has power. Another phone may be connected to it.',
  'ble-connect-modal.no-key':
    'We couldn’t load what we need to connect. Check your internet connection, then try again.',
  'ble-connect-modal.cant-connect': 'We couldn’t connect to your timer. Stand close to it, then try again.',
  'ble-connect-modal.device-sync-failed': 'Your timer stopped answering. Stand close to it, then try again.',
  'ble-connect-modal.no-answer':
    'Your timer isn’t answering this phone. Stand close to it, then try again. If it still won’t connect, reset it and try once more.',
  'ble-connect-modal.factory-reset':
    'Your timer won’t let this phone in. Reset it to its factory settings, then set it up again.',
  'ble-connect-modal.was-reset': '%1$s says it was reset. Did you reset it?',
  'ble-connect-modal.i-reset-it': 'Yes, I did',
  'ble-connect-modal.location-services-disabled': 'To find your timer, your phone needs location turned on.',
  'ble-connect-modal.location-not-authorized':
    'To find your timer, the app needs your location. Allow it in your phone’s settings.',
  'ble-connect-modal.location-only-rough':
    'To find your timer, the app needs your precise location. Allow it in your phone’s settings.',
  'ble-connect-modal.scanned-too-often':
    'Your phone has searched too many times and needs a short break. Try again in 30 seconds.',
  'ble-connect-modal.phone-busy':
    'Your phone is updating another device. It can connect to this one in a few minutes.',
  'ble-connect-modal.nearby-devices':
    'To find your timer, the app needs to see nearby devices. Allow it in your phone’s settings.',
  'ble-connect-modal.bluetooth-not-available': 'Turn on Bluetooth and let the app use it, then try again.',
  'firmware-update-required.title': 'Your timer needs an update',
  'firmware-update-required.body': 'It can’t water until it’s updated.',
};
