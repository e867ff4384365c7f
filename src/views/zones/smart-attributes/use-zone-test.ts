import { useEffect, useRef } from 'react';
import type { DeviceRecord } from '@/schema/device';
import { isTesting } from '@/data/zones/test-run';
import { minuteMs } from '@/util/wall-clock';
import { stopWatering } from '@/views/home/commands';
import { useTestWater } from '../use-test-water';

/** Long enough to walk to the zone and look. */
const testMinutes = 2;

/** Lets people turn the water of a zone on to look at it. Whoever leaves the screen turns it off again. */
export function useZoneTest(device: DeviceRecord, station: number) {
  const { mayWater, start, stop } = useTestWater(device);
  /** Until when the test that was begun here can run, once the timer has confirmed it. */
  const test = useRef<Promise<number>>(undefined);

  const shown = useRef({ device_id: device.id, station });
  useEffect(() => {
    const [begun, { current: tested }] = [test, shown];
    return () =>
      void begun.current?.then(end => {
        if (Date.now() < end && isTesting(tested)) void stopWatering(tested.device_id);
      });
  }, []);

  const begin = async () => ((await start(station, testMinutes)) ? Date.now() + testMinutes * minuteMs : 0);
  return {
    mayWater,
    onTest: () => {
      test.current = begin();
    },
    onStop: () => {
      test.current = undefined;
      void stop();
    },
  };
}
