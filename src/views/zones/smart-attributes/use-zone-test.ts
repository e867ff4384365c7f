import { startWatering, stopWatering } from '@/views/home/commands';
import { useEffect, useRef, useState } from 'react';
import type { ZoneParams } from '@/schema/routes';
import { isTesting } from '@/data/zones/test-run';
import { minuteMs } from '@/util/wall-clock';

/** Long enough to walk to the zone and look. */
const testMinutes = 2;

/** Lets people turn the water of a zone on to look at it. Whoever leaves the screen turns it off again. */
export function useZoneTest(zone: ZoneParams) {
  const { device_id: deviceId } = zone;
  // A timer that did not answer may water all the same.
  const [mayWater, setMayWater] = useState(false);
  /** Until when the test that was begun here can run, once the timer has confirmed it. */
  const test = useRef<Promise<number>>(undefined);

  const shown = useRef(zone);
  useEffect(() => {
    const [begun, { current: tested }] = [test, shown];
    return () =>
      void begun.current?.then(end => {
        if (Date.now() < end && isTesting(tested)) void stopWatering(tested.device_id);
      });
  }, []);

  const start = async () => {
    setMayWater(true);
    const hasStarted = await startWatering(deviceId, [{ station: zone.station, run_time: testMinutes }]);
    setMayWater(!hasStarted);
    return hasStarted ? Date.now() + testMinutes * minuteMs : 0;
  };
  return {
    mayWater,
    onTest: () => {
      test.current = start();
    },
    onStop: async () => {
      test.current = undefined;
      if (await stopWatering(deviceId)) setMayWater(false);
    },
  };
}
