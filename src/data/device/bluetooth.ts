import { isCloudConnected, isCloudLinkKnown } from './connectivity';
import { isDeviceConnecting, isDeviceReady } from '@/lib/ble/state-machine';
import type { DeviceRecord } from '@/schema/device';
import { connectedDeviceId } from '@/lib/tcp/rk41-gen1';
import { deviceIsa } from '@/models/device-models';
import { isConnected as isCloudOpen } from '@/lib/websocket/core';
import { read } from '@/db/core';

/** The Bluetooth link leads to this device and takes commands. */
export const isBleConnected = (device: DeviceRecord): boolean =>
  device.mac_address !== undefined && isDeviceReady(device);

/** The Bluetooth link to this device is being set up. */
export const isBleConnecting = (device: DeviceRecord): boolean =>
  device.mac_address !== undefined && isDeviceConnecting(device);

/** The phone is linked to the device, over Bluetooth or in the device's own Wi-Fi. */
export const isLinked = (device: DeviceRecord): boolean =>
  isBleConnected(device) || connectedDeviceId() === device.id;

/** Only Bluetooth leads from this phone to the device: who walks away from it loses it. */
export const isOnlyNear = (device: DeviceRecord): boolean =>
  isBleConnected(device) && !(isCloudOpen() && isCloudConnected(device));

/** The device can be reached now, one way or the other. */
export const isConnected = (device: DeviceRecord): boolean => isLinked(device) || isCloudConnected(device);

/** It is out of reach for certain: what isn't known yet is no fault. */
export const isDisconnected = (device: DeviceRecord): boolean =>
  !isConnected(device) && isCloudLinkKnown(device);

/** The key of the device's group, which the cloud gives to whoever may control the device. */
function groupKeyOf(device: DeviceRecord): string | undefined {
  const { mesh_id, network_topology_id } = device;
  return deviceIsa(device, 'device-feature/uses-mesh')
    ? read(['records', 'meshes', mesh_id ?? ''])?.ble_network_key
    : read(['records', 'network_topologies', network_topology_id ?? ''])?.network_key;
}

/** The signed-in person has what it takes to connect: some devices only listen to who knows their key. */
export const canControlBle = (device: DeviceRecord): boolean =>
  device.mac_address !== undefined &&
  !deviceIsa(device, 'comm-model/wifi-json') &&
  (device.user_id === read('common.session.user_id') ||
    (device.ble_network_key ?? groupKeyOf(device)) !== undefined ||
    deviceIsa(device, 'device-feature/ble-key-on-device'));
