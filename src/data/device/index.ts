/** Questions about a device that screens and services ask. */
export { batteryPercent, isFirmwareUpgradeBatteryWarning, isLowBattery, isWarningBattery } from './battery';
export {
  canControlBle,
  isBleConnected,
  isBleConnecting,
  isConnected,
  isDisconnected,
  isLinked,
  isOnlyNear,
} from './bluetooth';
export {
  isAsleep,
  isBleOnly,
  isCellConnected,
  isCellInterface,
  isCloudCapable,
  isCloudConnected,
  isCloudLinkKnown,
  isEthernetConnected,
  isEthernetInterface,
  isUnheard,
} from './connectivity';
export { numberOfSupportedFlowMeters, stationHasFlowSensor } from './flow-sensors';
export {
  bridgeForMeshId,
  bridgesForNetworkTopologyId,
  getHubUrl,
  getMeshBridgeId,
  isBridgeKnown,
} from './hubs';
export {
  atAddress,
  defaultDeviceName,
  deviceToOwnerName,
  fullName,
  hasLocation,
  isOneStationTimerWithExistingZone,
  nameAndStreet,
  randomHostName,
  siteOf,
  streetOf,
} from './identity';
export { saveDevice } from './save';
export { getRainDelay, getRunModeString, isInRainDelay } from './status';
export {
  isSmartAccessoryConnected,
  safeZone,
  zoneName,
  zoneNumberName,
  zoneSerialNumber,
  zoneTextNumber,
  zoneTextNumberName,
} from './zones';
