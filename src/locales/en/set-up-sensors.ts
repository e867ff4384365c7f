/** Flood sensors and their hub, fresh from the box. */
export const setUpSensors = {
  'onboarding.flood-sensors.title': 'Flood sensors',
  'onboarding.flood-sensors.get-ready': 'Wake them up',
  'onboarding.flood-sensors.get-ready-why': 'Keep them all close to your phone for now.',
  'onboarding.preinstruction.fs-steps':
    'Plug in the hub near your Wi-Fi router.\nPull the tab out of each sensor. Its light will blink.',
  'onboarding.preinstruction.find-good-spot': 'Put each sensor in its place',
  'onboarding.preinstruction.choose-location-to-detect-water':
    'It should sit where water would collect first.',
  'onboarding.preinstruction.place-steps':
    'Lay it flat on the floor, at the lowest spot.\nNext to the washing machine or water heater, or under a sink, is best.',

  'onboarding.flood-sensors.find-quick-step-guide': 'Scan the code on the box',
  'onboarding.flood-sensors.select-manually': 'Choose from a list',
  'onboarding.flood-sensors.qr-code-error': 'This code is for something else.',
  'onboarding.flood-sensors.select-device-from-list': 'Are these yours?',
  'onboarding.flood-sensors.all-device-on': 'We’ll set up the ones you check, one after the other.',
  'onboarding.flood-sensors.not-heard': '%1$s · not found yet',
  'onboarding.flood-sensors.needs-reset': '%1$s · needs a reset',
  'onboarding.flood-sensors.reset-ends-alarms': 'If they already warn someone, a reset ends that.',
  'onboarding.flood-sensors.saving-details': 'Saving your devices…',
  'onboarding.flood-sensors.error-saving-details':
    'We couldn’t save them all. Check your internet connection, then try again.',

  'onboarding.flood-sensors.now-sensors': 'Now for your sensors',
  'onboarding.flood-sensors.need-hub': 'Now they need a hub',
  'onboarding.flood-sensors.mute': 'Without a hub, they can’t warn you.',
  'onboarding.flood-sensors.set-up-hub': 'Set up a hub',
  'onboarding.flood-sensors.by-label': 'It’s the one labeled %1$s.',
  'onboarding.flood-sensors.count': 'Sensor %1$s of %2$s',
  'flood-sensor.settings.select-location': 'Where did you put it?',
  'onboarding.flood-sensors.locate-blinking-sensor':
    'It’s the one that’s blinking. An alarm will name this room.',
  'onboarding.flood-sensors.blink-again': 'Make it blink again',
  'flood-sensor.default-room.basement': 'Basement',
  'flood-sensor.default-room.bathroom': 'Bathroom',
  'flood-sensor.default-room.bedroom': 'Bedroom',
  'flood-sensor.default-room.furnace-room': 'Furnace room',
  'flood-sensor.default-room.kitchen': 'Kitchen',
  'flood-sensor.default-room.laundry-room': 'Laundry room',
  'flood-sensor.default-room.living-room': 'Living room',
  'flood-sensor.settings.custom-location': 'Somewhere else',
  'flood-sensor.settings.custom-location-name': 'Which room?',

  'flood-sensor.settings.title': 'Alarms',
  'flood-sensor.settings.question': 'When should it warn you?',
  'flood-sensor.settings.always-when-wet': 'It always warns you when it gets wet.',
  'temp-alert-settings': 'Temperature',
  'flood-sensor.settings.low-temp': 'Colder than',
  'flood-sensor.settings.high-temp': 'Warmer than',
  'flood-sensor.settings.set-temp-settings': 'Frozen pipes can burst.',
  'flood-sensor.settings.ensure-temp-order': 'The second number has to be higher.',
  'flood-sensor.settings.when-wet': 'When it gets wet',
  'flood-sensor.settings.auto-shut-off': 'Turn the water off',
  'flood-sensor.settings.auto-shut-off-description': 'Needs a connected water valve',
};
