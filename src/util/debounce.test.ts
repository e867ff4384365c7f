/*
 * Checks on a fake clock which calls of two bursts get through for each pair of options.
 */
import { expect, it, vi } from 'vitest';
import { debounce } from './debounce';

it.each([
  [{}, ['c', 'd']],
  [{ leading: true }, ['a', 'c', 'd']],
  [{ leading: true, trailing: false }, ['a', 'd']],
  [{ trailing: false }, []],
])('with %j runs for the calls %j of two bursts', (options, expected) => {
  vi.useFakeTimers();
  const runs: string[] = [];
  const run = debounce(100, (call: string) => runs.push(call), options);
  for (const call of ['a', 'b', 'c']) {
    run(call);
    vi.advanceTimersByTime(90);
  }
  // The calls came at 0, 90 and 180 ms, so the first burst ends at 280, which is now.
  vi.advanceTimersByTime(10);
  run('d');
  vi.advanceTimersByTime(100);
  expect(runs).toEqual(expected);
  expect(vi.getTimerCount()).toBe(0);
});
