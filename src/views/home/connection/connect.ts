import { closeModal, read } from '@/db/core';
import { commandModal, reachDevice } from '@/components/sprinkler-timer/run-command';
import { ensureConnected, isReachable } from '@/data/ble-connect';
import { linkByBluetooth, networks, openAccessPoint } from '@/data/home/links';
import type { DeviceRecord } from '@/schema/device';
import { deviceIsa } from '@/models/device-models';
import { isBleConnected } from '@/data/device';
import { navigate } from '@/navigators/core';
import { t } from '@/locales/core';
import { visitSignal } from '../visit';

const deviceOf = (deviceId: string) => read(['records', 'devices', deviceId], { id: deviceId });

/** Says that the phone connects, and what to do if that fails. True when people are still there and it worked. */
async function connect(
  deviceId: string,
  title: string,
  link: (device: DeviceRecord) => Promise<void>,
): Promise<boolean> {
  const signal = visitSignal();
  const isReached = await reachDevice(deviceId, { title, body: t('connecting-bluetooth') }, link);
  if (isReached) closeModal(commandModal);
  return isReached && !signal.aborted;
}

/** Comes before a choice that makes sense only for a device that can be told. */
export const makeReachable = async (deviceId: string): Promise<boolean> =>
  isReachable(deviceOf(deviceId)) || connect(deviceId, t('home.water-manually'), ensureConnected);

export const connectByBluetooth = (deviceId: string): Promise<boolean> =>
  connect(deviceId, t('control-via-bluetooth'), linkByBluetooth);

/** Opens the Wi-Fi settings of a device that is offline: it is told of them over Bluetooth. */
export async function openWifiSettings(deviceId: string): Promise<void> {
  const device = deviceOf(deviceId);
  if (deviceIsa(device, 'comm-model/wifi-json')) openAccessPoint();
  else if (isBleConnected(device) || (await connectByBluetooth(deviceId)))
    navigate(networks.wifi, { 'device-id': deviceId });
}
