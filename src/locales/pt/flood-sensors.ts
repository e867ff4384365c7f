/*
 * Names in Portuguese what a leak sensor reports about water, temperature, battery and connection,
 * and what to show when there is nothing to report.
 */
import type * as english from '../en/flood-sensors';
import type { TextsOf } from '../languages';

/**
 * Several alerts come with their all-clear, such as "Água detectada" and "Seco", or "Offline" and
 * "Online de novo", so a changed wording should still read as the opposite of its partner.
 * 'flood-sensor.battery' adds no percent sign; to show "Bateria 80%" the argument has to be "80%".
 */
export const floodSensors: TextsOf<'pt', typeof english.floodSensors> = {
  'for-you.sensors': 'Meus sensores',
  'flood-sensor.home.none': 'Nenhum sensor de vazamento ainda',
  'flood-sensor.home.anywhere': 'Sem cômodo',
  'flood-sensor.battery': 'Bateria %1$s',
  'flood-sensor.alert.water-detected': 'Água detectada',
  'flood-sensor.alert.what-to-do': 'Feche a água no registro geral e depois seque o sensor.',
  'flood-sensor.alert.no-water-detected': 'Seco',
  'flood-sensor.alert.high-temp-alert': 'Quente demais',
  'flood-sensor.alert.low-temp-alert': 'Frio demais',
  'flood-sensor.alert.temp-alert': 'Verifique a temperatura',
  'flood-sensor.alert.temp-ok': 'Temperatura normal',
  'flood-sensor.alert.silent': 'Ainda não deu notícia',
  'flood-sensor.alert.low-battery': 'Bateria fraca',
  'flood-sensor.alert.battery-good': 'A bateria está boa de novo',
  'flood-sensor.alert.device-connected': 'Online de novo',
  'flood-sensor.alert.device-disconnected': 'Offline',
  'flood-sensor.alert.unknown-alert': 'Este alerta precisa de uma versão mais nova do app',
  'no-past-alerts': 'Nada foi relatado ainda',
};
