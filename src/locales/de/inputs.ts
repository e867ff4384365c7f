/*
 * German wording shared by input fields and by the messages about changes that could not be saved.
 * Those messages separate several outcomes: a failed save that can be tried again, an old change
 * still waiting, a change that was refused, a place already taken by someone else, and a thing
 * that has been removed. Each has its own title, and some have a button text for the way out. The
 * last group names the kinds of Wi-Fi security.
 */
import type * as english from '../en/inputs';
import type { TextsOf } from '../languages';

/**
 * Check the order of values before swapping one text for its '-of' variant. In 'save-old.text' the
 * first value is the date, but in 'save-old.text-of' the first is the name and the second the
 * date, although the date comes first in the German sentence. "Rasen" and "3. Mai" thus give "Was
 * du am 3. Mai bei „Rasen“ geändert hast". In 'save-taken.text-of' the first value is the program
 * already in the place and the second is the user's own. 'save-kept.text' promises that the
 * changes stay on the phone, while 'save-dropped.text' says they are lost without another try, so
 * they are not interchangeable.
 */
export const inputs: TextsOf<'de', typeof english.inputs> = {
  date: 'Datum',
  time: 'Uhrzeit',
  'number-range': 'Gib eine Zahl von %1$s bis %2$s ein.',
  'reset-code': 'Code zum Zurücksetzen',
  'show-password': 'Passwort anzeigen',
  'hide-password': 'Passwort verbergen',
  'take-photo': 'Foto aufnehmen',
  'camera-refused':
    'Die App darf deine Kamera nicht benutzen. Du kannst das in den Einstellungen deines Handys erlauben.',
  'range-from': '%1$s, von',
  'range-to': '%1$s, bis',
  test: 'Testen',
  stop: 'Stopp',
  'page-of': 'Seite %1$s von %2$s',
  'program-details.how-long-question': 'Wie lange?',

  'save-failed.title': 'Noch nicht gespeichert',
  'save-kept.text': 'Deine Änderungen ließen sich nicht speichern. Auf diesem Handy bleiben sie erhalten.',
  'save-dropped.text':
    'Das ließ sich nicht speichern. Wenn du es nicht noch einmal versuchst, bleibt alles, wie es war.',
  'save-old.title': 'Noch speichern?',
  'save-old.text': 'Was du am %1$s geändert hast, konnten wir nicht speichern.',
  'save-old.text-of': 'Was du am %2$s bei „%1$s“ geändert hast, konnten wir nicht speichern.',
  'save-old.drop': 'Nicht speichern',
  'save-refused.title': 'Nicht angenommen',
  'save-refused.text':
    'So lässt sich das nicht speichern. Du kannst es ändern oder die Änderung zurücknehmen.',
  'save-refused.field-text':
    '„%1$s“ lässt sich so nicht speichern. Du kannst es ändern oder die Änderung zurücknehmen.',
  'save-refused.not-allowed':
    'Du kannst das nicht mehr ändern. Frag bei Bedarf die Person, der das Gerät gehört.',
  'save-refused.undo': 'Änderung zurücknehmen',
  'save-taken.title': 'Der Platz ist belegt',
  'save-taken.text':
    'Jemand hat „%1$s“ dorthin gelegt. Wenn deines den Platz bekommt, wandert das andere zu den gespeicherten Programmen und bewässert nicht mehr.',
  'save-taken.text-of':
    'Jemand hat „%1$s“ dorthin gelegt. Wenn „%2$s“ den Platz bekommt, wandert das andere zu den gespeicherten Programmen und bewässert nicht mehr.',
  'save-taken.replace': 'Platz übernehmen',
  'save-gone.title': 'Nicht mehr da',
  'save-gone.text': 'Jemand hat entfernt, was du geändert hast. Es gibt also nichts mehr zu speichern.',

  'onboarding.ap.connect.security': 'Sicherheit',
  'onboarding.ap.connect.wpa2': 'WPA2',
  'onboarding.ap.connect.wpa3': 'WPA3',
  'onboarding.ap.connect.wpa2-mixed': 'WPA und WPA2 gemischt',
  'onboarding.ap.connect.wpa1': 'WPA',
  'onboarding.ap.connect.wep': 'WEP',
  'onboarding.ap.connect.open': 'Keine (offenes Netz)',
};
