/*
 * Holds the stock drawings of the devices as lists of shapes, each a colour name with a path, set
 * on a lawn by `onLawn`. Open lines carry a third number, closed shapes don't. A `shade` piece
 * often repeats the lower edge and corners of the white body, so the two have to be moved
 * together: the outdoor timer's body ends at 20 + 72 = 92, and its shade runs from 78 down to 92.
 * The record must have a drawing for each `DevicePicture`, or it doesn't compile; some of them
 * come from `hoseTimers`.
 */
import { type Drawing, type Shapes, onLawn } from './drawing';
import { box, disc, drop, ellipse } from './paths';
import type { DevicePicture } from '@/models/device-types';
import { hoseTimers } from './hose-timers';

/**
 * A round knob with its mark pointing up, given by its centre so that several devices can share
 * it. `knob(60, 64)` draws a disc of radius 10 around that point and a mark from 56.5 down to 61,
 * which stays within the disc, whose top is at 54.
 */
const knob = (x: number, y: number): Shapes => [
  ['shade', disc(x, y, 10)],
  ['steel', `M${x} ${y - 7.5}v4.5`, 3],
];

/** The stock picture of each kind of device: its typical shape, no product's own. */
export const devices = {
  ...hoseTimers,
  'outdoor-timer': onLawn([
    ['steel', box(46, 88, 8, 20, 2) + box(66, 88, 8, 20, 2)],
    ['white', box(30, 20, 60, 72, 10)],
    ['shade', 'M30 78h60v4a10 10 0 0 1-10 10H40a10 10 0 0 1-10-10z'],
    ['ink', box(39, 29, 42, 20, 4)],
    ['water', drop(49, 41, 4)],
    ['white', 'M58 36h15M58 42h9', 3],
    ...knob(60, 64),
    ['green', disc(40, 64, 3)],
    ['steel', disc(80, 64, 3)],
  ]),
  'indoor-timer': onLawn([
    ['slate', 'M88 74v14a9 9 0 0 1-9 9H62', 4],
    ['slate', box(50, 90, 13, 14, 3)],
    ['slate', 'M50 94h-5M50 100h-5', 3],
    ['white', box(22, 34, 76, 46, 12)],
    ['ink', box(31, 43, 36, 20, 4)],
    ['sun', disc(41, 53, 4.5)],
    ['white', 'M51 50h9M51 56h6', 3],
    ['steel', 'M35 71h4M47 71h4M59 71h4', 4],
    ...knob(82, 57),
  ]),
  hub: onLawn([
    ['green', 'M44 32a23 23 0 0 1 32 0M51 40a13 13 0 0 1 18 0', 5],
    ['slate', 'M60 92v10', 6],
    ['white', box(33, 50, 54, 44, 16)],
    ['shade', 'M33 76h54v2a16 16 0 0 1-16 16H49a16 16 0 0 1-16-16z'],
    ['green', disc(60, 64, 5)],
  ]),
  controller: onLawn([
    ['steel', box(32, 90, 10, 16, 2) + box(55, 90, 10, 16, 2) + box(78, 90, 10, 16, 2)],
    ['white', box(18, 26, 84, 66, 9)],
    ['shade', 'M18 80h84v3a9 9 0 0 1-9 9H27a9 9 0 0 1-9-9z'],
    ['ink', box(27, 35, 44, 30, 4)],
    ['green', 'M35 57v-6M43 57V46M51 57v-9', 4],
    ['water', 'M62 57V43', 4],
    ...knob(86, 47),
    ['steel', 'M30 73h5M43 73h5M56 73h5M69 73h5M82 73h5', 4],
  ]),
  'monitoring-system': onLawn([
    ['steel', 'M20 92h80', 13],
    ['slate', box(28, 82, 8, 20, 2) + box(84, 82, 8, 20, 2) + box(52, 76, 16, 14, 2) + disc(84, 14, 4)],
    ['slate', 'M84 38V16', 4],
    ['white', box(32, 34, 58, 46, 10)],
    ['ink', box(41, 43, 40, 22, 4)],
    ['water', 'M47 57l6-6 6 5 6-8 9 6', 3],
    ['steel', 'M45 72h8', 4],
    ['green', disc(77, 72, 2.5)],
  ]),
  'flood-sensor': onLawn([
    ['water', ellipse(60, 86, 46, 12)],
    ['slate', 'M42 80v5M78 80v5', 6],
    ['shade', box(26, 58, 68, 23, 11)],
    ['white', box(26, 46, 68, 27, 13.5)],
    ['ink', disc(60, 59, 7)],
    ['water', drop(60, 60.5, 3.2)],
  ]),
} satisfies Record<DevicePicture, Drawing>;

/** A motor that turns the main water off; it comes from a partner, not from the device models. */
export const waterValve = onLawn([
  ['steel', 'M18 82h84', 20],
  ['slate', box(29, 67, 9, 30, 2) + box(82, 67, 9, 30, 2)],
  ['steel', box(40, 62, 40, 40, 14)],
  ['slate', box(52, 50, 16, 16, 2)],
  ['white', box(40, 20, 40, 36, 9)],
  ['shade', 'M40 46h40v1a9 9 0 0 1-9 9H49a9 9 0 0 1-9-9z'],
  ['ink', disc(60, 34, 9)],
  ['water', drop(60, 36, 4.2)],
]);
