/*
 * Holds the Polish labels for the "Dla ciebie" section and its shop categories, as plain strings
 * without placeholders.
 */
import type * as english from '../en/for-you';
import type { TextsOf } from '../languages';

/**
 * "Sterownik" is the word for a watering timer here and in the other Polish tables, so renaming it
 * in one category would split the vocabulary.
 */
export const forYou: TextsOf<'pl', typeof english.forYou> = {
  'home.for-you': 'Dla ciebie',
  shop: 'Sklep',
  'for-you.how-can-we-help': 'Jak możemy pomóc?',
  'for-you.forum': 'Zapytaj innych ogrodników',
  'for-you.shop-by-category': 'Kategorie w sklepie',
  'shopping.smart-timers': 'Inteligentne sterowniki',
  'shopping.hose-end': 'Sterowniki kranowe',
  'shopping.sprinklers': 'Zraszacze',
  'shopping.drip': 'Podlewanie kropelkowe',
  'shopping.mist': 'Mgiełka wodna',
  'shopping.underground-parts': 'Części podziemne',
  'shopping.plant-care': 'Pielęgnacja roślin',
  'shopping.yard-protection': 'Ochrona ogrodu',
  'shopping.flood-sensors': 'Czujniki zalania',
};
