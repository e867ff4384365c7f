/** What brings a device online: its Wi-Fi, a cable, a mobile network, or a hub. */
export const network = {
  'wi-fi': 'Wi-Fi',

  'onboarding.network-connect.stay-close': 'Stay close to it. This takes up to a minute.',
  'onboarding.network-connected.loading-network-info': 'Get everything ready',
  'onboarding.network-connected.connecting-to-device': 'Connect to it',
  'onboarding.network-connected.retrieving-device-info': 'Ask what it can do',
  'onboarding.network-connected.scanning-for-wi-fi': 'Look for Wi-Fi networks',
  'onboarding.network-connect.failed-title': 'Not connected yet',
  'onboarding.network-connected.loading-network-error':
    'Your phone couldn’t reach our service. Nothing is lost.',
  'onboarding.network-connect.check-internet': 'Check that your phone has internet.',
  'onboarding.network-connected.failed-fetch-device-info': 'It doesn’t answer. Nothing is lost.',
  'onboarding.network-connect.stand-near': 'Stand within three steps of it.',
  'onboarding.network-connect.check-light': 'Check that its light is on.',
  'onboarding.network-connected.scanning-for-wi-fi-failed':
    'It couldn’t look for Wi-Fi networks. Stay close to it, then search again.',

  'onboarding.ap.connect.choose-network': 'Which Wi-Fi may it use?',
  'onboarding.ap.connect.why': 'Then you can look after it from anywhere.',
  'onboarding.ap.connect.no-password': 'Needs no password',
  'onboarding.ap.connect.strongest': 'The strongest near it',
  'onboarding.ap.connect.none-found':
    'It hears no Wi-Fi here. Move it closer to your router, or type the name in yourself.',
  'onboarding.ap.connect.search-again': 'Search again',
  'onboarding.ap.connect.searching': 'Looking for Wi-Fi networks…',
  'onboarding.ap.connect.advanced': 'Type it in myself',
  'onboarding.ap.connect.connect-to-network': 'Connect',
  'onboarding.ap.connect.password-required': 'This Wi-Fi needs its password.',
  'onboarding.ap.connect.which-by-name': 'What is your Wi-Fi called?',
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
  'onboarding.network-connect.skip-wifi': 'Without Wi-Fi',
  'onboarding.network-connect.choose-wifi': 'Choose a Wi-Fi',

  'onboarding.network-connect.back-online': 'Looking for it on the internet…',
  'onboarding.network-connected.unablet-save-device-switch-ap':
    'Your phone has no internet. Check that it is back in your own Wi-Fi, then try again.',
  'onboarding.network-connect.joining': 'It joins “%1$s”. This takes up to a minute.',
  'onboarding.network-connect.not-in-wifi': 'Not in the Wi-Fi yet',
  'onboarding.network-connected.unable-to-join-check-password':
    '“%1$s” didn’t let it in. Most often the password has a typo.',
  'onboarding.network-connect.see-password': 'Tap the eye to see what you type. Capital letters count.',
  'onboarding.network-connected.unable-to-join-check-configuration': 'It couldn’t join “%1$s”.',
  'onboarding.network-connect.restart-router': 'Switch your router off and on again, and wait two minutes.',
  'onboarding.network-connect.fixed-address': 'If it hands out no addresses, enter one yourself.',
  'onboarding.network-connect.no-cable': 'No network cable is plugged in.',
  'onboarding.network-connect.no-cable-help': 'Push both ends in until they click, then try again.',
  'device-details.update-wi-fi-settings.unable-to-resolve-dns':
    'It is in your network, but finds nothing on the internet.',
  'device-details.update-wi-fi-settings.unable-to-connect':
    'It is in your network, but doesn’t reach our service.',
  'onboarding.network-connect.check-internet-there': 'Check that other devices there have internet.',
  'onboarding.network-connected.check-wifi-router': 'It didn’t get online within a minute.',

  'onboarding.network-connect.your-network': 'your network',
  'onboarding.network-connect.ethernet.connecting-description':
    'It goes online by its cable. This takes up to a minute.',
  'onboarding.network-connect.ethernet.configure-manually': 'Enter an address',
  'onboarding.network-connect.ethernet-nav-title': 'Network cable',
  'onboarding.network-connect.ethernet.address-question': 'Which address may it use?',
  'onboarding.network-connect.ethernet.address-why': 'Only needed where the network hands out none.',
  'onboarding.network-connect.jnv.successful-ethernet-conection.title': 'It is online',
  'onboarding.network-connect.jnv.successful-ethernet-conection.body':
    'Its cable connects it to the internet. You can look after it from anywhere.',
  'onboarding.network-connect.configure-ip-address': 'Give it a fixed address',

  'onboarding.network-connect.connecting-to-cellular':
    'It looks for its mobile network. This takes up to a minute.',
  'onboarding.network-connect.without-cellular': 'Go on without',
  'onboarding.network-connect.cellular-not-installed': 'The mobile network module isn’t in its place',
  'onboarding.network-connect.cellular-not-installed-help': 'Push it in until it clicks, then try again.',
  'onboarding.preinstruction.pdg.insert-sim': 'It finds no SIM card',
  'onboarding.network-connect.insert-sim-help':
    'Push the card into its module until it clicks, then try again.',
  'onboarding.network-connect.cellular-unknown-error': 'The mobile network module doesn’t work as it should',
  'onboarding.network-connect.cellular-unknown-error-help': 'Take it out and put it back in, then try again.',
  'onboarding.network-connect.device-fw-not-cell-capable':
    'Its software is too old for the mobile network. Connect it by Wi-Fi or cable first, and update it.',

  'onboarding.connect-mesh.how-to-connect': 'Do you want to use it from anywhere?',
  'onboarding.connect-mesh.why': 'Your hub can connect it to the internet.',
  'onboarding.connect-mesh.connect-wifi': 'Yes, through my hub',
  'onboarding.connect-mesh.connect-bluetooth': 'Only nearby, by Bluetooth',
  'onboarding.connect-mesh.select-group': 'Through which hub?',
  'onboarding.connect-mesh.select-group-help': 'The nearest one hears it best.',
  'onboarding.connect-mesh.must-be-in-range':
    'You can then only use it from beside it, with your phone in your hand.',
  'onboarding.connect-mesh.i-understand': 'Only Bluetooth',
  'onboarding.connect-mesh.bluetooth-only': 'Only by Bluetooth?',
  'onboarding.connect-mesh.connecting': 'Connect to it',
  'onboarding.connect-mesh.joining': 'Introduce it to your hub',
  'onboarding.connect-mesh.saving-device-group': 'Save it with your hub',
  'onboarding.connect-mesh.success-title': 'It belongs to your hub now',
  'onboarding.connect-mesh.success-text': 'You can water from anywhere.',
  'onboarding.connect-mesh.configure-device': 'Next',

  'onboarding.network-connect.connecting-hub': 'Listening whether your hub hears it…',
  'onboarding.network-connect.bt-connected': 'Your hub hardly hears it',
  'onboarding.network-connect.topology-wifi': 'Move the two closer together to use it from anywhere.',
  'onboarding.network-connect.connect-via-wifi': 'Find a better place',
  'onboarding.network-connect.continue-via-bt': 'Use it by Bluetooth only',
  'onboarding.network-connect.improve-dp-signal': 'Bring them closer together',
  'onboarding.network-connect.improve-dp-signal-directions':
    'Move your hub, or the device, until the signal is good. Thick walls weaken it.',
  'onboarding.device.connection-strength-good': 'Your hub hears it well',
  'onboarding.device.connection-strength-bad': 'Your hub hardly hears it',
  'onboarding.device.connection-strength-unknown': 'Listening…',
  'onboarding.network-connected.dp-connected-success': 'It is ready for Bluetooth',
  'onboarding.network-connected.add-a-hub': 'With a hub you could also use it from anywhere.',
  'onboarding.network-connected.wifi-dp-connected-success': 'Your hub hears it well',
  'onboarding.network-connected.wifi-dp-connected-message': 'You can use it from anywhere.',
};
