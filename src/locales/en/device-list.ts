/** Finding and choosing a device. */
export const deviceList = {
  'flood-sensors': 'Flood sensors',
  'search-devices': 'Search devices',
  'switch-devices.control-by-selecting': 'Tap the one you want to use',
  'switch-devices.my-devices': 'My devices',
  'switch-devices.shared': 'Shared with me',
  'switch-devices.last-used': 'Last used',
  'devices.pro-map': 'What should the map show?',
  'devices.pro-map-all': 'Show all on the map',
  'devices.pro-map-selection': 'Show %1$s on the map',
  'devices.pro-choose': 'Choose devices',
  'devices.nothing-found': 'No devices found',
  'devices.nothing-found.text': 'Try another part of its name, its address or its owner’s name.',
};
