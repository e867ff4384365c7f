import type { Page } from '@playwright/test';

/** Milliseconds between the frames that the page draws from now on, for so long. */
export const countFrames = (page: Page, ms: number): Promise<readonly number[]> =>
  page.evaluate<readonly number[]>(`new Promise(resolve => {
    const times = [];
    const note = time => {
      times.push(time);
      if (time - times[0] < ${ms}) requestAnimationFrame(note);
      else resolve(times.slice(1).map((each, index) => each - times[index]));
    };
    requestAnimationFrame(note);
  })`);

/** "60 frames a second, the longest 17 ms". */
export function inWords(frames: readonly number[]): string {
  const seconds = frames.reduce((sum, ms) => sum + ms, 0) / 1_000;
  const longest = Math.round(Math.max(...frames));
  return `${Math.round(frames.length / seconds)} frames a second, the longest ${longest} ms`;
}
