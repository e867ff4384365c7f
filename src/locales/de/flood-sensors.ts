/*
 * German wording for the water sensors: their list, their battery level and the alerts they send.
 */
import type * as english from '../en/flood-sensors';
import type { TextsOf } from '../languages';

/**
 * Most alerts come with an entry for the return to normal, such as water and dry, weak battery and
 * good battery, offline and online again. 'flood-sensor.alert.unknown-alert' is worded for a kind
 * of alert the app does not recognise, and 'flood-sensor.alert.silent' for a sensor that has not
 * reported yet, which is not the same as dry.
 */
export const floodSensors: TextsOf<'de', typeof english.floodSensors> = {
  'for-you.sensors': 'Meine Melder',
  'flood-sensor.home.none': 'Noch keine Wassermelder',
  'flood-sensor.home.anywhere': 'Ohne Raum',
  'flood-sensor.battery': 'Batterie %1$s',
  'flood-sensor.alert.water-detected': 'Wasser entdeckt',
  'flood-sensor.alert.what-to-do': 'Dreh das Wasser am Haupthahn ab und trockne dann den Melder.',
  'flood-sensor.alert.no-water-detected': 'Trocken',
  'flood-sensor.alert.high-temp-alert': 'Zu warm',
  'flood-sensor.alert.low-temp-alert': 'Zu kalt',
  'flood-sensor.alert.temp-alert': 'Prüfe die Temperatur',
  'flood-sensor.alert.temp-ok': 'Temperatur in Ordnung',
  'flood-sensor.alert.silent': 'Hat sich noch nicht gemeldet',
  'flood-sensor.alert.low-battery': 'Batterie schwach',
  'flood-sensor.alert.battery-good': 'Batterie wieder in Ordnung',
  'flood-sensor.alert.device-connected': 'Wieder online',
  'flood-sensor.alert.device-disconnected': 'Offline',
  'flood-sensor.alert.unknown-alert': 'Für diese Meldung braucht die App ein Update',
  'no-past-alerts': 'Bisher kam keine Meldung',
};
