/*
 * Labels the details in a device's row in Polish and puts its status signs into words.
 */
import type * as english from '../en/device-rows';
import type { TextsOf } from '../languages';

/**
 * The zone count uses its first argument twice, once as the number and once to pick a plural form:
 * 1 strefę, 3 strefy, 5 stref. The sign texts give the meaning, not the colour.
 */
export const deviceRows: TextsOf<'pl', typeof english.deviceRows> = {
  'device.name.generic': 'Urządzenie',
  'name-colon-format': 'Nazwa: %1$s',
  'mac-address-format': 'Adres MAC: %1$s',
  'device-details.stations-setup': 'Ustawiono %1$s %1$[strefę|strefy|stref]',
  'connected-status-colon-format': 'Stan: %1$s',
  'my-tavlo.integrations.derovive.model-number': 'Model: %1$s',
  'my-tavlo.integrations.derovive.location': 'Miejsce: %1$s',
  'my-tavlo.integrations.derovive.water-status': 'Woda: %1$s',

  'device-sign.red-alert': 'Wymaga uwagi',
  'device-sign.yellow-warning': 'Słaba bateria',
  'device-sign.bluetooth': 'Połączenie przez Bluetooth',
  'device-sign.green-check': 'Wszystko w porządku',
  'device-sign.in-use': 'W użyciu',
};
