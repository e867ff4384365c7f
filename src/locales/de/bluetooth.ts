/*
 * Holds the German wording for connecting to a timer over Bluetooth, from searching through
 * connecting to syncing, and for the ways this can fail. Each failure text names its own remedy,
 * such as moving closer, granting a permission or resetting the timer, so showing the wrong key
 * sends people to the wrong cure.
 */
import type * as english from '../en/bluetooth';
import type { TextsOf } from '../languages';

export const bluetooth: TextsOf<'de', typeof english.bluetooth> = {
  bluetooth: 'Bluetooth',
  'ble-connect-modal.scanning': 'Dein Timer wird gesucht.\nBleib in seiner Nähe.',
  'ble-connect-modal.connecting': 'Verbindung zu deinem Timer\u00A0…',
  'ble-connect-modal.syncing': 'Dein Timer wird auf den neuesten Stand gebracht\u00A0…',
  'ble-connect-modal.device-not-found':
    'Wir finden deinen Timer nicht. Stell dich in seine Nähe und prüfe, ob er Strom hat. Vielleicht ist ein anderes Handy mit ihm verbunden.',
  'ble-connect-modal.no-key':
    'Wir konnten nicht laden, was wir zum Verbinden brauchen. Prüfe deine Internetverbindung und versuche es dann noch einmal.',
  'ble-connect-modal.cant-connect':
    'Die Verbindung zu deinem Timer ist nicht gelungen. Stell dich in seine Nähe und versuche es dann noch einmal.',
  'ble-connect-modal.device-sync-failed':
    'Dein Timer antwortet nicht mehr. Stell dich in seine Nähe und versuche es dann noch einmal.',
  'ble-connect-modal.no-answer':
    'Dein Timer antwortet diesem Handy nicht. Stell dich in seine Nähe und versuche es dann noch einmal. Wenn das nie hilft, setze ihn zurück und versuche es noch einmal.',
  'ble-connect-modal.factory-reset':
    'Dein Timer lässt dieses Handy nicht herein. Setze ihn auf die Werkseinstellungen zurück und richte ihn dann neu ein.',
  'ble-connect-modal.was-reset': '%1$s meldet, dass es zurückgesetzt wurde. Warst du das?',
  'ble-connect-modal.i-reset-it': 'Ja, das war ich',
  'ble-connect-modal.location-services-disabled':
    'Um deinen Timer zu finden, muss auf deinem Handy der Standort eingeschaltet sein.',
  'ble-connect-modal.location-not-authorized':
    'Um deinen Timer zu finden, muss die App deinen Standort kennen. Erlaube das in den Einstellungen.',
  'ble-connect-modal.location-only-rough':
    'Um deinen Timer zu finden, muss die App genau wissen, wo du bist. Erlaube den genauen Standort in den Einstellungen.',
  'ble-connect-modal.scanned-too-often':
    'Dein Handy hat zu oft nach Geräten gesucht und macht eine kurze Pause. Versuche es in einer halben Minute noch einmal.',
  'ble-connect-modal.phone-busy':
    'Dein Handy aktualisiert gerade ein anderes Gerät. In ein paar Minuten kann es sich hier verbinden.',
  'ble-connect-modal.nearby-devices':
    'Um deinen Timer zu finden, muss die App Geräte in der Nähe sehen. Erlaube das in den Einstellungen.',
  'ble-connect-modal.bluetooth-not-available':
    'Schalte Bluetooth ein, erlaube es der App und versuche es dann noch einmal.',
  'firmware-update-required.title': 'Dein Timer braucht ein Update',
  'firmware-update-required.body': 'Ohne das Update kann er nicht bewässern.',
};
