import { type AddressedCommand, type Way, noSocket, waysTo } from './ways';
import { entryFor, note } from '@/data/water';
import type { DeviceCommand } from '@/lib/protocol/commands';
import { checkRight } from './rights';
import { firstSuccess } from '@/util/waiting';

/**
 * The command ends all watering. It goes by every way, and again on each new one: twice does no harm, late or never
 * does.
 */
export const endsWatering = (command: DeviceCommand): boolean =>
  command.event === 'stop_watering' || (command.event === 'change_mode' && command.mode === 'off');

/** The ways by which the command goes: the most direct one, or all at once for what ends the water. */
export const waysFor = (deviceId: string, command: DeviceCommand): readonly Way[] =>
  endsWatering(command) ? waysTo(deviceId) : waysTo(deviceId).slice(0, 1);

/** Sends it by all of these ways, so that one that fails or hangs holds up no other. */
const writeToAny = (ways: readonly Way[], command: AddressedCommand): Promise<boolean> =>
  firstSuccess(
    ways.map(async way => (await way.write(command)) || Promise.reject(new Error(`Not sent by ${way.type}`))),
  ).catch(() => false);

/**
 * Sends the command to this device and to no other. Resolves with whether it has left the phone: that it arrived,
 * only the device's answer tells. Rejects with `NotAllowed` when this person may not do that.
 */
export async function writeTo(deviceId: string | undefined, command: DeviceCommand): Promise<boolean> {
  if (deviceId === undefined) return noSocket(command);
  checkRight(deviceId, command);
  const message = { ...command, device_id: deviceId };
  const [direct, ...others] = waysFor(deviceId, command);
  if (direct === undefined) return noSocket(message);
  const entry = entryFor(deviceId, command);
  // The question counts from now on: a network that hangs may take long to let it out.
  if (entry?.kind === 'question') note(deviceId, entry);
  let mayArrive = true;
  try {
    mayArrive = await (others.length > 0 ? writeToAny([direct, ...others], message) : direct.write(message));
    return mayArrive;
  } finally {
    // A link that broke meanwhile may have carried the command before.
    if (mayArrive && entry?.kind !== 'question') note(deviceId, entry);
  }
}
