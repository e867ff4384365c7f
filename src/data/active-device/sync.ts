import { getDeviceInfo, getDeviceStatus, getSmartAccessories, setDateTime } from '@/data/socket/writer';
import { Newest } from '@/util/newest';
import { getFullState } from '@/lib/ble/state-machine';
import { mayControl } from '@/data/device/access';
import { read } from '@/db/core';
import { warn } from '@/util/log';

/** There is one sync with a device at a time. */
export const syncs = new Newest();

/** Runs the sync. One that still runs is ended by it, and does no more. */
export function checkSyncPromise(sync: (signal: AbortSignal) => Promise<void>): Promise<void> {
  if (syncs.isRunning) {
    const { state } = getFullState();
    warn('A user must of switched device. Cancelling a sync promise during ble state: ', state, '.');
    syncs.end();
    warn('Cancelled sync with state as:', state, '(will now reset for next sync)');
  }
  return syncs.run(sync);
}

const questions = [getDeviceStatus, getDeviceInfo, getSmartAccessories];

function stepsFor(deviceId: string) {
  const device = read(['records', 'devices', deviceId]);
  return device !== undefined && mayControl(device) ? [setDateTime, ...questions] : questions;
}

/** Sets the device's clock through the cloud, where the person may do so, and asks the device how it is. */
export const syncWebsocket = (deviceId: string): Promise<void> =>
  checkSyncPromise(async signal => {
    for (const step of stepsFor(deviceId)) {
      if (signal.aborted) return;
      await step(deviceId);
    }
  });
