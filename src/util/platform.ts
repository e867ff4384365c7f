import type { WindowDimensions } from '@/schema/system';
import { clamp } from './math';
import { windowSize } from '@/platform/device';

/** Runs the function once the work in hand is done, so that it sees what that work left in the store. */
export const runOnUi = (run: () => void) => setTimeout(run, 0);

/** Resolves once what has just changed is on the screen, soon at the latest: work that can wait comes after it. */
export const drawn = (): Promise<void> =>
  new Promise(resolve => {
    const { requestAnimationFrame: onNextFrame } = globalThis;
    // The next frame shows the change, and people see it when the one after that begins, which nothing holds up.
    onNextFrame?.(() => onNextFrame(() => setTimeout(resolve, 0)));
    // Nothing is drawn while people are elsewhere.
    setTimeout(resolve, onNextFrame === undefined ? 0 : 300);
  });

/**
 * Sizes for this phone. Text and spacing follow the phone's own scaling only so far that screens still hold
 * together; beyond that these functions take the rest back.
 */
export function makeScaleFns({ scale = 2.5, fontScale = 1 }: { scale?: number; fontScale?: number }) {
  const fontFactor = clamp(fontScale, 0.85, 1.3) / fontScale;
  const sizeFactor = clamp(scale, 1, 3) / scale;
  return {
    'scale-font': (size: number): number => Math.round(size * fontFactor * sizeFactor),
    'scale-dimension': (size: number): number => Math.round(size * sizeFactor),
  };
}

/** The window as it is now, with the functions that scale sizes for it. */
export function windowDimensions(): WindowDimensions {
  const size = windowSize();
  return { ...size, ...makeScaleFns(size) };
}
