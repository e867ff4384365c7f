/*
 * Gives product kinds their Portuguese names and sets the patterns that label a zone by number, by
 * name or by both.
 */
import type * as english from '../en/device-names';
import type { TextsOf } from '../languages';

export const deviceNames: TextsOf<'pt', typeof english.deviceNames> = {
  'device.name.smart-outdoor-timer': 'Programador externo',
  'device.name.smart-indoor-timer': 'Programador interno',
  'device.name.smart-hose-tap-timer': 'Temporizador de torneira',
  'device.name.smart-sprinkler-timer': 'Programador de aspersores',
  'device.name.bridge': 'Hub',
  'device.name.flood-sensor': 'Sensor de vazamento',
  'zone-x': 'Zona\u00A0%1$s',
  'zone.name-number-format': '%1$s. %2$s',
  'zone.text-name-number-format': 'Zona\u00A0%1$s: %2$s',
};
