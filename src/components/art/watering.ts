/*
 * Draws the pictures about watering, each a list of shapes handed to `onLawn`. Shapes listed later
 * lie over earlier ones, so order matters: letters follow their discs, and the water follows the
 * head it springs from. `fountain` is drawn around its own origin, so whoever uses it places and
 * scales it through a group, as `zones.ts` does too.
 */
import { type Shapes, below, onLawn } from './drawing';
import { box, disc } from './paths';
import { cloud, sun } from './weather';
import { letters } from './letters';

/** The water of a sprinkler whose head is at (0, 0). */
export const fountain =
  'M0 0c-10-42-66-48-84-2M0 0c-5-48-44-62-60-22M0 0c10-42 66-48 84-2M0 0c5-48 44-62 60-22';

/**
 * Gives a list with one group, to be spread into a picture. `x` and `y` must be those of the disc
 * beneath: `A` stands at 46, 59 like the disc drawn there.
 */
const program = (x: number, y: number, letter: keyof typeof letters): Shapes => [
  { x, y, scale: 2, shapes: [['white', letters[letter], 1.3]] },
];

/**
 * The keys are the names of the pictures, so renaming one changes what callers must ask for.
 */
export const watering = {
  programs: onLawn([
    ['white', box(24, 26, 72, 72, 10)],
    ['slate', 'M24 44v-8a10 10 0 0 1 10-10h52a10 10 0 0 1 10 10v8z'],
    ['steel', 'M42 20v11M78 20v11', 5],
    ['water-deep', disc(46, 59, 11)],
    ['meadow', disc(74, 59, 11)],
    ['violet', disc(46, 84, 11)],
    ['clay-deep', disc(74, 84, 11)],
    ...program(46, 59, 'A'),
    ...program(74, 59, 'B'),
    ...program(46, 84, 'C'),
    ...program(74, 84, 'D'),
  ]),
  'underground-sprinkler': onLawn([
    ['leaf-deep', below(68)],
    ['soil', below(80)],
    ['steel', 'M36 100h48', 8],
    ['ink', box(52, 66, 16, 32, 3)],
    ['slate', box(56, 52, 8, 16, 2)],
    { x: 60, y: 52, scale: 0.56, shapes: [['water', fountain, 7]] },
  ]),
  'adjusts-to-weather': onLawn([
    ['leaf-deep', below(82)],
    { x: 14, y: 20, scale: 0.86, shapes: sun },
    ['water', 'M78 58l-3 9M88 58l-3 9M98 58l-3 9', 4],
    { x: 64, y: 22, scale: 0.95, shapes: cloud },
    ['white', 'M60 100V78', 5],
    ['white', 'M60 76c-2-10-12-14-22-14 1 10 10 15 22 14zM60 84c2-9 10-12 19-12-1 9-9 13-19 12z'],
  ]),
};
