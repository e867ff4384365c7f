/** Smart watering for a new device: what its zones are like, one by one or all at once. */
export const newSmartWatering = {
  'onboarding.smart-setup.how-would-you-like-to-water?': 'How do you want to water?',
  'onboarding.smart-setup.about-smart':
    'Waters when the soil needs it. Tell it about your garden, and it does the rest.',
  'onboarding.smart-setup.traditional': 'Your own programs',
  'onboarding.smart-setup.about-traditional': 'Waters on the days and at the times you choose.',

  'onboarding.smart-setup.smart-selection': 'Which zones should it take care of?',
  'onboarding.smart-setup.smart-description': 'You plan the others yourself.',
  'onboarding.smart-setup.choose-zones': 'Choose at least one zone',
  'onboarding.smart-setup.zone-count': 'Zone %1$s of %2$s',
  'onboarding.smart-setup.question-count': 'Question %1$s of %2$s',

  'zone-summary': 'Zone',
  'onboarding.smart-setup.review-changes-for-zone': 'Is this right for %1$s?',
  'onboarding.smart-setup.press-to-change': 'Tap what you want to change.',
  'onboarding.smart-setup.smart-watering-enabled': 'Waters when the soil needs it',
  'onboarding.smart-setup.others-alike': 'Use this for the other zones',

  'onboarding.smart-setup.when-not': 'Are there times you can’t water?',

  'onboarding.smart-setup.jnv.select-all':
    'Choose everything that applies. Next, you’ll say which zone has what.',
  'onboarding.smart-setup.jnv.soil-type.instruct-select-all-soil-types': 'Which soils do you have?',
  'onboarding.smart-setup.jnv.plant-type.instruct-select-all-plant-types': 'What grows in your garden?',
  'onboarding.smart-setup.jnv.sprinkler-type.instruct-select-all-sprinkler-types':
    'Which sprinklers do you have?',
  'onboarding.smart-setup.jnv.sunlight-type.instruct-select-all-sunlight-types': 'How sunny is your garden?',
  'onboarding.smart-setup.jnv.rainfall-type.instruct-select-all-rainfall-types': 'How much rain does it get?',
  'onboarding.smart-setup.jnv.slope-type.instruct-select-all-slope-types': 'Is your garden flat?',

  'onboarding.smart-setup.jnv.soil-type.sandy': 'Which zones have sand?',
  'onboarding.smart-setup.jnv.soil-type.sandy_loam': 'Which zones have sandy loam?',
  'onboarding.smart-setup.jnv.soil-type.loam': 'Which zones have loam?',
  'onboarding.smart-setup.jnv.soil-type.clay_loam': 'Which zones have clay loam?',
  'onboarding.smart-setup.jnv.soil-type.clay': 'Which zones have clay?',
  'onboarding.smart-setup.jnv.soil-type.other': 'Which zones have other soil?',
  'onboarding.smart-setup.jnv.plant-type.cool_season_turf': 'Where does cool-season grass grow?',
  'onboarding.smart-setup.jnv.plant-type.warm_season_turf': 'Where does warm-season grass grow?',
  'onboarding.smart-setup.jnv.plant-type.annual_flowers': 'Where do annual flowers grow?',
  'onboarding.smart-setup.jnv.plant-type.trees': 'Where do trees grow?',
  'onboarding.smart-setup.jnv.plant-type.shrubs_perennials': 'Where do shrubs and perennials grow?',
  'onboarding.smart-setup.jnv.plant-type.desert_plants': 'Where do desert plants grow?',
  'onboarding.smart-setup.jnv.sprinkler-type.spray': 'Which zones have spray heads?',
  'onboarding.smart-setup.jnv.sprinkler-type.rotor': 'Which zones have rotors?',
  'onboarding.smart-setup.jnv.sprinkler-type.drip': 'Which zones have drip lines?',
  'onboarding.smart-setup.jnv.sunlight-type.mostly_shady': 'Which zones are mostly shady?',
  'onboarding.smart-setup.jnv.sunlight-type.mostly_sunny': 'Which zones are mostly sunny?',
  'onboarding.smart-setup.jnv.rainfall-type.none-rain': 'Which zones get no rain?',
  'onboarding.smart-setup.jnv.rainfall-type.some-rain': 'Which zones get some of the rain?',
  'onboarding.smart-setup.jnv.rainfall-type.most-rain': 'Which zones get most of the rain?',
  'onboarding.smart-setup.jnv.slope-type.flat': 'Which zones are mostly flat?',
  'onboarding.smart-setup.jnv.slope-type.sloped': 'Which zones are sloped?',

  'onboarding.smart-setup.jnv.missing-soil-type-description': 'What soil is in these zones?',
  'onboarding.smart-setup.jnv.missing-plant-type-description': 'What grows in these zones?',
  'onboarding.smart-setup.jnv.missing-sprinkler-type-description': 'What waters these zones?',
  'onboarding.smart-setup.jnv.missing-sunlight-type-description': 'How sunny are these zones?',
  'onboarding.smart-setup.jnv.missing-rainfall-type-description': 'How much rain do these zones get?',
  'onboarding.smart-setup.jnv.missing-slope-type-description': 'Are these zones flat?',
  'onboarding.smart-setup.jnv.some-zones-are-missing-info':
    'You can skip this, but smart watering works better if it knows.',
  'onboarding.smart-setup.jnv.choose-again': 'Choose now',
  'onboarding.smart-setup.jnv.go-on-without': 'Skip this',
} as const;
