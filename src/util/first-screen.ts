import { drawn } from './platform';
import { sleep } from './waiting';

let tell = () => {};
const isThere = new Promise<void>(resolve => {
  tell = resolve;
});

/** The root component calls it as soon as people have a screen in place of the splash. */
export const tellFirstScreen = (): void => tell();

/** Resolves once people see the first screen. What a start can do later waits for it, but not for ever. */
export async function firstScreenSeen(): Promise<void> {
  // A test has no screens.
  if (globalThis.requestAnimationFrame !== undefined) await Promise.race([isThere, sleep(3_000)]);
  await drawn();
}
