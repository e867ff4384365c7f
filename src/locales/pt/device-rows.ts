/*
 * Provides the Portuguese labels for the lines of a device row, along with short phrases for the
 * signs that show its condition.
 */
import type * as english from '../en/device-rows';
import type { TextsOf } from '../languages';

/**
 * 'device-details.stations-setup' uses its one argument twice, first as the number and then to
 * pick between the singular and plural in brackets: 1 reads "1 zona configurada" and 6 reads "6
 * zonas configuradas".
 */
export const deviceRows: TextsOf<'pt', typeof english.deviceRows> = {
  'device.name.generic': 'Dispositivo',
  'name-colon-format': 'Nome: %1$s',
  'mac-address-format': 'Endereço MAC: %1$s',
  'device-details.stations-setup': '%1$s %1$[zona configurada|zonas configuradas]',
  'connected-status-colon-format': 'Status: %1$s',
  'my-tavlo.integrations.derovive.model-number': 'Modelo: %1$s',
  'my-tavlo.integrations.derovive.location': 'Local: %1$s',
  'my-tavlo.integrations.derovive.water-status': 'Água: %1$s',

  'device-sign.red-alert': 'Precisa de atenção',
  'device-sign.yellow-warning': 'Bateria fraca',
  'device-sign.bluetooth': 'Conectado por Bluetooth',
  'device-sign.green-check': 'Tudo certo',
  'device-sign.in-use': 'Em uso',
};
