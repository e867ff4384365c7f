import { startWatering, stopWatering } from '@/data/command/water';
import type { DeviceRecord } from '@/schema/device';
import { runOf } from '@/data/watering-status/run';
import { useState } from 'react';

/**
 * The water of a test. A timer that did not answer may water all the same, and so may one that has not told of the
 * end: as long as that is so, there has to be a way to stop it.
 */
export function useTestWater(device: DeviceRecord) {
  const [isUnsure, setUnsure] = useState(false);
  return {
    mayWater: isUnsure || (device.status?.run_mode === 'manual' && runOf(device) !== undefined),
    /** True once the timer waters the zone for so many minutes. */
    start: async (station: number, run_time: number): Promise<boolean> => {
      setUnsure(true);
      const isStarted = await startWatering(device.id, [{ station, run_time }]);
      setUnsure(!isStarted);
      return isStarted;
    },
    stop: async (): Promise<void> => {
      if (await stopWatering(device.id)) setUnsure(false);
    },
  };
}
