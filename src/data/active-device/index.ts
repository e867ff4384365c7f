/** The device that the person works with, how the app gets to it, and the change to another. */
export { fetchSprinklerTimerData } from './fetches';
export {
  isUsingBle,
  isUsingWebsocket,
  setBleSocket,
  setDeviceSocket,
  setWebsocket,
  startWithCloud,
} from './socket';
export { modalName, openHome, switchDevice } from './switch';
export { expectRemoval, removedModal } from './removed';
export { startDeviceSession, stopDeviceSession } from './session';
