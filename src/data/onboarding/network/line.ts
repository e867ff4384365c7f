/*
 * Gives the set-up its current device and one way to send it commands, whatever link there is.
 * `currentLine` picks Bluetooth, TCP or the websocket by the record's 'socket-type', which is
 * written once a link stands. By Bluetooth, a command first goes through `relink`, which returns
 * at once while the link is ready.
 */
import * as ble from '@/lib/ble/core';
import * as tcp from '@/lib/tcp/rk41-gen1';
import type { DeviceCommand } from '@/lib/protocol/commands';
import type { Line } from '@/data/socket/ask';
import type { OnboardingDevice } from '@/schema/onboarding';
import { compactMap } from '@/util/collection';
import { connectDevice } from '@/data/link/ble';
import { getDevice } from '@/lib/ble/peripheral';
import { isDeviceReady } from '@/lib/ble/state-machine';
import { read } from '@/db/core';
import { send } from '@/lib/websocket/core';

export function currentDevice(): OnboardingDevice {
  const device = read('onboarding.current-device');
  if (device === undefined) throw new Error('No device is being set up');
  return device;
}

/** Brings the link to the device back, if it got lost. */
export async function relink(device: OnboardingDevice): Promise<void> {
  const { id = '', mac_address = '' } = device;
  if (isDeviceReady({ mac_address })) return;
  // The key and number come from the link that the phone had, not from the state of the step.
  const { 'network-key': key, 'mesh-device-id': number } = getDevice(device) ?? {};
  const options = compactMap({ 'network-key': key, 'mesh-device-id': number, 'gives-key': true });
  await connectDevice({ ...device, id }, options);
}

async function writeByBluetooth(device: OnboardingDevice, command: DeviceCommand): Promise<void> {
  await relink(device);
  await ble.write(device.mac_address ?? '', command);
}

/** The device that is being set up, and the way by which commands get to it until the cloud reaches it. */
export function currentLine(): Line {
  // The line keeps the record as it is at this moment; after a change of link, ask for a new line.
  const device = currentDevice();
  const { id, 'socket-type': type } = device;
  const writes = {
    ble: command => writeByBluetooth(device, command),
    tcp: tcp.write,
    websocket: command => send({ ...command, device_id: id }),
  } satisfies Record<string, (command: DeviceCommand) => Promise<unknown>>;
  // Without a link there still is a line, and only its `write` fails, as a rejection and not as a
  // throw.
  return {
    device,
    write: type === undefined ? () => Promise.reject(new Error('The device is out of reach')) : writes[type],
  };
}
