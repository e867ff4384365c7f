/*
 * Guides the user in Hebrew through measuring sprinkler output with cups: placing them, watering,
 * entering the amount in each, and reading the rate and evenness. Someone who has already watered
 * can skip the run, and a separate question asks how long that watering lasted.
 */
import type * as english from '../en/catch-cups';
import type { TextsOf } from '../languages';

/**
 * The rate is explained as the height the water would reach in an hour if none soaked in. Evenness
 * is explained against 100%, where every spot gets the same amount. That text has a bare percent
 * sign and no placeholder, so it is written for direct display, not for printf-style formatting.
 * 'catch-cup.numbered' takes the cup number before its amount.
 */
export const catchCups: TextsOf<'iw', typeof english.catchCups> = {
  'smart-attributes.catch-cup.savings': 'כל פינה מקבלת את חלקה?',
  'smart-attributes.catch-cup.explanation':
    'כמה כוסות מראות כמה מים הממטרות נותנות, ועד כמה הפיזור אחיד. כך ההשקיה החכמה מתאימה יותר לאזור הזה.',
  'smart-attributes.catch-cup.step-1': 'מניחים כמה כוסות באזור, בכל חלקיו.',
  'smart-attributes.catch-cup.step-2': 'נותנים לאזור להשקות כמה דקות.',
  'smart-attributes.catch-cup.step-3': 'מזינים כמה מים נאספו בכל כוס.',
  'smart-attributes.catch-cup.need-walkthrough': 'לראות איך זה נעשה',
  'smart-attributes.catch-cup.read-more': 'איפה מניחים את הכוסות?',
  'smart-attributes.catch-cup.dont-have-cups': 'אין לך כוסות?',
  'catch-cup-help': 'מדידה בכוסות',
  'catch-cups.buy': 'כוסות מדידה',

  'catch-cup.test': 'השקיה לתוך הכוסות',
  'smart-attributes.catch-cup.test': 'הכוסות במקומן? בדרך כלל חמש דקות מספיקות.',
  'catch-cup.cups-are-full': 'כבר השקיתי',
  'catch-cup.test-finished': 'הכוסות קיבלו מים במשך %1$s. עכשיו בודקים כמה יש בכל אחת.',
  retest: 'בדיקה חוזרת',

  'catch-cup-volumes': 'כוסות',
  'catch-cup-volume-selection': 'כמה נאסף בכל כוס?',
  'catch-cup.add': 'הוספת כוס',
  'catch-cup.remove': 'להקיש על הכוסות שרוצים להסיר.',
  'catch-cup.numbered': 'כוס %1$s, %2$s',
  'catch-cup.one': 'כוס',
  'catch-cup.how-much': 'ממלאים את הכוס לגובה של הכוס בגינה',

  'catch-cup-results': 'תוצאה',
  'smart-attributes.catch-cup.results': 'כך הממטרות משקות את האזור הזה.',
  'catch-cup.application-rate': 'מים בשעה',
  'catch-cup.application-rate.meaning': 'לגובה הזה היו המים עומדים אילו לא חלחלו.',
  'zone.cups.distribution-uniformrity': 'אחידות',
  'zone.cups.distribution-uniformrity.meaning':
    'ב-100% כל נקודה מקבלת אותו דבר. אם האחידות נמוכה, כדאי לחפש ממטרות נטויות או סתומות.',
  'smart-attributes.catch-cup.full-results': 'כל הנתונים',
  'catch-cup-full-results': 'כל הנתונים',
  'zone.cups.change-run-time': 'כמה זמן נמשכה ההשקיה?',
  'zone.cups.number-of-cups': 'כוסות',
  'zone.cups.average-volume': 'ממוצע בכוס',
  'zone.cups.average-low-quarter': 'ברבע הריק ביותר',
};
