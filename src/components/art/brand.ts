import { type Shapes, square } from './drawing';
import { box, disc, drop } from './paths';

/** The app's sign on a square of 48: a drop of water with a garden in it. */
const sign: Shapes = [
  ['water', drop(24, 28.6, 16)],
  ['sun', disc(27.5, 20, 5)],
  ['leaf', 'M8.1 30.5c5-4.5 11-4 16.5-.5s10.5 2 15.3 0a16 16 0 0 1-31.8.5z'],
  ['meadow', 'M9.8 36c5.5-3 11.5-2.5 16 0s8 2 12.1.5a16 16 0 0 1-28.1-.5z'],
];

/** The name of the app; its last letter is a drop. */
const name: Shapes = [
  ['white', 'M12 9v20a7 7 0 0 0 7 7h1.5M5 17h14M46.5 17v19M57 17l9 19 9-19M86 5v31', 6],
  ['white', disc(37, 26.5, 9.5) + drop(105.5, 25.5, 10.5), 6],
];

const pro = 'M139.5 32V18h4.5a4.25 4.25 0 0 1 0 8.5h-4.5M152 32V18h4.5a4 4 0 0 1 0 8H152h4l3.5 6';

export const brand = {
  'tavlo-sign': square(48, sign),
  'tavlo-logo-white': { width: 121, height: 41, shapes: name },
  'tavlo-pro-logo-white': {
    width: 180,
    height: 41,
    shapes: [...name, ['white', box(130, 11, 48, 28, 7)], ['ink', pro + disc(168, 25, 5), 3]],
  },
} as const;
