/*
 * Provides the Hebrew texts for bringing a device online by Wi-Fi, cable or SIM card, and for
 * choosing when its cellular connection is awake. Many sentences call the device just "הוא" (it),
 * so they need a screen that already shows which device is meant. The success texts for cable and
 * cellular tell the user they may walk away, whereas the setup texts ask them to stay close.
 */
import type * as english from '../en/device-networks';
import type { TextsOf } from '../languages';

/**
 * The own-Wi-Fi instruction is one string whose line breaks separate its steps; the device's
 * network is open for only a few minutes after power returns, so the order matters. The battery
 * labels rank the schedules from once daily (least), through twice daily (little) and half a day
 * (much), to always connected (most), and should keep that ranking if reworded. Sleeping hours
 * affect the connection and not the watering: changes made then arrive at the next connection, or
 * at once over Bluetooth.
 */
export const deviceNetworks: TextsOf<'iw', typeof english.deviceNetworks> = {
  'updates.update-wifi': 'Wi-Fi',
  'device-details.update-wi-fi-settings.device-needs-internet':
    'הוא עוזב את ה-Wi-Fi הישן ועובר לזה. בינתיים כדאי להישאר קרוב.',
  'device-details.update-wi-fi-settings.from-list': 'בחירה מהרשימה',

  'device-details.own-wifi.question': 'הכנה ל-Wi-Fi חדש',
  'device-details.own-wifi.why': 'אין לו Bluetooth. הטלפון מדבר איתו דרך ה-Wi-Fi שלו.',
  'updates.update-wifi-settings-g1-instructions-step-1':
    'ניגשים לבקר.\nמכבים ומדליקים אותו: ה-Wi-Fi שלו פתוח אז לכמה דקות.\nלוחצים על ״הבא״. ייתכן שהטלפון ישאל אם להתחבר.',
  'device-details.another-timer':
    'הטלפון התחבר לבקר אחר, לא אל %1$s. כדאי לכבות לרגע את הבקר האחר ולנסות שוב.',

  'device-details.cable.online': 'הוא מחובר בכבל',
  'device-details.cable.online.why': 'אפשר להתרחק ממנו.',
  'device-details.cable.offline': 'מחברים את כבל הרשת',
  'device-details.cable.offline.why': 'קצה אחד למכשיר, הקצה השני לנתב.',

  'device-details.configure-cellular.title': 'רשת סלולרית',
  'device-details.configure-cellular.question': 'יש בו כרטיס SIM?',
  'device-details.configure-cellular.body':
    'בעזרתו הוא מתחבר גם במקום שאין בו Wi-Fi. בינתיים כדאי להישאר קרוב.',
  'device-details.configure-cellular.connect-cellular': 'חיבור',
  'device-details.cellular.online': 'הוא מחובר',
  'device-details.cellular.online.why': 'הוא מחובר דרך הרשת הסלולרית. אפשר להתרחק ממנו.',

  'device-details.configure-cellular-sleep.title': 'מתי הוא מחובר',
  'device-details.cellular-sleep-settings.instructions':
    'מחוץ לשעות האלה החיבור הסלולרי שלו ישן, וזה חוסך בסוללה. ההשקיה ממשיכה כמתוכנן בכל מקרה.',
  'device-details.cellular-sleep-settings.always-connected': 'תמיד',
  'device-details.cellular-sleep-settings.once-daily': 'פעם ביום',
  'device-details.cellular-sleep-settings.twice-daily': 'פעמיים ביום',
  'device-details.cellular-sleep-settings.half-day': 'חצי יום',
  'device-details.cellular-sleep-settings.always-connected.battery': 'הכי הרבה סוללה',
  'device-details.cellular-sleep-settings.once-daily.battery': 'הכי מעט סוללה',
  'device-details.cellular-sleep-settings.twice-daily.battery': 'מעט סוללה',
  'device-details.cellular-sleep-settings.half-day.battery': 'הרבה סוללה',
  'device-details.cellular-sleep-settings.online': 'מחובר',
  'device-details.cellular-sleep-settings.from': 'מ-%1$s',
  'device-details.cellular-sleep-settings.until': 'עד %1$s',
  'device-details.cellular-sleep-settings.general-time-description':
    'שינויים מחוץ לשעות האלה יגיעו אליו כשיתחבר שוב, או מיד ב-Bluetooth.',
};
