import { clear, closeModal } from '@/db/core';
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

/** Rejects when no link comes about; the cloud then leads to the device again. */
export async function linkByBluetooth(device: DeviceRecord): Promise<void> {
  await connectBle(device);
  if (!isBleConnected(device)) throw new Error('There is no Bluetooth link');
}

export const returnToCloud = (): Promise<void> =>
  setWebsocket().catch(failure => error('Could not return to the cloud:', failure));

/** The first timers with Wi-Fi are told their network through one of their own. */
export const openAccessPoint = () => navigate('my-tavlo.device-detail.update-wifi-g1-step1');

/** Opens the settings of one of the device's networks, with all that is known about them now. */
export async function openNetworkSettings(
  device: DeviceRecord,
  network: Network,
  signal: AbortSignal,
): Promise<void> {
  const { id, network_topology_id, mesh_id } = device;
  if (deviceIsa(device, 'comm-model/wifi-json')) {
    closeModal();
    return openAccessPoint();
  }
  try {
    await Promise.all([
      fetch('device', id, { signal }),
      fetch('network_topology', network_topology_id, { signal }),
      fetch('mesh', mesh_id, { signal }),
    ]);
    if (!signal.aborted && !isBleConnected(device)) await connectBle(device);
    if (signal.aborted) return;
    closeModal(connectionModal);
    navigate(networks[network], { 'device-id': id });
  } catch (failure) {
    warn('Could not open the settings of the network:', network, failure);
  }
}
