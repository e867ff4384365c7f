/*
 * Hebrew texts for a page that offers help, a gardeners' forum and shopping by category.
 */
import type * as english from '../en/for-you';
import type { TextsOf } from '../languages';

/**
 * The underground parts label joins its two Hebrew words with a maqaf, the Hebrew hyphen, which
 * keeps right-to-left order.
 */
export const forYou: TextsOf<'iw', typeof english.forYou> = {
  'home.for-you': 'בשבילך',
  shop: 'חנות',
  'for-you.how-can-we-help': 'איך אפשר לעזור?',
  'for-you.forum': 'להתייעץ עם גננים אחרים',
  'for-you.shop-by-category': 'קנייה לפי קטגוריה',
  'shopping.smart-timers': 'בקרים חכמים',
  'shopping.hose-end': 'טיימרים לברז',
  'shopping.sprinklers': 'ממטרות',
  'shopping.drip': 'טפטוף',
  'shopping.mist': 'ערפול',
  'shopping.underground-parts': 'צנרת תת־קרקעית',
  'shopping.plant-care': 'טיפוח צמחים',
  'shopping.yard-protection': 'הגנה על החצר',
  'shopping.flood-sensors': 'חיישני הצפה',
};
