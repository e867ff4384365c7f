import { isManualRun, metaWateringStatus } from '@/data/watering-status';
import { startWatering, stopWatering } from '@/views/home/commands';
import { useEffect, useRef } from 'react';
import { minuteMs } from '@/util/wall-clock';
import { read } from '@/db/core';

/** Long enough to walk to the zone and look. */
const testMinutes = 2;

/** Waters the zone for a moment. Gives what ends this watering and no other, should it still run then. */
async function startTest(deviceId: string, station: number): Promise<() => void> {
  const hasStarted = await startWatering(deviceId, [{ station, run_time: testMinutes }]);
  const over = Date.now() + testMinutes * minuteMs;
  return () => {
    const device = read(['records', 'devices', deviceId]);
    if (!hasStarted || device === undefined || Date.now() > over) return;
    const run = metaWateringStatus(device);
    if (run.isWatering && isManualRun(device) && run.currentStation === station) void stopWatering(deviceId);
  };
}

/** Lets people turn the water of a zone on to look at it. Whoever leaves the screen turns it off again. */
export function useZoneTest(deviceId: string, station: number) {
  const endOfTest = useRef<Promise<() => void>>(undefined);
  useEffect(() => {
    const tests = endOfTest;
    return () => void tests.current?.then(end => end());
  }, []);
  return {
    onTest: () => {
      endOfTest.current = startTest(deviceId, station);
    },
    onStop: () => {
      endOfTest.current = undefined;
      void stopWatering(deviceId);
    },
  };
}
