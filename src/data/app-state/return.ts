import { type ResumedDevice, resumedDeviceInfo } from './resumed-device';
import { isBleConnected, isBleConnecting, isBleOnly, isCloudConnected } from '@/data/device';
import { isPro, isShowingModal, read, readDevice } from '@/db/core';
import { isUsingBle, setDeviceSocket, setWebsocket } from '@/data/active-device';
import type { DeviceRecord } from '@/schema/device';
import { bleConnectModal } from '@/data/link/dialog';
import { fetch } from '@/data/fetch';
import { getDeviceStatus } from '@/data/socket/writer';
import { getFullState } from '@/lib/ble/state-machine';
import { isAnyUpdatingViaBle } from '@/data/device/update-state';
import { linkBle } from '@/data/active-device/connect';
import { reactionTo } from './reaction';

function wantsBle({ kind, device }: ResumedDevice): boolean {
  // The phone's own question about Bluetooth sends people away, too, while their link is coming about.
  if (isBleConnected(device) || isBleConnecting(device)) return true;
  if (kind === 'onboarding') return read('onboarding.current-device.socket-type') === 'ble';
  if (kind === 'device-detail') return false;
  return isUsingBle() || isBleOnly(device) || isShowingModal(bleConnectModal);
}

/** Who left with a link may be far from the garden by now, and who was told to allow Bluetooth may have done so. */
async function linkAgain(device: DeviceRecord): Promise<void> {
  if (isBleConnecting(device)) return;
  if (isShowingModal(bleConnectModal)) return linkBle(device);
  if (isCloudConnected(device)) await fetch('device', device.id);
  await setDeviceSocket(readDevice(device.id));
}

const reach = {
  bluetooth: linkAgain,
  ask: ({ id }: DeviceRecord) => getDeviceStatus(id),
  cloud: () => setWebsocket(),
};

/** Finds the way back to the device that people were busy with, and asks what became of it meanwhile. */
export async function returnToDevice(): Promise<void> {
  const resumed = resumedDeviceInfo();
  if (resumed === undefined) return;
  const { device, kind } = resumed;
  const link = reactionTo({
    kind,
    isPro: isPro(),
    wantsBle: wantsBle(resumed),
    hasBle: isBleConnected(device),
    asksPermission: getFullState().state === 'ble-state/checking-permissions',
    isUpdating: isAnyUpdatingViaBle(),
  });
  if (link === undefined) return;
  await reach[link](device);
  await Promise.all([fetch('device', device.id), fetch('device_authorizations', device.id)]);
}
