/** The zones of a new device: which there are, whether each one waters, and what it waters. */
export const newZones = {
  'onboarding.zone-connect': 'Zones',
  'zone.connect': 'Which numbers have a wire?',
  'onboarding.zone-connect.select-zones':
    'Open the cover and take a look. Each wire waters one part of the garden.',
  'onboarding.zone-connect.select-at-least-one': 'Choose the zones that have a wire.',
  'onboarding.zone-connect.no-zones': 'We don’t know yet how many zones your controller has.',
  'onboarding.zone-connect.none': 'No zones chosen',
  'onboarding.zone-connect.go-on-without': 'Continue without zones',

  'zone-test': 'Zone test',
  'zone-test-one-station': 'Test',
  'zone-test.count': '%1$s of %2$s zones',
  'onboarding.zone-test.question': 'Does zone %1$s work?',
  'onboarding.zone-test.press-test': 'Tap Test, then go see which sprinklers come on.',
  'onboarding.zone-test.calibrate-flow-sensor':
    'The test also measures how much water flows, so let it run to the end.',
  'onboarding.zone-test.does-it-water': 'Is zone %1$s watering?',
  'onboarding.zone-test.go-and-look': 'Go take a look. Only its sprinklers should be on.',
  'onboarding.zone-test.did-it-water': 'Did zone %1$s water?',
  'onboarding.zone-test.if-not': 'If not, tap “Not right?”.',
  'onboarding.zone-test.only-question': 'Does it work?',
  'onboarding.zone-test.does-only-water': 'Is it watering?',
  'onboarding.zone-test.go-and-look-only': 'Go take a look.',
  'onboarding.zone-test.did-only-water': 'Did it water?',
  'onboarding.zone-test.stops-by-itself': 'Then it stops on its own',
  'onboarding.zone-test.photo': 'Photo of the zone',
  'onboarding.zone-test.photo-of': 'Photo of %1$s',
  'onboarding.zone-test.not-right': 'Not right?',
  'onboarding.zone-test.help':
    'If no water comes out, check that the main water is on and that both of the zone’s wires are tight at the timer and at the valve. If other sprinklers come on, two wires are swapped.',
  'onboarding.zone-test.help-hose-tap':
    'If no water comes out, open the faucet all the way, and check that the hose isn’t kinked or closed at the end.',
  'onboarding.zone-test.fault': 'Zone %1$s has a wiring problem. Check its wires, then test it again.',
  'onboarding.zone-test.not-measured': 'The flow isn’t measured yet',
  'onboarding.zone-test.measure-later': 'Measure later',
  'zone-test.still-measuring': 'It’s still measuring. %1$s to go.',
  'onboarding.zone-test.let-it-run': 'Let it run',
  'onboarding.zone-test.skip-calibration-warning':
    'Test the zone, and let it water until it stops on its own. Or measure its flow later, on the zone’s page.',
  'onboarding.zone-test.flow-too-low-title': 'Too little water',
  'onboarding.zone-test.flow-too-low-message':
    'Less than %1$s came through. Check that the water is on and the zone’s valve opens, then test it again.',
  'zone-test.test-again': 'Test again',

  'onboarding.zone-name.question': 'What does zone %1$s water?',
  'onboarding.zone-test.name-photo-zone': 'A name says more than a number.',
  'onboarding.zone-name.name': 'Name',

  'zone-test.jnv.question': 'Does each zone work?',
  'zone-test.jnv.instruct-test-zones': 'Tap Test, then go take a look.',
  'zone-test.jnv.edit-name': 'Rename %1$s',
  'zone-test.jnv.what-is-it-called': 'What is %1$s called?',
  'zone-test.test': 'Test',
  'zone-test.test-all': 'Test all',
  'zone-test.stop-all': 'Stop all',
  'clear-all': 'Clear all',
  'zone-test.waiting': 'Waiting',
  'zone-test.works': 'Works',
  'zone-test.fault': 'Problem',
  'zone-test.check-wire': 'Check its wire',
} as const;
