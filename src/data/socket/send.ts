import { type DeviceCommand, commands } from '@/lib/protocol/commands';
import { type AddressedCommand, type Way, isHeardFromHere, noSocket, waysTo } from './ways';
import { type SocketPayload, waitFor } from '@/lib/socket';
import { fetch } from '@/data/fetch';
import { read } from '@/db/core';
import { TimedOut } from '@/util/waiting';
import { showsDone } from './shows-done';
import { withinSession } from '@/data/within-session';

/** It ends all watering. To do so twice harms nothing; to do it late, or not at all, does. */
const endsWatering = (command: DeviceCommand): boolean =>
  command.event === 'stop_watering' || (command.event === 'change_mode' && command.mode === 'off');

/** One way that fails or hangs holds up no other. */
const writeToAny = (ways: readonly Way[], command: AddressedCommand): Promise<boolean> =>
  Promise.any(
    ways.map(async way => (await way.write(command)) || Promise.reject(new Error(`Not sent by ${way.type}`))),
  ).catch(() => false);

/**
 * Sends the command to this device and to no other, by the most direct way; what stops the water goes by every way
 * at once. Resolves with whether it has left the phone: that it arrived, only the device's answer tells.
 */
export async function send(deviceId: string | undefined, command: DeviceCommand): Promise<boolean> {
  if (deviceId === undefined) return noSocket(command);
  const message = { ...command, device_id: deviceId };
  const [direct, ...others] = waysTo(deviceId);
  if (direct === undefined) return noSocket(message);
  return endsWatering(command) && others.length > 0
    ? writeToAny([direct, ...others], message)
    : direct.write(message);
}

type AnsweredName = {
  [Name in keyof typeof commands]: (typeof commands)[Name] extends { answers: unknown } ? Name : never;
}[keyof typeof commands];

/** A command that the device answers. */
export type AnsweredCommand = DeviceCommand<AnsweredName>;

/** No answer can come to what has not left the phone. */
async function sendOrTell(deviceId: string, command: DeviceCommand): Promise<void> {
  if (!(await send(deviceId, command))) throw new Error('The cloud is out of reach');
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
    if (failure instanceof TimedOut && !hasSpoken && isHeardFromHere(deviceId))
      noteSilence(deviceId, command);
    throw failure;
  }
}

/** A silent device may well be online: that is for the cloud to say. */
function noteSilence(deviceId: string, { event }: AnsweredCommand): void {
  if (read(['records', 'devices', deviceId]) === undefined) return;
  void fetch('device', deviceId);
  const [direct] = waysTo(deviceId);
  if (event === 'change_mode' && direct?.type === 'websocket') {
    void send(deviceId, { event: 'reset_device_connection' });
  }
}
