/*
 * Checks the order of a press: the mocked keyboard, the mocked analytics and the handler all write
 * to one shared log, which is then compared.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { press } from './press';

const log: string[] = [];
vi.mock('@/platform/keyboard', () => ({
  dismissKeyboard: (then: () => void) => {
    log.push('keyboard leaves');
    // Calls back at once, so the press is over when press() returns.
    then();
  },
}));
vi.mock('@/lib/analytics', () => ({ logButton: (id: string) => log.push(`records ${id}`) }));

beforeEach(() => {
  log.length = 0;
});

it.each([
  ['once the keyboard is gone', false, ['keyboard leaves', 'records save', 'saves']],
  ['at once when it belongs to typing', true, ['records save', 'saves']],
])('records one press before it does what it is for, %s', (_case, keepKeyboard, expected) => {
  press('save', () => log.push('saves'), keepKeyboard);
  expect(log).toEqual(expected);
});
