/** What smart watering asks of a zone. Terms are explained where they stand. */
export const smartAttributes = {
  'smart-attributes.choose': 'Choose the one that fits best.',
  'zone.advanced-zone-settings': 'Advanced',
  'zone.advanced-warning': 'Change this only if you measured it: smart watering relies on it.',
  'reset-to-default?': 'Back to the usual value?',
  or: 'or',

  'smart-attributes.soil-type.what-soil-type?': 'What soil is in zone %1$s?',
  'zone.basic-intake-rate': 'Takes up',
  'zone.basic-intake-rate.explanation':
    'How much water soaks in within an hour. What comes down faster runs off.',

  'smart-attributes.plant-type.what-plant-type?': 'What grows in zone %1$s?',
  'zone.plant-type.root-zone-depth': 'Roots reach',
  'zone.plant-type.root-zone-depth.explanation':
    'How deep most of the roots are. Deeper roots find more water, so that it lasts longer.',

  'smart-attributes.sprinkler-type.what-sprinkler-type?': 'What waters zone %1$s?',
  'application-rate': 'Gives',
  'application-rate.explanation':
    'How high the water would stand after an hour if nothing soaked in. A few cups on the lawn tell you.',
  'catch-cup-test': 'Measure with cups',
  'smart-attributes.sprinkler-type.change-type': 'Change the sprinkler?',
  'smart-attributes.sprinkler-shape.change-sprinkler-type?':
    'The area that you drew fits only the sprinkler that you had. You can draw a new one.',
  'smart-attributes.sprinkler-type.change-anyway': 'Change',

  'smart-attributes.sunlight.how-much-sun?': 'How sunny is zone %1$s?',
  'zone.sunlight.direct-sunlight': 'Direct sun',
  'zone.sunlight.explanation': 'On a clear day in summer. Plants in the shade need less water.',

  'smart-attributes.how-much': 'How much rain gets there?',
  'amount-of-rainfull': 'Lets through',
  'amount-of-rainfull.explanation': 'The share of the rain that reaches the ground and soaks in.',

  'smart-attributes.soil-type.what-slope-type?': 'Is zone %1$s flat?',
  'zone.slope.average-grade': 'Rises',
  'zone.slope.explanation': 'At 10% you go up one step with every ten.',

  'smart-attributes.adjust-sprinkler-head-distance': 'How far does the water reach?',
  'smart-attributes.adjust-sprinkler-head-area': 'Which area does one sprinkler water?',
  'smart-attributes.adjust-spray-head-angle': 'How far and how wide does it turn?',
  'smart-attributes.sprinkler-shape.how-to':
    'The dot is one of your sprinklers. Slide until the yellow area is as large as what it waters.',
  'smart-attributes.sprinkler-shape.not-drip':
    'Drip lines water right where they lie. There is nothing to draw.',
  'smart-attributes.sprinkler-shape.arc': '%1$s, %2$s°',
  'smart-attributes.sprinkler-shape.circle': '%1$s all around',
  'smart-attributes.sprinkler-shape.rectangle': '%1$s × %2$s',
  'width-abbrv': 'Width',
  'height-abbrv': 'Length',
  'radius-abbrv': 'Reach',
  'angle-abbrv': 'Turns by',

  'smart-attributes.head-count.what-head-count?': 'How many sprinklers are in zone %1$s?',
  'smart-attributes.head-count.how-to-test': 'Not sure? Turn the water on for 2 minutes and count them.',
  'smart-attributes.head-count.typed-head-count': '%2$s %1$s',

  'smart-attributes': 'Soil, plants, sun',
  'smart-attributes.smart-description':
    'Waters when the soil needs it. The more you tell about this zone, the better it fits.',
  'smart-attributes.not-told': 'Not told yet',
  'soil-type': 'Soil',
  'plant-type': 'Plants',
  'sprinkler-type': 'Sprinkler',
  'smart-attributes.sprinkler-shape': 'Area that it waters',
  'smart-attributes.sprinkler-shape.none': 'Not drawn yet',
  sunlight: 'Sunlight',
  rainfall: 'Rainfall',
  slope: 'Slope',
  'head-count': 'Number of sprinklers',
  'head-count.none': 'Not counted yet',
  'catch-cups': 'Cup test',
  'catch-cups.none': 'No cups measured yet',
  'zone.cups.one-cup': '1 cup measured',
  'zone.cups.configured-cup': '%1$s cups measured',
  'schedule-adjustments': 'Adjustments',
  'schedule-adjustments.detail': 'How long and how often it waters',
  'zone.advanced-details': 'All figures',
  'zone.advanced-details.detail': 'What smart watering reckons with',
  'drought-settings': 'Drought',
};
