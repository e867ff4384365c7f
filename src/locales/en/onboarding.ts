/** A new device, from the box to the first water: what all steps share, the first ones and the last. */
export const onboarding = {
  onboarding: 'Your device',
  'lets-get-started': 'Let’s set it up together',
  'onboarding.ten-minutes': 'About ten minutes, step by step.',
  'onboarding.getting-started.how-are-you-setting-this-device-up?': 'Have these handy',
  'onboarding.at-hand.device': 'The new device, turned on',
  'onboarding.at-hand.bluetooth': 'Your phone, with Bluetooth on',
  'onboarding.at-hand.wifi': 'Your Wi-Fi password',
  'onboarding.getting-started.this-is-a-new-device': 'Set up a new device',
  'onboarding.getting-started.i-have-a-code': 'Someone gave me a code',

  'onboarding.sharing.question': 'What’s the code?',
  'onboarding.sharing.why': 'The device’s owner can find it under “Sharing”.',
  'access-code': 'Code',
  submit: 'Add the device',
  'onboarding.getting-started.code-refused':
    'This code doesn’t work. It may have been used already: ask the owner for a new one.',
  'onboarding.getting-started.acquire-access-error':
    'We couldn’t add the device. Check your internet connection, then try again.',
  'derovive.grant-access-finished':
    'You can also open and close the water valve that shuts off this home’s water.',

  'onboarding.select-product': 'Which one do you have?',
  'onboarding.code-on-label': 'Check the label on the back.',
  'device.name.rk42': 'Outdoor timer',
  'device.name.rk40': 'Indoor timer',
  'device.name.rk41': 'Wi-Fi timer',
  'device.name.dp41+tl1': 'Hose timer and hub',
  'device.name.dp41': 'Hose timer with meter',
  'device.name.dp41g2': 'Hose timer with meter',
  'device.name.tl1': 'Hub',
  'device.name.dp5x': 'Hose timer',
  'device.name.flood-sensors': 'Flood sensors',
  'device.name.jnv': 'Controller',
  'device.name.pdg': 'Monitoring system',

  'onboarding.preinstruction.pdg.insert-cellular': 'Push the cellular module in until it clicks',
  'onboarding.preinstruction.pdg.plug-in-accessories': 'Plug in the modules for your valves and sensors',
  'onboarding.preinstruction.pdg.wire-solenoid': 'Connect each valve’s wires',
  'onboarding.preinstruction.pdg.install-batteries': 'Put in the batteries, and close the lid',
  'onboarding.preinstruction.jnv.using-cellular?': 'Does it have a SIM card?',
  'onboarding.preinstruction.jnv.why-cellular': 'If so, it can get online over cellular.',
  'onboarding.preinstruction.jnv.insert-cellular':
    'Push the cellular module in until it clicks, then turn the controller on',

  'onboarding.step-failed': 'That didn’t work, but nothing is lost. Try again.',
  'onboarding.saving-device': 'Saving your device…',
  'onboarding.opening-garden': 'Opening your garden…',
  'device.save.error': 'We couldn’t save your device. Check your internet connection, then try again.',

  'device-name': 'Name',
  'onboarding.device-name.question': 'What do you want to call it?',
  'onboarding.steps.device-name': 'You’ll see it whenever you water.',
  'onboarding.device-name.photo': 'Photo of the device',

  'factory-reset': 'Reset',
  'device-location': 'Location',
  'onboarding.location.question': 'Where’s your garden?',
  'onboarding.location.why-we-need-location': 'The weather there decides when to water.',
  'onboarding.location.minimum-location': 'We need the postal code and the country to check the weather.',
  'onboarding.location.reuse-address': 'Same place as last time?',
  set: 'Set',

  'congratulations!': 'All done',
  'onboarding.finish-setup.congrats-all-setup': 'Everything is set up',
  'onboarding.congrats-all-done.text': 'Your garden is in good hands.',
  'onboarding.congrats-all-done.program-timer.text': 'Now choose when it waters.',
  'onboarding.congrats-all-done.hub.text': 'Now set up the devices for your hub.',
  'onboarding.congrats-all-done.some-dry.text': 'The other zones only need a program.',
  'onboarding.congrats-all-done.program-timer': 'Plan your watering',
  'onboarding.congrats-all-done.setup-another-device': 'Set up another device',
  'onboarding.congrats-all-done.done': 'See my garden',
} as const;
