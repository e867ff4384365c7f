import type { RunInProgress, StationArc } from '@/data/watering-status';
import type { ColorName } from '@/styles/palette';
import { clamp } from '@/util/math';

interface Arc {
  readonly from: number;
  readonly to: number;
}

const spanOf = ({ startDegrees, endDegrees }: StationArc) => endDegrees - startDegrees;

/** The place of a station on the ring, apart from its neighbours. A run of one station is a whole ring. */
export function placeOf(arc: StationArc): Arc {
  const span = spanOf(arc);
  const gap = span >= 360 ? 0 : Math.min(0.9, 0.15 * span);
  return { from: arc.startDegrees + gap, to: arc.endDegrees - gap };
}

/** What has been watered of it. While a pump starts, stations are either done or still empty. */
export function progressOf(
  arc: StationArc,
  { degrees, inPumpDelay }: Pick<RunInProgress, 'degrees' | 'inPumpDelay'>,
): Arc {
  const { from, to } = placeOf(arc);
  if (inPumpDelay) return { from, to: degrees >= arc.endDegrees ? to : from };
  return { from, to: clamp(degrees, from, to) };
}

type Troubles = Pick<RunInProgress, 'inPumpDelay' | 'heldStations' | 'stationFaults'>;

/** Waiting counts more than a fault: it says why the station does not water. */
export function colorOf(station: number, { inPumpDelay, heldStations, stationFaults }: Troubles): ColorName {
  if (inPumpDelay || heldStations.includes(station)) return 'muted';
  return stationFaults.includes(station) ? 'alarm' : 'water-fill';
}

function isApart(one: StationArc, other: StationArc, room: number): boolean {
  const between = Math.abs(one.startDegrees - other.startDegrees);
  return Math.min(between, 360 - between) >= room;
}

/** The stations whose number fits on the ring. Where runs are too short for theirs, the longer ones have it. */
export function numberedArcs(arcs: readonly StationArc[], room: number): readonly StationArc[] {
  const numbered: StationArc[] = [];
  for (const arc of arcs.toSorted((one, other) => spanOf(other) - spanOf(one))) {
    if (numbered.every(other => isApart(arc, other, room))) numbered.push(arc);
  }
  return numbered;
}
