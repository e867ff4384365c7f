/*
 * Supplies Spanish names for the kinds of device and the patterns that label a zone by number,
 * with or without its name.
 */
import type * as english from '../en/device-names';
import type { TextsOf } from '../languages';

/**
 * In the two-value patterns %1$s is the number and %2$s the name: 3 and “Rosas” give “3. Rosas” in
 * the short form and “Zona 3: Rosas” in the long one. Swapping the numbers would swap the values.
 */
export const deviceNames: TextsOf<'es', typeof english.deviceNames> = {
  'device.name.smart-outdoor-timer': 'Programador exterior',
  'device.name.smart-indoor-timer': 'Programador interior',
  'device.name.smart-hose-tap-timer': 'Programador de manguera',
  'device.name.smart-sprinkler-timer': 'Programador de aspersores',
  'device.name.bridge': 'Hub',
  'device.name.flood-sensor': 'Sensor de inundación',
  'zone-x': 'Zona %1$s',
  'zone.name-number-format': '%1$s. %2$s',
  'zone.text-name-number-format': 'Zona %1$s: %2$s',
};
