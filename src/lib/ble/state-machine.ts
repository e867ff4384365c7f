import { findOne, read } from '@/db/core';
import type { BleStateMachineRecord } from '@/schema/sockets';
import type { DeviceRecord } from '@/schema/device';

type BleState = NonNullable<BleStateMachineRecord['state']>;

/** The states of a link that is on its way to a device, in their order. */
const phases = {
  'ble-phase/connect': [
    'ble-state/connect-in-background',
    'ble-state/device-connecting',
    'ble-state/connecting-to-dropped-device',
    'ble-state/device-connecting-in-background',
    'ble-state/connect-when-active-for-dropped-device',
    'ble-state/device-connected',
    'ble-state/retrieving-services',
    'ble-state/initializing-network',
  ],
  'ble-phase/syncing': ['ble-state/ready-to-sync', 'ble-state/syncing'],
} as const satisfies Readonly<Record<string, readonly BleState[]>>;

type HasAddress = Pick<DeviceRecord, 'mac_address'>;

/** No record means that there is no link. */
export const getFullState = (): BleStateMachineRecord => read('sockets.ble.state-machine', {});

const isDevice = (device: HasAddress) => device.mac_address === getFullState().mac_address;

const isInState = (state: BleState, device: HasAddress | undefined) =>
  getFullState().state === state && (device === undefined || isDevice(device));

/** The link, to this device if one is named, takes commands. */
export const isDeviceReady = (device?: HasAddress): boolean => isInState('ble-state/device-ready', device);

/** The link is up, and the app and the device tell each other what changed meanwhile. */
export const isDeviceSyncing = (device?: HasAddress): boolean => isInState('ble-state/syncing', device);

/** The link to this device is in one of the phases. */
export const deviceStateIsa = (device: HasAddress, ...wanted: readonly (keyof typeof phases)[]): boolean => {
  const { state } = getFullState();
  return isDevice(device) && wanted.some(phase => phases[phase].some(one => one === state));
};

/** The stored device that the link leads to. */
export function connectedDeviceId(): string | undefined {
  const { mac_address } = getFullState();
  return mac_address === undefined ? undefined : findOne('records.devices', { mac_address })?.id;
}
