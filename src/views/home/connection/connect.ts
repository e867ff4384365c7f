import { closeModal, readDevice, untilClosed } from '@/db/core';
import { connectBle, ensureConnected, isReachable, linkBle } from '@/data/active-device/connect';
import { isBleConnected, isConnected } from '@/data/device';
import { offerAgain, offerUpdate } from '@/data/firmware/offer';
import { tellBattery, untilBatteryIsTold } from '@/data/home/battery';
import type { DeviceRecord } from '@/schema/device';
import { bleConnectModal } from '@/data/link/dialog';
import { commandModal } from '@/data/command/dialog';
import { deviceIsa } from '@/models/device-models';
import { error } from '@/util/log';
import { fetch } from '@/data/fetch';
import { navigate } from '@/lib/navigation';
import { reachDevice } from '@/data/command/run';
import { t } from '@/locales/core';
import { visitSignal } from '@/components/screen/current-visit';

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

/** Without a link the cloud leads to the device again, which is not enough for what comes next. */
const linkUntil = (isEnough: (device: DeviceRecord) => boolean) => async (device: DeviceRecord) => {
  await connectBle(device);
  if (!isEnough(readDevice(device.id))) throw new Error('The device is out of reach');
};

/**
 * Comes before a choice that makes sense only for a device that can be told. Who is linked to one with a low battery
 * is told of that first.
 */
export async function makeReachable(deviceId: string): Promise<boolean> {
  if (isReachable(readDevice(deviceId))) return true;
  const signal = visitSignal();
  if (!(await connect(deviceId, t('home.water-manually'), ensureConnected))) return false;
  await untilBatteryIsTold(readDevice(deviceId));
  return !signal.aborted;
}

/** A dialog of its own tells how that goes, and what to do when it fails. */
export async function connectByBluetooth(deviceId: string): Promise<void> {
  const signal = visitSignal();
  offerAgain();
  try {
    await linkBle(readDevice(deviceId));
  } catch (failure) {
    return error('Could not connect by Bluetooth:', failure);
  }
  if (signal.aborted || tellBattery(readDevice(deviceId))) return;
  await offerUpdate(readDevice(deviceId), signal);
}

/** True once the phone is linked to a device that has no other way, be it only after people have tried again. */
async function linkAtLast(deviceId: string): Promise<boolean> {
  await linkBle(readDevice(deviceId)).catch(error);
  await untilClosed(bleConnectModal);
  return isBleConnected(readDevice(deviceId));
}

/** Networks of which a device can have settings, each with the screen for them. */
const settings = {
  ethernet: 'my-tavlo.device-detail.configure-ethernet.configure',
  cellular: 'my-tavlo.device-detail.configure-cellular.configure',
  wifi: 'my-tavlo.device-detail.update-wifi',
} as const;

export type Network = keyof typeof settings;

export const networksOf = (device: DeviceRecord): readonly Network[] =>
  (Object.keys(settings) as Network[]).filter(network => deviceIsa(device, `comm-model/${network}`));

/** Opens the settings of one of the device's networks, with all that is known about them now. */
export async function openNetworkSettings(deviceId: string, network: Network): Promise<void> {
  const device = readDevice(deviceId);
  // The first timers with Wi-Fi are told their network through one of their own.
  if (deviceIsa(device, 'comm-model/wifi-json'))
    return navigate('my-tavlo.device-detail.update-wifi-g1-step1', { 'device-id': deviceId });

  const signal = visitSignal();
  const news = Promise.all([
    fetch('device', deviceId, { signal }),
    fetch('network_topology', device.network_topology_id, { signal }),
    fetch('mesh', device.mesh_id, { signal }),
  ]);
  // Over Bluetooth a device can be told a new network also when it is offline.
  const title = t(`updates.update-${network}-settings`);
  const reach = () =>
    isConnected(device) ? connect(deviceId, title, linkUntil(isConnected)) : linkAtLast(deviceId);
  if (!isBleConnected(device) && !(await reach())) return;
  await news;
  if (!signal.aborted) navigate(settings[network], { 'device-id': deviceId });
}
