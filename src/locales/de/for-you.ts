/*
 * German wording for the page with help, the gardeners' forum and the shop categories.
 */
import type * as english from '../en/for-you';
import type { TextsOf } from '../languages';

/**
 * Category names are kept short and without articles, so they work as labels. Keys with dots or
 * hyphens need quotes, while a plain word such as shop does not.
 */
export const forYou: TextsOf<'de', typeof english.forYou> = {
  'home.for-you': 'Für dich',
  shop: 'Shop',
  'for-you.how-can-we-help': 'Wie können wir helfen?',
  'for-you.forum': 'Frag andere Gärtner',
  'for-you.shop-by-category': 'Im Shop stöbern',
  'shopping.smart-timers': 'Smarte Timer',
  'shopping.hose-end': 'Schlauch-Timer',
  'shopping.sprinklers': 'Regner',
  'shopping.drip': 'Tropfbewässerung',
  'shopping.mist': 'Sprühnebel',
  'shopping.underground-parts': 'Für unter die Erde',
  'shopping.plant-care': 'Pflanzenpflege',
  'shopping.yard-protection': 'Schutz für den Garten',
  'shopping.flood-sensors': 'Wassermelder',
};
