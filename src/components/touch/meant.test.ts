/*
 * Presses "next" first and then checks whether a second press counts, depending on its target,
 * delay, action and screen. The clock and the screen are module variables that the tests move by
 * hand.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { GestureResponderEvent } from 'react-native';
import { isMeant } from './meant';

vi.mock('@/platform/double-press', () => import('@/platform/double-press.native'));
let screen = 'question';
// Like a real check, this one remembers the screen at the time of the press and later tells
// whether it is still shown.
vi.mock('@/lib/navigation', () => ({
  stayHere: () => {
    const here = screen;
    return () => screen === here;
  },
}));

let now = 0;
beforeEach(() => {
  // isMeant remembers the last press from one test to the next, so a minute passes in between to
  // keep them apart.
  now += 60_000;
  screen = 'question';
});

/** Where each button lies: "Next" of a question is where it was on the one before. */
const heights: Readonly<Record<string, number>> = { next: 800, 'next of the other': 803, more: 740 };

function press(target: string, { after = 0, isSpoken = false, does = 'go on' } = {}): boolean {
  now += after;
  // A spoken press carries neither time nor place.
  const nativeEvent = isSpoken ? {} : { timestamp: now, pageX: 200, pageY: heights[target] };
  return isMeant({ currentTarget: target, nativeEvent } as unknown as GestureResponderEvent, does);
}

it.each([
  ['the same button twice', 'next', { after: 150 }, true],
  ['a button that does something else by now', 'next', { after: 150, does: 'stop' }, false],
  ['what a new screen has brought there', 'next of the other', { after: 150 }, false],
  ['the same after a moment', 'next of the other', { after: 600 }, true],
  ['another button beside it', 'more', { after: 150 }, true],
  ['the next button in the ear of a screen reader', 'next of the other', { isSpoken: true }, true],
])('a second press on %s', (_case, target, how, expected) => {
  expect(press('next')).toBe(true);
  expect(press(target, how)).toBe(expected);
});

it('a button that asks something else by now is not pressed along', () => {
  expect(press('next')).toBe(true);
  screen = 'the next question';
  expect(press('next', { after: 150 })).toBe(false);
  // A refused press isn't remembered, so this one is still compared with the press on the first
  // question and refused, too.
  expect(press('next', { after: 150 })).toBe(false);
  expect(press('next', { after: 900 })).toBe(true);
});
