import type { Turn } from './turn';
import { stepClamp } from '@/util/math';

/** A run time as people set it: whole hours, minutes and seconds. */
export interface RunTime {
  readonly hours: number;
  readonly minutes: number;
  readonly seconds: number;
}

export type RunTimeUnit = keyof RunTime;

/** What one turn of the ring means while it sets this unit. */
interface Wheel {
  readonly maxRotations: number;
  /** The angle between two places where the ring comes to rest, where it does not rest anywhere. */
  readonly snapToNearest?: number;
  readonly turnOf: (time: RunTime) => Turn;
  readonly timeAt: (turn: Turn, before: RunTime) => RunTime;
}

const sixtieth = 6;
const sixtiethAt = (degrees: number) => Math.min(Math.round(degrees / sixtieth), 59);

/** A turn of the whole ring is all the hours. */
const hourWheel = (maxHours: number): Wheel => ({
  maxRotations: 1,
  snapToNearest: 360 / maxHours,
  turnOf: ({ hours }) => ({ degrees: (hours * 360) / maxHours, rotations: Math.floor(hours / maxHours) }),
  timeAt: ({ degrees }, before) => ({ ...before, hours: Math.round((degrees * maxHours) / 360) }),
});

/** A turn is an hour. No run is shorter than a minute. */
const minuteWheel = (maxHours: number): Wheel => ({
  maxRotations: maxHours,
  turnOf: ({ hours, minutes }) => ({ degrees: minutes * sixtieth, rotations: hours }),
  timeAt: ({ degrees, rotations }, { seconds }) => {
    const minutes = rotations === maxHours ? 0 : sixtiethAt(degrees);
    return { hours: rotations, minutes: rotations === 0 ? Math.max(minutes, 1) : minutes, seconds };
  },
});

/** A turn is a minute. No run is shorter than 15 seconds. */
const secondWheel = (maxHours: number): Wheel => ({
  maxRotations: 60 * maxHours,
  turnOf: ({ hours, minutes, seconds }) => ({ degrees: seconds * sixtieth, rotations: 60 * hours + minutes }),
  timeAt: ({ degrees, rotations }) => {
    const seconds = rotations === 60 * maxHours ? 0 : sixtiethAt(degrees);
    return {
      hours: Math.floor(rotations / 60),
      minutes: rotations % 60,
      seconds: rotations === 0 ? Math.max(seconds, 15) : seconds,
    };
  },
});

export const wheels: Readonly<Record<RunTimeUnit, (maxHours: number) => Wheel>> = {
  hours: hourWheel,
  minutes: minuteWheel,
  seconds: secondWheel,
};

/** The longest run is a whole number of hours: nothing comes on top of it. */
export const withinHours = (time: RunTime, maxHours: number): RunTime =>
  time.hours >= maxHours ? { hours: maxHours, minutes: 0, seconds: 0 } : time;

/** The time that much longer or shorter, in whole minutes, from nothing up to the longest run. */
export function stepTime({ hours, minutes, seconds }: RunTime, change: number, maxHours: number): RunTime {
  const total = stepClamp(hours * 60 + minutes + seconds / 60 + change, 1, 0, maxHours * 60);
  return { hours: Math.floor(total / 60), minutes: total % 60, seconds: 0 };
}
