import { type Zone, zoneOf } from './time/moments';
import { trueNow } from './true-time';

export const minuteMs = 60_000;
export const dayMs = 86_400_000;

/**
 * The calendar and clock of one place in plain numbers, for work on many days at once: a day is counted from
 * 1970-01-01, a time of day in minutes after midnight, a moment in epoch milliseconds.
 */
export interface WallClock {
  /** When clocks there show that time on that day; a time that a clock change leaves out moves on by the hour. */
  readonly momentAt: (day: number, minutes: number) => number;
  readonly dayAt: (moment: number) => number;
  readonly minutesAt: (moment: number) => number;
}

type OffsetAt = (moment: number) => number;

interface Span {
  readonly before: number;
  readonly after: number;
  readonly changesAt: number;
}

/** Clocks are never changed twice within this time, so that a look at its ends tells whether they were. */
const spanMs = 28 * dayMs;

function findChange(offsetAt: OffsetAt, from: number, before: number): Span {
  const after = offsetAt(from + spanMs);
  let [last, changesAt] = [from, from + spanMs];
  if (before === after) return { before, after, changesAt };
  while (changesAt - last > minuteMs) {
    const middle = Math.floor((last + changesAt) / 2 / minuteMs) * minuteMs;
    if (offsetAt(middle) === before) last = middle;
    else changesAt = middle;
  }
  return { before, after, changesAt };
}

/** Phones take long to tell a zone's offset: each span of time is looked into once. */
function remembered(askOffset: OffsetAt): OffsetAt {
  const spans = new Map<number, Span>();
  return moment => {
    const index = Math.floor(moment / spanMs);
    let span = spans.get(index);
    if (span === undefined) {
      const from = index * spanMs;
      span = findChange(askOffset, from, spans.get(index - 1)?.after ?? askOffset(from));
      spans.set(index, span);
    }
    return moment < span.changesAt ? span.before : span.after;
  };
}

function createClock(offsetAt: OffsetAt): WallClock {
  const localAt = (moment: number) => moment + offsetAt(moment);
  return {
    momentAt: (day, minutes) => {
      const local = day * dayMs + minutes * minuteMs;
      const before = local - offsetAt(local - dayMs);
      if (localAt(before) === local) return before;
      const after = local - offsetAt(local + dayMs);
      return localAt(after) === local ? after : before;
    },
    dayAt: moment => Math.floor(localAt(moment) / dayMs),
    minutesAt: moment => Math.floor((localAt(moment) % dayMs) / minuteMs),
  };
}

const clocks = new Map<string, WallClock>();

/** The clock of the zone. */
export function wallClock(place: Zone): WallClock {
  const zone = zoneOf(place);
  const offsetAt: OffsetAt = moment => zone.offset(moment) * minuteMs;
  // The phone knows its own zone by heart, and may be carried into another one.
  if (zone.type === 'system') return createClock(offsetAt);
  let clock = clocks.get(zone.name);
  if (clock === undefined) {
    clock = createClock(remembered(offsetAt));
    clocks.set(zone.name, clock);
  }
  return clock;
}

/** "2024-05-31" for a day. */
export const isoDateOf = (day: number): string => new Date(day * dayMs).toISOString().slice(0, 10);

/** The day that it is there now. */
export const todayAt = (place: Zone): number => wallClock(place).dayAt(trueNow());
