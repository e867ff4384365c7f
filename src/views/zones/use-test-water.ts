import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import type { DeviceRecord } from '@/schema/device';
import { mayBeWatering } from '@/data/water';
import { testsOn } from '@/data/zones/tests';
import { useNow } from '@/components/live';

/**
 * The water of a test. A timer that did not answer may water all the same, and so may one that has not told of the
 * end: as long as that is so, there has to be a way to stop it. Whoever leaves the screen turns off what was begun on it.
 */
export function useTestWater({ id }: DeviceRecord) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const hasBegun = useRef(false);
  const leave = useCallback(() => {
    if (hasBegun.current) void testsOn(id).leave();
    hasBegun.current = false;
  }, [id]);
  useEffect(() => {
    const shown = new AbortController();
    testsOn(id).hold(shown.signal);
    // What was entered is saved before people get away, and that can take its time.
    const unfollow = navigation.addListener('beforeRemove', leave);
    return () => {
      unfollow();
      leave();
      shown.abort();
    };
  }, [navigation, id, leave]);
  return {
    mayWater: useNow(() => mayBeWatering(id)),
    /** True once the timer waters the zone for so many minutes. */
    start: (station: number, minutes: number): Promise<boolean> => {
      hasBegun.current = true;
      return testsOn(id).test(station, minutes);
    },
    stop: (): Promise<void> => testsOn(id).stop(),
    /** For whoever goes on to a screen above this one. */
    leave,
  };
}
