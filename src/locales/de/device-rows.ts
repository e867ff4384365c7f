/*
 * Gives the German wording for rows that describe a device, and for the meaning of its status
 * sign.
 */
import type * as english from '../en/device-rows';
import type { TextsOf } from '../languages';

/**
 * `stations-setup` uses its first argument twice, as the number and to choose the noun: 1 gives "1
 * Zone eingerichtet", 4 gives "4 Zonen eingerichtet".
 */
export const deviceRows: TextsOf<'de', typeof english.deviceRows> = {
  'device.name.generic': 'Gerät',
  'name-colon-format': 'Name: %1$s',
  'mac-address-format': 'MAC-Adresse: %1$s',
  'device-details.stations-setup': '%1$s %1$[Zone|Zonen] eingerichtet',
  'connected-status-colon-format': 'Status: %1$s',
  'my-tavlo.integrations.derovive.model-number': 'Modell: %1$s',
  'my-tavlo.integrations.derovive.location': 'Ort: %1$s',
  'my-tavlo.integrations.derovive.water-status': 'Wasser: %1$s',

  'device-sign.red-alert': 'Braucht dich',
  'device-sign.yellow-warning': 'Batterie schwach',
  'device-sign.bluetooth': 'Über Bluetooth verbunden',
  'device-sign.green-check': 'Alles in Ordnung',
  'device-sign.in-use': 'In Benutzung',
};
