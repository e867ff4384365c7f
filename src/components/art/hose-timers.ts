/*
 * Builds hose timers from one frame around x 60: tap, hoses, connectors, body, a shaded lower
 * edge, then the face on top. The shade closes because its bottom shrinks with the corners: half
 * 21 goes 42 right, then 12, 18 and 12 back.
 */
import { type Shapes, onLawn } from './drawing';
import { box, disc, drop } from './paths';

const tap: Shapes = [
  ['slate', 'M54 4h12M60 6v8', 5],
  ['steel', 'M30 12h32a8 8 0 0 1 8 8v12H50v-6a4 4 0 0 0-4-4H30z'],
  ['slate', box(48, 31, 24, 9, 2)],
];

/** A timer that hangs on the garden tap, half as wide as told, with a hose at each outlet. */
const hoseTimer = (half: number, outlets: readonly number[], face: Shapes) =>
  onLawn([
    ...tap,
    ['green', outlets.map(x => `M${x} 96v9`).join(''), 8],
    ['slate', outlets.map(x => box(x - 7, 86, 14, 8, 2)).join('')],
    ['white', box(60 - half, 39, 2 * half, 48, 12)],
    ['shade', `M${60 - half} 72h${2 * half}v3a12 12 0 0 1-12 12h${24 - 2 * half}a12 12 0 0 1-12-12z`],
    ...face,
  ]);

const eye = disc(60, 59, 13);

/**
 * Outlets must fit the width: four connectors, 14 wide each, reach from 26 to 94, inside a body
 * from 22 to 98.
 */
export const hoseTimers = {
  'hose-timer-1': hoseTimer(
    21,
    [60],
    [
      ['ink', eye],
      ['water', drop(60, 62, 6)],
    ],
  ),
  'hose-timer-2': hoseTimer(
    26,
    [46, 74],
    [
      ['ink', eye],
      ['water', drop(55, 61, 4) + drop(65, 61, 4)],
    ],
  ),
  'hose-timer-4': hoseTimer(
    38,
    [33, 51, 69, 87],
    [
      ['ink', box(34, 47, 52, 20, 10)],
      ['water', [42, 54, 66, 78].map(x => drop(x, 59, 3.6)).join('')],
    ],
  ),
  'hose-timer-flow': hoseTimer(
    21,
    [60],
    [
      ['ink', eye],
      ['water', 'M51 57c3-4 6-4 9 0s6 4 9 0M51 63c3-4 6-4 9 0s6 4 9 0', 3],
    ],
  ),
};
