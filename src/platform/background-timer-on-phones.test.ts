/*
 * Checks the fallback to an ordinary timer when the native one throws.
 */
import { expect, it, vi } from 'vitest';
import { runInBackground } from './background-timer.native';

vi.mock('react-native-nitro-bg-timer', () => ({
  BackgroundTimer: {
    setTimeout: () => {
      throw new Error('The native half is missing');
    },
  },
}));

it('a phone without its own timer goes on with an ordinary one', () => {
  vi.useFakeTimers();
  const run = vi.fn();
  // This one runs; the next is called off at once, hence a single call.
  runInBackground(run, 20_000);
  runInBackground(run, 20_000)();
  vi.advanceTimersByTime(20_000);
  expect(run).toHaveBeenCalledOnce();
});
