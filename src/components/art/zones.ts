/*
 * Composes the pictures of zones, all on the same 320 by 240 scene that `corner` paints first:
 * sky, sun and a hill. What a zone adds lies in front of that, and later shapes cover earlier
 * ones, so the order within each list is its depth. Two kinds of helpers serve it: `tree`, `pot`,
 * `plants` and `cactus` give shapes to spread, while `near`, `bush` and `blossoms` give bare paths
 * that still need a colour.
 */
import type { Drawing, Shapes } from './drawing';
import { box, disc, ellipse, path } from './paths';
import { fountain } from './watering';

/** A corner of the garden. What matters stands in the middle: a wide card and a round button both show it. */
const corner = (shapes: Shapes): Drawing => ({
  width: 320,
  height: 240,
  shapes: [
    ['sky', 'M0 0h320v240H0z'],
    ['sun', disc(236, 78, 15)],
    ['leaf', 'M0 128c54-36 107-27 161-7s107 9 159-13v132H0z'],
    ...shapes,
  ],
});

/** The near ground, from this height down. */
const near = (y: number) => `M0 ${y}c70-20 150-14 210 0s80 4 110-6V240H0z`;

/**
 * All sizes follow from the crown's radius. `tree(102, 176, 30)` has a trunk 7.5 wide from 176 up
 * to 116, where the crown is centred, so the tree ends at 86, three radii above its foot. The dark
 * disc stays within the crown.
 */
const tree = (x: number, foot: number, r: number): Shapes => [
  ['soil', path`M${x} ${foot}v${-2 * r}`, r / 4],
  ['meadow', disc(x, foot - 2 * r, r)],
  ['leaf-deep', disc(x - r * 0.28, foot - r * 2.25, r * 0.5)],
];

/**
 * For `pot(106, 186, 24)` the body is 48 wide above and 34.56 below, as each side leans in by
 * 6.72. The rim reaches from 135.6 to 147.6 and overlaps the body, which starts at 140.4. Plants
 * must come before their pot in the list, so that the rim hides where they end.
 */
const pot = (x: number, foot: number, r: number): Shapes => [
  ['clay', path`M${x - r} ${foot - 1.9 * r}h${2 * r}l${-0.28 * r} ${1.9 * r}h${-1.44 * r}z`],
  ['clay-deep', box(x - 1.12 * r, foot - 2.1 * r, 2.24 * r, 0.5 * r, 0.14 * r)],
];

/**
 * The box is exactly as wide as the three discs together, 74 to 246, and fills the gaps beneath
 * them. Its straight lower edge at 186 disappears behind `near(178)`, which `zone-roses` therefore
 * draws last.
 */
const bush = disc(108, 148, 34) + disc(160, 138, 42) + disc(212, 148, 34) + box(74, 146, 172, 40);
/**
 * Centres on the bush, read twice: for a disc of radius 9 and for a small pale one moved 1.5 up
 * and to the left. One list keeps both in step.
 */
const roses = [
  [104, 130],
  [130, 150],
  [148, 116],
  [166, 142],
  [186, 120],
  [208, 142],
  [90, 156],
  [228, 160],
] as const;
/**
 * Middles of the heads, 45 apart and even about 160, the middle of the picture. A head is 36 wide,
 * from `x - 18` to `x + 18`, which leaves 9 between neighbours.
 */
const lettuces = [70, 115, 160, 205, 250];

/** Round plants, seen a little from above, where each is lit. */
const plants = (...places: readonly (readonly [x: number, y: number, r: number])[]): Shapes =>
  places.flatMap(([x, y, r]): Shapes => [
    ['meadow', disc(x, y, r)],
    ['leaf-deep', disc(x - 0.22 * r, y - 0.25 * r, 0.62 * r)],
  ]);

/**
 * Joins all discs into one path, so one colour serves them all. The places are absolute and must
 * lie on plants drawn before, such as 138, 130 on the plant at 144, 140.
 */
const blossoms = (...places: readonly (readonly [x: number, y: number])[]) =>
  places.map(([x, y]) => disc(x, y, 5)).join('');

/**
 * A stem and two arms, drawn as thick lines. `cactus(160, 176, 14)` rises from 176 to 78 and is 28
 * wide; the left arm leaves it at 139.6 and the right one higher, at 125.6. Both arms start in the
 * middle of the stem, so that no gap shows at the joint.
 */
const cactus = (x: number, foot: number, r: number): Shapes => [
  ['meadow', path`M${x} ${foot}v${-7 * r}`, 2 * r],
  [
    'meadow',
    path`M${x} ${foot - 2.6 * r}h${-2.6 * r}v${-2.2 * r}M${x} ${foot - 3.6 * r}h${2.6 * r}v${-2 * r}`,
    1.2 * r,
  ],
];

