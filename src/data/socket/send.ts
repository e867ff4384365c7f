import * as tcp from '@/lib/tcp/rk41-gen1';
import * as websocket from '@/lib/websocket/core';
import { type DeviceCommand, commands } from '@/lib/protocol/commands';
import { type SocketPayload, type SocketType, waitFor } from '@/lib/socket';
import { connectedDeviceId, isDeviceReady, isDeviceSyncing } from '@/lib/ble/state-machine';
import { read, write } from '@/db/core';
import { TimedOut } from '@/util/waiting';
import { error } from '@/util/log';
import { getSocketForDevice } from '@/lib/ble/core';
import { showsDone } from './shows-done';
import { withinSession } from '@/data/within-session';

/** The most direct way to the device that there is now. */
function wayTo(deviceId: string): SocketType {
  if ((isDeviceReady() || isDeviceSyncing()) && connectedDeviceId() === deviceId) return 'ble';
  return tcp.connectedDeviceId() === deviceId ? 'tcp' : 'websocket';
}

function noSocket(command: DeviceCommand): Promise<never> {
  error('No socket available for writing: ', command);
  return Promise.reject(new Error('no-socket'));
}

/**
 * Sends the command to this device and to no other. Over the cloud it resolves in any case: only the device's
 * answer tells that the command arrived.
 */
export function send(deviceId: string | undefined, command: DeviceCommand): Promise<void> {
  if (deviceId === undefined) return noSocket(command);
  const message = { ...command, device_id: deviceId };
  switch (wayTo(deviceId)) {
    case 'ble': {
      const writeBle = getSocketForDevice(deviceId);
      return writeBle === undefined ? noSocket(message) : writeBle(message);
    }
    case 'tcp':
      return tcp.write(message);
    case 'websocket':
      return websocket.send(message);
  }
}

type AnsweredName = {
  [Name in keyof typeof commands]: (typeof commands)[Name] extends { answers: unknown } ? Name : never;
}[keyof typeof commands];

/** A command that the device answers. */
export type AnsweredCommand = DeviceCommand<AnsweredName>;

/** What the phone sends to the device gets as far as the device's own link or the cloud. */
export const isHeardFromHere = (deviceId: string): boolean =>
  wayTo(deviceId) !== 'websocket' || websocket.isConnected();

/** No answer can come to what has not left the phone. */
async function sendOrTell(deviceId: string, command: DeviceCommand): Promise<void> {
  await send(deviceId, command);
  if (!isHeardFromHere(deviceId)) throw new Error('The cloud is out of reach');
}

/**
 * Sends the command and gives the event by which the device confirms it, or else the status that shows it done.
 * When neither comes in time it rejects with `TimedOut`, and a device that said nothing at all counts as offline
 * until it, or the cloud, tells otherwise. The wait ends with the session.
 */
export async function sendConfirmed(
  deviceId: string,
  command: AnsweredCommand,
  signal?: AbortSignal,
): Promise<SocketPayload> {
  const { answers, withinMs } = commands[command.event];
  const confirming: readonly string[] = answers;
  const before = read(['records', 'devices', deviceId])?.status;
  let hasSpoken = false;
  const isAnswer = (payload: SocketPayload) => {
    hasSpoken = true;
    return confirming.includes(payload.event ?? '') || showsDone(payload, command, before);
  };
  try {
    return await withinSession(signal, ending =>
      waitFor(deviceId, isAnswer, {
        timeoutMs: withinMs,
        signal: ending,
        send: () => sendOrTell(deviceId, command),
      }),
    );
  } catch (failure) {
    // A phone without a connection can't tell whether the device is silent.
    if (failure instanceof TimedOut && !hasSpoken && isHeardFromHere(deviceId)) noteSilence(deviceId);
    throw failure;
  }
}

function noteSilence(deviceId: string): void {
  if (read(['records', 'devices', deviceId]) === undefined) return;
  write(['records', 'devices', deviceId, 'is_connected'], false);
  if (wayTo(deviceId) === 'websocket') void send(deviceId, { event: 'reset_device_connection' });
}
