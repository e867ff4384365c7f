/*
 * Holds the German texts that lead a user from an unpacked device, or a code from its owner, to a
 * finished setup. The path runs through what to have at hand, the choice of the device, the steps
 * before switching it on, its name and its place, and ends with a closing message that suggests
 * what to do next. Someone with a code takes a side branch that asks for it and opens a device
 * which already has an owner. Waiting and failure texts sit beside the steps they belong to.
 * Choosing which text fits the device or the outcome is left to the caller, as nothing here
 * decides.
 */
import type * as english from '../en/onboarding';
import type { TextsOf } from '../languages';

/**
 * A refused code and a failed connection have separate texts because the way out differs:
 * code-refused sends the user to the owner for a new code, whereas acquire-access-error asks to
 * check the internet and try again. Mixing them up would have people retry a used code in vain.
 * The last part of a device.name key is a model, and dp41 and dp41g2 share one name on purpose of
 * the wording, so a label can't be turned back into a model. In "wird gespeichert …" the no-break
 * space stops the dots from starting a new line. The hub, sensor and some-dry endings replace the
 * general closing text, since "Wähle jetzt, wann dein Garten Wasser bekommt" suits only devices
 * that water.
 */
export const onboarding: TextsOf<'de', typeof english.onboarding> = {
  onboarding: 'Dein Gerät',
  'lets-get-started': 'Wir richten es zusammen ein',
  'onboarding.ten-minutes': 'Etwa zehn Minuten, Schritt für Schritt.',
  'onboarding.getting-started.how-are-you-setting-this-device-up?': 'Das brauchst du dafür',
  'onboarding.at-hand.device': 'Das neue Gerät, eingeschaltet',
  'onboarding.at-hand.bluetooth': 'Dein Handy mit eingeschaltetem Bluetooth',
  'onboarding.at-hand.wifi': 'Das Passwort deines WLANs',
  'onboarding.getting-started.this-is-a-new-device': 'Neues Gerät einrichten',
  'onboarding.getting-started.i-have-a-code': 'Ich habe einen Code bekommen',

  'onboarding.sharing.question': 'Wie lautet der Code?',
  'onboarding.sharing.why': 'Der Besitzer des Geräts sieht ihn unter „Teilen“.',
  'access-code': 'Code',
  submit: 'Gerät öffnen',
  'onboarding.getting-started.code-refused':
    'Dieser Code funktioniert nicht. Vielleicht wurde er schon benutzt: Bitte den Besitzer um einen neuen.',
  'onboarding.getting-started.acquire-access-error':
    'Das Gerät ließ sich nicht öffnen. Prüfe deine Internetverbindung und versuche es dann noch einmal.',
  'derovive.grant-access-finished':
    'Du kannst auch das Ventil öffnen und schließen, das in diesem Haus das Wasser abstellt.',

  'onboarding.select-product': 'Welches hast du?',
  'onboarding.code-on-label': 'Seine Bezeichnung steht hinten auf dem Etikett.',
  'device.name.rk42': 'Außen-Timer',
  'device.name.rk40': 'Innen-Timer',
  'device.name.rk41': 'WLAN-Timer',
  'device.name.dp41+tl1': 'Schlauch-Timer und Hub',
  'device.name.dp41': 'Schlauch-Timer mit Zähler',
  'device.name.dp41g2': 'Schlauch-Timer mit Zähler',
  'device.name.tl1': 'Hub',
  'device.name.dp5x': 'Schlauch-Timer',
  'device.name.flood-sensors': 'Wassermelder',
  'device.name.jnv': 'Steuergerät',
  'device.name.pdg': 'Monitoring-System',

  'onboarding.preinstruction.pdg.insert-cellular': 'Drücke das Mobilfunkmodul hinein, bis es einrastet',
  'onboarding.preinstruction.pdg.plug-in-accessories': 'Stecke die Module für deine Ventile und Sensoren ein',
  'onboarding.preinstruction.pdg.wire-solenoid': 'Schließe die Kabel jedes Ventils an',
  'onboarding.preinstruction.pdg.install-batteries': 'Lege die Batterien ein und schließe den Deckel',
  'onboarding.preinstruction.jnv.using-cellular?': 'Hat es eine SIM-Karte?',
  'onboarding.preinstruction.jnv.why-cellular': 'Dann geht es über Mobilfunk online.',
  'onboarding.preinstruction.jnv.insert-cellular':
    'Drücke das Mobilfunkmodul hinein, bis es einrastet, und schalte dann das Steuergerät ein',

  'onboarding.step-failed': 'Das hat nicht geklappt. Es ist nichts verloren: Versuche es noch einmal.',
  'onboarding.saving-device': 'Dein Gerät wird gespeichert\u00A0…',
  'onboarding.opening-garden': 'Dein Garten wird geöffnet\u00A0…',
  'device.save.error':
    'Dein Gerät ließ sich nicht speichern. Prüfe deine Internetverbindung und versuche es dann noch einmal.',

  'device-name': 'Name',
  'onboarding.device-name.question': 'Wie nennst du es?',
  'onboarding.steps.device-name': 'Zum Beispiel „Vorgarten“.',
  'onboarding.device-name.hub-example': 'Zum Beispiel „Wohnzimmer“.',
  'onboarding.device-name.photo': 'Foto des Geräts',

  'factory-reset': 'Zurücksetzen',
  'device-location': 'Ort',
  'onboarding.location.question': 'Wo ist der Garten?',
  'onboarding.location.question-home': 'Wo bist du zu Hause?',
  'onboarding.location.why-we-need-location': 'Für dein Wetter reicht die Postleitzahl.',
  'onboarding.location.minimum-location': 'Die Postleitzahl ist nötig: Sie verrät das Wetter.',
  'onboarding.location.hub': 'Die Postleitzahl reicht.',
  'onboarding.location.hub-missing': 'Gib die Postleitzahl ein.',
  'onboarding.location.reuse-address': 'Derselbe Ort wie beim letzten Mal?',
  set: 'Übernehmen',

  'congratulations!': 'Geschafft',
  'onboarding.finish-setup.congrats-all-setup': 'Alles ist eingerichtet',
  'onboarding.congrats-all-done.text': 'Dein Garten ist in guten Händen.',
  'onboarding.congrats-all-done.sensor.text': 'Dein Zuhause ist in guten Händen.',
  'onboarding.congrats-all-done.program-timer.text': 'Wähle jetzt, wann dein Garten Wasser bekommt.',
  'onboarding.congrats-all-done.hub.text': 'Richte nun ein, was dein Hub verbindet.',
  'onboarding.congrats-all-done.hub-sensors.text': 'Deine Wassermelder sind jetzt verbunden.',
  'onboarding.congrats-all-done.some-dry.text': 'Die anderen Zonen brauchen nur noch ein Programm.',
  'onboarding.congrats-all-done.program-timer': 'Bewässerung planen',
  'onboarding.congrats-all-done.setup-another-device': 'Weiteres Gerät einrichten',
  'onboarding.congrats-all-done.done': 'Meinen Garten ansehen',
  'onboarding.congrats-all-done.sensor.done': 'Meine Melder ansehen',
};
