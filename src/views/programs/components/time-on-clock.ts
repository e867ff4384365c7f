import type { DateTime } from 'luxon';
import { fromIso } from '@/util/time';

/** A start time for a picker: on a day on which no clock is changed, so that every time of day is there. */
export const timeOnClock = (startTime: string | undefined): DateTime | undefined =>
  startTime === undefined ? undefined : fromIso(`2001-01-01T${startTime}`);
