/*
 * Builds a table of `Drawing` objects, one for each tab, out of path strings. An entry of `shapes`
 * is either a tuple of colour, path and an optional line width, or a group that moves its own
 * shapes by `x` and `y`. In `programs` a letter's group has the same centre as its disc, so the
 * two must be moved together. `as const satisfies` checks each entry against `Drawing` and still
 * keeps the exact keys.
 */
import { box, disc, hexagon } from './paths';
import type { Drawing } from './drawing';
import { letters } from './letters';

/**
 * It lies inside the box of `calendar`, which spans 3 to 21 across and 4 to 21.5 down, and leaves
 * a rim of 1.7: 4.7 - 3 at the side, 21.5 - 19.8 below.
 */
const page = 'M4.7 10v8.8a1 1 0 0 0 1 1h12.6a1 1 0 0 0 1-1V10z';
/**
 * Three outlines: the outer wall runs clockwise, the inner one against it, which cuts a hole under
 * SVG's nonzero rule. The door runs clockwise again and is solid within that hole.
 */
const house = 'M20 .5l16.5 13.5v21.5h-33V14zM20 3.4L5.7 15.1v18.2h28.6V15.1zM15.5 35.5V22h9v13.5z';

/** Where the four zones stand, on either axis. */
const [near, far] = [44.86666666666667, 134.86666666666667] as const;

/** The icons of the tab bar: lines with one solid part, in the colour of their tab. */
export const tabs = {
  calendar: {
    width: 21,
    height: 21,
    shapes: [
      {
        x: -1.5,
        y: -1.5,
        shapes: [
          ['tint', box(3, 4, 18, 17.5, 2.6) + page + box(12.8, 13.5, 4.2, 4.2, 1)],
          ['tint', 'M7.8 2.7v3M16.2 2.7v3', 1.7],
        ],
      },
    ],
  },
  programs: {
    width: 30,
    height: 30,
    shapes: [
      ['tint', disc(15, 5, 5) + disc(5, 15, 5) + disc(25, 15, 5) + disc(15, 25, 5)],
      { x: 15, y: 5, shapes: [['ink', letters.A, 1.1]] },
      { x: 5, y: 15, shapes: [['ink', letters.B, 1.1]] },
      { x: 25, y: 15, shapes: [['ink', letters.C, 1.1]] },
      { x: 15, y: 25, shapes: [['ink', letters.D, 1.1]] },
    ],
  },
  home: {
    width: 43,
    height: 43,
    shapes: [
      {
        x: 1.5,
        y: 3.64285,
        shapes: [
          ['tint', house],
          ['tint', house, 1],
        ],
      },
    ],
  },
  zones: {
    width: 179.73333333333335,
    height: 179.73333333333335,
    shapes: [
      ['tint', disc(far, near, 30) + disc(near, far, 30)],
      ['tint', disc(near, near, 30) + disc(far, near, 30) + disc(near, far, 30) + disc(far, far, 30), 15],
    ],
  },
  account: {
    width: 26,
    height: 22,
    shapes: [
      ['tint', hexagon(10, 12.5, 8.6) + hexagon(20, 5.8, 4.8), 1.5],
      ['tint', hexagon(10, 12.5, 3.6)],
      ['tint', hexagon(10, 12.5, 3.6), 1.5],
    ],
  },
} as const satisfies Record<string, Drawing>;
