import { subscribe, unsubscribe } from '@/lib/socket';
import type { DeviceRecord } from '@/schema/device';
import { deviceIsa } from '@/models/device-models';
import { getFullState } from '@/lib/ble/state-machine';
import { returnToCloud } from '@/data/active-device/connect';
import { showDp41FactoryResetModal } from './dp41-factory-reset-modal';
import { sleep } from '@/util/waiting';

const subscription = 'home-write-failures';

/** Phones fail what they were writing before they tell that the link is gone. */
const judgedAfterMs = 2_000;

/** A link that is ending loses what was still to be written: that says nothing about the device. */
const isEnding = () =>
  ['ble-state/device-disconnecting', 'ble-state/device-disconnected', undefined].includes(
    getFullState().state,
  );

/** Small hose timers can stop to take anything over Bluetooth. Then only a reset at the timer helps. */
export function watchForDeafTimer(device: DeviceRecord, signal: AbortSignal): void {
  if (!deviceIsa(device, 'device-feature/may-turn-deaf')) return;
  subscribe('ble', subscription, async ({ event, mac_address }) => {
    if (event !== 'error-writing' || mac_address !== device.mac_address || isEnding()) return;
    const { at } = getFullState();
    await sleep(judgedAfterMs, signal);
    // Only a link that has stood all the time tells something about the device.
    if (signal.aborted || getFullState().at !== at || isEnding()) return;
    void returnToCloud();
    showDp41FactoryResetModal();
  });
  signal.addEventListener('abort', () => unsubscribe(subscription));
}
