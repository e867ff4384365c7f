/** How devices and their zones are called while nobody gave them a name, or beside it. */
export const deviceNames = {
  'device.name.smart-outdoor-timer': 'Outdoor timer',
  'device.name.smart-indoor-timer': 'Indoor timer',
  'device.name.smart-hose-tap-timer': 'Hose timer',
  'device.name.smart-sprinkler-timer': 'Sprinkler timer',
  'device.name.bridge': 'Hub',
  'device.name.flood-sensor': 'Flood sensor',
  'zone-x': 'Zone %1$s',
  'zone.name-number-format': '%1$s. %2$s',
  'zone.text-name-number-format': 'Zone %1$s: %2$s',
};
