import type { DeviceRecord } from '@/schema/device';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { nextRuns } from '@/data/schedule';

/** When the device starts the program next, in epoch milliseconds; undefined when it never does again. */
export const nextProgramStartTime = (
  device: DeviceRecord,
  { program = '' }: SprinklerTimerProgram,
): number | undefined => nextRuns(device).find(run => run.program === program)?.start;
