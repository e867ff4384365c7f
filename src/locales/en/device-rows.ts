/** What stands beside a device's picture, and what a screen reader says of the signs on it. */
export const deviceRows = {
  'device.name.generic': 'Device',
  'name-colon-format': 'Name: %1$s',
  'mac-address-format': 'MAC address: %1$s',
  'device-details.stations-setup': 'Your timer has %2$s %2$[zone|zones]',
  'connected-status-colon-format': 'Status: %1$s',
  'my-tavlo.integrations.derovive.model-number': 'Model: %1$s',
  'my-tavlo.integrations.derovive.location': 'Location: %1$s',
  'my-tavlo.integrations.derovive.water-status': 'Water: %1$s',

  'device-sign.red-alert': 'Needs attention',
  'device-sign.yellow-warning': 'Low battery',
  'device-sign.bluetooth': 'Connected with Bluetooth',
  'device-sign.green-check': 'All is well',
  'device-sign.active': 'The one you’re using',
  'device-sign.in-use': 'In use',
};
