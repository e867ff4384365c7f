/*
 * Puts the readings and alerts of water sensors into short French phrases, with matching texts for
 * trouble and for the return to normal, so a list of alerts can show both.
 */
import type * as english from '../en/flood-sensors';
import type { TextsOf } from '../languages';

/**
 * `silent` means that nothing has been reported yet, which is different from `no-water-detected`,
 * a sensor known to be dry. `unknown-alert` tells the user that a newer app is needed.
 */
export const floodSensors: TextsOf<'fr', typeof english.floodSensors> = {
  'for-you.sensors': 'Mes détecteurs',
  'flood-sensor.home.none': 'Pas encore de détecteurs d’eau',
  'flood-sensor.home.anywhere': 'Sans pièce',
  'flood-sensor.battery': 'Pile\u00A0: %1$s',
  'flood-sensor.alert.water-detected': 'Eau détectée',
  'flood-sensor.alert.what-to-do': 'Fermez l’eau à la vanne principale, puis séchez le détecteur.',
  'flood-sensor.alert.no-water-detected': 'Au sec',
  'flood-sensor.alert.high-temp-alert': 'Trop chaud',
  'flood-sensor.alert.low-temp-alert': 'Trop froid',
  'flood-sensor.alert.temp-alert': 'Vérifiez la température',
  'flood-sensor.alert.temp-ok': 'La température est bonne',
  'flood-sensor.alert.silent': 'N’a encore rien signalé',
  'flood-sensor.alert.low-battery': 'Pile faible',
  'flood-sensor.alert.battery-good': 'La pile est de nouveau bonne',
  'flood-sensor.alert.device-connected': 'De nouveau en ligne',
  'flood-sensor.alert.device-disconnected': 'Hors ligne',
  'flood-sensor.alert.unknown-alert': 'Cette alerte demande une version plus récente de l’app',
  'no-past-alerts': 'Rien n’a encore été signalé',
};
