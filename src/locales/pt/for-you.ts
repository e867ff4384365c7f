/*
 * Lists the Portuguese titles for the help and shop page, including its product categories, in a
 * constant table typed from the English one.
 */
import type * as english from '../en/for-you';
import type { TextsOf } from '../languages';

/**
 * 'shopping.hose-end' and 'shopping.flood-sensors' are plurals of the names used for single
 * devices, so renaming a product kind in the device names means changing it here as well.
 */
export const forYou: TextsOf<'pt', typeof english.forYou> = {
  'home.for-you': 'Para você',
  shop: 'Loja',
  'for-you.how-can-we-help': 'Como podemos ajudar?',
  'for-you.forum': 'Pergunte a outros jardineiros',
  'for-you.shop-by-category': 'Compre por categoria',
  'shopping.smart-timers': 'Programadores inteligentes',
  'shopping.hose-end': 'Temporizadores de torneira',
  'shopping.sprinklers': 'Aspersores',
  'shopping.drip': 'Gotejamento',
  'shopping.mist': 'Névoa',
  'shopping.underground-parts': 'Peças subterrâneas',
  'shopping.plant-care': 'Cuidado com as plantas',
  'shopping.yard-protection': 'Proteção do jardim',
  'shopping.flood-sensors': 'Sensores de vazamento',
};
