/*
 * Provides the Italian texts for flood sensors and their alerts, covering both the moment
 * something goes wrong and the moment it is well again.
 */
import type * as english from '../en/flood-sensors';
import type { TextsOf } from '../languages';

/**
 * Most alerts have a counterpart: water and dry, low battery and battery good, offline and online
 * again. `temp-alert` gives no direction, unlike the high and low texts. `unknown-alert` suits an
 * alert this app version cannot name, since it asks for a newer app.
 */
export const floodSensors: TextsOf<'it', typeof english.floodSensors> = {
  'for-you.sensors': 'I miei sensori',
  'flood-sensor.home.none': 'Ancora nessun sensore di allagamento',
  'flood-sensor.home.anywhere': 'Senza stanza',
  'flood-sensor.battery': 'Batteria %1$s',
  'flood-sensor.alert.water-detected': 'Acqua rilevata',
  'flood-sensor.alert.what-to-do': 'Chiudi l’acqua alla valvola generale, poi asciuga il sensore.',
  'flood-sensor.alert.no-water-detected': 'Asciutto',
  'flood-sensor.alert.high-temp-alert': 'Troppo caldo',
  'flood-sensor.alert.low-temp-alert': 'Troppo freddo',
  'flood-sensor.alert.temp-alert': 'Controlla la temperatura',
  'flood-sensor.alert.temp-ok': 'La temperatura va bene',
  'flood-sensor.alert.silent': 'Nessuna notizia finora',
  'flood-sensor.alert.low-battery': 'Batteria scarica',
  'flood-sensor.alert.battery-good': 'La batteria è di nuovo a posto',
  'flood-sensor.alert.device-connected': 'Di nuovo online',
  'flood-sensor.alert.device-disconnected': 'Offline',
  'flood-sensor.alert.unknown-alert': 'Per questo avviso serve una versione più recente dell’app',
  'no-past-alerts': 'Finora nessuna segnalazione',
};
