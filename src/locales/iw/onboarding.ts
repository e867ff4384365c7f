/*
 * Hebrew texts for setting up a new device from start to finish, or for opening someone else's
 * with a code. The new-device path goes from what to have ready through choosing the product,
 * preparing it, naming it and giving its location, to a closing page. Finding the device, its
 * zones and smart watering have tables of their own, so this one holds the frame around them. The
 * closing texts depend on what was set up: a garden, a home with sensors, or a hub that still
 * needs its devices.
 */
import type * as english from '../en/onboarding';
import type { TextsOf } from '../languages';

/**
 * `device.name` keys end in the model, and `dp41+tl1` stands for a timer and hub set up as a pair.
 * The two code errors call for different action: `code-refused` asks for a new code,
 * `acquire-access-error` for a look at the connection. `submit` and `set` have general keys but
 * `submit` reads as opening the device, so it doesn't suit other forms. The `pdg` preparation
 * texts end with closing the lid, after modules and wires are in place, and the `jnv` one has the
 * cellular module go in before the power comes on.
 */
export const onboarding: TextsOf<'iw', typeof english.onboarding> = {
  onboarding: 'המכשיר החדש',
  'lets-get-started': 'נגדיר אותו יחד',
  'onboarding.ten-minutes': 'כעשר דקות, צעד אחר צעד.',
  'onboarding.getting-started.how-are-you-setting-this-device-up?': 'מה כדאי להכין',
  'onboarding.at-hand.device': 'המכשיר החדש, כשהוא דולק',
  'onboarding.at-hand.bluetooth': 'הטלפון, עם Bluetooth פועל',
  'onboarding.at-hand.wifi': 'סיסמת ה-Wi-Fi',
  'onboarding.getting-started.this-is-a-new-device': 'הגדרת מכשיר חדש',
  'onboarding.getting-started.i-have-a-code': 'קיבלתי קוד ממישהו',

  'onboarding.sharing.question': 'מה הקוד?',
  'onboarding.sharing.why': 'בעלי המכשיר רואים אותו תחת ״שיתוף״.',
  'access-code': 'קוד',
  submit: 'פתיחת המכשיר',
  'onboarding.getting-started.code-refused':
    'הקוד הזה לא עובד. ייתכן שכבר השתמשו בו: כדאי לבקש מבעלי המכשיר קוד חדש.',
  'onboarding.getting-started.acquire-access-error':
    'לא הצלחנו לפתוח את המכשיר. כדאי לבדוק את החיבור לאינטרנט ולנסות שוב.',
  'derovive.grant-access-finished': 'אפשר גם לפתוח ולסגור את ברז המים הראשי של הבית הזה.',

  'onboarding.select-product': 'איזה מכשיר זה?',
  'onboarding.code-on-label': 'הקוד שלו מופיע בתווית שמאחור.',
  'device.name.rk42': 'בקר חוץ',
  'device.name.rk40': 'בקר פנים',
  'device.name.rk41': 'בקר Wi-Fi',
  'device.name.dp41+tl1': 'טיימר לברז ורכזת',
  'device.name.dp41': 'טיימר עם מד זרימה',
  'device.name.dp41g2': 'טיימר עם מד זרימה',
  'device.name.tl1': 'רכזת',
  'device.name.dp5x': 'טיימר לברז',
  'device.name.flood-sensors': 'חיישני הצפה',
  'device.name.jnv': 'יחידת בקרה',
  'device.name.pdg': 'מערכת ניטור',

  'onboarding.preinstruction.pdg.insert-cellular': 'דוחפים את מודול הרשת הסלולרית פנימה עד שנשמע קליק',
  'onboarding.preinstruction.pdg.plug-in-accessories': 'מחברים את המודולים של הברזים והחיישנים',
  'onboarding.preinstruction.pdg.wire-solenoid': 'מחברים את החוטים של כל ברז',
  'onboarding.preinstruction.pdg.install-batteries': 'מכניסים את הסוללות וסוגרים את המכסה',
  'onboarding.preinstruction.jnv.using-cellular?': 'יש בה כרטיס SIM?',
  'onboarding.preinstruction.jnv.why-cellular': 'אם כן, היא תתחבר לאינטרנט דרך הרשת הסלולרית.',
  'onboarding.preinstruction.jnv.insert-cellular':
    'דוחפים את מודול הרשת הסלולרית פנימה עד שנשמע קליק, ואז מדליקים את יחידת הבקרה',

  'onboarding.step-failed': 'זה לא הצליח. שום דבר לא אבד: אפשר לנסות שוב.',
  'onboarding.saving-device': 'שומרים את המכשיר…',
  'onboarding.opening-garden': 'פותחים את הגינה…',
  'device.save.error': 'לא הצלחנו לשמור את המכשיר. כדאי לבדוק את החיבור לאינטרנט ולנסות שוב.',

  'device-name': 'שם',
  'onboarding.device-name.question': 'איך לקרוא לו?',
  'onboarding.steps.device-name': 'לדוגמה: ״הגינה הקדמית״.',
  'onboarding.device-name.photo': 'תמונה של המכשיר',

  'factory-reset': 'איפוס',
  'device-location': 'מיקום',
  'onboarding.location.question': 'איפה הגינה?',
  'onboarding.location.question-home': 'איפה הבית?',
  'onboarding.location.why-we-need-location': 'כדי לדעת מה מזג האוויר אצלך, מספיק המיקוד.',
  'onboarding.location.minimum-location': 'דרוש המיקוד: לפיו יודעים מה מזג האוויר.',
  'onboarding.location.reuse-address': 'אותו מקום כמו בפעם הקודמת?',
  set: 'אישור',

  'congratulations!': 'הכול מוכן',
  'onboarding.finish-setup.congrats-all-setup': 'הכול מוגדר',
  'onboarding.congrats-all-done.text': 'הגינה בידיים טובות.',
  'onboarding.congrats-all-done.sensor.text': 'הבית בידיים טובות.',
  'onboarding.congrats-all-done.program-timer.text': 'עכשיו נשאר לבחור מתי להשקות.',
  'onboarding.congrats-all-done.hub.text': 'עכשיו נשאר להגדיר את מה שהרכזת מחברת.',
  'onboarding.congrats-all-done.hub-sensors.text': 'החיישנים שלך מחוברים עכשיו.',
  'onboarding.congrats-all-done.some-dry.text': 'לאזורים האחרים חסרה רק תוכנית.',
  'onboarding.congrats-all-done.program-timer': 'תכנון ההשקיה',
  'onboarding.congrats-all-done.setup-another-device': 'הגדרת מכשיר נוסף',
  'onboarding.congrats-all-done.done': 'לגינה שלי',
  'onboarding.congrats-all-done.sensor.done': 'לחיישנים שלי',
};
