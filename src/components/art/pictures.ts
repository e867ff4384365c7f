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

/** Every picture of the app by the name that screens and records know it by. */
export const pictures = {
  ...brand,
  ...weather,
  ...delays,
  ...markers,
  ...devices,
  'water-valve': waterValve,
  ...zones,
  ...watering,
  ...ground,
  ...growing,
  ...sprinklers,
  ...shelves,
  ...cards,
  ...panels,
  ...setUp,
} as const satisfies Record<string, Drawing>;

export type PictureName = keyof typeof pictures;
