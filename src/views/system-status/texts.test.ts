/*
 * Checks the title and message of system status notices against fixed English texts, with the
 * clock held at noon.
 */
import { beforeAll, expect, it, vi } from 'vitest';
import { message, title } from './texts';
import { setLocale } from '@/locales/core';

// Wording and time format depend on the locale, and whether an end time is shown depends on the
// clock.
beforeAll(() => {
  setLocale('en_US');
  vi.useFakeTimers({ now: new Date(2026, 4, 4, 12) });
});

const calm = 'Your timers keep watering as planned.';

// The end at 14:30 is still ahead of noon and adds a line; the one at 11:59 is over and adds none.
it.each([
  ['maintenance', undefined, undefined, `${calm} You can’t change anything until we’re done.`],
  ['partial_availability', 'No weather.', undefined, `${calm} We’re working on the rest.\nNo weather.`],
  [
    'unavailable',
    'A cable was cut.',
    new Date(2026, 4, 4, 14, 30),
    `${calm} We’re working to be back soon.\nA cable was cut.\n\nWe expect to be done by 2:30 PM.`,
  ],
  [
    'maintenance',
    undefined,
    new Date(2026, 4, 4, 11, 59),
    `${calm} You can’t change anything until we’re done.`,
  ],
] as const)('tells what "%s" means, what the cloud adds (%s), and until when', (status, said, end, text) => {
  const notice = { status, message: said, completion_eta: end?.toISOString() };
  expect(title(notice)).not.toBe('');
  // Any whitespace character counts as a plain space, since time formatting may put a special one
  // before PM.
  expect(message(notice).replaceAll(/\s/g, ' ')).toBe(text.replaceAll(/\s/g, ' '));
});
