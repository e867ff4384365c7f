import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { currentSecond, onSecond } from './seconds';
import type { AppState } from '@/platform/app-state';

const phone = vi.hoisted(() => ({ state: 'active', hear: () => {} }));
vi.mock('@/platform/app-state', () => ({
  appState: () => phone.state,
  onAppState: (listener: () => void) => {
    phone.hear = listener;
    return () => {};
  },
}));
const turn = (state: AppState) => {
  phone.state = state;
  phone.hear();
};

beforeEach(() => vi.useFakeTimers({ now: 5_400 }));
afterEach(() => vi.useRealTimers());

it('ticks as each second begins, with one timer for all, and not while the app is away', () => {
  const seen: number[] = [];
  const stops = [onSecond(() => seen.push(currentSecond())), onSecond(() => {})];
  expect(vi.getTimerCount()).toBe(1);
  vi.advanceTimersByTime(2_000);
  expect(seen).toEqual([6_000, 7_000]);

  // Each `turn` runs a tick at once: coming back at 60,200 ms reports 60,000, and the next timer
  // is 800 ms away, at 61,000.
  turn('background');
  expect(vi.getTimerCount()).toBe(0);
  vi.setSystemTime(60_200);
  turn('active');
  vi.advanceTimersByTime(800);
  expect(seen.slice(-2)).toEqual([60_000, 61_000]);

  for (const stop of stops) stop();
  expect(vi.getTimerCount()).toBe(0);
});
