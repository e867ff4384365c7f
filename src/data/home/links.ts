import { clear, closeModal, isShowingModal, read } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { connectBle } from '@/data/ble-connect';
import { deviceIsa } from '@/models/device-models';
import { fetch } from '@/data/fetch';
import { isBleConnected } from '@/data/device';
import { navigate } from '@/lib/navigation';
import { setWebsocket } from '@/data/active-device';
import { stopStream } from '@/data/flow-data';
import { error, warn } from '@/util/log';

/** The dialog with the device's connections. */
export const connectionModal = 'home.connection-modal';

/** Networks of which a device can have settings, each with the screen for them. */
export const networks = {
  ethernet: 'my-tavlo.device-detail.configure-ethernet.configure',
  cellular: 'my-tavlo.device-detail.configure-cellular.configure',
  wifi: 'my-tavlo.device-detail.update-wifi',
} as const;

export type Network = keyof typeof networks;

/** Nobody follows the device's flow any more. */
export function endFlow(deviceId: string): void {
  stopStream();
  clear(['flow', deviceId]);
}

const logFailure = (failure: unknown) => error('Could not change the connection:', failure);

/** Links the phone to the device over Bluetooth; without a link the cloud still leads to the device. */
export const linkByBluetooth = (device: DeviceRecord): Promise<void> => connectBle(device).catch(logFailure);

export const returnToCloud = (): Promise<void> => setWebsocket().catch(logFailure);

/** The first timers with Wi-Fi are told their network through one of their own. */
const openAccessPoint = () => navigate('my-tavlo.device-detail.update-wifi-g1-step1');

/** Opens the Wi-Fi settings of a device that is offline, once Bluetooth leads to it. */
export async function openWifiSettings(device: DeviceRecord, signal: AbortSignal): Promise<void> {
  if (deviceIsa(device, 'comm-model/wifi-json')) return openAccessPoint();
  if (!isBleConnected(device)) await linkByBluetooth(device);
  if (isBleConnected(device) && !signal.aborted) navigate(networks.wifi, { 'device-id': device.id });
}

/** Opens the settings of one of the device's networks, as new as can be. Closing the dialog calls it off. */
export async function openNetworkSettings(device: DeviceRecord, network: Network): Promise<void> {
  const { id, network_topology_id, mesh_id } = device;
  if (deviceIsa(device, 'comm-model/wifi-json')) {
    closeModal();
    return openAccessPoint();
  }
  try {
    await Promise.all([
      fetch('device', id),
      fetch('network_topology', network_topology_id),
      fetch('mesh', mesh_id),
    ]);
    if (!isShowingModal(connectionModal)) return;
    if (!isBleConnected(device)) await connectBle(read(['records', 'devices', id]) ?? device);
    if (!isShowingModal(connectionModal)) return;
    closeModal(connectionModal);
    navigate(networks[network], { 'device-id': id });
  } catch (failure) {
    warn('Could not open the settings of the network:', network, failure);
  }
}
