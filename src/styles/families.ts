/*
 * Resolves style names made of a prefix and a value into style objects, and derives from the same
 * tables the union of names that the compiler accepts. A name is cut at its last hyphen and tried
 * in turn as a spacing, a share of the parent, a number of points and a colour. Points pass
 * through the caller's scales, while percentages and colours are taken as they stand. Colours come
 * from the palette handed in, so one name can give different results in different themes.
 */
import type { ColorName, Palette } from './palette';
import type { StyleMap } from './types';

/** Classes of 0 to 100 points: `mt-10`, `border-bottom-1`. */
const boxFamily = {
  m: 'margin',
  mh: 'marginHorizontal',
  mv: 'marginVertical',
  mt: 'marginTop',
  mr: 'marginRight',
  mb: 'marginBottom',
  ml: 'marginLeft',
  ms: 'marginStart',
  me: 'marginEnd',
  p: 'padding',
  ph: 'paddingHorizontal',
  pv: 'paddingVertical',
  pt: 'paddingTop',
  pr: 'paddingRight',
  pb: 'paddingBottom',
  pl: 'paddingLeft',
  ps: 'paddingStart',
  pe: 'paddingEnd',
  border: 'borderWidth',
  'border-radius': 'borderRadius',
  'border-top': 'borderTopWidth',
  'border-right': 'borderRightWidth',
  'border-bottom': 'borderBottomWidth',
  'border-left': 'borderLeftWidth',
  top: 'top',
  right: 'right',
  bottom: 'bottom',
  left: 'left',
} as const;

/** Classes of 0 to 350 points, and of a share of the parent: `w-120`, `w-50%`. */
const sizeFamily = {
  h: 'height',
  'max-h': 'maxHeight',
  'min-h': 'minHeight',
  w: 'width',
  'max-w': 'maxWidth',
  'min-w': 'minWidth',
} as const;

/** Texts grow with the phone's font size, drawings do not. */
const textFamily = { fs: 'fontSize', lh: 'lineHeight' } as const;
const iconFamily = { 'icon-fs': 'fontSize' } as const;

/**
 * Border prefixes stand in the box table too: what follows decides, so `border-1` sets a width and
 * `border-line` a colour.
 */
const colorFamily = {
  bg: 'backgroundColor',
  border: 'borderColor',
  'border-top': 'borderTopColor',
  'border-right': 'borderRightColor',
  'border-bottom': 'borderBottomColor',
  'border-left': 'borderLeftColor',
  color: 'color',
  text: 'color',
  fill: 'fill',
  stroke: 'stroke',
  'stroke-color': 'stroke',
} as const;

/** The four distances that screens are laid out with: `primary-mt` is `mt-10`. */
const spacingScale = { 'half-primary': 7, primary: 10, '2x-primary': 20, secondary: 4 } as const;

type Digit = 0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9;
/**
 * No leading zero: `mt-5` is a name, `mt-05` is not.
 */
type Below100 = Digit | `${Exclude<Digit, 0>}${Digit}`;
type UpTo100 = Below100 | 100;
/**
 * Built from four pieces: 0 to 99, 100 to 299, 300 to 349, and 350 itself.
 */
type UpTo350 = Below100 | `${1 | 2}${Digit}${Digit}` | `3${0 | 1 | 2 | 3 | 4}${Digit}` | 350;
type Percent = 10 | 20 | 25 | 30 | 33 | 40 | 50 | 60 | 66 | 70 | 75 | 80 | 90 | 100;
type SpacingPrefix = Extract<keyof typeof boxFamily, `${'m' | 'p'}${string}`>;

export type FamilyName =
  | `${keyof typeof boxFamily}-${UpTo100}`
  | `${keyof typeof sizeFamily | keyof typeof textFamily | keyof typeof iconFamily}-${UpTo350}`
  | `${keyof typeof sizeFamily}-${Percent}%`
  | `${keyof typeof colorFamily}-${ColorName}`
  | `${keyof typeof spacingScale}-${SpacingPrefix}`;

/** Turns a size of the design into one for this phone. */
export interface Scales {
  readonly size: (points: number) => number;
  readonly text: (points: number) => number;
}

type Table<T> = Readonly<Record<string, T | undefined>>;
/**
 * The icon size sits with the boxes, so `icon-fs-20` goes through `size` and `fs-20` through
 * `text`.
 */
const pointProperties: Table<string> = { ...boxFamily, ...sizeFamily, ...iconFamily };
const textProperties: Table<string> = textFamily;
const shareProperties: Table<string> = sizeFamily;
const spacings: Table<number> = spacingScale;
const colorProperties = Object.entries(colorFamily);

/** What a class such as `mt-10`, `w-50%`, `primary-p` or `bg-card` stands for. */
export function familyClass(name: string, colors: Palette, scales: Scales): StyleMap {
  const hyphen = name.lastIndexOf('-');
  const head = name.slice(0, hyphen);
  const tail = name.slice(hyphen + 1);
  const one = (property: string, value: string | number): StyleMap => ({ [property]: value });

  // A spacing is rewritten and resolved again: `half-primary-p` splits into `half-primary` and
  // `p`, becomes `p-7`, and is then scaled like any other padding.
  if (spacings[head] !== undefined) return familyClass(`${tail}-${spacings[head]}`, colors, scales);
  if (shareProperties[head] !== undefined && tail.endsWith('%')) return one(shareProperties[head], tail);
  const points = Number(tail);
  // A tail that is no number gives NaN, which fails this comparison, so `border-top-line` falls
  // through to the colours.
  if (pointProperties[head] !== undefined && points >= 0)
    return one(pointProperties[head], scales.size(points));
  if (textProperties[head] !== undefined && points >= 0)
    return one(textProperties[head], scales.text(points));

  // Colour names may hold hyphens themselves, so the cut at the last one is no use here:
  // `bg-sun-pressed` has to be matched by its prefix.
  for (const [prefix, property] of colorProperties) {
    const color = (colors as Table<string>)[name.slice(prefix.length + 1)];
    // The lookup above cuts by length alone. For `fill-card` the prefix `text` also leaves `card`,
    // and only this check keeps it from setting the text colour.
    if (color !== undefined && name.startsWith(`${prefix}-`)) return one(property, color);
  }
  return {};
}
