/*
 * Checks which rules a password breaks, listed in the order in which `validatePassword` adds them.
 */
import { expect, it } from 'vitest';
import { validatePassword } from './password';

// "roses-42" has exactly the 8 characters needed, "roses-4" one fewer.
it.each([
  [undefined, undefined, ['must-have-digit', 'password-too-short']],
  ['roses-42', undefined, ['must-match-confirmation']],
  ['roses-42', 'roses-42 ', ['must-match-confirmation']],
  ['roses-4', 'roses-4', ['password-too-short']],
  ['rosesrose', 'rosesrose', ['must-have-digit']],
  ['roses-42', 'roses-42', []],
])('%s, repeated as %s, breaks %j', (password, confirmation, broken) => {
  expect([...validatePassword(password, confirmation)]).toEqual(broken);
});
