import { type Shapes, square } from './drawing';
import { disc } from './paths';

const outline = 'M14 38a9 9 0 0 1-1-17.9A13 13 0 0 1 37.6 22.5 8 8 0 0 1 36 38z';

/** A cloud on a square of 48, in a grey that shows on a white card and on the dark bars. */
export const cloud: Shapes = [['cloud', outline]];

export const sun: Shapes = [
  ['sun', disc(24, 24, 9.5)],
  [
    'sun-deep',
    'M24 5v4M24 39v4M5 24h4M39 24h4M10.6 10.6l2.8 2.8M34.6 34.6l2.8 2.8M10.6 37.4l2.8-2.8M34.6 13.4l2.8-2.8',
    3.6,
  ],
];

const highCloud = { x: 0, y: -7, shapes: cloud };

/** The conditions of a day, legible at the size of a line of text. */
export const weather = {
  'weather-sunny': square(48, sun),
  'weather-partly-cloudy': square(48, [
    { x: -2, y: -2, scale: 0.85, shapes: sun },
    { x: 9, y: 10, scale: 0.86, shapes: cloud },
  ]),
  'weather-cloudy': square(48, [
    { x: 17, y: 3, scale: 0.66, shapes: [['slate', outline]] },
    { x: -2, y: 4, scale: 0.96, shapes: cloud },
  ]),
  'weather-windy': square(48, [
    ['cloud', 'M6 18h21a5.5 5.5 0 1 0-5-7.8M6 26h31a5.5 5.5 0 1 1-5 7.8M6 34h14a4.5 4.5 0 1 1-4 6.5', 3.6],
  ]),
  'weather-rain': square(48, [highCloud, ['water', 'M15 37l-2 5.5M24 37l-2 5.5M33 37l-2 5.5', 3.6]]),
  'weather-snow': square(48, [
    highCloud,
    [
      'water',
      [14, 24, 34].map(x => disc(x, 37, 2.3)).join('') + [19, 29].map(x => disc(x, 43.5, 2.3)).join(''),
    ],
  ]),
  'weather-unknown': square(48, [
    ...cloud,
    ['ink', 'M20.5 23a4 4 0 1 1 5.5 3.7c-1 .5-1.5 1.2-1.5 2.3M24.5 33.6v.1', 3],
  ]),
};
