/** What smart watering asks of a zone. Terms are explained where they stand. */
export const smartAttributes = {
  'smart-attributes.choose': 'Choose the one that fits best.',
  'zone.advanced-zone-settings': 'Advanced',
  'zone.advanced-warning': 'Only change this if you’ve measured it. Smart watering relies on it.',
  'reset-to-default?': 'Back to the usual value?',
  or: 'or',

  'smart-attributes.soil-type.what-soil-type?': 'What soil is in %1$s?',
  'zone.basic-intake-rate': 'Soaks up',
  'zone.basic-intake-rate.explanation': 'How much water soaks in per hour. Any faster, and it runs off.',

  'smart-attributes.plant-type.what-plant-type?': 'What grows in %1$s?',
  'zone.plant-type.root-zone-depth': 'Roots reach',
  'zone.plant-type.root-zone-depth.explanation':
    'How deep most of the roots go. Deeper roots find more water, so it lasts longer.',

  'smart-attributes.sprinkler-type.what-sprinkler-type?': 'What waters %1$s?',
  'application-rate': 'Puts out',
  'application-rate.explanation':
    'How deep the water would get in an hour if none soaked in. You can measure it with a few cups.',
  'catch-cup-test': 'Measure with cups',
  'smart-attributes.sprinkler-type.change-type': 'Change the sprinkler?',
  'smart-attributes.sprinkler-shape.change-sprinkler-type?':
    'The area you drew only fits the old sprinkler. You can draw a new one.',
  'smart-attributes.sprinkler-type.change-anyway': 'Change',

  'smart-attributes.sunlight.how-much-sun?': 'How sunny is %1$s?',
  'zone.sunlight.direct-sunlight': 'Direct sun',
  'zone.sunlight.explanation': 'On a clear day in summer. Plants in the shade need less water.',

  'smart-attributes.how-much': 'How much rain does it get?',
  'amount-of-rainfull': 'Rain that counts',
  'amount-of-rainfull.explanation': 'The share of the rain that reaches the ground and soaks in.',

  'smart-attributes.soil-type.what-slope-type?': 'Is %1$s flat?',
  'zone.slope.average-grade': 'Slope',
  'zone.slope.explanation': 'At 10%, you climb one step for every ten you take.',

  'smart-attributes.adjust-sprinkler-head-distance': 'How far does the water reach?',
  'smart-attributes.adjust-sprinkler-head-area': 'Which area does one sprinkler water?',
  'smart-attributes.adjust-spray-head-angle': 'How far and how wide does it spray?',
  'smart-attributes.sprinkler-shape.how-to':
    'The dot is one of your sprinklers. Slide until the yellow area matches what it waters.',
  'smart-attributes.sprinkler-shape.not-drip':
    'Drip lines water right where they are, so there’s nothing to draw.',
  'smart-attributes.sprinkler-shape.arc': '%1$s, %2$s°',
  'smart-attributes.sprinkler-shape.circle': '%1$s all around',
  'smart-attributes.sprinkler-shape.rectangle': '%1$s × %2$s',
  'width-abbrv': 'Width',
  'height-abbrv': 'Length',
  'radius-abbrv': 'Reach',
  'angle-abbrv': 'Angle',

  'smart-attributes.head-count.what-head-count?': 'How many sprinklers are in %1$s?',
  'smart-attributes.head-count.how-to-test': 'Not sure? Turn the water on for 2 minutes and count them.',
  'smart-attributes.head-count.typed-head-count': '%2$s %1$s',

  'smart-attributes': 'Soil, plants, sun',
  'smart-attributes.smart-description':
    'Waters when the soil needs it. The more you tell it about this zone, the better it works.',
  'smart-attributes.not-told': 'Not answered yet',
  'soil-type': 'Soil',
  'plant-type': 'Plants',
  'sprinkler-type': 'Sprinkler',
  'smart-attributes.sprinkler-shape': 'Area it waters',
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
  'zone.advanced-details': 'All the numbers',
  'zone.advanced-details.detail': 'What smart watering goes by',
  'drought-settings': 'Drought',

  'smart-attributes.adjustment.make-adjustments':
    'This is based on what you told us about the zone. If it gets too much or too little water, adjust it.',
  'smart-attributes.days-between-watering': 'Days between waterings',
  'smart-attributes.schedule-adjustments.no-watering': 'No water',
  'estimated-runtime': 'Run time',
  'smart-attributes.schedule-adjustments.each-watering': 'Each watering',
  'smart-attributes.schedule-adjustments.runtime-minutes': '%1$s min',
  'estimated-cycles': 'Rounds',
  'estimated-cycles.explanation': 'So the water can soak in before more comes',
  'smart-attributes.schedule-adjustments.estimated-cycles': '%1$s',

  'adjust-run-time': 'Water longer or shorter',
  'zone.watering-duration': 'How long should it water?',
  'smart-attributes.efficiency': 'Reaches the roots',
  'smart-attributes.efficiency.explanation':
    'Wind and uneven sprinklers keep some water from the roots. The less gets there, the longer it waters.',
  'smart-attributes.all-water-arrives': 'All the water already gets there.',
  'smart-attributes.longer': 'Longer',
  'smart-attributes.shorter': 'Shorter',
  'smart-attributes.running-time-not-accurate.title': 'This run time can’t be right',
  'smart-attributes.running-time-not-accurate.content':
    'Check the zone’s soil, plants and sprinkler first. The run time is based on them.',

  'adjust-interval-days': 'Water more or less often',
  'smart-attributes.interval-adjustment': 'How dry can the soil get?',
  'smart-attributes.max-allowable-depletion': 'Plants can use up',
  'smart-attributes.max-allowable-depletion.explanation':
    'How much of their water is gone when the next watering starts. More means longer waterings, but fewer.',
  'smart-attributes.more-often': 'More often',
  'smart-attributes.less-often': 'Less often',

  'zone.drought.select-drought-level': 'Save water in a drought?',
  'zone.drought.check-drought': 'See how dry it is near you',
  'zone.drought.area-drought-level': 'Drought near you',
  'zone.drought.drought-factor': 'The zone gets',
  'zone.drought.explanation': 'The share of its usual water that the zone gets until you change this again.',

  'smart-attributes.advanced-details.calculated-metrics':
    'These are the numbers behind the watering of %1$s. They come from your answers, so you don’t need to touch them.',
  'smart-attributes.advanced.editable': 'What you can change',
  'smart-attributes.advanced.computed': 'What that means today',
  'smart-attributes.advanced.in-percent': '%1$s (%%)',
  'smart-attributes.reset-to-defaults': 'Reset all numbers',
  'smart-attributes.advanced.reset-all-editable':
    'All numbers go back to what they were at first. Any you entered will be lost.',
  'smart-attributes.advanced.application-rate': 'Water from the sprinklers',
  'smart-attributes.advanced.application-rate.explanation': 'How deep it would get in an hour',
  'smart-attributes.advanced.efficiency': 'Reaches the roots',
  'smart-attributes.advanced.efficiency.explanation': 'The rest is lost to wind and uneven sprinklers',
  'smart-attributes.advanced.infiltration-rate': 'Water that soaks in',
  'smart-attributes.advanced.infiltration-rate.explanation': 'Any faster, and it runs off',
  'smart-attributes.advanced.root-zone': 'Root depth',
  'smart-attributes.advanced.root-zone.explanation': 'Deeper roots find more water',
  'smart-attributes.advanced.plant-factor': 'How thirsty plants are',
  'smart-attributes.advanced.plant-factor.explanation': 'Compared with a lawn that never dries out',
  'smart-attributes.advanced.microflimate-factor': 'Sun and heat',
  'smart-attributes.advanced.microflimate-factor.explanation': 'Compared with a place in full sun',
  'smart-attributes.advanced.rainfall-efficiency': 'Rain that counts',
  'smart-attributes.advanced.rainfall-efficiency.explanation':
    'The share that reaches the ground and soaks in',
  'smart-attributes.advanced.max-allowable-depletion': 'Water plants can use up',
  'smart-attributes.advanced.max-allowable-depletion.explanation': 'After that, it’s time to water again',
  'smart-attributes.advanced.field-capacity': 'Water in wet soil',
  'smart-attributes.advanced.field-capacity.explanation':
    'Share of its volume a day after heavy rain (field capacity)',
  'smart-attributes.advanced.permanent-wilting-point': 'Water in dry soil',
  'smart-attributes.advanced.permanent-wilting-point.explanation':
    'Share of its volume when plants wilt for good (wilting point)',
  'smart-attributes.advanced.standard-runtime': 'Run time',
  'smart-attributes.advanced.standard-runtime.explanation':
    'Until the plants have all the water they can reach',
  'smart-attributes.advanced.et-o': 'Evaporation',
  'smart-attributes.advanced.et-o.explanation': 'What a lawn in the sun loses today (ETo)',
  'smart-attributes.advanced.et-c': 'Water your plants use',
  'smart-attributes.advanced.et-c.explanation': 'What this zone loses today (ETc)',
  'smart-attributes.advanced.current-water-level': 'Water in the soil',
  'smart-attributes.advanced.current-water-level.explanation': 'As deep as the roots reach',
};
