import { getDeviceInfo, getDeviceStatus, getSmartAccessories, setDateTime } from '@/data/socket/writer';
import { getFullState } from '@/lib/ble/state-machine';
import { warn } from '@/util/log';

let running: AbortController | undefined;

/** Runs a sync with a device. There is one at a time: a new one ends the one before, which then does no more. */
export async function checkSyncPromise(sync: (signal: AbortSignal) => Promise<void>): Promise<void> {
  if (running !== undefined) {
    const { state } = getFullState();
    warn('A user must of switched device. Cancelling a sync promise during ble state: ', state, '.');
    running.abort();
    warn('Cancelled sync with state as:', state, '(will now reset for next sync)');
  }
  const own = new AbortController();
  running = own;
  try {
    await sync(own.signal);
  } finally {
    if (running === own) running = undefined;
  }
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
