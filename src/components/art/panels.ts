import type { Drawing, Shapes } from './drawing';
import { box, disc } from './paths';
import { brand } from './brand';
import { fountain } from './watering';

const question =
  'M74 22h74a14 14 0 0 1 14 14v28a14 14 0 0 1-14 14H98L80 94V78h-6a14 14 0 0 1-14-14V36a14 14 0 0 1 14-14z';
const answer =
  'M188 46h52a13 13 0 0 1 13 13v20a13 13 0 0 1-13 13h-3v14l-16-14h-33a13 13 0 0 1-13-13V59a13 13 0 0 1 13-13z';

const stars = [
  [60, 150],
  [118, 268],
  [196, 120],
  [342, 96],
  [44, 330],
  [214, 336],
  [348, 372],
] as const;

/** How far the garden goes on at both sides, for windows wider than a phone. */
const beside = 500;

/** A line of hills: how it starts at the left edge of a phone, how it goes on, and its foot. */
const hills = (y: number, [dx, dy]: readonly [number, number], rest: string, foot: number) =>
  `M${-beside} ${y - 12}c150-30 ${beside - dx} ${12 - dy} ${beside} 12` +
  `c${dx} ${dy} ${rest}s330-30 ${beside + 10} 10V${foot}H${-beside}z`;

/** A garden that fills a window of any width, with what matters in the middle. */
const landscape = (height: number, shapes: Shapes): Drawing => ({
  width: 390 + 2 * beside,
  height,
  shapes: [
    {
      x: beside,
      y: 0,
      shapes: [['ink', `M${-beside} 0h${390 + 2 * beside}v${height}H${-beside}z`], ...shapes],
    },
  ],
});

const house = 'M268 660v-68l24-20 24 20v68z';
const lamp = box(285, 598, 14, 14, 2);

/** Pictures that take the width of a card or the whole screen. */
export const panels = {
  'help-banner': {
    width: 320,
    height: 140,
    shapes: [
      ['sky', 'M0 0h320v140H0z'],
      ['leaf', 'M0 96c54-30 107-20 161-4s107 8 159-12v60H0z'],
      ['leaf-deep', 'M0 118c70-16 150-10 210 0s80 4 110-6v28H0z'],
      ['white', question],
      ['water-deep', 'M101 43a10 10 0 1 1 14 9c-3 1.5-4 3-4 6M111 66v.1', 5.5],
      ['water-deep', answer],
      ['white', 'M201 69l9 9 17-19', 5.5],
    ],
  },
  'notification-example': {
    width: 320,
    height: 200,
    shapes: [
      ['ground', box(0, 0, 320, 200, 20)],
      ['slate', 'M76 200V34a26 26 0 0 1 26-26h116a26 26 0 0 1 26 26v166z'],
      ['sky', 'M84 200V34a18 18 0 0 1 18-18h116a18 18 0 0 1 18 18v166z'],
      ['leaf', 'M84 158c36-22 70-18 98-6s40 6 54-2v50H84z'],
      ['leaf-deep', 'M84 180c44-14 88-10 116-2s28 2 36-1v23H84z'],
      ['slate', box(142, 22, 36, 9, 4.5)],
      ['white', box(36, 72, 248, 62, 16)],
      ['ink', box(48, 84, 38, 38, 10)],
      { x: 50.5, y: 86, scale: 0.69, shapes: brand['tavlo-sign'].shapes },
      ['slate', 'M102 95h84', 7],
      ['shade', 'M102 112h140M262 95h4', 7],
      ['rose', disc(284, 72, 11)],
      ['white', 'M284 77V67l-3 2', 2.6],
    ],
  },
  /** The garden of the launch screen from nearby, with room for the app's name above it. */
  'garden-at-night': landscape(240, [
    ['moon', disc(340, 52, 24) + disc(40, 40, 2) + disc(96, 92, 2) + disc(232, 30, 2) + disc(372, 104, 2)],
    ['dusk', hills(142, [70, -50], '150-44 220-14s120 12 170-20', 240)],
    {
      x: 0,
      y: -462,
      shapes: [
        ['slate', house],
        ['sun', lamp],
      ],
    },
    ['pine', hills(184, [90, -34], '180-30 260-8s96 2 130-10', 240)],
    ['meadow', hills(222, [80, -28], '190-20 270-4s92 4 120-6', 240)],
    ['slate', 'M104 214v-16', 6],
    { x: 104, y: 192, scale: 0.8, shapes: [['water', fountain, 4]] },
  ]),
  /** Dark, because white words stand on it. */
  'launch-screen': landscape(844, [
    ['moon', disc(286, 236, 62) + stars.map(([x, y]) => disc(x, y, 2.5)).join('')],
    ['dusk', hills(590, [70, -60], '150-50 220-16s120 14 170-24', 844)],
    ['slate', house],
    ['sun', lamp],
    ['pine', hills(650, [90, -40], '180-34 260-10s96 2 130-12', 844)],
    ['meadow', hills(742, [80, -34], '190-24 270-4s92 4 120-8', 844)],
    ['slate', 'M104 742v-18', 7],
    { x: 104, y: 718, shapes: [['water', fountain, 3.5]] },
  ]),
} as const;
