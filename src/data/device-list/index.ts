/** The list of all devices that somebody can reach: what stands in it, and what is searched for. */
export { type ListedDevice, getDevicesMatching, isValve, listDevices } from './devices';
export { fetchDevices, isListComplete, leaveDeviceList, refreshDevices } from './fetches';
export { searchFor, toggleSearch } from './search';
export { type DeviceSection, groupDevicesByUser } from './sections';
export { endSelection, mapDevices, selectDevice, startSelection } from './selection';
