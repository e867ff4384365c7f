/*
 * Supplies the Italian wording for the shop and advice page as one flat table of fixed strings,
 * typed against the English table so that the two stay comparable.
 */
import type * as english from '../en/for-you';
import type { TextsOf } from '../languages';

/**
 * No text here has a placeholder, so each can be shown as it stands. Keys are identifiers shared
 * with the English table; only the values are Italian.
 */
export const forYou: TextsOf<'it', typeof english.forYou> = {
  'home.for-you': 'Per te',
  shop: 'Negozio',
  'for-you.how-can-we-help': 'Come possiamo aiutarti?',
  'for-you.forum': 'Chiedi ad altri giardinieri',
  'for-you.shop-by-category': 'Acquista per categoria',
  'shopping.smart-timers': 'Programmatori smart',
  'shopping.hose-end': 'Programmatori da rubinetto',
  'shopping.sprinklers': 'Irrigatori',
  'shopping.drip': 'Irrigazione a goccia',
  'shopping.mist': 'Nebulizzazione',
  'shopping.underground-parts': 'Parti interrate',
  'shopping.plant-care': 'Cura delle piante',
  'shopping.yard-protection': 'Protezione del giardino',
  'shopping.flood-sensors': 'Sensori di allagamento',
};
