import { useAtThisSecond, useWateringStatus } from '@/data/watering-status';
import type { DeviceRecord } from '@/schema/device';
import { useIsShown } from './hooks/shown';

/** What a function says of the store at this moment, as long as people are on the screen. */
export const useNow = <Answer extends string | number | boolean | undefined>(
  compute: (now: number) => Answer,
): Answer => useAtThisSecond(compute, useIsShown());

/** The device's run as it is this second, as long as people are on the screen. */
export const useRun = (device: DeviceRecord) => useWateringStatus(device, useIsShown());
