/*
 * Names the kinds of device in Polish and sets how a zone's number and name are joined.
 */
import type * as english from '../en/device-names';
import type { TextsOf } from '../languages';

/**
 * The number comes first in both joined formats: 3 and Trawnik give "3. Trawnik" or "Strefa 3:
 * Trawnik".
 */
export const deviceNames: TextsOf<'pl', typeof english.deviceNames> = {
  'device.name.smart-outdoor-timer': 'Sterownik zewnętrzny',
  'device.name.smart-indoor-timer': 'Sterownik wewnętrzny',
  'device.name.smart-hose-tap-timer': 'Sterownik kranowy',
  'device.name.smart-sprinkler-timer': 'Sterownik zraszaczy',
  'device.name.bridge': 'Hub',
  'device.name.flood-sensor': 'Czujnik zalania',
  'zone-x': 'Strefa %1$s',
  'zone.name-number-format': '%1$s. %2$s',
  'zone.text-name-number-format': 'Strefa %1$s: %2$s',
};
