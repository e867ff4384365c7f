/** The device that the person works with, how the app gets to it, and the change to another. */
export { checkSyncPromise, syncWebsocket } from './sync';
export { fetchFloodSensorData, fetchSprinklerTimerData } from './fetches';
export {
  clearActiveDeviceSocket,
  isUsingBle,
  isUsingWebsocket,
  setActiveDeviceSocket,
  setBleSocket,
  setDeviceSocket,
  setWebsocket,
} from './socket';
export { modalName, switchDevice } from './switch';
export { expectRemoval, removedModal } from './removed';
export { startDeviceSession, stopDeviceSession } from './session';
