/** What stands beside a device's picture, and what a screen reader says of the signs on it. */
export const deviceRows = {
  'device.name.generic': 'Device',
  'name-colon-format': 'Name: %1$s',
  'mac-address-format': 'MAC address: %1$s',
  'device-details.stations-setup': '%1$s %1$[zone|zones] set up',
  'connected-status-colon-format': 'Status: %1$s',
  'my-tavlo.integrations.derovive.model-number': 'Model: %1$s',
  'my-tavlo.integrations.derovive.location': 'Location: %1$s',
  'my-tavlo.integrations.derovive.water-status': 'Water: %1$s',

  'device-sign.red-alert': 'Needs attention',
  'device-sign.yellow-warning': 'Low battery',
  'device-sign.bluetooth': 'Connected with Bluetooth',
  'device-sign.green-check': 'All is well',
  'device-sign.in-use': 'In use',
};
