/*
 * Provides the Spanish labels for the details in a device's row and the words that go with its
 * status signs.
 */
import type * as english from '../en/device-rows';
import type { TextsOf } from '../languages';

/**
 * The station entry uses its value twice, once as the number and once to pick singular or plural:
 * 1 is meant to read “1 zona configurada” and 4 “4 zonas configuradas”. The sign texts tell what a
 * sign means and not its colour, so they still make sense when read without the picture.
 */
export const deviceRows: TextsOf<'es', typeof english.deviceRows> = {
  'device.name.generic': 'Dispositivo',
  'name-colon-format': 'Nombre: %1$s',
  'mac-address-format': 'Dirección MAC: %1$s',
  'device-details.stations-setup': '%1$s %1$[zona configurada|zonas configuradas]',
  'connected-status-colon-format': 'Estado: %1$s',
  'my-tavlo.integrations.derovive.model-number': 'Modelo: %1$s',
  'my-tavlo.integrations.derovive.location': 'Ubicación: %1$s',
  'my-tavlo.integrations.derovive.water-status': 'Suministro de agua: %1$s',

  'device-sign.red-alert': 'Necesita atención',
  'device-sign.yellow-warning': 'Poca pila',
  'device-sign.bluetooth': 'Conectado por Bluetooth',
  'device-sign.green-check': 'Todo está bien',
  'device-sign.in-use': 'En uso',
};
