/*
 * Steps fake time forward and reads the stack of open dialogs from the store after each step. The
 * waiting dialog is only reconsidered every 400 ms, so each advance must reach past the tick it
 * relies on.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { askToTryAgain, decideOnFailedSave } from './try-again';
import { clear, closeModal, read, showModal, write } from '@/db/core';
import { goOn, holdWhile, showWhile } from './show-while';

// The question about a failed save needs somebody signed in: otherwise it answers false at once
// and no dialog opens.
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
  // Ticks up to 2,000 ms find the question open and add nothing; once it is answered, the tick at
  // 2,400 shows 'busy'.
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

it('lets people go on after 5 seconds, and the work with them', async () => {
  const work = new Promise<string>(resolve => void setTimeout(() => resolve('saved'), 60_000));
  const held = holdWhile('busy', work).then(() => 'free');
  const done = showWhile('busy', work);
  await vi.advanceTimersByTimeAsync(4_000);
  expect(read('forms.long-waits', [])).toEqual([]);
  // Something else came in between, as when people stop the water.
  showModal('other');
  // Ticks at 4,400 and 4,800 ms leave 'other' alone; the one at 5,200 finds the stack empty and
  // brings 'busy' back. Patience still counts from 400, so the wait becomes long at 5,600.
  await vi.advanceTimersByTimeAsync(1_000);
  expect(shown()).toEqual(['other']);
  closeModal('other');
  await vi.advanceTimersByTimeAsync(1_000);
  expect([shown(), read('forms.long-waits')]).toEqual([['busy'], ['busy']]);

  // This releases both waits, but `done` still needs the work's result, so `held` wins the race.
  goOn('busy');
  expect(await Promise.race([held, done])).toBe('free');
  expect([shown(), read('forms.long-waits')]).toEqual([[], []]);
  await vi.advanceTimersByTimeAsync(60_000);
  expect([await done, shown()]).toEqual(['saved', []]);
});
