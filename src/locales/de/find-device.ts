/*
 * German wording for finding a new device nearby, confirming that it is the right one, and
 * resetting it if it was in use before. The entries follow the user's path: is it switched on, the
 * search, found or not found, the check against the label, how it gets online, the choice among
 * several, then the reset. The last group covers joining the timer's own Wi-Fi when Bluetooth
 * cannot be used. Texts mostly say "es" for the device, so they fit different models without
 * naming one.
 */
import type * as english from '../en/find-device';
import type { TextsOf } from '../languages';

export const findDevice: TextsOf<'de', typeof english.findDevice> = {
  'onboarding.find-device.title': 'Finden',
  'onboarding.device.before-setup-is-device-on': 'Ist es eingeschaltet?',
  'onboarding.device.is-hose-timer-on': 'Ist auch der Schlauch-Timer an?',
  'onboarding.device.is-device-on-and-ready?': 'Dann stell dich daneben.',
  'onboarding.device.my-device-is-on': 'Ja, es ist an',
  'onboarding.device.searching-for-tavlo-device': 'Es wird gesucht.\nBleib in der Nähe.',
  'onboarding.device.could-not-find': 'Nicht gefunden',
  'onboarding.device.device-is-powered-on':
    'Stell dich höchstens drei Schritte entfernt hin, prüfe, ob sein Licht an ist, und versuche es dann noch einmal. Vielleicht ist auch ein anderes Handy damit verbunden.',

  'onboarding.device.taken-meanwhile':
    'Jemand anders hat es gerade eingerichtet. Mit einem Code von der Person kannst du es auch benutzen.',
  'onboarding.device.only-yours-near':
    'Wir hören nur „%1$s“, das du schon hast. Prüfe, ob das Licht des neuen an ist, und versuche es dann noch einmal.',
  'onboarding.device.set-up-anew': 'Dieses neu einrichten',

  'onboarding.device-found.title': 'Gefunden',
  'onboarding.device.we-found-device': 'Wir haben es gefunden',
  'onboarding.device.now-hose-timer': 'Nun zum Schlauch-Timer',
  'onboarding.device.confirm-mac-address-matches': 'Steht dasselbe auf seinem Etikett?',
  'onboarding.device.mac-address': 'MAC',
  'onboarding.device.matches-my-device': 'Ja, das ist meins',
  'onboarding.device.not-my-device': 'Nein, zeig mir andere',

  'onboarding.device-id.jnv.connection-types.description': 'Wie geht es online?',
  'onboarding.device-id.jnv.connection-types.wifi': 'Über WLAN',
  'onboarding.device-id.jnv.connection-types.cellular': 'Über die SIM-Karte',
  'onboarding.device-id.jnv.connection-types.ethernet': 'Über Kabel',
  'onboarding.device-id.jnv.connection-types.bluetooth-only': 'Gar nicht',
  'onboarding.device-id.jnv.bluetooth-only-hint': 'Du kannst es aus der Nähe benutzen, über Bluetooth',

  'onboarding.device.select-device-wish-to-pair': 'Welches ist deins?',
  'onboarding.device.see-label': 'Sieh auf dem Etikett nach.',
  'onboarding.device.near-you': 'In deiner Nähe',
  'onboarding.device.none-near': 'Noch keins',
  'onboarding.flood-sensors.rescan-for-devices': 'Neu suchen',
  'onboarding.device.searching': 'Suche läuft\u00A0…',

  'device-reset': 'Zurücksetzen',
  'onboarding.device-id.reset.title': 'War es schon in Benutzung?',
  'onboarding.device-id.reset.instruction':
    'Dann setze es zurück, und es ist frei für deinen Garten. Benutzt es noch jemand, bitte lieber um einen Code, sonst verliert die Person es.',
  'onboarding.device-id.reset.pairing-mode-required': 'Muss zurückgesetzt werden',
  'onboarding.device-id.reset.is-yours': 'In Benutzung als „%1$s“',
  'onboarding.device-id.reset.is-in-pairing-mode': 'Ich habe es zurückgesetzt',
  'onboarding.device-id.reset.pairing-mode-confirm':
    'Es ist noch nicht zurückgesetzt. Halte seine Taste gedrückt, bis das Licht blinkt, und versuche es dann noch einmal.',
  'more-help': 'Mehr Hilfe',
  'device-reset.how': 'So setzt du es zurück',
  'device-reset.dp5x.instructions':
    'Halte seine Taste 10 Sekunden lang gedrückt.\nLass los, wenn sein Licht blinkt.',
  'device-reset.dp41.instructions':
    'Halte seine Taste 10 Sekunden lang gedrückt.\nLass los, wenn sein Licht blinkt.',
  'device-reset.rk40.instructions':
    'Halte seine runde Taste 10 Sekunden lang gedrückt.\nLass los, wenn sein Licht blinkt.',
  'device-reset.rk41.instructions':
    'Halte seine runde Taste 10 Sekunden lang gedrückt.\nLass los, wenn sein Licht blinkt.',
  'device-reset.rk42.instructions':
    'Halte seine runde Taste 10 Sekunden lang gedrückt.\nLass los, wenn sein Licht blinkt.',
  'device-reset.tl1.instructions':
    'Halte die Taste an seiner Seite 10 Sekunden lang gedrückt.\nLass los, wenn sein Licht blinkt.',
  'device-reset.flood-sensor.instructions':
    'Halte die Taste unter seinem Deckel 10 Sekunden lang gedrückt.\nLass los, wenn sein Licht blinkt.',

  'onboarding.device.still-cant-see-device?': 'Die ersten WLAN-Timer haben kein Bluetooth.',
  'onboarding.device.cant-see-device': 'Das eigene WLAN des Timers benutzen',
  'onboarding.timer-wifi.title': 'Eigenes WLAN',
  'onboarding.timer-wifi.joining': 'Verbindung mit dem WLAN des Timers\u00A0…',
  'onboarding.timer-wifi.question': 'Tritt dem WLAN des Timers bei',
  'onboarding.timer-wifi.why': 'Nach dem Einschalten des Timers ist es ein paar Minuten lang offen.',
  'onboarding.device.begin-pairing-process':
    'Öffne die WLAN-Einstellungen deines Handys.\nWähle das Netz, das mit „%1$s“ beginnt.\nBleib darin, auch wenn dein Handy sagt, dass es kein Internet hat.\nKomm hierher zurück.',
  'onboarding.timer-wifi.open-settings': 'WLAN-Einstellungen öffnen',
  'onboarding.device.im-connected': 'Ich bin beigetreten',
  'onboarding.timer-wifi.no-answer':
    'Der Timer antwortet nicht. Prüfe, ob dein Handy noch in seinem WLAN ist, und versuche es dann noch einmal.',
  'onboarding.timer-wifi.local-network':
    'Sieh auch in den Einstellungen deines Handys nach: Die App braucht „Lokales Netzwerk“.',
};
