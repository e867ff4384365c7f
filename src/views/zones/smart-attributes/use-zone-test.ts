import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { DeviceRecord } from '@/schema/device';
import { isTesting } from '@/data/zones/test-run';
import { minuteMs } from '@/util/wall-clock';
import { stopWatering } from '@/data/command/water';
import { useTestWater } from '../use-test-water';

/** Long enough to walk to the zone and look. */
const testMinutes = 2;

/** Lets people turn the water of a zone on to look at it. Whoever leaves the screen turns it off again. */
export function useZoneTest(device: DeviceRecord, station: number) {
  const { mayWater, start, stop } = useTestWater(device);
  /** Until when the test that was begun here can run, once the timer has confirmed it. */
  const test = useRef<Promise<number>>(undefined);

  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const shown = useRef({ device_id: device.id, station });
  const [end] = useState(() => () => {
    const { current: tested } = shown;
    const begun = test.current;
    test.current = undefined;
    void begun?.then(until => {
      if (Date.now() < until && isTesting(tested)) void stopWatering(tested.device_id);
    });
  });
  useEffect(() => {
    // What was entered is saved before people get away, and that can take its time.
    const unfollow = navigation.addListener('beforeRemove', end);
    return () => {
      unfollow();
      end();
    };
  }, [navigation, end]);

  const begin = async () => ((await start(station, testMinutes)) ? Date.now() + testMinutes * minuteMs : 0);
  return {
    mayWater,
    /** For whoever goes on to a screen above this one. */
    endTest: end,
    onTest: () => {
      test.current = begin();
    },
    onStop: () => {
      test.current = undefined;
      void stop();
    },
  };
}
