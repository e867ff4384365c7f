import * as ble from '@/lib/ble/core';
import * as tcp from '@/lib/tcp/rk41-gen1';
import { isBleConnected, isCloudConnected } from '@/data/device';
import { isUsingBle, setDeviceSocket } from '@/data/active-device';
import { linkQuietly, stopLinking } from '@/data/active-device/connect';
import { mayStillControl, reasonFor } from '@/data/socket/rights';
import { read, readActiveDevice, readActiveDeviceId, readDevice, write } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import type { Line } from '@/data/socket/ask';
import { Trouble } from '@/data/networking/attempt';
import { deviceDetailForm } from '@/data/device-form';
import { deviceIsa } from '@/models/device-models';
import { leaveTimerWifi } from '@/lib/tcp/own-wifi';
import { resetConnection } from '@/lib/websocket/core';
import { warn } from '@/util/log';
import { within } from '@/util/waiting';

/** It has no Bluetooth, but a Wi-Fi of its own. */
export const hasOwnWifi = (device: DeviceRecord): boolean => deviceIsa(device, 'comm-model/wifi-json');

/** Whichever timer is near answers in its own Wi-Fi: only this one may hear of the network. */
const ownWifiLine = (device: DeviceRecord): Line => ({
  device,
  write: command =>
    tcp.connectedDeviceId() === device.id
      ? tcp.write(command)
      : Promise.reject(new Error('The phone is not in the Wi-Fi of this timer')),
});

const bluetoothLine = (device: DeviceRecord): Line => ({
  device,
  write: async command => {
    if (!isBleConnected(device)) await linkQuietly(readDevice(device.id));
    await ble.write(device.mac_address ?? '', command);
  },
});

/**
 * The way to this device that needs neither its old network nor its new one. The link is made if need be, and brought
 * back when it gets lost. Rejects when none comes about.
 */
export async function lineTo(deviceId: string, signal: AbortSignal): Promise<Line> {
  const isAllowed = await mayStillControl(deviceId);
  const device = readDevice(deviceId);
  if (!isAllowed) throw new Trouble({ text: reasonFor(device) });
  if (hasOwnWifi(device)) return ownWifiLine(device);
  if (!isBleConnected(device)) await within(linkQuietly(device), { signal });
  return bluetoothLine(device);
}

async function unlink(device: DeviceRecord): Promise<void> {
  const active = readActiveDevice();
  if (hasOwnWifi(device)) {
    if (read(['sockets', 'tcp', 'rk41-gen1']) === undefined) return;
    await leaveTimerWifi();
    await resetConnection();
  } else if (active?.id !== device.id) {
    await ble.disconnect(device);
    // The phone links to one device at a time: the one that people work with had to step back.
    if (active !== undefined && isUsingBle() && !isBleConnected(active)) await setDeviceSocket(active);
  } else if (isCloudConnected(device)) {
    stopLinking(device);
  }
}

/** People are done with the device's networks: the phone gets to the cloud and to its devices as it did before. */
export const leaveNetworks = (deviceId: string): void =>
  void unlink(readDevice(deviceId)).catch(failure => warn('The way back is not there yet:', failure));

/** People leave the page of a device, for which the phone may have let go of the one that they work with. */
export function leavePage(deviceId: string): void {
  const isOther = readActiveDeviceId() !== deviceId && isBleConnected(readDevice(deviceId));
  // An update goes on without them.
  if (isOther && !ble.isHeldFrom()) leaveNetworks(deviceId);
}

/** The device has another way to the cloud, which everybody who looks after it should know. */
export function noteWay(deviceId: string, way: NonNullable<DeviceRecord['network_interface']>): void {
  const device = readDevice(deviceId);
  if ((device.network_interface ?? 'wifi') === way) return;
  deviceDetailForm.open(device);
  write('forms.device-detail.data.network_interface', way);
  void deviceDetailForm.save();
}
