import { type ResumedDevice, resumedDeviceInfo } from '@/data/resumed-device';
import { isBleConnected, isBleOnly } from '@/data/device';
import { isPro, read } from '@/db/core';
import { isUsingBle, setBleSocket, setWebsocket } from '@/data/active-device';
import type { DeviceRecord } from '@/schema/device';
import { fetch } from '@/data/fetch';
import { firmwareRun } from '@/data/firmware-run';
import { getDeviceStatus } from '@/data/socket/writer';
import { getFullState } from '@/lib/ble/state-machine';
import { reactionTo } from './reaction';
import { warn } from '@/util/log';

function wantsBle({ kind, device }: ResumedDevice): boolean {
  if (isBleConnected(device)) return true;
  if (kind === 'onboarding') return read('onboarding.current-device.socket-type') === 'ble';
  if (kind === 'device-detail') return firmwareRun()?.isUpdating(device) === true;
  return isUsingBle() || isBleOnly(device);
}

const reach = {
  bluetooth: setBleSocket,
  ask: ({ id }: DeviceRecord) => getDeviceStatus(id),
  cloud: () => setWebsocket(),
};

/** Finds the way back to the device that people were busy with, and asks what became of it meanwhile. */
export async function returnToDevice(): Promise<void> {
  const resumed = resumedDeviceInfo();
  if (resumed === undefined) return;
  const { device, kind } = resumed;
  const run = firmwareRun();
  const result = run?.resultOf(device);
  const { firmware, link } = reactionTo({
    kind,
    isPro: isPro(),
    wantsBle: wantsBle(resumed),
    hasBle: isBleConnected(device),
    asksPermission: getFullState().state === 'ble-state/checking-permissions',
    isUpdating: run?.isUpdating(device) === true,
    hasUpdated: result !== undefined,
    hasBackgroundTask: run?.isRunning() === true,
  });
  if (firmware === 'resume') run?.requestResume({ device, result });
  if (firmware === 'stop') {
    warn('Background task still running (or case unhandled). Killing.');
    run?.stop();
  }
  if (link === undefined) return;
  await reach[link](device);
  await fetch('device', device.id);
}
