/** The zones and their test. */
export const zones = {
  'zone.no-zones': 'Add zones',
  'zone.soil-moisture': 'Soil moisture',
  'zone.serial-number': 'Module %1$s',
  'zone.zone-fault': 'Wiring problem',
  'zone.potentially-over-watering': 'Watered twice',
  'smart-watering-enabled': 'Smart watering is on',

  'zone.gone': 'This zone isn’t here anymore',
  'zone.detail': 'Zone',
  'zone.change-photo': 'Change the photo',
  'zone.edit-name': 'Change the name',
  'zone.zone-fault.message':
    '%1$s has a wiring problem. Check the wires at its valve and at the timer, then test the zone.',
  'zone.scheduled-run-times': 'Run times',
  'zone.detail.runtime-format': '%1$s, %2$s times a day',
  'budget-label-format': 'at %1$s%%',
  'zone.potentially-over-watering-message':
    'Smart watering gives this zone what it needs. These programs water it, too.',
  'zone.delete-program': 'Delete %1$s?',
  'zone.delete-program.message': 'This program doesn’t water any other zone.',
  'watering-events': 'Watering',
  'zone.last-watering': 'Last',
  'zone.next-watering': 'Next',
  'zone.not-watered': 'Not yet',
  'zone.smart-next': 'When the soil needs it',
  'zone.not-scheduled': 'Not planned',
  'zone.flow-sensor-data': 'Water flow',
  'zone.flow-rate': 'Flow',
  'zone.recalibrate-flow-rate': 'Measure again',
  'zone.correct-moisture': 'Tap to correct it',
  'zone.test-time': 'Test the zone',

  'zone.flow-calibration': 'Measure the flow',
  'zone.flow-volume': 'So far',
  'zone.recalibration.start': 'Measure',
  'zone.recalibration.test-finished': 'Done. This zone uses %1$s.',
  'zone.recalibration.too-short':
    'That was too short to measure. Try again, and let the zone water until it stops.',
  'zone.recalibration.flow-too-low-message':
    'Less than %1$s came through. Check that the water is on and the zone’s valve opens, then measure again.',
  'onboarding.zone-test.help-message':
    'The zone waters for 30 seconds. Turn off all other water first, so only this zone is measured.',
  'onboarding.zone-test.help-message-pump':
    'Once its pump is running, the zone waters for 30 seconds. Turn off all other water first, so only this zone is measured.',
  'onboarding.zone-test.help-message-hose-tap':
    'The zone waters for 30 seconds. Open the faucet all the way, and let the hose run as it usually does.',

  'soil-moisture-level': 'Soil moisture',
  'zone.soil-moisture.accuracy':
    'This is how wet we think the soil is in %1$s. Push a finger into it. If it feels different, correct it.',
  'zone.soil-moisture.good-start-value':
    'After a good rain, it’s full. When plants start to wilt, it’s empty.',
  'zone.soil-moisture.drag-to-adjust': 'Drag the water up or down',

  photo: 'Photo',
  'choose-from-library': 'Choose a photo',
  'modals.image-picker.enable-permissions': 'The camera is off',
  'modals.image-picker.enable-camera-permissions':
    'Allow the camera in your phone’s settings, then take the photo.',
  'app-settings': 'Open settings',

  'add-all': 'Add all',
  'remove-all': 'Remove all',
  'zones.number-unknown': 'How many zones are there?',
  'zones.number-unknown.message': 'Your timer hasn’t told us yet. Check that it has power and is connected.',
  'zone.now-watering': '%1$s is being watered',
  'zone.add': 'Add %1$s',
  'zone.delete-zone': 'Delete %1$s?',
  'zones.delete-one-zones-warning':
    'Its name, photo and settings go, too, and no program will water it anymore. This happens when you save.',
  'zone.delete-all-zones': 'Delete all zones?',
  'zones.delete-all-zones-warning':
    'Their names, photos and settings go, too, and so do all programs. This happens when you save.',
  'zones.choose-all': 'Choose all',
  'zones.choose-none': 'Choose none',
};
