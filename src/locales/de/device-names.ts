/*
 * Gives German names to kinds of devices and patterns for naming zones.
 */
import type * as english from '../en/device-names';
import type { TextsOf } from '../languages';

/**
 * The zone's number comes first and its name second: 3 and "Rosen" give "3. Rosen" or "Zone 3:
 * Rosen". The no-break space holds "Zone" and its number together.
 */
export const deviceNames: TextsOf<'de', typeof english.deviceNames> = {
  'device.name.smart-outdoor-timer': 'Außen-Timer',
  'device.name.smart-indoor-timer': 'Innen-Timer',
  'device.name.smart-hose-tap-timer': 'Schlauch-Timer',
  'device.name.smart-sprinkler-timer': 'Sprinkler-Timer',
  'device.name.bridge': 'Hub',
  'device.name.flood-sensor': 'Wassermelder',
  'zone-x': 'Zone\u00A0%1$s',
  'zone.name-number-format': '%1$s. %2$s',
  'zone.text-name-number-format': 'Zone\u00A0%1$s: %2$s',
};
