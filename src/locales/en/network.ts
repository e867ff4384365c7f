/** What brings a device online: its Wi-Fi, a cable, a mobile network, or a hub. */
export const network = {
  'wi-fi': 'Wi-Fi',

  'onboarding.network-connect.stay-close': 'Stay close to it. This takes up to a minute.',
  'onboarding.network-connected.loading-network-info': 'Getting everything ready',
  'onboarding.network-connected.connecting-to-device': 'Connecting to it',
  'onboarding.network-connected.retrieving-device-info': 'Asking what it can do',
  'onboarding.network-connected.scanning-for-wi-fi': 'Looking for Wi-Fi networks',
  'onboarding.network-connect.failed-title': 'Not connected yet',
  'onboarding.network-connected.loading-network-error':
    'Your phone couldn’t reach our service. Nothing is lost.',
  'onboarding.network-connect.check-internet': 'Check that your phone has internet.',
  'onboarding.network-connected.failed-fetch-device-info': 'It isn’t answering. Nothing is lost.',
  'onboarding.network-connect.stand-near': 'Stand within three steps of it.',
  'onboarding.network-connect.check-light': 'Check that its light is on.',
  'onboarding.network-connect.or-reset': 'Still no answer? Reset it, then continue.',
  'onboarding.network-connected.scanning-for-wi-fi-failed':
    'It couldn’t look for Wi-Fi networks. Stay close to it, then search again.',

  'onboarding.ap.connect.choose-network': 'Which Wi-Fi should it use?',
  'onboarding.ap.connect.why': 'Then you can use it from anywhere.',
  'onboarding.ap.connect.no-password': 'No password needed',
  'onboarding.ap.connect.strongest': 'Strongest signal',
  'onboarding.ap.connect.none-found':
    'It can’t find any Wi-Fi here. Move it closer to your router, or type the name in yourself.',
  'onboarding.ap.connect.search-again': 'Search again',
  'onboarding.ap.connect.searching': 'Looking for Wi-Fi networks…',
  'onboarding.ap.connect.advanced': 'Type it in myself',
  'onboarding.ap.connect.connect-to-network': 'Connect',
  'onboarding.ap.connect.password-required': 'This Wi-Fi needs a password.',
  'onboarding.ap.connect.which-by-name': 'What is your Wi-Fi called?',
  'onboarding.ap.connect.network-ssid': 'Wi-Fi name',
  'onboarding.ap.connect.use-dhcp': 'Address from the router',
  'onboarding.ap.connect.use-dhcp-help': 'Leave this on unless your network doesn’t give out addresses.',
  'onboarding.ap.connect.ip-address': 'Address',
  'onboarding.ap.connect.subnet-mask': 'Subnet mask',
  'onboarding.ap.connect.gateway': 'Gateway',
  'onboarding.ap.connect.primary-dns': 'First DNS server',
  'onboarding.ap.connect.secondary-dns': 'Second DNS server',
  'onboarding.ap.connect.not-an-address': 'Four numbers up to 255, as in 192.168.1.20',
  'device-details.update-wi-fi-settings.select': 'Choose Wi-Fi',
  'device-details.update-wifi-settings.remember-credentials.title': 'Remember it for my next device',

  'onboarding.network-content.ask-to-skip-wifi-setup.title': 'Continue without Wi-Fi?',
  'onboarding.network-content.ask-to-skip-wifi-setup.content':
    'You’ll only be able to use it nearby, with Bluetooth. You can connect it to your Wi-Fi later.',
  'onboarding.network-connect.without-wifi': 'Continue without Wi-Fi',
  'onboarding.network-connect.skip-wifi': 'Skip Wi-Fi',
  'onboarding.network-connect.choose-wifi': 'Choose Wi-Fi',

  'onboarding.network-connect.back-online': 'Waiting for it to get online…',
  'onboarding.network-connected.unablet-save-device-switch-ap':
    'Your phone has no internet. Check that it’s back on your own Wi-Fi, then try again.',
  'onboarding.network-connect.joining': 'Joining “%1$s”… This takes up to a minute.',
  'onboarding.network-connect.not-in-wifi': 'Not on Wi-Fi yet',
  'onboarding.network-connected.unable-to-join-check-password':
    '“%1$s” didn’t let it in. It’s usually a typo in the password.',
  'onboarding.network-connect.see-password': 'Tap the eye to see what you typed. Capital letters matter.',
  'onboarding.network-connected.unable-to-join-check-configuration': 'It couldn’t join “%1$s”.',
  'onboarding.network-connect.restart-router': 'Turn your router off and on again, then wait two minutes.',
  'onboarding.network-connect.fixed-address':
    'If your router doesn’t give out addresses, enter one yourself.',
  'onboarding.network-connect.no-cable': 'No network cable is plugged in.',
  'onboarding.network-connect.no-cable-help': 'Push both ends in until they click, then try again.',
  'device-details.update-wi-fi-settings.unable-to-resolve-dns':
    'It’s on your network but can’t find anything on the internet.',
  'device-details.update-wi-fi-settings.unable-to-connect':
    'It’s on your network but can’t reach our service.',
  'onboarding.network-connect.check-internet-there': 'Check that other devices there have internet.',
  'onboarding.network-connected.check-wifi-router': 'It didn’t get online within a minute.',

  'onboarding.network-connect.your-network': 'your network',
  'onboarding.network-connect.ethernet.connecting-description':
    'It’s getting online by cable. This takes up to a minute.',
  'onboarding.network-connect.ethernet.configure-manually': 'Enter an address',
  'onboarding.network-connect.ethernet-nav-title': 'Network cable',
  'onboarding.network-connect.ethernet.address-question': 'Which address should it use?',
  'onboarding.network-connect.ethernet.address-why':
    'You only need this if your network doesn’t give it one.',
  'onboarding.network-connect.jnv.successful-ethernet-conection.title': 'It’s online',
  'onboarding.network-connect.jnv.successful-ethernet-conection.body':
    'Its cable connects it to the internet. You can use it from anywhere.',
  'onboarding.network-connect.configure-ip-address': 'Give it a fixed address',

  'onboarding.network-connect.connecting-to-cellular':
    'It’s looking for its cellular network. This takes up to a minute.',
  'onboarding.network-connect.without-cellular': 'Skip cellular',
  'onboarding.network-connect.cellular-not-installed': 'The cellular module isn’t in place',
  'onboarding.network-connect.cellular-not-installed-help': 'Push it in until it clicks, then try again.',
  'onboarding.preinstruction.pdg.insert-sim': 'No SIM card found',
  'onboarding.network-connect.insert-sim-help':
    'Push the card into its module until it clicks, then try again.',
  'onboarding.network-connect.cellular-unknown-error': 'The cellular module isn’t working right',
  'onboarding.network-connect.cellular-unknown-error-help': 'Take it out and put it back in, then try again.',
  'onboarding.network-connect.device-fw-not-cell-capable':
    'Its software is too old for cellular. Connect it with Wi-Fi or a cable first, then update it.',

  'onboarding.connect-mesh.how-to-connect': 'Do you want to use it from anywhere?',
  'onboarding.connect-mesh.why': 'Your hub can connect it to the internet.',
  'onboarding.connect-mesh.connect-wifi': 'Yes, through my hub',
  'onboarding.connect-mesh.connect-bluetooth': 'Only nearby, with Bluetooth',
  'onboarding.connect-mesh.select-group': 'Which hub should it use?',
  'onboarding.connect-mesh.select-group-help': 'The closest one usually works best.',
  'onboarding.connect-mesh.must-be-in-range': 'You’ll only be able to use it nearby.',
  'onboarding.connect-mesh.i-understand': 'Use Bluetooth only',
  'onboarding.connect-mesh.bluetooth-only': 'Bluetooth only?',
  'onboarding.connect-mesh.connecting': 'Connecting to it',
  'onboarding.connect-mesh.joining': 'Introducing it to your hub',
  'onboarding.connect-mesh.saving-device-group': 'Saving it with your hub',
  'onboarding.connect-mesh.success-title': 'It’s connected to your hub',
  'onboarding.connect-mesh.success-text': 'You can water from anywhere.',
  'onboarding.connect-mesh.configure-device': 'Next',

  'onboarding.network-connect.connecting-hub': 'Checking if your hub can hear it…',
  'onboarding.network-connect.bt-connected': 'Your hub can barely hear it',
  'onboarding.network-connect.topology-wifi': 'Move the two closer together to use it from anywhere.',
  'onboarding.network-connect.connect-via-wifi': 'Find a better place',
  'onboarding.network-connect.continue-via-bt': 'Use Bluetooth only',
  'onboarding.network-connect.improve-dp-signal': 'Bring them closer together',
  'onboarding.network-connect.improve-dp-signal-directions':
    'Move your hub, or the device, until the signal is good. Thick walls weaken it.',
  'onboarding.device.connection-strength-good': 'Your hub hears it clearly',
  'onboarding.device.connection-strength-bad': 'Your hub can barely hear it',
  'onboarding.device.connection-strength-unknown': 'Listening…',
  'onboarding.network-connected.dp-connected-success': 'It’s ready for Bluetooth',
  'onboarding.network-connected.add-a-hub': 'With a hub, you could use it from anywhere, too.',
  'onboarding.network-connected.wifi-dp-connected-success': 'Your hub hears it clearly',
  'onboarding.network-connected.wifi-dp-connected-message': 'You can use it from anywhere.',
  'onboarding.network-connected.sensor-connected-message': 'It can warn you anywhere.',
};
