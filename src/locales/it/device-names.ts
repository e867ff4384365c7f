/*
 * Names the device kinds and formats zone labels in Italian.
 */
import type * as english from '../en/device-names';
import type { TextsOf } from '../languages';

export const deviceNames: TextsOf<'it', typeof english.deviceNames> = {
  'device.name.smart-outdoor-timer': 'Programmatore da esterno',
  'device.name.smart-indoor-timer': 'Programmatore da interno',
  'device.name.smart-hose-tap-timer': 'Programmatore da rubinetto',
  'device.name.smart-sprinkler-timer': 'Programmatore per irrigatori',
  'device.name.bridge': 'Hub',
  'device.name.flood-sensor': 'Sensore di allagamento',
  'zone-x': 'Zona\u00A0%1$s',
  'zone.name-number-format': '%1$s. %2$s',
  'zone.text-name-number-format': 'Zona\u00A0%1$s: %2$s',
};
