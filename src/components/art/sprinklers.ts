/*
 * Draws one picture for each sprinkler type of the model on the square from `round`. Shared pieces
 * are spread into the list where their depth calls for it. Apart from the drip line, whose drops
 * hang below the hose, water is painted before the sprinkler, so the body covers the place where
 * the jets begin.
 */
import { box, disc, drop } from './paths';
import type { Shapes } from './drawing';
import type { SprinklerType } from '@/models/landscape-description';
import { round } from './ground';

/**
 * Soil overlaps the grass by 2, so no gap shows between them and the grass is seen from 84 to 96.
 */
const lawn: Shapes = [
  ['leaf-deep', 'M0 84h120v14H0z'],
  ['soil', 'M0 96h120v24H0z'],
];

/** A head that comes up out of the ground. */
const head = (x: number): Shapes => [
  ['ink', box(x - 8, 80, 16, 34, 3)],
  ['slate', box(x - 4.5, 64, 9, 18, 2)],
];

/** One hose timer's sprinkler on its spike. */
const spike: Shapes = [['ink', 'M60 70v40', 7]];

/**
 * In the spray picture, lines in the backdrop's own paint split the fan into jets. The fan starts
 * at 60 64, the top of `head(60)`, so both have to move together.
 */
export const sprinklers: Readonly<Record<`sprinkler-${SprinklerType}`, ReturnType<typeof round>>> = {
  'sprinkler-spray': round([
    ...lawn,
    ['water', 'M60 64L12 32a58 58 0 0 1 96 0z'],
    ['ground', 'M60 64L30 26M60 64L50 18M60 64l10-46M60 64l30-38', 3],
    ...head(60),
  ]),
  'sprinkler-rotor': round([
    ...lawn,
    ['water', 'M36 64C52 24 88 22 110 62', 6],
    ['steel', 'M32 60C36 34 44 24 58 18M32 60C30 34 26 26 12 20', 3],
    ...head(32),
  ]),
  'sprinkler-drip': round([
    ['soil', 'M0 78h120v42H0z'],
    ['leaf-deep', 'M32 76c-16-2-20-14-20-24 14 0 22 10 20 24zM32 76c2-16 12-22 22-22 0 12-8 22-22 22z'],
    ['leaf-deep', 'M86 76c-16-2-20-14-20-24 14 0 22 10 20 24zM86 76c2-16 12-22 22-22 0 12-8 22-22 22z'],
    ['ink', 'M0 80h120', 8],
    ['water', drop(32, 98, 6.5) + drop(86, 98, 6.5)],
  ]),
  'sprinkler-oscillator': round([
    ['leaf-deep', 'M0 92h120v28H0z'],
    [
      'water',
      'M34 84C30 50 22 34 8 30M47 84c-2-36-6-54-16-64M60 84V14M73 84c2-36 6-54 16-64M86 84c4-34 12-50 26-54',
      4.5,
    ],
    ['ink', 'M26 96h68', 7],
    ['slate', 'M30 86h60', 9],
  ]),
  'sprinkler-rotary': round([
    ['leaf-deep', 'M0 92h120v28H0z'],
    [
      'water',
      'M28 58C16 50 8 56 4 66M92 58c12-8 20-2 24 8M44 40C40 26 28 22 18 26M76 40c4-14 16-18 26-14',
      4.5,
    ],
    ...spike,
    ['slate', 'M30 60l60 0M44 44l32 30', 7],
    ['sun-deep', disc(60, 60, 7)],
  ]),
  'sprinkler-impact': round([
    ['leaf-deep', 'M0 92h120v28H0z'],
    ['water', 'M58 50l12-8M78 37l9-4M95 31l8-1M110 31l6 2', 6],
    ...spike,
    ['sun-deep', 'M60 70V56l-6-6', 10],
    ['slate', 'M28 62l32-8M28 62v-10', 6],
  ]),
};
