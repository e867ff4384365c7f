/** The water valves of the linked service, as the rest of the app sees them. */
export {
  type DeroviveDevice,
  getDeroviveDevice,
  getDeroviveDevices,
  isDeroviveDeviceSetup,
  isDeviceInDeroviveConfiguration,
  isLent,
  isWaterOn,
} from './valves';
