import { metaWateringStatus, useAtThisSecond, useWateringStatus } from '@/data/watering-status';
import type { DeviceRecord } from '@/schema/device';
import { useIsShown } from './hooks/shown';

/** What a function says of the store at this moment, as long as people are on the screen. */
export const useNow = <Answer extends string | number | boolean | undefined>(
  compute: (now: number) => Answer,
): Answer => useAtThisSecond(compute, useIsShown());

/** The device's run as it is this second, as long as people are on the screen. */
export const useRun = (device: DeviceRecord) => useWateringStatus(device, useIsShown());

/** Whether the device waters, for what draws nothing of the run itself: that changes each second. */
export const useIsWatering = (device: DeviceRecord): boolean =>
  useNow(now => metaWateringStatus(device, now).isWatering);
