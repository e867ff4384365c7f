import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { askToTryAgain, decideOnFailedSave } from './try-again';
import { clear, read, write } from '@/db/core';
import { showWhile } from './show-while';

beforeEach(() => {
  vi.useFakeTimers();
  clear('common');
  write('common.session', { user_id: 'kim' });
});
afterEach(() => void vi.useRealTimers());

const shown = () => read('common.modal-stack', []);

it('shows only work that takes its time, and never over the question whether to try again', async () => {
  await showWhile('busy', Promise.resolve());
  expect(shown()).toEqual([]);

  const work = async () => {
    await askToTryAgain();
    await new Promise(resolve => setTimeout(resolve, 5_000));
  };
  const done = showWhile('busy', work());
  await vi.advanceTimersByTimeAsync(2_000);
  expect(shown()).toEqual(['save-failed']);
  decideOnFailedSave(true);
  await vi.advanceTimersByTimeAsync(1_000);
  expect(shown()).toEqual(['busy']);
  await vi.advanceTimersByTimeAsync(5_000);
  await done;
  expect(shown()).toEqual([]);
});
