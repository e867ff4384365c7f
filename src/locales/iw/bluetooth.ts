/*
 * Carries the Hebrew messages for connecting to a controller over Bluetooth, from scanning through
 * connecting to syncing, with a separate explanation for each way it can fail. Each failure text
 * names its own remedy, so mixing up two keys would send the user to the wrong step.
 */
import type * as english from '../en/bluetooth';
import type { TextsOf } from '../languages';

/**
 * 'no-answer' suggests moving closer first and resetting only if that fails, whereas
 * 'factory-reset' means the controller rejects this phone and must be set up again. Location has
 * three cases: services off, permission missing, and only an approximate position allowed.
 * 'was-reset' starts with a right-to-left mark because a Latin device name in first place could
 * otherwise turn the whole line left to right.
 */
export const bluetooth: TextsOf<'iw', typeof english.bluetooth> = {
  bluetooth: 'Bluetooth',
  'ble-connect-modal.scanning': 'מחפשים את הבקר.\nכדאי להישאר קרוב אליו.',
  'ble-connect-modal.connecting': 'מתחברים לבקר…',
  'ble-connect-modal.syncing': 'מעדכנים את הבקר…',
  'ble-connect-modal.device-not-found':
    'אנחנו לא מוצאים את הבקר. כדאי לעמוד לידו ולוודא שיש לו חשמל. ייתכן שטלפון אחר מחובר אליו.',
  'ble-connect-modal.no-key': 'לא הצלחנו לטעון את מה שדרוש לחיבור. כדאי לבדוק את החיבור לאינטרנט ולנסות שוב.',
  'ble-connect-modal.cant-connect': 'החיבור לבקר לא הצליח. כדאי לעמוד לידו ולנסות שוב.',
  'ble-connect-modal.device-sync-failed': 'הבקר הפסיק לענות. כדאי לעמוד לידו ולנסות שוב.',
  'ble-connect-modal.no-answer':
    'הבקר לא עונה לטלפון הזה. כדאי לעמוד לידו ולנסות שוב. אם זה לא עוזר, יש לאפס אותו ולנסות שוב.',
  'ble-connect-modal.factory-reset':
    'הבקר לא מקבל את הטלפון הזה. יש לאפס את הבקר להגדרות היצרן ואז להגדיר אותו מחדש.',
  'ble-connect-modal.was-reset': '\u200F%1$s: המכשיר מודיע שהוא אופס. האיפוס נעשה על ידך?',
  'ble-connect-modal.i-reset-it': 'כן',
  'ble-connect-modal.location-services-disabled': 'כדי למצוא את הבקר, שירותי המיקום בטלפון צריכים לפעול.',
  'ble-connect-modal.location-not-authorized':
    'כדי למצוא את הבקר, האפליקציה צריכה לדעת את המיקום. אפשר לאשר זאת בהגדרות.',
  'ble-connect-modal.location-only-rough':
    'כדי למצוא את הבקר, האפליקציה צריכה את המיקום המדויק. אפשר לאשר מיקום מדויק בהגדרות.',
  'ble-connect-modal.scanned-too-often':
    'הטלפון חיפש מכשירים יותר מדי פעמים ועושה הפסקה קצרה. אפשר לנסות שוב בעוד חצי דקה.',
  'ble-connect-modal.phone-busy': 'הטלפון מעדכן עכשיו מכשיר אחר. בעוד כמה דקות הוא יוכל להתחבר לזה.',
  'ble-connect-modal.nearby-devices':
    'כדי למצוא את הבקר, האפליקציה צריכה לראות מכשירים קרובים. אפשר לאשר זאת בהגדרות.',
  'ble-connect-modal.bluetooth-not-available':
    'יש להפעיל את ה-Bluetooth, להרשות לאפליקציה להשתמש בו ולנסות שוב.',
  'firmware-update-required.title': 'הבקר צריך עדכון',
  'firmware-update-required.body': 'הוא לא יכול להשקות עד שיעודכן.',
};
