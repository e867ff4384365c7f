/*
 * Holds drawings as lists of SVG paths on a 24 by 24 square, which the icon component draws in
 * list order, so that a letter must follow the shape it stands on. The names of the table are part
 * of the icon names, and a name found here is drawn from its layers and not from the font.
 */
import type { ColorName } from '@/styles/palette';

/** A line in the icon's colour, a shape filled with a colour of its own, or a letter on such a shape. */
interface Layer {
  /**
   * Serves as the React key of its layer, so no two layers of one glyph may have the same path.
   */
  readonly path: string;
  readonly fill?: ColorName;
  /**
   * Draws the line thinner and in white instead of the icon's colour.
   */
  readonly letter?: true;
}

/**
 * Two half arcs, because an SVG arc that ends where it starts draws nothing. For disc(12, 12, 8.5)
 * the path starts at 3.5 12, goes 17 to the right and 17 back.
 */
const disc = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`;

const cloud = 'M7 12.5a3.5 3.5 0 0 1-.4-6.98A5 5 0 0 1 16.2 5.1 3.75 3.75 0 0 1 17 12.5z';

/** The glyphs that only this app has, drawn on a square of 24 with round ends like the other icons. */
export const glyphs = {
  calendar: [
    {
      path: 'M6 5h12a2 2 0 0 1 2 2v11a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2zM4 10h16M8.5 3v4M15.5 3v4',
    },
    { path: 'M14.3 15h1.4' },
  ],
  programs: [{ path: disc(12, 12, 8.5) }, { path: 'M8.9 15.7L12 8.3l3.1 7.4M10 13.3h4' }],
  home: [{ path: 'M4 10.5L12 4l8 6.5V20h-5.5v-6h-5v6H4z' }],
  zones: [7, 17].flatMap(y => [7, 17].map(x => ({ path: disc(x, y, 3.5) }))),
  'no-programs-scheduled': [
    { path: disc(6.5, 6.5, 5.5), fill: 'program-a' },
    { path: 'M4.8 9l1.7-5 1.7 5M5.4 7.4h2.2', letter: true },
    { path: disc(17.5, 6.5, 5.5), fill: 'program-b' },
    { path: 'M16 4v5h1.9a1.35 1.35 0 0 0 0-2.7H16h1.6a1.15 1.15 0 0 0 0-2.3z', letter: true },
    { path: disc(6.5, 17.5, 5.5), fill: 'program-c' },
    { path: 'M8.2 15.8a2.2 2.5 0 1 0 0 3.4', letter: true },
    { path: disc(17.5, 17.5, 5.5), fill: 'program-d' },
    { path: 'M16 15v5h1a2.2 2.5 0 0 0 0-5z', letter: true },
  ],
  'rain-delay': [{ path: cloud }, { path: 'M8.5 16l-1.2 3.5M12.5 16l-1.8 5M16.5 16l-1.2 3.5' }],
  'rain-delay-12': [{ path: cloud }, { path: 'M7.5 17l2-1.5V22M13 17a2 2 0 0 1 4 0c0 1.5-4 3-4 5h4' }],
  'rain-delay-24': [{ path: cloud }, { path: 'M6 17a2 2 0 0 1 4 0c0 1.5-4 3-4 5h4M16.5 22v-6.5l-3.5 4.5h5' }],
  'rain-delay-2-plus': [
    { path: cloud },
    { path: 'M6.5 17a2 2 0 0 1 4 0c0 1.5-4 3-4 5h4M14 19h4.5M16.25 16.75v4.5' },
  ],
  ethernet: [{ path: 'M5 4h14v9h-3v4H8v-4H5zM12 17v4M9 4v3.5M12 4v3.5M15 4v3.5' }],
  'ethernet-cable-off': [{ path: 'M9.5 4H19v9h-2.5M14 17H8v-4H5V6M12 17v4M3 3l18 18' }],
  'information-variant': [{ path: 'M12 10.5v8M12 5.5v.01' }],
  drop: [
    { path: 'M12 2.5c3.6 4.6 6.8 8.2 6.8 12a6.8 6.8 0 0 1-13.6 0c0-3.8 3.2-7.4 6.8-12z', fill: 'water-fill' },
    { path: 'M8.8 14.8a3.3 3.3 0 0 0 2.6 3.1', letter: true },
  ],
  remote: [
    {
      path: 'M9.5 9h5a1.5 1.5 0 0 1 1.5 1.5v10a1.5 1.5 0 0 1-1.5 1.5h-5A1.5 1.5 0 0 1 8 20.5v-10A1.5 1.5 0 0 1 9.5 9z',
    },
    { path: 'M12 12.5v.01M12 16v.01' },
    { path: 'M9 6a4.25 4.25 0 0 1 6 0M6.5 3.5a7.8 7.8 0 0 1 11 0' },
  ],
} as const satisfies Record<string, readonly Layer[]>;

/**
 * Widens the literal types, so that fill and letter can be read from any layer, also where it has
 * none.
 */
export const glyphLayers = (name: keyof typeof glyphs): readonly Layer[] => glyphs[name];
