/*
 * Plays drags on a run-time dial of four hours and checks the time they leave, then checks steps
 * by minutes. A drag takes the route of a real one: the dial opens at a time, each finger angle
 * moves the turn, the turn gives a new time, and withinHours has the last word.
 */
import { type RunTimeUnit, stepTime, wheels, withinHours } from './run-time';
import { describe, expect, it } from 'vitest';
import { openAt, turnTo } from './turn';

type Clock = readonly [hours: number, minutes: number, seconds: number];
/**
 * Turns the short tuples of the tables into the objects that the dial's functions take.
 */
const time = ([hours, minutes, seconds]: Clock) => ({ hours, minutes, seconds });

/** What a drag leaves on a dial of four hours. */
function drag(unit: RunTimeUnit, from: Clock, fingers: readonly number[]) {
  const { turnOf, timeAt, maxRotations } = wheels[unit](4);
  // Turn and time travel together, because timeAt needs the time before the move as well as the
  // new turn.
  const drop = { turn: openAt(turnOf(time(from)), maxRotations), time: time(from) };
  const end = fingers.reduce((state, finger) => {
    // Starts from the turn that the last move left, which is how a pass over the top can be told
    // from a jump back: from 58 minutes, a finger at 0 gives 1:00, not 0:00.
    const turn = turnTo(state.turn, finger, maxRotations);
    return { turn, time: timeAt(turn, state.time) };
  }, drop);
  // Applied once, after the last move, not between moves.
  return withinHours(end.time, 4);
}

describe('dragging', () => {
  // On the hours dial 90 degrees are one hour, so 315 is 3.5 and comes to rest at 4, where the 15
  // minutes and 30 seconds are dropped to stay within four hours. On the other two dials 6 degrees
  // are one minute or second: 150 is 25 minutes.
  it.each<[string, RunTimeUnit, Clock, number[], Clock]>([
    ['a quarter turn is an hour', 'hours', [0, 15, 0], [90], [1, 15, 0]],
    ['near the top all hours are set and nothing on top', 'hours', [1, 15, 30], [200, 315], [4, 0, 0]],
    ['no hour keeps the minutes', 'hours', [1, 15, 0], [10], [0, 15, 0]],
    ['minutes follow the finger', 'minutes', [0, 15, 0], [150], [0, 25, 0]],
    ['over the top an hour is gained', 'minutes', [0, 58, 0], [0], [1, 0, 0]],
    ['and lost on the way back', 'minutes', [1, 2, 0], [354], [0, 59, 0]],
    ['no run is shorter than a minute', 'minutes', [0, 5, 0], [0], [0, 1, 0]],
    ['the last hour fills the ring', 'minutes', [3, 59, 0], [6], [4, 0, 0]],
    ['seconds follow the finger', 'seconds', [0, 2, 10], [180], [0, 2, 30]],
    ['over the top a minute is gained', 'seconds', [0, 59, 55], [12], [1, 0, 2]],
    ['no run is shorter than 15 seconds', 'seconds', [0, 0, 40], [30], [0, 0, 15]],
    ['the last minute fills the ring', 'seconds', [3, 59, 55], [6], [4, 0, 0]],
  ])('%s', (_, unit, from, fingers, to) => expect(drag(unit, from, fingers)).toEqual(time(to)));
});

// Steps stop at 4:00:00 and at zero, although a drag can't go below its shortest run. From 0:00:45
// one minute more gives 0:02:00: the seconds count as a full minute, and the result has none.
it.each<[from: Clock, minutes: number, to: Clock]>([
  [[0, 15, 0], 1, [0, 16, 0]],
  [[3, 59, 0], 60, [4, 0, 0]],
  [[0, 1, 0], -60, [0, 0, 0]],
  [[0, 0, 45], 1, [0, 2, 0]],
])('%s and %s minutes are %s', (from, change, to) =>
  expect(stepTime(time(from), change, 4)).toEqual(time(to)),
);
