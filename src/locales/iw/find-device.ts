/*
 * Carries the user in Hebrew from a device that is switched on to one that is found and confirmed
 * as theirs. The texts follow a Bluetooth search: checking the light, searching, comparing the MAC
 * address with the label, or picking from several devices nearby. A device that was used before
 * branches off to the reset texts, and a controller without Bluetooth to the texts about joining
 * its own Wi-Fi. The `jnv` questions about the internet connection speak of a feminine noun, the
 * control unit, while the other texts use the masculine for the device, so wording can't be moved
 * between them unchanged.
 */
import type * as english from '../en/find-device';
import type { TextsOf } from '../languages';

export const findDevice: TextsOf<'iw', typeof english.findDevice> = {
  'onboarding.find-device.title': 'חיפוש המכשיר',
  'onboarding.device.before-setup-is-device-on': 'המכשיר דולק?',
  'onboarding.device.is-hose-timer-on': 'גם הטיימר לברז דולק?',
  'onboarding.device.is-device-on-and-ready?': 'אם כן, כדאי לעמוד לידו.',
  'onboarding.device.my-device-is-on': 'כן, הוא דולק',
  'onboarding.device.searching-for-tavlo-device': 'מחפשים את המכשיר.\nכדאי להישאר קרוב.',
  'onboarding.device.could-not-find': 'לא נמצא',
  'onboarding.device.device-is-powered-on':
    'כדאי לעמוד במרחק של עד שלושה צעדים, לוודא שהנורית דולקת ולנסות שוב. ייתכן שטלפון אחר מחובר אליו.',

  'onboarding.device.taken-meanwhile': 'מישהו אחר הגדיר אותו זה עתה. כדי להשתמש בו גם, כדאי לבקש קוד.',
  'onboarding.device.only-yours-near':
    'אנחנו קולטים רק את ״%1$s״, שכבר מוגדר אצלך. כדאי לוודא שהנורית של החדש דולקת ולנסות שוב.',
  'onboarding.device.set-up-anew': 'הגדרה מחדש של המכשיר הזה',

  'onboarding.device-found.title': 'נמצא',
  'onboarding.device.we-found-device': 'מצאנו אותו',
  'onboarding.device.now-hose-timer': 'עכשיו תור הטיימר לברז',
  'onboarding.device.confirm-mac-address-matches': 'זה מה שכתוב על התווית שלו?',
  'onboarding.device.mac-address': 'MAC',
  'onboarding.device.matches-my-device': 'כן, זה שלי',
  'onboarding.device.not-my-device': 'לא, להציג אחרים',

  'onboarding.device-id.jnv.connection-types.description': 'איך היא תתחבר לאינטרנט?',
  'onboarding.device-id.jnv.connection-types.wifi': 'ב-Wi-Fi',
  'onboarding.device-id.jnv.connection-types.cellular': 'בכרטיס ה-SIM',
  'onboarding.device-id.jnv.connection-types.ethernet': 'בכבל',
  'onboarding.device-id.jnv.connection-types.bluetooth-only': 'בלי אינטרנט',
  'onboarding.device-id.jnv.bluetooth-only-hint': 'אפשר להשתמש בה מקרוב, ב-Bluetooth',

  'onboarding.device.select-device-wish-to-pair': 'איזה מהם שלך?',
  'onboarding.device.see-label': 'אפשר להשוות עם התווית שעליו.',
  'onboarding.device.near-you': 'בקרבת מקום',
  'onboarding.device.none-near': 'עדיין כלום',
  'onboarding.flood-sensors.rescan-for-devices': 'חיפוש חוזר',
  'onboarding.device.searching': 'מחפשים…',

  'device-reset': 'איפוס',
  'onboarding.device-id.reset.title': 'הוא כבר היה בשימוש?',
  'onboarding.device-id.reset.instruction':
    'אם כן, מאפסים אותו והוא פנוי לגינה שלך. אם עוד משתמשים בו, כדאי לבקש קוד במקום זאת, כי האיפוס לוקח אותו מהם.',
  'onboarding.device-id.reset.pairing-mode-required': 'דורש איפוס',
  'onboarding.device-id.reset.is-yours': 'בשימוש בשם ״%1$s״',
  'onboarding.device-id.reset.is-in-pairing-mode': 'איפסתי אותו',
  'onboarding.device-id.reset.pairing-mode-confirm':
    'הוא עוד לא אופס. יש ללחוץ על הכפתור שלו עד שהנורית מהבהבת, ואז לנסות שוב.',
  'more-help': 'עזרה נוספת',
  'device-reset.how': 'איך מאפסים',
  'device-reset.dp5x.instructions': 'לוחצים על הכפתור 10 שניות.\nמרפים כשהנורית מהבהבת.',
  'device-reset.dp41.instructions': 'לוחצים על הכפתור 10 שניות.\nמרפים כשהנורית מהבהבת.',
  'device-reset.rk40.instructions': 'לוחצים על הכפתור העגול 10 שניות.\nמרפים כשהנורית מהבהבת.',
  'device-reset.rk41.instructions': 'לוחצים על הכפתור העגול 10 שניות.\nמרפים כשהנורית מהבהבת.',
  'device-reset.rk42.instructions': 'לוחצים על הכפתור העגול 10 שניות.\nמרפים כשהנורית מהבהבת.',
  'device-reset.tl1.instructions': 'לוחצים על הכפתור שבצד 10 שניות.\nמרפים כשהנורית מהבהבת.',
  'device-reset.flood-sensor.instructions': 'לוחצים על הכפתור שמתחת למכסה 10 שניות.\nמרפים כשהנורית מהבהבת.',

  'onboarding.device.still-cant-see-device?': 'לבקרי ה-Wi-Fi הראשונים אין Bluetooth.',
  'onboarding.device.cant-see-device': 'דרך ה-Wi-Fi של הבקר',
  'onboarding.timer-wifi.title': 'ה-Wi-Fi של הבקר',
  'onboarding.timer-wifi.joining': 'מתחברים ל-Wi-Fi של הבקר…',
  'onboarding.timer-wifi.question': 'מתחברים ל-Wi-Fi של הבקר',
  'onboarding.timer-wifi.why': 'הוא פתוח לכמה דקות אחרי שמדליקים את הבקר.',
  'onboarding.device.begin-pairing-process':
    'פותחים את הגדרות ה-Wi-Fi של הטלפון.\nבוחרים ברשת ששמה מתחיל ב-״%1$s\u200E״.\nנשארים בה, גם אם הטלפון אומר שאין בה אינטרנט.\nחוזרים לכאן.',
  'onboarding.timer-wifi.open-settings': 'פתיחת הגדרות ה-Wi-Fi',
  'onboarding.device.im-connected': 'התחברתי',
  'onboarding.timer-wifi.no-answer': 'הבקר לא עונה. כדאי לוודא שהטלפון עדיין מחובר ל-Wi-Fi שלו ולנסות שוב.',
  'onboarding.timer-wifi.local-network':
    'כדאי לבדוק גם בהגדרות הטלפון: האפליקציה צריכה שהאפשרות ״רשת מקומית״ תהיה פעילה.',
};
