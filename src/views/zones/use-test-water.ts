import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { mayWater, noTests } from '@/data/watering-status/test-states';
import type { DeviceRecord } from '@/schema/device';
import { runOf } from '@/data/watering-status/run';
import { testsOn } from '@/data/zones/tests';
import { useEffect } from 'react';
import { useRead } from '@/db/core';

/**
 * The water of a test. A timer that did not answer may water all the same, and so may one that has not told of the
 * end: as long as that is so, there has to be a way to stop it. Whoever leaves the screen turns it off.
 */
export function useTestWater(device: DeviceRecord) {
  const { id } = device;
  const tests = useRead(['forms', 'zone-tests', id]) ?? noTests;
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const leave = () => void testsOn(id).leave();
  useEffect(() => {
    const shown = new AbortController();
    const end = () => void testsOn(id).leave();
    testsOn(id).hold(shown.signal);
    // What was entered is saved before people get away, and that can take its time.
    const unfollow = navigation.addListener('beforeRemove', end);
    return () => {
      unfollow();
      end();
      shown.abort();
    };
  }, [navigation, id]);
  return {
    mayWater: mayWater(tests) || (device.status?.run_mode === 'manual' && runOf(device) !== undefined),
    /** True once the timer waters the zone for so many minutes. */
    start: (station: number, minutes: number): Promise<boolean> => testsOn(id).test(station, minutes),
    stop: (): Promise<void> => testsOn(id).stop(),
    /** For whoever goes on to a screen above this one. */
    leave,
  };
}
