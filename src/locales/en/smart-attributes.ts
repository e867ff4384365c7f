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

  'smart-attributes.adjustment.make-adjustments':
    'This follows from what you told about the zone. If it gets too much or too little, adjust it.',
  'smart-attributes.days-between-watering': 'Days between waterings',
  'smart-attributes.schedule-adjustments.no-watering': 'No water',
  'estimated-runtime': 'Run time',
  'smart-attributes.schedule-adjustments.each-watering': 'Each watering',
  'smart-attributes.schedule-adjustments.runtime-minutes': '%1$s min',
  'estimated-cycles': 'In parts',
  'estimated-cycles.explanation': 'So that the water soaks in before more comes',
  'smart-attributes.schedule-adjustments.estimated-cycles': '%1$s',

  'adjust-run-time': 'Water longer or shorter',
  'zone.watering-duration': 'How long does it water?',
  'smart-attributes.efficiency': 'Water that arrives',
  'smart-attributes.efficiency.explanation':
    'Wind and uneven sprinklers keep some of it from the roots. The less arrives, the longer it waters.',
  'smart-attributes.all-water-arrives': 'All the water arrives already.',
  'smart-attributes.longer': 'Longer',
  'smart-attributes.shorter': 'Shorter',
  'smart-attributes.running-time-not-accurate.title': 'This run time can’t be right',
  'smart-attributes.running-time-not-accurate.content':
    'Check the zone’s soil, plants and sprinkler first. The run time follows from them.',

  'adjust-interval-days': 'Water more or less often',
  'smart-attributes.interval-adjustment': 'How dry may the soil get?',
  'smart-attributes.max-allowable-depletion': 'Plants may use up',
  'smart-attributes.max-allowable-depletion.explanation':
    'The share of their water that is gone when the next watering comes. More means longer waterings, but fewer.',
  'smart-attributes.more-often': 'More often',
  'smart-attributes.less-often': 'Less often',

  'zone.drought.select-drought-level': 'Save water in a drought?',
  'zone.drought.check-drought': 'See how dry it is near you',
  'zone.drought.area-drought-level': 'Drought near you',
  'zone.drought.drought-factor': 'The zone gets',
  'zone.drought.explanation': 'The share of its usual water that the zone gets until you change this again.',

  'smart-attributes.advanced-details.calculated-metrics':
    'These are the figures behind the watering of zone %1$s. They follow from your answers; you don’t need to touch them.',
  'smart-attributes.advanced.editable': 'What you can change',
  'smart-attributes.advanced.computed': 'What follows from it today',
  'smart-attributes.advanced.in-percent': '%1$s (%%)',
  'smart-attributes.reset-to-defaults': 'Back to the usual figures',
  'smart-attributes.advanced.reset-all-editable':
    'All figures get the values that they had at first. Those that you entered are lost.',
  'smart-attributes.advanced.application-rate': 'Water from the sprinklers',
  'smart-attributes.advanced.application-rate.explanation': 'How high it would stand after an hour',
  'smart-attributes.advanced.efficiency': 'Water that arrives',
  'smart-attributes.advanced.efficiency.explanation': 'The rest is lost to wind and uneven sprinklers',
  'smart-attributes.advanced.infiltration-rate': 'Water that soaks in',
  'smart-attributes.advanced.infiltration-rate.explanation': 'What comes down faster runs off',
  'smart-attributes.advanced.root-zone': 'Depth of the roots',
  'smart-attributes.advanced.root-zone.explanation': 'Deeper roots find more water',
  'smart-attributes.advanced.plant-factor': 'Thirst of the plants',
  'smart-attributes.advanced.plant-factor.explanation': 'Compared with a lawn that is never dry',
  'smart-attributes.advanced.microflimate-factor': 'Sun and heat',
  'smart-attributes.advanced.microflimate-factor.explanation': 'Compared with a place in full sun',
  'smart-attributes.advanced.rainfall-efficiency': 'Rain that counts',
  'smart-attributes.advanced.rainfall-efficiency.explanation':
    'The share that reaches the ground and soaks in',
  'smart-attributes.advanced.max-allowable-depletion': 'Water that plants may use up',
  'smart-attributes.advanced.max-allowable-depletion.explanation': 'After that, the next watering is due',
  'smart-attributes.advanced.field-capacity': 'Water in full soil',
  'smart-attributes.advanced.field-capacity.explanation':
    'Of its volume, a day after heavy rain (field capacity)',
  'smart-attributes.advanced.permanent-wilting-point': 'Water in dry soil',
  'smart-attributes.advanced.permanent-wilting-point.explanation':
    'Of its volume, when plants wilt for good (wilting point)',
  'smart-attributes.advanced.standard-runtime': 'Run time',
  'smart-attributes.advanced.standard-runtime.explanation': 'Until the plants have all that they can reach',
  'smart-attributes.advanced.et-o': 'Evaporation',
  'smart-attributes.advanced.et-o.explanation': 'What a lawn in the sun loses today (ETo)',
  'smart-attributes.advanced.et-c': 'Water that your plants use',
  'smart-attributes.advanced.et-c.explanation': 'What this zone loses today (ETc)',
  'smart-attributes.advanced.current-water-level': 'Water in the soil',
  'smart-attributes.advanced.current-water-level.explanation': 'As deep as the roots reach',
};
