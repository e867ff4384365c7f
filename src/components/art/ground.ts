/*
 * Works out square pictures of soil, slope and drought, and merges them into one record that
 * pictures.ts looks up by name. Shapes go back to front on the full square that `round` lays down
 * first. The grains come from a seeded number row, so a picture keeps its look between runs. The
 * record types demand a picture for each soil, slope and drought value of the model.
 */
import type { DroughtLevel, SlopeType, SoilType } from '@/models/landscape-description';
import { type Shapes, square } from './drawing';
import { disc, drop } from './paths';
import type { Paint } from '@/styles/paints';

/** What a round button shows of the garden: the sky, and whatever stands before it. */
export const round = (shapes: Shapes) => square(120, [['ground', 'M0 0h120v120H0z'], ...shapes]);

/** Scattered as if by chance, yet the same each time. */
export function scattered(seed: number): () => number {
  let state = seed;
  return () => {
    // The seed must not be 0 or a multiple of the modulus, or the row stays at 0. The product
    // stays far below 2^53, so it is exact: seed 4021 gives 67580947, which returns about 0.031.
    state = (state * 16_807) % 2_147_483_647;
    return state / 2_147_483_647;
  };
}

/** So many grains below the grass, of sizes up to this one. */
function grains(seed: number, count: number, size: number): string {
  const next = scattered(seed);
  // Three numbers go to each grain, in the order x, y, radius, so another draw in between would
  // move the grains after it. A size of 4.8 gives radii from 2.64 to 4.8.
  return Array.from({ length: count }, () =>
    disc(4 + next() * 112, 52 + next() * 64, size * (0.55 + 0.45 * next())),
  ).join('');
}

/**
 * Grass comes last to cover high grains near the sides: a middle at 52 with radius 4.8 reaches
 * 47.2, while the grass ends at 50 on the left.
 */
const cut = (earth: Paint, inIt: Shapes) =>
  round([
    [earth, 'M0 40c30-8 86-6 120 2v78H0z'],
    ...inIt,
    ['leaf-deep', 'M0 40c30-8 86-6 120 2v10C86 44 30 42 0 50z'],
  ]);

/** The earth under the grass, as a spade shows it. */
const soils: Readonly<Record<`soil-${SoilType}`, ReturnType<typeof round>>> = {
  'soil-sandy': cut('sand', [['sand-deep', grains(4021, 46, 2.3)]]),
  'soil-sandy_loam': cut('soil-pale', [
    ['sand', grains(907, 34, 2.7)],
    ['soil-deep', grains(6133, 16, 3)],
  ]),
  'soil-loam': cut('soil', [
    ['soil-deep', grains(311, 26, 4.8)],
    ['soil-pale', grains(7207, 14, 2.8)],
  ]),
  'soil-clay_loam': cut('soil-clay', [
    ['soil-deep', grains(1511, 15, 4.6)],
    ['clay', grains(8017, 14, 3.8)],
  ]),
  'soil-clay': cut('clay', [
    ['clay-deep', 'M14 66l22 10 8 24M36 76l30-8 16 14 26-6M82 82l-6 26M66 68l4-14M22 98l14-4', 3.5],
  ]),
  'soil-other': cut('stone', [['slate', 'M50 72a11 11 0 1 1 16 10c-4 2.5-5.5 4.5-5.5 9M60.5 101v.1', 6]]),
};

const slopes: Readonly<Record<`slope-${SlopeType}`, ReturnType<typeof round>>> = {
  'slope-flat': round([
    ['soil', 'M0 86h120v34H0z'],
    ['leaf-deep', 'M0 74h120v14H0z'],
    ['water', drop(38, 58, 8) + drop(60, 44, 8) + drop(82, 58, 8)],
  ]),
  'slope-sloped': round([
    ['soil', 'M0 46l120 60v14H0z'],
    ['leaf-deep', 'M0 34l120 60v14L0 48z'],
    ['water', drop(46, 38, 8)],
    ['water', 'M62 50l34 17M88 52l9 15.500-17 2', 5],
  ]),
};

/**
 * Later strings branch off where earlier ones end, so the order matters: the second starts at 56
 * 104, a bend of the first.
 */
const cracks = [
  'M60 120l-4-16 12-14',
  'M56 104l-22-8-8-10M68 90l-4-10',
  'M34 96l-18 8M68 90l20 4 10-10',
  'M88 94l4 16M26 86l2-8M98 84l14 2',
] as const;

/** The drier it is, the paler the lawn, and the more the ground breaks up. */
const dry = (lawn: Paint, cracked: number, tufts: Paint) =>
  round([
    ['sun', disc(60, 34, 13)],
    [lawn, 'M0 78c34-12 84-12 120 0v42H0z'],
    ['soil-deep', cracks.slice(0, cracked).join(''), 3.5],
    [tufts, 'M22 74l-4-12M26 73l1-14M31 72l5-11M88 72l-4-12M92 73l1-14M97 74l5-11', 4],
  ]);

const droughts: Readonly<Record<`drought-${DroughtLevel}`, ReturnType<typeof round>>> = {
  'drought-none': round([
    ['leaf-deep', 'M0 78c34-12 84-12 120 0v42H0z'],
    ['meadow', 'M22 74l-4-12M26 73l1-14M31 72l5-11M88 72l-4-12M92 73l1-14M97 74l5-11', 4],
    ['water', drop(60, 46, 17)],
  ]),
  'drought-d0': dry('leaf', 0, 'leaf-deep'),
  'drought-d1': dry('leaf-pale', 1, 'leaf-deep'),
  'drought-d2': dry('sand', 2, 'leaf'),
  'drought-d3': dry('sand-deep', 3, 'soil-pale'),
  'drought-d4': dry('clay', 4, 'soil'),
};

export const ground = { ...soils, ...slopes, ...droughts };
