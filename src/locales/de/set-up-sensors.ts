/*
 * Holds the German texts for setting up water sensors, from waking them and scanning their code,
 * through pairing them with a hub and naming the room each lies in, to choosing when they raise an
 * alarm. The texts sit in one typed constant, grouped by blank lines that roughly follow those
 * stages. Nothing is computed here; placeholders stay in the strings until a caller fills them.
 * The English module is consulted for its type alone.
 */
import type * as english from '../en/set-up-sensors';
import type { TextsOf } from '../languages';

/**
 * A sensor is "Melder", a masculine noun, so later texts call a single one "er" and several "sie";
 * choosing another noun means revising those pronouns too. In the two step texts, \n separates one
 * instruction from the next, giving two steps each, so a further step needs its own \n. The
 * counter takes position first and total second: 2 and 5 give "Melder 2 von 5". The
 * temperature-order message speaks of a first and a second value, which reads correctly only where
 * the "Kälter als" limit is shown before "Wärmer als".
 */
export const setUpSensors: TextsOf<'de', typeof english.setUpSensors> = {
  'onboarding.flood-sensors.title': 'Wassermelder',
  'onboarding.flood-sensors.get-ready': 'Weck sie auf',
  'onboarding.flood-sensors.get-ready-why': 'Lass sie vorerst alle in der Nähe deines Handys.',
  'onboarding.preinstruction.fs-steps':
    'Stecke den Hub in der Nähe deines WLAN-Routers ein.\nZieh die Lasche aus jedem Melder, bis sein Licht blinkt.',
  'onboarding.preinstruction.find-good-spot': 'Bring jeden Melder an seinen Platz',
  'onboarding.preinstruction.choose-location-to-detect-water':
    'Er muss dort liegen, wo sich Wasser zuerst sammelt.',
  'onboarding.preinstruction.place-steps':
    'Leg ihn flach auf den Boden, an die tiefste Stelle.\nAm besten neben die Waschmaschine, den Boiler oder unter ein Spülbecken.',

  'onboarding.flood-sensors.find-quick-step-guide': 'Scanne den Code auf der Schachtel',
  'onboarding.flood-sensors.select-manually': 'Aus einer Liste wählen',
  'onboarding.flood-sensors.qr-code-error': 'Dieser Code gehört zu etwas anderem.',
  'onboarding.flood-sensors.select-device-from-list': 'Sind das deine?',
  'onboarding.flood-sensors.all-device-on': 'Alle mit Häkchen werden nacheinander eingerichtet.',
  'onboarding.flood-sensors.not-heard': '%1$s · noch nicht gehört',
  'onboarding.flood-sensors.needs-reset': '%1$s · muss zurückgesetzt werden',
  'onboarding.flood-sensors.reset-ends-alarms':
    'Wenn sie schon jemanden warnen, ist das nach dem Zurücksetzen vorbei.',
  'onboarding.flood-sensors.saving-details': 'Deine Geräte werden gespeichert\u00A0…',
  'onboarding.flood-sensors.error-saving-details':
    'Es ließen sich nicht alle speichern. Prüfe deine Internetverbindung und versuche es dann noch einmal.',

  'onboarding.flood-sensors.now-sensors': 'Jetzt die Melder',
  'onboarding.flood-sensors.need-hub': 'Jetzt brauchen sie einen Hub',
  'onboarding.flood-sensors.mute': 'Ohne Hub können sie dich nicht warnen.',
  'onboarding.flood-sensors.set-up-hub': 'Hub einrichten',
  'onboarding.flood-sensors.by-label': 'Es ist der mit der Aufschrift %1$s.',
  'onboarding.flood-sensors.count': 'Melder %1$s von %2$s',
  'flood-sensor.settings.select-location': 'Wo liegt er?',
  'onboarding.flood-sensors.locate-blinking-sensor': 'Er blinkt jetzt. Bei einem Alarm erfährst du den Raum.',
  'onboarding.flood-sensors.blink-again': 'Noch einmal blinken lassen',
  'flood-sensor.default-room.basement': 'Keller',
  'flood-sensor.default-room.bathroom': 'Bad',
  'flood-sensor.default-room.bedroom': 'Schlafzimmer',
  'flood-sensor.default-room.furnace-room': 'Heizungsraum',
  'flood-sensor.default-room.kitchen': 'Küche',
  'flood-sensor.default-room.laundry-room': 'Waschküche',
  'flood-sensor.default-room.living-room': 'Wohnzimmer',
  'flood-sensor.settings.custom-location': 'Anderswo',
  'flood-sensor.settings.custom-location-name': 'In welchem Raum?',

  'flood-sensor.settings.title': 'Alarme',
  'flood-sensor.settings.question': 'Wann soll er dich warnen?',
  'flood-sensor.settings.always-when-wet': 'Wenn er nass wird, warnt er dich immer.',
  'temp-alert-settings': 'Temperatur',
  'flood-sensor.settings.low-temp': 'Kälter als',
  'flood-sensor.settings.high-temp': 'Wärmer als',
  'flood-sensor.settings.set-temp-settings': 'Frost kann ein Rohr platzen lassen.',
  'flood-sensor.settings.ensure-temp-order': 'Der zweite Wert muss über dem ersten liegen.',
  'flood-sensor.settings.when-wet': 'Wenn er nass wird',
  'flood-sensor.settings.auto-shut-off': 'Wasser abstellen',
  'flood-sensor.settings.auto-shut-off-description': 'Braucht ein verbundenes Absperrventil',
};
