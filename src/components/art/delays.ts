/*
 * Draws the signs for watering that is held back: each sets its own weather on the same round
 * ground, with the same clock at the lower right.
 */
import { type Shapes, square } from './drawing';
import { cloud } from './weather';
import { disc } from './paths';

/** The weather that holds the water back, with a clock: only for a while. */
const delay = (shapes: Shapes) =>
  square(96, [
    ['ground', disc(48, 48, 46)],
    ...shapes,
    ['white', disc(66, 66, 17)],
    ['ink', 'M66 56v10.5l7 4', 4],
  ]);

/**
 * Three long strokes cross at 44, 44, a little up and left of the square's middle, which leaves
 * room for the clock; six barbs sit on their ends.
 */
const flake =
  'M44 18v52M21.5 31l45 26M66.5 31l-45 26M36 22l8 7 8-7M36 66l8-7 8 7' +
  'M22 41l10-3.5-2-10.5M66 47l-10 3.5 2 10.5M30 61l2-10.5-10-3.5M58 27l-2 10.5 10 3.5';

export const delays = {
  'rain-delay': delay([
    ['water', 'M34 58l-4 11M48 58l-4 11M62 58l-4 11', 5],
    { x: 10, y: 4, scale: 1.5, shapes: cloud },
  ]),
  'wind-delay': delay([
    ['cloud', 'M16 38h34a9 9 0 1 0-8-13M16 50h52a9 9 0 1 0-8-13M16 62h24a8 8 0 1 1-7 12', 5.5],
  ]),
  'freeze-delay': delay([['water', flake, 4.5]]),
};
