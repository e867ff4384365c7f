/** The tab beside the garden: tips, help and the shop. */
export const forYou = {
  'home.for-you': 'For you',
  shop: 'Shop',
  'for-you.how-can-we-help': 'How can we help?',
  'for-you.forum': 'Ask other gardeners',
  'for-you.shop-by-category': 'Shop by category',
  'shopping.smart-timers': 'Smart timers',
  'shopping.hose-end': 'Hose timers',
  'shopping.sprinklers': 'Sprinklers',
  'shopping.drip': 'Drip watering',
  'shopping.mist': 'Mist',
  'shopping.underground-parts': 'Underground parts',
  'shopping.plant-care': 'Plant care',
  'shopping.yard-protection': 'Yard protection',
  'shopping.flood-sensors': 'Flood sensors',
};
