import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { DeviceRecord } from '@/schema/device';
import { isConnected } from '@/lib/websocket/core';
import { onAppState } from '@/platform/app-state';
import { todayAt } from '@/util/wall-clock';
import { useIsShown } from './shown';
import { useNow } from '../live';
import { watchTracked } from '@/db/core';

/** How often people have come back to the app, or the app to the cloud: each time it may have missed something. */
function useReturns(): number {
  const [returns, setReturns] = useState(0);
  useEffect(() => {
    let isAway = false;
    let isCutOff = false;
    const stops = [
      onAppState(state => {
        if (state === 'active' && isAway) setReturns(count => count + 1);
        isAway = state === 'background' || (isAway && state !== 'active');
      }),
      watchTracked(isConnected, isOpen => {
        if (isOpen && isCutOff) setReturns(count => count + 1);
        isCutOff = !isOpen;
      }),
    ];
    return () => stops.forEach(stop => stop());
  }, []);
  return returns;
}

/** What it starts ends with the signal. After news even what was asked for a moment ago is old. */
type Refresh = (signal: AbortSignal, isNews: boolean) => unknown;

/**
 * Brings up to date what the screen tells: as people come to it or back to the app, when the live connection is there
 * again, and whenever `news` changes.
 */
export function useFreshScreen(refresh: Refresh, news?: string): void {
  const isShown = useIsShown();
  const returns = useReturns();
  const run = useEffectEvent(refresh);
  const known = useRef(news);
  useEffect(() => {
    if (!isShown) return undefined;
    const visit = new AbortController();
    run(visit.signal, news !== known.current);
    known.current = news;
    return () => visit.abort();
  }, [isShown, returns, news]);
}

/** Refreshes what a screen tells of a device as `useFreshScreen` does, and when the device's next day begins. */
export function useFresh(device: DeviceRecord, refresh: Refresh, news?: string | number | boolean): void {
  const today = useNow(() => todayAt(device));
  useFreshScreen(refresh, `${device.id} ${today} ${news}`);
}
