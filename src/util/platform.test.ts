/*
 * Checks that sizes are taken back only as far as the window's scales leave their bounds.
 */
import { expect, it } from 'vitest';
import { makeScaleFns } from './platform';

// With fontScale 2 the factor is 1.3 / 2, so 20 becomes 13.
it.each([
  [{}, 14, 14, 10, 10],
  [{ fontScale: 2, scale: 2 }, 20, 13, 10, 10],
  [{ fontScale: 1, scale: 0.5 }, 20, 40, 10, 20],
  [{ fontScale: 0.5, scale: 1 }, 10, 17, 10, 10],
  [{ fontScale: 1, scale: 3.5 }, 14, 12, 70, 60],
])('scales for a window of %o', (window, font, scaledFont, size, scaledSize) => {
  const scale = makeScaleFns(window);
  expect(scale['scale-font'](font)).toBe(scaledFont);
  expect(scale['scale-dimension'](size)).toBe(scaledSize);
});
