/*
 * Composes the pictures of plants, sunlight and rain on the square from `round`, and merges them
 * for the lookup in pictures.ts. Small helpers return either path text, to be joined into one
 * shape, or lists of shapes, to be spread into a picture. Order stands for depth: sky first, then
 * what stands before it, with feet and stems hidden by whatever is painted later. Cloud and sun
 * are placed and scaled as groups, so their own shapes stay untouched.
 */
import type { PlantType, RainfallType, SunlightType } from '@/models/landscape-description';
import { box, disc, path } from './paths';
import { cloud, sun } from './weather';
import { round, scattered } from './ground';
import type { Shapes } from './drawing';

type Pictures<Name extends string> = Readonly<Record<Name, ReturnType<typeof round>>>;

/**
 * The top edge starts and ends at 84 and rises to 75 in the middle, so trunks that end at 98 have
 * their feet well inside it.
 */
const hill = 'M0 84c34-12 84-12 120 0v36H0z';

/** Blades of grass side by side, each leaning a little its own way. */
function blades(seed: number, height: number, lean: number): string {
  const next = scattered(seed);
  // Fifteen roots stand 8 apart, from x 4 to 116. The curve's control point is straight above the
  // root, so a blade leaves the ground upright and bends towards its tip. Height 44 gives blades
  // of 33 to 44, and lean 26 moves a tip by at most 13 to either side.
  return Array.from({ length: 15 }, (_, at) => {
    const up = height * (0.75 + 0.25 * next());
    return path`M${4 + at * 8} 100q0 ${-up / 2} ${lean * (next() - 0.5)} ${-up}`;
  }).join('');
}

/**
 * The back row is 8 taller, so it shows above the front one, and its own seed keeps the two from
 * matching. The strip from 96 down hides the round line ends at the roots, which stand at 100.
 */
const turf = (front: 'leaf-deep' | 'leaf', height: number, lean: number, sky: Shapes) =>
  round([
    ...sky,
    ['meadow', blades(17, height + 8, lean), 5],
    [front, blades(71, height, lean), 5],
    ['meadow', 'M0 96h120v24H0z'],
  ]);

/**
 * Steps of 72 degrees, starting at the top. With r 11 the first petal has its middle 11 above the
 * flower's and a radius of 7.92, wide enough to overlap its neighbours.
 */
const petals = (x: number, y: number, r: number) =>
  [0, 1, 2, 3, 4]
    .map(at => at * 0.4 * Math.PI)
    .map(turn => disc(x + r * Math.sin(turn), y - r * Math.cos(turn), r * 0.72))
    .join('');

/**
 * The stem runs to the fixed height 100, whatever y is, and comes first so that the petals cover
 * its upper end. The disc on top closes the gap that the petals leave in the middle.
 */
const flower = (x: number, y: number, r: number, paint: 'rose' | 'violet' | 'sun-deep'): Shapes => [
  ['meadow', path`M${x} ${y}V100`, 4],
  [paint, petals(x, y, r)],
  ['sun', disc(x, y, r * 0.6)],
];

const plants: Pictures<`plant-${PlantType}`> = {
  'plant-cool_season_turf': turf('leaf-deep', 44, 6, [{ x: 62, y: 10, scale: 0.8, shapes: cloud }]),
  'plant-warm_season_turf': turf('leaf', 34, 26, [['sun', disc(80, 32, 12)]]),
  'plant-annual_flowers': round([
    ...flower(32, 58, 11, 'violet'),
    ...flower(88, 60, 11, 'sun-deep'),
    ...flower(60, 42, 13, 'rose'),
    ['soil', 'M0 94c34-8 84-8 120 0v26H0z'],
    ['leaf-deep', 'M46 96c-14 0-18-8-18-14 10 0 18 6 18 14zM74 96c14 0 18-8 18-14-10 0-18 6-18 14z'],
  ]),
  'plant-trees': round([
    ['leaf', hill],
    ['soil', 'M60 98V56M60 74l14-12', 9],
    ['meadow', disc(60, 38, 26) + disc(38, 50, 18) + disc(82, 50, 18)],
    ['leaf-deep', disc(52, 32, 14) + disc(34, 46, 8)],
  ]),
  'plant-shrubs_perennials': round([
    ['leaf', hill],
    ['meadow', disc(40, 74, 24) + disc(80, 74, 24) + disc(60, 58, 26) + box(20, 74, 80, 24, 10)],
    ['leaf-deep', disc(52, 50, 13) + disc(32, 68, 10)],
    [
      'rose',
      [
        [70, 56],
        [46, 78],
        [82, 80],
        [62, 88],
        [34, 88],
        [92, 66],
      ]
        .map(([x = 0, y = 0]) => disc(x, y, 4.5))
        .join(''),
    ],
  ]),
  'plant-desert_plants': round([
    ['sun', disc(90, 30, 11)],
    ['sand', hill],
    ['meadow', 'M58 96V38', 20],
    ['meadow', 'M58 76H34V58M58 66h24V46', 11],
    ['leaf-deep', 'M58 90V40', 3],
    ['sand-deep', 'M20 104h12M84 100h14M60 110h10', 4],
  ]),
};

