/** Measuring with cups. */
export const catchCups = {
  'smart-attributes.catch-cup.savings': 'Does every spot get its share?',
  'smart-attributes.catch-cup.explanation':
    'A few cups show how much water your sprinklers put out, and how evenly. That helps smart watering get this zone right.',
  'smart-attributes.catch-cup.step-1': 'Spread some cups around the zone.',
  'smart-attributes.catch-cup.step-2': 'Let the zone water for a few minutes.',
  'smart-attributes.catch-cup.step-3': 'Enter how much each cup caught.',
  'smart-attributes.catch-cup.need-walkthrough': 'Watch how it’s done',
  'smart-attributes.catch-cup.read-more': 'Where do I put the cups?',
  'smart-attributes.catch-cup.dont-have-cups': 'Don’t have cups?',
  'catch-cup-help': 'Measuring with cups',
  'catch-cups.buy': 'Cups',

  'catch-cup.test': 'Water the cups',
  'smart-attributes.catch-cup.test': 'Are the cups in place? Five minutes is usually enough.',
  'catch-cup.cups-are-full': 'Already watered',
  'catch-cup.test-finished': 'The water ran for %1$s. Now check how much is in each cup.',
  retest: 'Test again',

  'catch-cup-volumes': 'Cups',
  'catch-cup-volume-selection': 'How much did each cup catch?',
  'catch-cup.add': 'Add a cup',
  'catch-cup.remove': 'Tap the cups you want to remove.',
  'catch-cup.numbered': 'Cup %1$s, %2$s',
  'catch-cup.one': 'Cup',
  'catch-cup.how-much': 'Fill it to match your cup',

  'catch-cup-results': 'Result',
  'smart-attributes.catch-cup.results': 'This is how your sprinklers water this zone.',
  'catch-cup.application-rate': 'Water per hour',
  'catch-cup.application-rate.meaning': 'How deep it would get if none of it drained away.',
  'zone.cups.distribution-uniformrity': 'Evenness',
  'zone.cups.distribution-uniformrity.meaning':
    'At 100%, every spot gets the same amount. If it’s low, look for tilted or clogged sprinklers.',
  'smart-attributes.catch-cup.full-results': 'All the numbers',
  'catch-cup-full-results': 'All the numbers',
  'zone.cups.change-run-time': 'How long did it water?',
  'zone.cups.number-of-cups': 'Cups',
  'zone.cups.average-volume': 'Average per cup',
  'zone.cups.average-low-quarter': 'Emptiest quarter',
};
