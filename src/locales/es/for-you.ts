/*
 * Lists the Spanish labels of the “Para ti” page: the ways to get help and the categories of the
 * shop.
 */
import type * as english from '../en/for-you';
import type { TextsOf } from '../languages';

/**
 * The values are complete labels without placeholders, so they can be shown as they are. Timer and
 * sensor names use the same words as the device names, “programador de manguera” for example, and
 * should stay in step with them.
 */
export const forYou: TextsOf<'es', typeof english.forYou> = {
  'home.for-you': 'Para ti',
  shop: 'Tienda',
  'for-you.how-can-we-help': '¿Cómo podemos ayudarte?',
  'for-you.forum': 'Pregunta a otros jardineros',
  'for-you.shop-by-category': 'Comprar por categoría',
  'shopping.smart-timers': 'Programadores inteligentes',
  'shopping.hose-end': 'Programadores de manguera',
  'shopping.sprinklers': 'Aspersores',
  'shopping.drip': 'Riego por goteo',
  'shopping.mist': 'Nebulización',
  'shopping.underground-parts': 'Piezas subterráneas',
  'shopping.plant-care': 'Cuidado de plantas',
  'shopping.yard-protection': 'Protección del jardín',
  'shopping.flood-sensors': 'Sensores de inundación',
};
