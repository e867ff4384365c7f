import { getDeviceInfo, getDeviceStatus, getSmartAccessories, setDateTime } from '@/data/socket/writer';
import { Newest } from '@/util/newest';
import { getFullState } from '@/lib/ble/state-machine';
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

const steps = [setDateTime, getDeviceStatus, getDeviceInfo, getSmartAccessories];

/** Sets the device's clock through the cloud and asks the device how it is. */
export const syncWebsocket = (deviceId: string): Promise<void> =>
  checkSyncPromise(async signal => {
    for (const step of steps) {
      if (signal.aborted) return;
      await step(deviceId);
    }
  });
