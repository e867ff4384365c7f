/*
 * Gives French names to the kinds of device and the patterns for naming a zone, typed from the
 * English table.
 */
import type * as english from '../en/device-names';
import type { TextsOf } from '../languages';

export const deviceNames: TextsOf<'fr', typeof english.deviceNames> = {
  'device.name.smart-outdoor-timer': 'Programmateur d’extérieur',
  'device.name.smart-indoor-timer': 'Programmateur d’intérieur',
  'device.name.smart-hose-tap-timer': 'Programmateur de robinet',
  'device.name.smart-sprinkler-timer': 'Programmateur d’arrosage',
  'device.name.bridge': 'Hub',
  'device.name.flood-sensor': 'Détecteur d’eau',
  'zone-x': 'Zone %1$s',
  'zone.name-number-format': '%1$s. %2$s',
  'zone.text-name-number-format': 'Zone %1$s\u00A0: %2$s',
};
