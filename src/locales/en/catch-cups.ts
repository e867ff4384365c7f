/** Measuring with cups. */
export const catchCups = {
  'smart-attributes.catch-cup.savings': 'Does every spot get its share?',
  'smart-attributes.catch-cup.explanation':
    'A few cups show how much water your sprinklers give, and how evenly. Smart watering then fits this zone better.',
  'smart-attributes.catch-cup.step-1': 'Put some cups in the zone, all over it.',
  'smart-attributes.catch-cup.step-2': 'Let the zone water for a few minutes.',
  'smart-attributes.catch-cup.step-3': 'Enter how much each cup caught.',
  'smart-attributes.catch-cup.need-walkthrough': 'Watch how it goes',
  'smart-attributes.catch-cup.read-more': 'Where do I put the cups?',
  'smart-attributes.catch-cup.dont-have-cups': 'You have no cups?',
  'catch-cup-help': 'Measuring with cups',
  'catch-cups.buy': 'Cups',

  'catch-cup.test': 'Water the cups',
  'smart-attributes.catch-cup.test': 'Are the cups in place? Five minutes are usually enough.',
  'catch-cup.cups-are-full': 'Already watered',
  'catch-cup.test-finished': 'The cups got water for %1$s. Now see how much is in each.',
  retest: 'Test again',

  'catch-cup-volumes': 'Cups',
  'catch-cup-volume-selection': 'How much did each cup catch?',
  'catch-cup.add': 'Add a cup',
  'catch-cup.remove': 'Tap the cups that you want to remove.',
  'catch-cup.numbered': 'Cup %1$s, %2$s',
  'catch-cup.one': 'Cup',
  'catch-cup.how-much': 'Fill the cup as high as yours',

  'catch-cup-results': 'Result',
  'smart-attributes.catch-cup.results': 'This is how your sprinklers water this zone.',
  'catch-cup.application-rate': 'Water in an hour',
  'catch-cup.application-rate.meaning': 'So high it would stand if none drained away.',
  'zone.cups.distribution-uniformrity': 'Evenness',
  'zone.cups.distribution-uniformrity.meaning':
    'At 100% every spot gets the same. If it is low, look for heads that are tilted or clogged.',
  'smart-attributes.catch-cup.full-results': 'All figures',
  'catch-cup-full-results': 'All figures',
  'zone.cups.change-run-time': 'How long did it water?',
  'zone.cups.number-of-cups': 'Cups',
  'zone.cups.average-volume': 'In a cup on average',
  'zone.cups.average-low-quarter': 'In the emptiest quarter',
};
