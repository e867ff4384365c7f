/** What brings a device online: its Wi-Fi, a cable, a mobile network, or a hub. */
export const network = {
  'wi-fi': 'Wi-Fi',
  'wi-fi-setup': 'Wi-Fi',

  'onboarding.network-connect.title': 'Connecting',
  'onboarding.network-connect.stay-close': 'Stay close to it. This takes up to a minute.',
  'onboarding.network-connected.loading-network-info': 'Get everything ready',
  'onboarding.network-connected.connecting-to-device': 'Connect to it',
  'onboarding.network-connected.retrieving-device-info': 'Ask what it can do',
  'onboarding.network-connected.scanning-for-wi-fi': 'Look for Wi-Fi networks',
  'onboarding.network-connect.failed-title': 'Not connected yet',
  'onboarding.network-connected.loading-network-error':
    'Your phone couldn’t reach our service. Nothing is lost.',
  'onboarding.network-connect.check-internet': 'Check that your phone has internet.',
  'onboarding.network-connected.unable-to-connect': 'It doesn’t answer. Nothing is lost.',
  'onboarding.network-connected.failed-fetch-device-info': 'It stopped answering. Nothing is lost.',
  'onboarding.network-connect.stand-near': 'Stand within three steps of it.',
  'onboarding.network-connect.check-light': 'Check that its light is on.',
  'onboarding.network-connected.scanning-for-wi-fi-failed':
    'It couldn’t look for Wi-Fi networks. Stay close to it, then search again.',

  'onboarding.ap.connect.choose-network': 'Which Wi-Fi may it use?',
  'onboarding.ap.connect.why': 'Then you can look after it from anywhere.',
  'onboarding.ap.connect.strongest': 'The strongest near it',
  'onboarding.ap.connect.none-found': 'It hears no Wi-Fi here',
  'onboarding.ap.connect.none-found-help': 'Move it closer to your router, or type the name in yourself.',
  'onboarding.ap.connect.search-again': 'Search again',
  'onboarding.ap.connect.searching': 'Looking for Wi-Fi networks…',
  'onboarding.ap.connect.advanced': 'Type it in myself',
  'onboarding.ap.connect.connect-to-network': 'Connect',
  'onboarding.ap.connect.password-required': 'This Wi-Fi needs its password.',
  'onboarding.ap.connect.name-required': 'Type the name of the Wi-Fi.',
  'onboarding.ap.connect.network-ssid': 'Name of the Wi-Fi',
  'onboarding.ap.connect.use-dhcp': 'Address from the router',
  'onboarding.ap.connect.use-dhcp-help': 'Leave this on unless your network hands out no addresses.',
  'onboarding.ap.connect.ip-address': 'Address',
  'onboarding.ap.connect.subnet-mask': 'Subnet mask',
  'onboarding.ap.connect.gateway': 'Gateway',
  'onboarding.ap.connect.primary-dns': 'First DNS server',
  'onboarding.ap.connect.secondary-dns': 'Second DNS server',
  'onboarding.ap.connect.not-an-address': 'Four numbers up to 255, as in 192.168.1.20',
  'device-details.update-wi-fi-settings.select': 'Choose a Wi-Fi',
  'device-details.update-wifi-settings.remember-credentials.title': 'Remember it for my next device',

  'onboarding.network-content.ask-to-skip-wifi-setup.title': 'Go on without Wi-Fi?',
  'onboarding.network-content.ask-to-skip-wifi-setup.content':
    'You can then only use it from nearby, by Bluetooth. You can connect it to your Wi-Fi later.',
  'onboarding.network-connect.without-wifi': 'Go on without Wi-Fi',
  'onboarding.network-connect.choose-wifi': 'Choose a Wi-Fi',

  'onboarding.network-connect.joining': 'It joins “%1$s”. This takes up to a minute.',
  'onboarding.network-connect.not-in-wifi': 'Not in the Wi-Fi yet',
  'onboarding.network-connected.unable-to-join-check-password':
    '“%1$s” didn’t let it in. Most often the password has a typo.',
  'onboarding.network-connect.see-password': 'Press the eye to see what you type. Capital letters count.',
  'onboarding.network-connected.unable-to-join-check-configuration': 'It couldn’t join “%1$s”.',
  'onboarding.network-connect.restart-router':
    'Switch your router off and on again, wait two minutes, then try again.',
  'device-details.update-wi-fi-settings.unable-to-resolve-dns':
    'It is in your network, but finds nothing on the internet.',
  'device-details.update-wi-fi-settings.unable-to-connect':
    'It is in your network, but doesn’t reach our service.',
  'onboarding.network-connect.check-internet-there': 'Check that other devices there have internet.',
  'onboarding.network-connected.check-wifi-router': 'It didn’t get online within a minute.',
  'onboarding.network-connect.silent': 'It stopped answering.',
  'onboarding.network-connect.silent-help':
    'Stand within three steps of it and check that its light is on, then try again.',
};