/** What a zone shows as long as it has no photo. */
export const zones = {
  'zone-garden': corner([
    ['leaf-deep', near(152)],
    ['stone', 'M176 149c-8 20-34 40-62 91h76c8-50 12-70 14-88z'],
    ['stone-deep', 'M163 170h38M146 196h50', 2],
    ['meadow', disc(92, 140, 17) + disc(66, 148, 13) + disc(246, 146, 15)],
  ]),
  'zone-lawn': corner([
    ['leaf-deep', near(152)],
    ['meadow', 'M70 148l-44 92h46l30-94zM134 147l-14 93h46l-2-90zM196 153l22 87h46l-38-83z'],
    ['slate', 'M160 172v-16', 7],
    { x: 160, y: 150, shapes: [['water', fountain, 4]] },
  ]),
  'zone-roses': corner([
    ['leaf-deep', bush],
    ['rose', roses.map(([x, y]) => disc(x, y, 9)).join('')],
    ['rose-pale', roses.map(([x, y]) => disc(x - 1.5, y - 1.5, 3.5)).join('')],
    ['meadow', near(178)],
  ]),
  'zone-hedge': corner([
    ['leaf-deep', disc(82, 92, 21) + disc(146, 92, 21)],
    ['leaf', disc(76, 85, 8) + disc(140, 85, 8)],
    ['meadow', box(34, 104, 252, 96, 12)],
    ['leaf-deep', box(34, 104, 252, 24, 12) + near(178)],
  ]),
  'zone-shrubs': corner([
    ['leaf-deep', near(152)],
    ...plants([92, 140, 34], [232, 144, 30], [160, 132, 40], [120, 176, 26], [206, 178, 28]),
  ]),
  'zone-flowers': corner([
    ['soil', near(138)],
    ...plants([84, 146, 22], [144, 140, 24], [206, 146, 21]),
    ['violet', blossoms([138, 130], [152, 138], [142, 148])],
    ...plants([54, 196, 26], [118, 200, 24], [182, 196, 27], [248, 200, 25]),
    ['sun', blossoms([176, 186], [190, 194], [178, 204])],
  ]),
  'zone-vegetables': corner([
    ['soil', near(150)],
    ['soil-deep', 'M0 186c80-14 220-14 320 0v12c-100-14-240-14-320 0z'],
    ['slate', 'M110 150V88M210 150V88', 4],
    ['leaf-deep', ellipse(110, 112, 17, 28) + ellipse(210, 112, 17, 28)],
    ['rose', disc(104, 106, 6.5) + disc(117, 120, 6.5) + disc(204, 118, 6.5) + disc(216, 102, 6.5)],
    ['leaf-deep', lettuces.map(x => disc(x - 9, 172, 9) + disc(x + 9, 172, 9) + disc(x, 166, 11)).join('')],
    ['leaf-pale', lettuces.map(x => disc(x, 170, 7)).join('')],
  ]),
  'zone-trees': corner([
    ['leaf-deep', near(166)],
    ...tree(102, 176, 30),
    ...tree(214, 172, 26),
    ...tree(160, 190, 38),
  ]),
  'zone-pots': corner([
    ['stone', 'M0 168h320v72H0z'],
    ['stone-deep', 'M0 204h320M72 168v36M250 168v36M160 204v36', 2],
    ['meadow', disc(106, 118, 24)],
    ['violet', disc(94, 110, 7) + disc(110, 102, 7) + disc(118, 120, 7)],
    ...pot(106, 186, 24),
    ['leaf-deep', 'M166 140c-4-30-24-44-36-46 2 22 12 40 36 46zM166 140c4-30 24-44 36-46-2 22-12 40-36 46z'],
    ['leaf-deep', 'M166 140c-10-26-8-50 0-64 8 14 10 38 0 64z'],
    ...pot(166, 200, 28),
    ['leaf-deep', disc(222, 130, 18)],
    ['sun', disc(214, 124, 6) + disc(228, 122, 6) + disc(224, 136, 6)],
    ...pot(222, 184, 18),
  ]),
  'zone-desert': corner([
    ['stone', near(150)],
    ...cactus(160, 176, 14),
    ...cactus(94, 186, 8),
    ['leaf-deep', disc(222, 172, 20)],
    ['rose-pale', disc(222, 154, 6)],
    ['stone-deep', ellipse(126, 206, 20, 9) + ellipse(206, 210, 13, 6) + ellipse(254, 196, 9, 4)],
  ]),
};

/**
 * `zone-picture.ts` types its tables with these keys, so a picture removed or renamed here shows
 * up there as a type error. A new one is only chosen once it is added there.
 */
export type ZonePicture = keyof typeof zones;
