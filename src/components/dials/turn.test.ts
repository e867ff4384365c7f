/*
 * Checks the ring's arithmetic as plain values: turnTo while a finger moves, snapTo when it
 * leaves, openAt at the start. The finger cases feed each result into the next call, so they test
 * a whole path, not a single step.
 */
import { type Turn, openAt, snapTo, turnTo } from './turn';
import { describe, expect, it } from 'vitest';

const turn = (degrees: number, rotations = 0): Turn => ({ degrees, rotations });

// At a full ring of one turn, a finger at 300 lies past 270, so the turns drop to 0 and the ring
// follows again.
describe('a finger on the ring', () => {
  it.each<[string, max: number, start: Turn, fingers: number[], end: Turn]>([
    ['is followed', 1, turn(90), [100, 110], turn(110)],
    ['fills the ring over the top', 1, turn(350), [5], turn(359.9, 1)],
    ['can not fill it further', 1, turn(350), [5, 90, 200, 270], turn(359.9, 1)],
    ['takes a full ring back from its last quarter', 1, turn(359.9, 1), [300], turn(300)],
    ['gains a turn over the top', 3, turn(350, 1), [10], turn(10, 2)],
    ['loses a turn over the top', 3, turn(10, 2), [350], turn(350, 1)],
    ['fills a ring of three turns', 3, turn(0), [150, 280, 20, 150, 280, 20, 150, 280, 20], turn(359.9, 3)],
    ['can not empty an empty ring', 1, turn(0), [350, 300], turn(0)],
    ['is followed again once it is out of the last quarter', 1, turn(0), [350, 269], turn(269)],
  ])('%s', (_, max, start, fingers, end) => {
    expect(fingers.reduce((state, finger) => turnTo(state, finger, max), start)).toEqual(end);
  });
});

// 130 / 90 rounds to 1, which gives 90. A full ring would round up to 360 and is held at 359.9.
it.each([
  ['between two steps', turn(130), 90, turn(90)],
  ['when it is full', turn(359.9, 1), 90, turn(359.9, 1)],
  ['near the top', turn(359.98), 0.1, turn(359.9)],
  ['by fine steps', turn(12.345), 0.1, turn(12.3)],
])('comes to rest %s', (_, from, step, to) => expect(snapTo(from, step)).toEqual(to));

it.each([
  ['full whatever its angle', turn(20, 2), 2, turn(359.9, 2)],
  ['within one turn', turn(450), 1, turn(90)],
])('opens %s', (_, given, max, expected) => expect(openAt(given, max)).toEqual(expected));