const tree = (x: number): Shapes => [
  ['soil', path`M${x} 98V60`, 8],
  ['meadow', disc(x, 46, 22) + disc(x - 16, 56, 15) + disc(x + 16, 56, 15)],
];

/**
 * The shadow under the tree spans x 8 to 92, around the 50 given to `tree`, so the two must move
 * together.
 */
const sunlight: Pictures<`sun-${SunlightType}`> = {
  'sun-mostly_shady': round([
    { x: 44, y: 6, scale: 1.1, shapes: sun },
    ['leaf', hill],
    ['leaf-deep', 'M8 96c20-8 66-8 84 0-14 12-70 12-84 0z'],
    ...tree(50),
  ]),
  'sun-mostly_sunny': round([
    { x: 18, y: 2, scale: 1.75, shapes: sun },
    ['leaf', hill],
    ['leaf-deep', 'M26 92l-4-10M31 91l2-11M36 92l6-9M80 92l-4-10M85 91l2-11M90 92l6-9', 4],
  ]),
};

/**
 * Streaks drift left by a quarter of their fall: from 14 to 30 they go 4 left and 16 down. `to`
 * has to be the larger number for rain to fall.
 */
const rainOver = (xs: readonly number[], from: number, to: number) =>
  xs.map(x => path`M${x} ${from}l${(from - to) / 4} ${to - from}`).join('');

const bush: Shapes = [
  ['meadow', disc(48, 88, 12) + disc(72, 88, 12) + disc(60, 80, 14)],
  ['leaf-deep', disc(56, 77, 7)],
];

/**
 * Without rain for the garden it still rains, but the streaks end above the roof that covers the
 * bush. With some rain they fall beside the tree, right of its crown.
 */
const rain: Pictures<`rain-${RainfallType}`> = {
  'rain-none-rain': round([
    ['leaf', 'M0 92h120v28H0z'],
    ['water', rainOver([14, 28], 14, 30) + rainOver([46, 62, 78], 8, 22) + rainOver([96, 110], 14, 30), 4],
    ['slate', 'M24 50v48M96 50v48', 5],
    ['clay-deep', 'M10 52l50-24 50 24z'],
    ...bush,
  ]),
  'rain-some-rain': round([
    { x: 48, y: 4, scale: 1.2, shapes: cloud },
    ['leaf', 'M0 92h120v28H0z'],
    ['water', rainOver([74, 88, 102], 54, 68) + rainOver([80, 96], 76, 88), 4],
    ['soil', 'M34 98V56', 8],
    ['meadow', disc(34, 42, 20) + disc(18, 54, 15) + disc(50, 54, 15)],
    ['leaf-deep', disc(28, 36, 10)],
  ]),
  'rain-most-rain': round([
    { x: 20, y: 0, scale: 1.6, shapes: cloud },
    ['leaf', 'M0 92h120v28H0z'],
    ['water', rainOver([26, 44, 62, 80, 98], 66, 78) + rainOver([34, 86], 84, 92), 4],
    ...bush,
  ]),
};

export const growing = { ...plants, ...sunlight, ...rain };
