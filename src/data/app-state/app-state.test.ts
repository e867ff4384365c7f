/*
 * Sends the app away and back through `onAppStateChange`, with the cloud and device checks mocked
 * but the durable timers real.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { clearDurableInterval, setDurableInterval } from '@/lib/durable-interval';
import { checkSystemStatus } from '@/data/system-status';
import { clear } from '@/db/core';
import { onAppStateChange } from '.';
import { returnToDevice } from './return';

vi.mock('@/data/system-status');
vi.mock('./return');

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'log').mockReturnValue();
  // While `common.session.loading` is true, a change of state returns early and nothing below
  // would run.
  clear('common');
});
afterEach(() => void vi.useRealTimers());

it('finds out on return how the cloud and the device are, and starts the timers that the phone has let sleep', () => {
  const tick = vi.fn();
  setDurableInterval('test', tick, 1_000);
  onAppStateChange('background');
  // Stands for the sleep of the phone: from here only the restart on return can make `tick` run.
  vi.clearAllTimers();
  onAppStateChange('active');
  vi.advanceTimersByTime(1_000);
  expect(tick).toHaveBeenCalledOnce();
  for (const look of [checkSystemStatus, returnToDevice]) expect(look).toHaveBeenCalledOnce();
  clearDurableInterval('test');
});
