import { error, warn } from '@/util/log';
import { isBleConnected, isBleConnecting } from '@/data/device';
import type { DeviceRecord } from '@/schema/device';
import { activeDeviceOrAlternative } from '@/data/active-device/alternative';
import { disconnect } from '@/data/link/ble';
import { endFlow } from '@/data/flow-data';
import { isActive } from '@/lib/app-state';
import { isUpdatingViaBle } from '@/data/device/update-state';
import { isUsingBle } from '@/data/active-device';
import { read } from '@/db/core';
import { runInBackground } from '@/platform/background-timer';

/** iOS gives an app half a minute in the background. */
const backgroundTimeoutSeconds = 20;

let cancel: (() => void) | undefined;

/** The Bluetooth link to the device serves nothing while the app is away: others may want to use it. */
export const shouldDisconnect = (device: DeviceRecord): boolean =>
  isUsingBle() &&
  read('onboarding') === undefined &&
  read('forms.device-detail.state.wifi-ap-list') === undefined &&
  read('forms.device-detail.state.active-mesh-id') === undefined &&
  !isUpdatingViaBle(device) &&
  (isBleConnected(device) || isBleConnecting(device));

async function release(): Promise<void> {
  cancel = undefined;
  const device = activeDeviceOrAlternative();
  // Much may have begun since the timer did; a link in use stays.
  if (isActive() || device === undefined || !shouldDisconnect(device)) return;
  warn('Disconnecting timer (', backgroundTimeoutSeconds, ' seconds in background).');
  endFlow(device.id);
  await disconnect();
}

/** People are back: the link stays. */
export function removeBackgroundTimer(): void {
  cancel?.();
  cancel = undefined;
}

/** Ends a link that nobody needs if people stay away for a while. */
export function startBackgroundTimer(): void {
  removeBackgroundTimer();
  cancel = runInBackground(() => {
    release().catch(failure => error('Could not release the device:', failure));
  }, backgroundTimeoutSeconds * 1000);
}
