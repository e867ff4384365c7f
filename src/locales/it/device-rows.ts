/*
 * Labels the details and status signs shown for a device in Italian.
 */
import type * as english from '../en/device-rows';
import type { TextsOf } from '../languages';

/**
 * In `device-details.stations-setup` argument 1 is used twice: as the number and for the bracket,
 * which holds the singular and then the plural form. The intended results are "1 zona configurata"
 * and "3 zone configurate".
 */
export const deviceRows: TextsOf<'it', typeof english.deviceRows> = {
  'device.name.generic': 'Dispositivo',
  'name-colon-format': 'Nome: %1$s',
  'mac-address-format': 'Indirizzo MAC: %1$s',
  'device-details.stations-setup': '%1$s %1$[zona configurata|zone configurate]',
  'connected-status-colon-format': 'Stato: %1$s',
  'my-tavlo.integrations.derovive.model-number': 'Modello: %1$s',
  'my-tavlo.integrations.derovive.location': 'Posizione: %1$s',
  'my-tavlo.integrations.derovive.water-status': 'Acqua: %1$s',

  'device-sign.red-alert': 'Richiede attenzione',
  'device-sign.yellow-warning': 'Batteria scarica',
  'device-sign.bluetooth': 'Connesso via Bluetooth',
  'device-sign.green-check': 'Tutto a posto',
  'device-sign.in-use': 'In uso',
};
