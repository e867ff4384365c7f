/*
 * Checks in which order a press hides the keyboard, is recorded and acts. The mocks and the action
 * write to one list, and fake timers hold back whatever waits.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { press } from './press';

const steps: string[] = [];
/**
 * Vitest lifts the mocks above the imports, so the object they read is lifted too.
 */
const keyboard = vi.hoisted(() => ({ isVisible: false }));

vi.mock('@/platform/soft-keyboard', () => ({
  isKeyboardVisible: () => keyboard.isVisible,
  hideKeyboard: () => steps.push('keyboard away'),
}));
vi.mock('@/lib/analytics', () => ({ logButton: (id: string) => steps.push(`recorded ${id}`) }));

const act = () => void steps.push('done');

beforeEach(() => {
  vi.useFakeTimers();
  // Emptied in place, since the mocks write to this same array.
  steps.length = 0;
  keyboard.isVisible = false;
});

it('records a press once, before it does anything', () => {
  press('save', act);
  expect(steps).toEqual(['recorded save', 'done']);
});

it('waits until the keyboard is away', () => {
  keyboard.isVisible = true;
  press('save', act);
  expect(steps).toEqual(['keyboard away']);
  vi.runAllTimers();
  expect(steps).toEqual(['keyboard away', 'recorded save', 'done']);
});

it('leaves the keyboard where it belongs to the press', () => {
  keyboard.isVisible = true;
  press('show-password', act, true);
  expect(steps).toEqual(['recorded show-password', 'done']);
});
