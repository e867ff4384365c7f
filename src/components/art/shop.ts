/*
 * Gathers the pictures for the shop's shelves and the signs for cards. Some shelves are the very
 * drawings of `devices` and `watering`, so a change there shows here too. The others are drawn on
 * the round lawn, where `below` gives the ground up to a height and keeps it inside the circle:
 * `below(84)` starts near x 7.2 and is about 105.6 wide. Cards use a smaller square of 48 with a
 * coloured disc of radius 23, which leaves a margin of 1, and their signs are painted over it.
 */
import { below, onLawn, square } from './drawing';
import { box, disc, drop } from './paths';
import { devices } from './devices';
import { watering } from './watering';

/**
 * Three closed leaves share the foot at 60 82, two leaning out and one upright. In the drip
 * picture that foot lies above the soil, which begins at 84, but the thick hose painted after the
 * leaves runs from 80.5 to 87.5 and covers the joint.
 */
const leaves =
  'M60 82c-4-22-20-32-36-32 2 20 14 32 36 32zM60 82c4-22 20-32 36-32-2 20-14 32-36 32zM60 82c-12-18-12-36 0-52 12 16 12 34 0 52z';

/** What each shelf of the shop holds. */
export const shelves = {
  'shop-smart-timers': devices['outdoor-timer'],
  'shop-hose-end': devices['hose-timer-2'],
  'shop-hoses': onLawn([
    ['green', disc(60, 60, 34), 10],
    ['meadow', disc(60, 60, 21), 10],
    ['green', 'M60 94h34', 10],
    ['sun', box(92, 86, 14, 16, 3)],
  ]),
  'shop-drip': onLawn([
    ['soil', below(84)],
    ['leaf-deep', leaves],
    ['ink', 'M14 84h92', 7],
    ['water', drop(36, 99, 4.5) + drop(60, 102, 4.5) + drop(84, 99, 4.5)],
  ]),
  'shop-underground-parts': watering['underground-sprinkler'],
  'shop-mist': onLawn([
    ['leaf-deep', below(84)],
    ['slate', 'M30 98V36a8 8 0 0 1 8-8h18', 6],
    ['ink', box(54, 21, 12, 14, 3)],
    [
      'water',
      [
        [74, 40, 5],
        [88, 50, 4],
        [70, 56, 4],
        [84, 66, 5],
        [64, 72, 3.5],
      ]
        .map(([x = 0, y = 0, r = 0]) => disc(x, y, r))
        .join(''),
    ],
    [
      'white',
      [
        [76, 27, 3],
        [92, 36, 3],
        [66, 44, 3],
        [78, 78, 3],
        [96, 62, 3],
      ]
        .map(([x = 0, y = 0, r = 0]) => disc(x, y, r))
        .join(''),
    ],
  ]),
  'shop-yard-protection': onLawn([
    ['leaf-deep', below(80)],
    ['white', [22, 42, 64, 84].map(x => `M${x} 92V46l7-9 7 9v46z`).join('')],
    ['white', 'M17 56h86M17 78h86', 6],
    ['water-deep', 'M60 40c8 6 15 8 24 8 0 22-8 36-24 44-16-8-24-22-24-44 9 0 16-2 24-8z'],
    ['white', 'M50 66l7 7 13-14', 6],
  ]),
};

/** Small signs that say what a card of the For You tab is about. */
export const cards = {
  'card-customer-service': square(48, [
    ['water-deep', disc(24, 24, 23)],
    ['white', 'M12 27v-3a12 12 0 0 1 24 0v3', 3.4],
    ['white', box(9.5, 24, 7, 10, 3) + box(31.5, 24, 7, 10, 3)],
    ['white', 'M35 33c0 4-4 5-8 5', 2.6],
  ]),
  'card-discover': square(48, [
    ['meadow', disc(24, 24, 23)],
    ['white', disc(22, 22, 9), 3.4],
    ['white', 'M29 29l7 7', 4],
  ]),
  'card-e-commerce': square(48, [
    ['clay-deep', disc(24, 24, 23)],
    ['white', 'M12.5 19h23l-2 15.5a2.5 2.5 0 0 1-2.5 2H17a2.5 2.5 0 0 1-2.5-2z'],
    ['white', 'M18 19v-2a6 6 0 0 1 12 0v2', 3.2],
  ]),
  'card-predict': square(48, [
    ['violet', disc(24, 24, 23)],
    ['white', 'M12 34l8-9 6 5 9-13M29 16h7v7', 3.4],
  ]),
  'card-for-you': square(48, [
    ['leaf-deep', disc(24, 24, 23)],
    ['white', disc(24, 15.5, 6) + disc(32, 21.5, 6) + disc(29, 31, 6) + disc(19, 31, 6) + disc(16, 21.5, 6)],
    ['sun', disc(24, 24, 5)],
  ]),
};
