/** Which device it is that people set up. */
export const findDevice = {
  'onboarding.find-device.title': 'Find it',
  'onboarding.device.before-setup-is-device-on': 'Is it turned on?',
  'onboarding.device.is-hose-timer-on': 'Is your hose timer on, too?',
  'onboarding.device.is-device-on-and-ready?': 'If so, stand next to it.',
  'onboarding.device.my-device-is-on': 'Yes, it’s on',
  'onboarding.device.searching-for-tavlo-device': 'Looking for it.\nStay close.',
  'onboarding.device.could-not-find': 'Not found',
  'onboarding.device.device-is-powered-on':
    'Stand within three steps of it and check that its light is on, then try again. Another phone may be connected to it.',

  'onboarding.device.taken-meanwhile': 'Someone else has just set it up. Ask them for a code to use it, too.',
  'onboarding.device.only-yours-near':
    'We can only find “%1$s”, which you already have. Check that the new one’s light is on, then try again.',
  'onboarding.device.set-up-anew': 'Set that one up again',

  'onboarding.device-found.title': 'Found',
  'onboarding.device.we-found-device': 'We found it',
  'onboarding.device.now-hose-timer': 'Now for your hose timer',
  'onboarding.device.confirm-mac-address-matches': 'Does this match its label?',
  'onboarding.device.mac-address': 'MAC',
  'onboarding.device.matches-my-device': 'Yes, this is mine',
  'onboarding.device.not-my-device': 'No, show me others',

  'onboarding.device-id.jnv.connection-types.description': 'How should it get online?',
  'onboarding.device-id.jnv.connection-types.wifi': 'With Wi-Fi',
  'onboarding.device-id.jnv.connection-types.cellular': 'With its SIM card',
  'onboarding.device-id.jnv.connection-types.ethernet': 'With a cable',
  'onboarding.device-id.jnv.connection-types.bluetooth-only': 'Not at all',
  'onboarding.device-id.jnv.bluetooth-only-hint': 'You can still use it nearby, with Bluetooth',

  'onboarding.device.select-device-wish-to-pair': 'Which one is yours?',
  'onboarding.device.see-label': 'Check the label on yours.',
  'onboarding.device.near-you': 'Near you',
  'onboarding.device.none-near': 'None yet',
  'onboarding.flood-sensors.rescan-for-devices': 'Search again',
  'onboarding.device.searching': 'Searching…',

  'device-reset': 'Reset',
  'onboarding.device-id.reset.title': 'Has it been used before?',
  'onboarding.device-id.reset.instruction':
    'If so, reset it, and it’s all yours. If someone still uses it, ask them for a code instead, or they’ll lose it.',
  'onboarding.device-id.reset.pairing-mode-required': 'Needs a reset',
  'onboarding.device-id.reset.is-yours': 'In use as “%1$s”',
  'onboarding.device-id.reset.is-in-pairing-mode': 'I’ve reset it',
  'onboarding.device-id.reset.pairing-mode-confirm':
    'It isn’t reset yet. Hold its button until the light blinks, then try again.',
  'more-help': 'More help',
  'device-reset.how': 'How to reset it',
  'device-reset.dp5x.instructions': 'Hold its button for 10 seconds.\nLet go when its light blinks.',
  'device-reset.dp41.instructions': 'Hold its button for 10 seconds.\nLet go when its light blinks.',
  'device-reset.rk40.instructions': 'Hold its round button for 10 seconds.\nLet go when its light blinks.',
  'device-reset.rk41.instructions': 'Hold its round button for 10 seconds.\nLet go when its light blinks.',
  'device-reset.rk42.instructions': 'Hold its round button for 10 seconds.\nLet go when its light blinks.',
  'device-reset.tl1.instructions':
    'Hold the button on its side for 10 seconds.\nLet go when its light blinks.',
  'device-reset.flood-sensor.instructions':
    'Hold the button under its lid for 10 seconds.\nLet go when its light blinks.',

  'onboarding.device.still-cant-see-device?': 'Older Wi-Fi timers don’t have Bluetooth.',
  'onboarding.device.cant-see-device': 'Use the timer’s own Wi-Fi',
  'onboarding.timer-wifi.title': 'Its own Wi-Fi',
  'onboarding.timer-wifi.joining': 'Joining the timer’s Wi-Fi…',
  'onboarding.timer-wifi.question': 'Join the timer’s Wi-Fi',
  'onboarding.timer-wifi.why': 'It’s open for a few minutes after you turn the timer on.',
  'onboarding.device.begin-pairing-process':
    'Open your phone’s Wi-Fi settings.\nChoose the network that starts with “%1$s”.\nStay on it, even if your phone says there’s no internet.\nCome back here.',
  'onboarding.timer-wifi.open-settings': 'Open Wi-Fi settings',
  'onboarding.device.im-connected': 'I’ve joined it',
  'onboarding.timer-wifi.no-answer':
    'The timer isn’t answering. Check that your phone is still on its Wi-Fi, then try again.',
  'onboarding.timer-wifi.local-network':
    'Also check your phone’s settings: the app needs “Local Network” turned on.',
};
