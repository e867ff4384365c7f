/*
 * Builds one table of picture colours for each colour scheme, with the same keys in both. Some
 * daylight entries are taken from the light palette, so they follow a change there; the rest are
 * fixed here.
 */
import { type ColorScheme, palettes } from './palette';

const { light: day } = palettes;

/** What the pictures are painted with. In the dark theme it is evening in the same garden. */
const light = {
  sun: day.sun,
  'sun-deep': '#EB9C1B',
  sky: '#CFE6D6',
  cloud: '#8FABB6',
  moon: '#35545E',
  dusk: '#213F49',

  water: day['water-fill'],
  'water-deep': day['program-a'],

  ground: '#DDEFE3',
  'leaf-pale': '#A9D3B5',
  leaf: '#7DB88E',
  'leaf-deep': '#3F8F63',
  meadow: day['program-b'],
  pine: '#185339',

  soil: '#8A6248',
  'soil-deep': '#6B4A37',
  'soil-pale': '#AE8A66',
  'soil-clay': '#A5674A',
  sand: '#E3C48F',
  'sand-deep': '#C39F66',
  clay: '#CB7148',
  'clay-deep': '#AD5836',
  stone: '#D5E0DD',
  'stone-deep': '#B4C5C2',

  rose: day.stop,
  'rose-pale': '#E98074',
  violet: '#8F63B3',

  /** Hoses and small lights. */
  green: '#3F8F63',
  white: day.white,
  shade: '#D5E0DD',
  steel: '#9BB0B6',
  slate: '#4C666F',
  ink: day.ink,
};

/**
 * Only what differs by night is listed, and the rest stays as by day. Water therefore keeps the
 * light palette's `water-fill`, even though the dark palette has its own. The type rejects a key
 * that the daylight table lacks.
 */
const dark: typeof light = {
  ...light,
  sky: '#2A4A4C',

  ground: '#24413D',
  'leaf-pale': '#4E8767',
  leaf: '#3F7D5A',
  'leaf-deep': '#2F6B4C',
  meadow: '#1F5A3F',
  pine: '#153F2F',

  'soil-pale': '#7E6045',
  'soil-clay': '#7A4E39',
  sand: '#9C8256',
  'sand-deep': '#7C6540',

  stone: '#4B626A',
  'stone-deep': '#3A4E56',

  green: '#5FB585',
  white: '#E9F0ED',
  shade: '#B9C9C6',
  slate: '#66818B',
};

export const paints: Readonly<Record<ColorScheme, typeof light>> = { light, dark };
export type Paint = keyof typeof light;
