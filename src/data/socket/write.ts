import { type AddressedCommand, type Way, noSocket, waysTo } from './ways';
import { entryFor, mayStartLate, note } from '@/data/water';
import { firstSuccess, sleep } from '@/util/waiting';
import type { DeviceCommand } from '@/lib/protocol/commands';
import { checkRight } from './rights';
import { untilApp } from '@/lib/app-state';

/**
 * The command ends all watering. It goes by every way that may be needed, and again on each new one: twice does no harm,
 * never does.
 */
export const endsWatering = (command: DeviceCommand): boolean =>
  command.event === 'stop_watering' || (command.event === 'change_mode' && command.mode === 'off');

/** The ways by which the command goes: the most direct one, or all for what ends the water. */
export const waysFor = (deviceId: string, command: DeviceCommand): readonly Way[] =>
  endsWatering(command) ? waysTo(deviceId) : waysTo(deviceId).slice(0, 1);

/** A device that the phone is linked to has answered by then. */
const directMs = 2_000;

/**
 * Sends it by all of these ways, so that one that fails or hangs holds up no other. Who waits for the answer sends it by
 * the first alone as long as that may bring one: a copy that the cloud delivers late would end what people have turned
 * on since. An app that is put away may stand still before that time is over, so it sends all at once.
 */
function writeToAny([first, ...others]: readonly Way[], command: AddressedCommand, over?: AbortSignal) {
  const write = async (way: Way | undefined) =>
    (await way?.write(command)) === true || Promise.reject(new Error(`Not sent by ${way?.type}`));
  const sent = write(first);
  const failed = new Promise(resolve => void sent.catch(resolve));
  const later = others.map(async way => {
    if (over !== undefined) await Promise.race([failed, sleep(directMs, over), untilApp('background', over)]);
    over?.throwIfAborted();
    return write(way);
  });
  return firstSuccess([sent, ...later]).catch(() => false);
}

/**
 * Sends the command to this device and to no other. Resolves with whether it has left the phone: that it arrived,
 * only the device's answer tells. Rejects with `NotAllowed` when this person may not do that. The signal says that the
 * device has answered, or that people want something else.
 */
export async function writeTo(
  deviceId: string | undefined,
  command: DeviceCommand,
  over?: AbortSignal,
): Promise<boolean> {
  if (deviceId === undefined) return noSocket(command);
  checkRight(deviceId, command);
  const message = { ...command, device_id: deviceId };
  const [direct, ...others] = waysFor(deviceId, command);
  if (direct === undefined) return noSocket(message);
  const entry = entryFor(deviceId, command);
  // The question counts from now on: a network that hangs may take long to let it out.
  if (entry?.kind === 'question') note(deviceId, entry);
  // Where the cloud may bring a start after this, it has to bring the end, too.
  const holdsBack = !mayStartLate(deviceId);
  let mayArrive = true;
  try {
    mayArrive = await (others.length > 0
      ? writeToAny([direct, ...others], message, holdsBack ? over : undefined)
      : direct.write(message));
    return mayArrive;
  } finally {
    // A link that broke meanwhile may have carried the command before.
    if (mayArrive && entry?.kind !== 'question') note(deviceId, entry);
  }
}
