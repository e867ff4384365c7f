/*
 * Holds the German wording around zones: their details and watering times, the flow measurement,
 * soil moisture, photos, and adding or deleting zones. It is one flat table from text name to
 * finished sentence, with no logic of its own. Both imports are type-only and vanish when the code
 * is compiled: the English table lends its shape to the type checker, yet loading the German texts
 * from here does not pull in the English ones. Values reach a text through numbered placeholders
 * such as %1$s, which have to be filled in before it is shown.
 */
import type * as english from '../en/zones';
import type { TextsOf } from '../languages';

export const zones: TextsOf<'de', typeof english.zones> = {
  'zone.no-zones': 'Zonen hinzufügen',
  'zone.soil-moisture': 'Boden\u00ADfeuchte',
  'zone.serial-number': 'Modul %1$s',
  'zone.zone-fault': 'Kabelproblem',
  'zone.potentially-over-watering': 'Doppelt bewässert',
  'smart-watering-enabled': 'Smarte Bewässerung ist an',

  'zone.gone': 'Diese Zone ist nicht mehr da',
  'zone.detail': 'Zone',
  'zone.change-photo': 'Foto ändern',
  'zone.edit-name': 'Namen ändern',
  'zone.zone-fault.message':
    '%1$s hat ein Kabelproblem. Prüfe die Kabel am Ventil und am Timer und teste dann die Zone.',
  'zone.scheduled-run-times': 'Laufzeiten',
  'zone.detail.runtime-format': '%1$s, %2$s-mal am Tag',
  'budget-label-format': 'mit %1$s\u00A0%%',
  'zone.potentially-over-watering-message':
    'Die smarte Bewässerung gibt dieser Zone, was sie braucht. Diese Programme bewässern sie zusätzlich.',
  'zone.delete-program': '%1$s löschen?',
  'zone.delete-program.message': 'Dieses Programm bewässert keine andere Zone.',
  'watering-events': 'Bewässerung',
  'zone.last-watering': 'Zuletzt',
  'zone.next-watering': 'Als Nächstes',
  'zone.not-watered': 'Noch nie',
  'zone.smart-next': 'Wenn der Boden es braucht',
  'zone.not-scheduled': 'Nicht geplant',
  'zone.flow-sensor-data': 'Wasserfluss',
  'zone.flow-rate': 'Durchfluss',
  'zone.recalibrate-flow-rate': 'Neu messen',
  'zone.correct-moisture': 'Tippe, um das zu korrigieren',
  'zone.test-time': 'Zone testen',

  'zone.flow-calibration': 'Durchfluss messen',
  'zone.flow-volume': 'Bisher',
  'zone.recalibration.start': 'Messen',
  'zone.recalibration.test-finished': 'Fertig: Durch diese Zone fließen %1$s.',
  'zone.recalibration.too-short':
    'Das war zu kurz zum Messen. Miss noch einmal und lass die Zone bis zum Ende laufen.',
  'zone.recalibration.flow-too-low-message':
    'Es kamen weniger als %1$s durch. Prüfe, ob das Wasser aufgedreht ist und sich das Ventil der Zone öffnet, und miss dann noch einmal.',
  'onboarding.zone-test.help-message':
    'Die Zone läuft eine halbe Minute. Dreh solange alles andere Wasser ab, damit nur diese Zone zählt.',
  'onboarding.zone-test.help-message-pump':
    'Sobald ihre Pumpe läuft, bekommt die Zone eine halbe Minute Wasser. Dreh solange alles andere Wasser ab, damit nur diese Zone zählt.',
  'onboarding.zone-test.help-message-hose-tap':
    'Die Zone läuft eine halbe Minute. Dreh den Hahn ganz auf und lass den Schlauch laufen wie sonst auch.',

  'soil-moisture-level': 'Boden\u00ADfeuchte',
  'zone.soil-moisture.accuracy':
    'So feucht schätzen wir den Boden von %1$s. Steck einen Finger hinein: Wenn es sich anders anfühlt, korrigiere es.',
  'zone.soil-moisture.good-start-value':
    'Nach einem kräftigen Regen ist er voll. Wenn Pflanzen zu welken beginnen, ist er leer.',
  'zone.soil-moisture.drag-to-adjust': 'Zieh das Wasser nach oben oder unten',

  photo: 'Foto',
  'choose-from-library': 'Foto auswählen',
  'modals.image-picker.enable-permissions': 'Die Kamera ist gesperrt',
  'modals.image-picker.enable-camera-permissions':
    'Erlaube die Kamera in den Einstellungen deines Handys und mach dann das Foto.',
  'app-settings': 'Einstellungen öffnen',

  'add-all': 'Alle hinzufügen',
  'remove-all': 'Alle entfernen',
  'zones.number-unknown': 'Wie viele Zonen gibt es?',
  'zones.number-unknown.message':
    'Dein Timer hat es noch nicht gesagt. Prüfe, ob er Strom hat und verbunden ist.',
  'zone.now-watering': '%1$s wird gerade bewässert',
  'zone.add': '%1$s hinzufügen',
  'zone.delete-zone': '%1$s löschen?',
  'zones.delete-one-zones-warning':
    'Name, Foto und Einstellungen gehen mit, und kein Programm bewässert sie mehr. Das geschieht, sobald du speicherst.',
  'zone.delete-all-zones': 'Alle Zonen löschen?',
  'zones.delete-all-zones-warning':
    'Ihre Namen, Fotos und Einstellungen gehen mit, und alle Programme auch. Das geschieht, sobald du speicherst.',
  'zones.choose-all': 'Alle wählen',
  'zones.choose-none': 'Keine wählen',
};
