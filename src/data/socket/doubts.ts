import type { DeviceCommand } from '@/lib/protocol/commands';
import type { DeviceEvent } from '@/lib/protocol/events';
import { runOf } from '@/data/watering-status/run';

/*
 * What a device says can come late, and then tells of what was before the last command. Whoever takes it at its word
 * takes Stop away from water that runs, or shows a run that is over.
 */

/** What was said before a command may come so long after it. */
const lateMs = 30_000;
/** How long a device may take to tell how it is. */
const answersWithinMs = 10_000;

interface Moment {
  readonly at: number;
  /** When the device was asked whether it waters. */
  readonly askedAt?: number;
}

/** The devices that were just asked for water. */
const starts = new Map<string, Moment>();
/** When each device was last asked to stop, or said that it had. */
const ends = new Map<string, Moment>();

/** Notes what people ask of the device's water. */
export function noteAsked(deviceId: string, command: DeviceCommand): void {
  const { event } = command;
  if (event !== 'change_mode' && event !== 'stop_watering' && event !== 'skip_active_station') return;
  const isStart = event === 'change_mode' && command.mode === 'manual';
  const [noted, other] = isStart ? [starts, ends] : [ends, starts];
  noted.set(deviceId, { at: Date.now() });
  other.delete(deviceId);
}

/** Gives how to find out whether the device has been asked for water since now. */
export function watchForStart(deviceId: string): () => boolean {
  const before = starts.get(deviceId)?.at;
  return () => starts.get(deviceId)?.at !== before;
}

/** The device says that it doesn't water. */
function tellsOfEnd(event: DeviceEvent): boolean {
  switch (event.event) {
    case 'watering_complete':
    case 'device_idle':
      return true;
    case 'change_mode':
      return event.mode !== undefined && event.mode !== 'manual';
    case 'device_status':
      return runOf({ status: event }) === undefined;
    default:
      return false;
  }
}

/** It was asked for water a moment ago, and this says that there is none. What it answers when it is asked counts. */
export function isDoubtful(deviceId: string, event: DeviceEvent): boolean {
  const { at = -Infinity, askedAt = -Infinity } = starts.get(deviceId) ?? {};
  const now = Date.now();
  return now - at < lateMs && now - askedAt > answersWithinMs && tellsOfEnd(event);
}

/** Notes what the device says of its water. */
export function noteWord(deviceId: string, event: DeviceEvent): void {
  const start = starts.get(deviceId);
  if (event.event === 'watering_complete' || event.event === 'device_idle')
    ends.set(deviceId, { at: Date.now() });
  // It waters: what tells of an end after that is late again.
  if (event.event === 'watering_in_progress' && start !== undefined) starts.set(deviceId, { at: start.at });
}

/** A run that it tells of now may be the one that is over. */
export const hasJustEnded = (deviceId: string): boolean =>
  Date.now() - (ends.get(deviceId)?.at ?? -Infinity) < lateMs;

/** It is asked now whether it waters. True when people have just asked it to. */
export function noteQuestion(deviceId: string): boolean {
  const start = starts.get(deviceId);
  if (start !== undefined) starts.set(deviceId, { ...start, askedAt: Date.now() });
  return start !== undefined;
}
