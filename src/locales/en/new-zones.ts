/** The zones of a new device: which there are, whether each one waters, and what it waters. */
export const newZones = {
  'onboarding.zone-connect': 'Zones',
  'zone.connect': 'Which numbers have a wire?',
  'onboarding.zone-connect.select-zones':
    'Open your timer and look. Each wire waters one part of the garden.',
  'onboarding.zone-connect.select-at-least-one': 'Choose the zones that have a wire.',
  'onboarding.zone-connect.no-zones': 'Your controller hasn’t said yet how many zones it has.',
  'onboarding.zone-connect.none': 'No zone is chosen',
  'onboarding.zone-connect.go-on-without': 'Go on without zones',
} as const;
