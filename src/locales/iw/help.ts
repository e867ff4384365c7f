/*
 * Hebrew texts for the help center, its loading and not-found messages, and the device models it
 * covers.
 */
import type * as english from '../en/help';
import type { TextsOf } from '../languages';

/**
 * The model names here are worded apart from the `device.name` ones used in setup: `rk42`, for
 * example, adds that it is the second generation. Changing one leaves the other as it was.
 */
export const help: TextsOf<'iw', typeof english.help> = {
  'help.core.this-is-active-device': 'זה המכשיר שבדף הבית',
  'help.core.is-this-the-device?': '\u200F%1$s: דרושה עזרה עם המכשיר הזה?',
  'help.select-device.header': 'עם איזה מכשיר דרושה עזרה?',
  'help.hi-how-can-we-help': 'איך אפשר לעזור?',
  'help.content-not-found': 'אין כאן עדיין מה לקרוא',
  'help.sorry-content-not-found': 'לא מצאנו את העמוד הזה.',
  'help.not-found-check-internet': 'כדאי לבדוק את החיבור לאינטרנט ולפתוח שוב את העזרה.',
  'help.back-to-help-center': 'חזרה לעזרה',
  'help.loading-manual': 'פותחים את המדריך…',
  'help.model.rk42': 'בקר חוץ, דור שני',
  'help.model.rk41': 'בקר Wi-Fi',
  'help.model.dp41': 'טיימר לברז עם מד זרימה',
  'help.model.dp5x': 'טיימר לברז',
  'help.model.jnv': 'יחידת בקרה',
  'help.model.tl1': 'רכזת',
  'help.model.wd1': 'חיישן הצפה',
};
