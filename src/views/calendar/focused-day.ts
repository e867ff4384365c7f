import { focusedDay } from '@/data/calendar';
import { readDevice } from '@/db/core';
import { useNow } from '@/components/live';

/** The day that people look at. Until they choose one that is today, also when a new day begins meanwhile. */
export const useFocusedDay = (deviceId: string): number => useNow(() => focusedDay(readDevice(deviceId)));
