import { type NameIn, lookUpIn } from '@/util/tables';
import { cards, shelves } from './shop';
import { devices, waterValve } from './devices';
import type { Drawing } from './drawing';
import { brand } from './brand';
import { delays } from './delays';
import { ground } from './ground';
import { growing } from './growing';
import { markers } from './markers';
import { panels } from './panels';
import { setUp } from './set-up';
import { sprinklers } from './sprinklers';
import { watering } from './watering';
import { weather } from './weather';
import { zones } from './zones';

/** The drawings of an area are worked out when one of them shows. New areas stand at the end. */
const areas = [
  () => brand,
  () => weather,
  () => markers,
  () => delays,
  () => zones,
  () => panels,
  () => devices,
  () => ({ 'water-valve': waterValve }),
  () => watering,
  () => ground,
  () => growing,
  () => sprinklers,
  () => shelves,
  () => cards,
  () => setUp,
] as const satisfies readonly (() => Readonly<Record<string, Drawing>>)[];

/** The name by which screens and records know a picture of the app. */
export type PictureName = NameIn<typeof areas>;

const find = lookUpIn<Drawing>(areas);

export function pictureOf(name: PictureName): Drawing {
  const drawing = find(name);
  if (drawing === undefined) throw new Error(`There is no picture "${name}"`);
  return drawing;
}
