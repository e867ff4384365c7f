/*
 * Compares the time that checking an answer with a reader takes with the time that JSON.parse
 * needs for the same text. The answers are built in memory, one of many devices and one of many
 * waterings, and each goes through measure().
 */
import { type Reader, kinds, list } from '@/db/reader';
import { performance } from 'node:perf_hooks';

const zones = Array.from({ length: 12 }, (_, place) => ({
  station: place + 1,
  name: `Zone ${place + 1}`,
  geometry: { type: 'circle', radius: 4 },
}));
const devices = Array.from({ length: 300 }, (_, place) => ({
  id: `d${place}`,
  type: 'sprinkler_timer',
  name: `Garden ${place}`,
  num_stations: 12,
  zones,
  last_connected_at: '2026-06-01T06:00:00.000Z',
  status: { run_mode: 'auto', status_updated_at: '2026-06-01T06:00:00.000Z', alerts: [] },
}));

/** Three years of a garden in which every zone waters each day. */
const days = Array.from({ length: 3 * 365 }, (_, place) => ({
  id: `e${place}`,
  irrigation: zones.map(({ station }) => ({
    station,
    start_time: '2026-06-01T06:00:00.000Z',
    end_time: '2026-06-01T06:10:00.000Z',
    run_time: 10,
  })),
}));

/** How long it takes to read the answer, beside what it takes to parse its text. */
function measure(what: string, reader: Reader<unknown>, answer: unknown): void {
  // Turned into text once, then parsed anew in each round, so that the reader gets fresh objects
  // every time.
  const text = JSON.stringify(answer);
  const times = Array.from({ length: 21 }, () => {
    const started = performance.now();
    const parsed: unknown = JSON.parse(text);
    const received = performance.now();
    const flaws: string[] = [];
    reader.read(parsed, flaws);
    // An answer with flaws ends the benchmark, as its time wouldn't be that of reading a whole
    // one.
    if (flaws.length > 0) throw new Error(`Not whole: ${flaws[0]}`);
    return [received - started, performance.now() - received] as const;
  });
  // Sorted by reading time, place 10 of 21 is the median. The parsing time is that of the same
  // round, not a median of its own.
  const [parsing, reading] = times.toSorted((one, other) => one[1] - other[1])[10] ?? [0, 0];
  console.log(`${what}: read in ${reading.toFixed(1)} ms, parsed in ${parsing.toFixed(1)} ms`);
}

measure('300 devices', list(kinds.devices), devices);
// 3 × 365 days with 12 zones each make the 13,140 runs; the number in the text must follow if
// either changes.
measure('Three years of a garden, 13,140 runs', list(kinds.watering_events), days);
