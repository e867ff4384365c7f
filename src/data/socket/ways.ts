import * as tcp from '@/lib/tcp/rk41-gen1';
import * as websocket from '@/lib/websocket/core';
import { connectedDeviceId, isDeviceReady, isDeviceSyncing } from '@/lib/ble/state-machine';
import { getSocketForDevice, prove } from '@/lib/ble/core';
import type { DeviceCommand } from '@/lib/protocol/commands';
import type { SocketType } from '@/lib/socket';
import { error } from '@/util/log';
import { waterStations } from './build-commands';

/** A command on its way, with the device that it is for. */
export type AddressedCommand = DeviceCommand & { readonly device_id: string };

/** One way by which commands get to a device. What the device says by it comes on the topic of its name. */
export interface Way {
  readonly type: SocketType;
  /** Commands for this device can go by it now. */
  readonly leadsTo: (deviceId: string) => boolean;
  /** Resolves with whether the command has left the phone. A direct link that fails rejects. */
  readonly write: (command: AddressedCommand) => Promise<boolean>;
  /** Replaces the way when it is dead without having said so. */
  readonly prove: () => void;
}

export function noSocket(command: DeviceCommand): Promise<never> {
  error('No socket available for writing: ', command);
  return Promise.reject(new Error('no-socket'));
}

/** As the cloud and timers in their own Wi-Fi read it: who waters nothing by hand stops. */
const inJson = (command: AddressedCommand): AddressedCommand =>
  command.event === 'stop_watering' ? { ...waterStations([]), device_id: command.device_id } : command;

/**
 * All ways that there are, the most direct first. Any command can go to the cloud: whether it reaches the device, only
 * the cloud knows. The files behind the ways are read when something goes there, since the first screen only asks where
 * they lead.
 */
const ways: readonly Way[] = [
  {
    type: 'ble',
    leadsTo: id => (isDeviceReady() || isDeviceSyncing()) && connectedDeviceId() === id,
    write: async command => {
      await (getSocketForDevice(command.device_id) ?? noSocket)(command);
      return true;
    },
    prove: () => prove(),
  },
  {
    type: 'tcp',
    leadsTo: id => tcp.connectedDeviceId() === id,
    write: async command => {
      await tcp.write(inJson(command));
      return true;
    },
    prove: () => tcp.prove(),
  },
  {
    type: 'websocket',
    leadsTo: () => true,
    write: command => websocket.send(inJson(command)),
    prove: () => websocket.prove(),
  },
];

export const waysTo = (deviceId: string): readonly Way[] => ways.filter(way => way.leadsTo(deviceId));

/** The ways on which what is sent to the device now gets as far as its own link or the cloud. */
export const openWaysTo = (deviceId: string): readonly Way[] =>
  waysTo(deviceId).filter(({ type }) => type !== 'websocket' || websocket.isConnected());

export const isHeardFromHere = (deviceId: string): boolean => openWaysTo(deviceId).length > 0;
