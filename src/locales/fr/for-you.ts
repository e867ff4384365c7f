/*
 * Names the shop categories and the ways to get help in French, as fixed labels without
 * placeholders.
 */
import type * as english from '../en/for-you';
import type { TextsOf } from '../languages';

/**
 * Product names are plural because they head categories; the names of single devices are worded
 * separately and don't follow changes made here.
 */
export const forYou: TextsOf<'fr', typeof english.forYou> = {
  'home.for-you': 'Pour vous',
  shop: 'Boutique',
  'for-you.how-can-we-help': 'Comment pouvons-nous vous aider\u00A0?',
  'for-you.forum': 'Demander à d’autres jardiniers',
  'for-you.shop-by-category': 'Acheter par catégorie',
  'shopping.smart-timers': 'Programmateurs connectés',
  'shopping.hose-end': 'Programmateurs de robinet',
  'shopping.sprinklers': 'Arroseurs',
  'shopping.drip': 'Goutte-à-goutte',
  'shopping.mist': 'Brumisation',
  'shopping.underground-parts': 'Pièces enterrées',
  'shopping.plant-care': 'Soin des plantes',
  'shopping.yard-protection': 'Protection du jardin',
  'shopping.flood-sensors': 'Détecteurs d’eau',
};
