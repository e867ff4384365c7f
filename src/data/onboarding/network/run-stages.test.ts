/*
 * Checks with fake timers how runStages spends its time: slow stages may add up, while one that
 * hangs is ended and tried again.
 */
import { type Stage, runStages } from './run-stages';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { sleep } from '@/util/waiting';

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  vi.useFakeTimers();
});
afterEach(() => vi.useRealTimers());

const text = 'onboarding.network-connected.loading-network-info';
const never = () => new Promise(() => {});

it('gives a slow cloud its time, and whoever leaves several questions open, and does nothing twice', async () => {
  const run = vi.fn((signal: AbortSignal) => sleep(80_000, signal));
  // Each stage takes 80 s and so stays under the 180 s limit, though the ten together take 800 s:
  // the limit counts per stage.
  const stages = Array.from({ length: 10 }, (): Stage => ({ text, needs: 'cloud', run }));
  const done = runStages(stages, new AbortController().signal);
  await vi.advanceTimersByTimeAsync(800_000);
  await done;
  expect(run).toHaveBeenCalledTimes(10);
});

it('gives up what hangs after a second try, and says who is silent', async () => {
  const run = vi.fn(never);
  const done = runStages([{ text, needs: 'cloud', run }], new AbortController().signal);
  // The expectation is attached before the clock moves, so the rejection already has a handler
  // when it comes.
  const told = expect(done).rejects.toMatchObject({ silent: 'cloud' });
  // Two tries of 180 s make 360 s, so both have run out by now.
  await vi.advanceTimersByTimeAsync(365_000);
  await told;
  expect(run).toHaveBeenCalledTimes(2);
});
