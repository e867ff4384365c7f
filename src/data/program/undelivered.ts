import { ask, lineOf } from '@/data/socket/ask';
import { clearMmkv, read, readDevice, readMmkv, write, writeMmkv } from '@/db/core';
import { isCloudConnected, isEthernetInterface } from '@/data/device/connectivity';
import { findOneProgram } from '@/data/schedule/queries';
import { isInTouch } from '@/data/device/network-status';
import { setProgram } from '@/data/socket/writer';
import { switchOn } from './at-timer';
import { toMillis } from '@/util/time';
import { trueNow } from '@/util/true-time';

const instance = 'undelivered-programs';

/*
 * A program that is saved lies in the cloud at once, but in the timer only once somebody has brought it there: this
 * phone over Bluetooth, or the cloud. Until then the timer waters by its older plan.
 */

/** The slots whose programs the timer has not taken in yet, each with the time at which this phone has saved it. */
const savedTimes = (deviceId: string) =>
  (readMmkv(instance, deviceId, 'map') ?? {}) as Readonly<Record<string, number>>;

/** So long the cloud may take a timer for connected that is out of its reach. */
const lateMs = 30 * 60_000;

/** The slots of which the timer may still go by an older plan. */
export function undeliveredSlots(deviceId: string): readonly string[] {
  const device = read(['records', 'devices', deviceId]);
  const metCloudAt = toMillis(device?.last_connected_at ?? 0);
  // What was saved before then the cloud has brought to the timer.
  const suppliedUntil = device !== undefined && isCloudConnected(device) ? trueNow() - lateMs : metCloudAt;
  return Object.entries(savedTimes(deviceId)).flatMap(([slot, at]) => (at < suppliedUntil ? [] : [slot]));
}

/** The slots whose programs the phone could not write into the timer: the cloud brings them there. */
const onTheirWay = (deviceId: string) => read(['programs', 'on-their-way', deviceId], []);

export const isOnItsWay = (deviceId: string, slot: string): boolean => onTheirWay(deviceId).includes(slot);

export const noteOnItsWay = (deviceId: string, slot: string): void =>
  write(['programs', 'on-their-way', deviceId], [...onTheirWay(deviceId), slot]);

export const noteUndelivered = (deviceId: string, slot: string): void =>
  writeMmkv(instance, deviceId, { ...savedTimes(deviceId), [slot]: trueNow() });

/** The timer has taken in what this slot holds, or without a slot all. */
export function forgetUndelivered(deviceId: string, slot?: string): void {
  const isLeft = (name: string) => slot !== undefined && name !== slot;
  const onWay = onTheirWay(deviceId);
  if (onWay.length > 0) write(['programs', 'on-their-way', deviceId], onWay.filter(isLeft));
  const left = Object.entries(savedTimes(deviceId)).filter(([name]) => isLeft(name));
  if (left.length > 0) writeMmkv(instance, deviceId, Object.fromEntries(left));
  else void clearMmkv(instance, deviceId);
}

/** The slots that the timer has switched on; undefined when it doesn't tell. */
export async function askForActive(
  deviceId: string,
  signal: AbortSignal,
): Promise<readonly string[] | undefined> {
  const told = await ask(lineOf(deviceId), { event: 'get_active_programs' }, signal).catch(() => undefined);
  return told?.programs;
}

/** Whether the timer says that it is in touch with the cloud itself, which brings it all that anybody plans. */
async function isSupplied(deviceId: string, signal: AbortSignal): Promise<boolean> {
  const device = readDevice(deviceId);
  const byCable = device !== undefined && isEthernetInterface(device);
  const network_interface = byCable ? 'ethernet_interface' : 'wifi_interface';
  const question = { event: 'get_network_status', network_interface } as const;
  const told = await ask(lineOf(deviceId), question, signal).catch(() => undefined);
  return told !== undefined && isInTouch(told);
}

/** Tells the timer what this phone still owes it, and nothing that others may have changed since. */
export async function deliver(deviceId: string, signal: AbortSignal): Promise<void> {
  const slots = undeliveredSlots(deviceId);
  if (slots.length === 0) return;
  if (await isSupplied(deviceId, signal)) return forgetUndelivered(deviceId);
  const active = await askForActive(deviceId, signal);
  if (active === undefined) return;
  const programs = slots.map(
    slot => findOneProgram(deviceId, slot) ?? { program: slot, frequency: { type: 'not-set' } as const },
  );
  for (const program of programs) {
    if (signal.aborted) return;
    await setProgram(deviceId, program);
  }
  const others = active.filter(slot => !slots.includes(slot)).map(slot => ({ program: slot }));
  const enabled = programs.filter(program => 'enabled' in program && program.enabled === true);
  if (signal.aborted) return;
  await switchOn([...others, ...enabled], deviceId);
  forgetUndelivered(deviceId);
}
