/*
 * Checks the stack of open dialogs and the one on show. The stack changes at once, the dialog on
 * show only when timers advance, so tests of the latter move the clock.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { closeModal, isShowingModal, showModal, showModalIfFree } from './modal';
import { read, replaceDb } from '../store';

beforeEach(() => {
  vi.useFakeTimers();
  replaceDb({});
});
afterEach(() => {
  // A fade is remembered in a variable of the module, which replaceDb does not reset. Its timer
  // must run out before the real clock returns, or no later test could show a dialog.
  vi.runAllTimers();
  vi.useRealTimers();
});

const showing = () => read('common.showing-modal');

it('shows a dialog at once in place of another, and never one again that was closed', () => {
  showModal('a');
  vi.advanceTimersByTime(200);
  expect(showing()).toBe('a');
  showModal('b');
  vi.advanceTimersByTime(1);
  expect(showing()).toBe('b');
  closeModal();
  vi.advanceTimersByTime(100);
  showModal('a');
  showModal('c');
  // 100 ms have passed since the closing, so this makes 599 of the 600 that the fade lasts.
  vi.advanceTimersByTime(499);
  expect(showing()).toBeUndefined();
  vi.advanceTimersByTime(1);
  expect(showing()).toBe('c');
  closeModal();
  // The stack is filled again before showTop runs, so no fade starts and the dialog needs no wait.
  showModal('a');
  vi.advanceTimersByTime(1);
  expect(showing()).toBe('a');
});

it('stacks dialogs only when asked to, each once', () => {
  showModal('a');
  showModal('b', { clearStack: false });
  showModal('a', { clearStack: false });
  expect(read('common.modal-stack')).toEqual(['a', 'b']);
  closeModal('a', 'unknown');
  expect(read('common.modal-stack')).toEqual(['b']);
  showModal('c');
  expect(read('common.modal-stack')).toEqual(['c']);
});

it('lets a dialog that opens by itself push no other away', () => {
  expect(showModalIfFree('tip')).toBe(true);
  expect(showModalIfFree('tip')).toBe(true);
  showModal('delete-program');
  expect(showModalIfFree('tip')).toBe(false);
  expect(read('common.modal-stack')).toEqual(['delete-program']);
});

// None of these passes isModalId, the text because of its spaces, so closeModal acts as if called
// without ids.
it.each([[{ nativeEvent: {} }], [undefined], ['Network request failed'], [{ errors: [] }]])(
  'closes everything as the handler of an event such as %o',
  event => {
    showModal('onboarding.warning');
    vi.runAllTimers();
    expect([
      isShowingModal('other'),
      isShowingModal('other', 'onboarding.warning'),
      isShowingModal(),
    ]).toEqual([false, true, true]);
    closeModal(event);
    vi.runAllTimers();
    expect(isShowingModal()).toBe(false);
  },
);
