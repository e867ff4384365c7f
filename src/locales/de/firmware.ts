/*
 * German wording for a device's software update, from the offer through progress to success or
 * failure. Titles and their explanations are separate entries, so one title, such as the one for
 * an update that broke off, can stand above different advice. Further groups cover a slow update,
 * a reset needed afterwards, a weak battery and a device that is not connected. Entries with a
 * placeholder for the device name put it at the start of the sentence or after a colon.
 */
import type * as english from '../en/firmware';
import type { TextsOf } from '../languages';

/**
 * The variants of 'updates.error-message' differ in what they promise. The plain and cloud ones
 * say that the device works as before, while the stuck one says it cannot water until it has its
 * new software, so mixing them up would mislead the user. 'updates.starting-update' and
 * 'updates.sending-blocks' share one text, so the wording stays the same from one to the other.
 * Values are filled in by position: 120 and 480 in 'updates.kilobytes' read "120 von 480 KB", with
 * a no-break space before the unit. The reset text opens with "Er", which refers to the timer
 * named in 'updates.instruct-factory-reset'.
 */
export const firmware: TextsOf<'de', typeof english.firmware> = {
  updates: 'Update',
  'updates.up-to-date': 'Aktuell',
  'updates.available': 'Verfügbar',
  'updates.your-device': 'dein Gerät',

  'update-firmware-modal.checking-firmware': 'Updates werden gesucht',
  'updates.device-up-to-date': '%1$s ist auf dem neuesten Stand',
  'updates.starting-update': '%1$s wird aktualisiert',
  'updates.sending-blocks': '%1$s wird aktualisiert',
  'updates.installing': 'Fast fertig',
  'updates.finished': '%1$s ist auf dem neuesten Stand',
  'updates.error': 'Das Update ist abgebrochen',
  'updates.not-begun': 'Das Update hat noch nicht begonnen',
  'updates.updating-firmware-on-device': 'Damit es alles kann, was die App kann.',
  'updates.installing-it': 'Die neue Software wird ausprobiert.',
  'updates.firmware-update-complete-message': 'Es geht weiter wie zuvor.',
  'updates.progress': 'Update: %1$s',
  'updates.parts': 'Teil %1$s von %2$s',
  'updates.kilobytes': '%1$s von %2$s\u00A0KB',
  'updates.bluetooth-range': 'Bleib in der Nähe',
  'updates.do-not-turn-off-device': 'Schalte es nicht aus',

  'updates.error-message':
    'Es ist nichts verloren, es arbeitet wie zuvor. Stell dich daneben, lass die App offen und versuche es noch einmal.',
  'updates.error-message.cloud':
    'Es ist nichts verloren, es arbeitet wie zuvor. Prüfe, ob es online ist, und versuche es dann noch einmal.',
  'updates.error-message.stuck':
    'Es kann erst bewässern, wenn es seine neue Software hat. Prüfe, ob es Strom hat, stell dich daneben und versuche es noch einmal.',
  'updates.error-message.no-image':
    'Die neue Software kam nicht auf deinem Handy an. Prüfe deine Internetverbindung und versuche es dann noch einmal.',
  'updates.error-message.not-heard':
    'Es sagt noch nicht, wie es gelaufen ist. Stell dich daneben und versuche es dann noch einmal.',
  'updates.error-message.pull-battery':
    'Es sagt noch nicht, wie es gelaufen ist. Nimm seine Batterien heraus, lege sie wieder ein und versuche es noch einmal.',
  'updates.error-message.interrupted':
    'Dein Handy musste sich mit einem anderen Gerät verbinden. Stell dich neben dieses und versuche es dann noch einmal.',
  'updates.skip': 'Vorerst überspringen',
  'updates.set-up-later': 'Später einrichten',

  'updates.update-taking-longer-than-expected': 'Das dauert länger als sonst.',
  'updates.you-may-continue-to-use-the-app': 'Du kannst die App weiter benutzen.',
  'updates.continue-in-background': 'Nicht darauf warten',

  'updates.instruct-factory-reset': 'Setze jetzt deinen Timer zurück',
  'update-firmware-modal.needs-factory-reset.dp41':
    'Er hat seine neue Software, aber seine Einstellungen vergessen. Halte seine Taste 10 Sekunden lang gedrückt, bis das Licht rot wird.',
  'onboarding.bootloader-recovery.press-next-after-reset': 'Dann kann die App ihn wieder finden.',
  'onboarding.bootloader-recovery.i-reset-my-device': 'Ich habe ihn zurückgesetzt',

  'updates.ask-update': 'Ein Update ist da',
  'updates.ask-update.text': '%1$s bekommt sie in ein paar Minuten. Bleib so lange in der Nähe.',
  'updates.update-now': 'Aktualisieren',
  'updates.not-now': 'Jetzt nicht',
  'updates.low-battery.title': 'Die Batterie ist schwach',
  'updates.low-battery.body':
    'Wenn sie während des Updates leer wird, geht dein Gerät erst mit neuen Batterien wieder. Wechsle sie lieber vorher.',
  'updates.anyway': 'Trotzdem',

  'updates.connect-to-enable-updates': 'Es ist nicht verbunden',
  'updates.connected-device-can-update-firmware': 'Updates bekommt es über dein WLAN.',
  'updates.get-connected': 'Verbinden',

  'downgrade-firmware': 'Alle Versionen',
  'updates.version': 'Version %1$s',
  'updates.fake': 'Ein Update vortäuschen?',
  'updates.fake.text': 'Die Software des Geräts ist aktuell. Möchtest du ein Update vortäuschen?',
  'updates.fake.no': 'Nein, lass mich in Ruhe!',
  'updates.fake.yes': 'Vortäuschen!',

  'background-action.firmware-upgrade-task.title': 'Software-Updates',
};
