import type { DeviceRecord, Zone } from '@/schema/device';
import { type StationRun, scheduleDays, wateringEvents } from '@/data/schedule';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { safeZone } from '@/data/device/zones';
import { wallClock } from '@/util/wall-clock';

/** One zone's part of a run that is to come. */
export interface ZoneStartTime extends StationRun {
  readonly zone: Zone | undefined;
}

/** The zones that the program waters from the moment, usually its next start, to the end of that day. */
export function computeStartTimes(
  device: DeviceRecord,
  { program = '' }: SprinklerTimerProgram,
  moment: number | undefined,
): readonly ZoneStartTime[] {
  if (moment === undefined) return [];
  const clock = wallClock(device);
  return scheduleDays(device, clock.momentAt(clock.dayAt(moment) + 1, 0), moment)
    .flatMap(({ programs }) => programs)
    .filter(run => run.program === program && run.start >= moment)
    .flatMap(wateringEvents)
    .map(run => ({ ...run, zone: safeZone(device, run.station) }));
}
