/*
 * Words the state and alerts of flood sensors in Spanish, including the texts for a sensor without
 * a room and for an empty alert history.
 */
import type * as english from '../en/flood-sensors';
import type { TextsOf } from '../languages';

/**
 * Most alerts have a counterpart that ends them, such as water and dry, low battery and good
 * battery, or offline and online again. A sensor that has reported nothing gets its own text, so
 * silence is not shown as “Seco”. The unknown-alert entry covers kinds this version of the app
 * cannot name.
 */
export const floodSensors: TextsOf<'es', typeof english.floodSensors> = {
  'for-you.sensors': 'Mis sensores',
  'flood-sensor.home.none': 'Aún no hay sensores de inundación',
  'flood-sensor.home.anywhere': 'Sin cuarto',
  'flood-sensor.battery': 'Pila: %1$s',
  'flood-sensor.alert.water-detected': 'Agua detectada',
  'flood-sensor.alert.what-to-do': 'Cierra el agua en la válvula principal y luego seca el sensor.',
  'flood-sensor.alert.no-water-detected': 'Seco',
  'flood-sensor.alert.high-temp-alert': 'Demasiado calor',
  'flood-sensor.alert.low-temp-alert': 'Demasiado frío',
  'flood-sensor.alert.temp-alert': 'Revisa la temperatura',
  'flood-sensor.alert.temp-ok': 'La temperatura está bien',
  'flood-sensor.alert.silent': 'Aún no ha avisado nada',
  'flood-sensor.alert.low-battery': 'Poca pila',
  'flood-sensor.alert.battery-good': 'La pila está bien de nuevo',
  'flood-sensor.alert.device-connected': 'De nuevo en línea',
  'flood-sensor.alert.device-disconnected': 'Sin conexión',
  'flood-sensor.alert.unknown-alert': 'Esta alerta necesita una versión más nueva de la app',
  'no-past-alerts': 'Todavía no hay avisos',
};
