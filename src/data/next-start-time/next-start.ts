import { type StartsOn, programStarts, startMoments } from '@/data/schedule/watering-days';
import { type WallClock, wallClock } from '@/util/wall-clock';
import type { DeviceRecord } from '@/schema/device';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { hoursBetweenStarts } from '@/models/sprinkler-timer-program';
import { rainDelayEnd } from '@/data/device/status';
import { trueNow } from '@/util/true-time';

/** A program that does not start within two years has come to its end. */
const searchedDays = 731;

/** The first start at the moment or after it. */
function firstStartFrom(moment: number, startsOn: StartsOn, clock: WallClock): number | undefined {
  const today = clock.dayAt(moment);
  for (let day = today; day < today + searchedDays; day += 1) {
    const next = startMoments(startsOn, day, clock).find(start => start >= moment);
    if (next !== undefined) return next;
  }
  return undefined;
}

/**
 * When the device starts the program next, in epoch milliseconds; undefined when it never does again. A rain
 * delay is waited out.
 */
export function nextProgramStartTime(
  device: DeviceRecord,
  program: SprinklerTimerProgram,
  now = trueNow(),
): number | undefined {
  const clock = wallClock(device);
  const allowed = rainDelayEnd(device, now);
  // The start of this very moment is under way, except where hours are counted: there it is the next.
  const isUnderWay = allowed === now && hoursBetweenStarts(program.frequency) === undefined;
  return firstStartFrom(isUnderWay ? now + 1 : allowed, programStarts(program, device, clock), clock);
}
