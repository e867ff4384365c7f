import { type ColorScheme, palettes } from './palette';

const { light: day } = palettes;

/** What the pictures are painted with. By night the same garden lies in softer light. */
const light = {
  sun: day.sun,
  'sun-deep': '#EFA92B',
  water: day['LED-blue'],
  'water-deep': day['program-a'],
  'water-pale': '#BFE1F5',

  ground: '#DDEFE3',
  sky: '#CFE6D6',
  'leaf-pale': '#A9D3B5',
  leaf: '#7DB88E',
  'leaf-deep': '#3F8F63',
  meadow: day['program-b'],
  pine: '#185339',

  green: '#3F8F63',
  soil: '#8A6248',
  'soil-deep': '#6B4A37',
  clay: '#CB7148',
  'clay-deep': '#AD5836',
  rose: '#C7382F',
  'rose-pale': '#E98074',
  violet: '#8F63B3',

  white: '#FFFFFF',
  shade: '#D5E0DD',
  stone: '#D5E0DD',
  'stone-deep': '#B4C5C2',
  steel: '#9BB0B6',
  slate: '#4C666F',
  ink: day.ink,
  cloud: '#8FABB6',
  dusk: '#213F49',
  moon: '#35545E',
};

const dark: typeof light = {
  ...light,
  'water-pale': '#8CC4E6',

  ground: '#24413D',
  sky: '#2A4A4C',
  'leaf-pale': '#4E8767',
  leaf: '#3F7D5A',
  'leaf-deep': '#2F6B4C',
  meadow: '#1F5A3F',
  pine: '#153F2F',

  green: '#5FB585',
  stone: '#4B626A',
  'stone-deep': '#3A4E56',
  slate: '#66818B',

  white: '#E9F0ED',
  shade: '#B9C9C6',
};

export const paints: Readonly<Record<ColorScheme, typeof light>> = { light, dark };
export type Paint = keyof typeof light;
