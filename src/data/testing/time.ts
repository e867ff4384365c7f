import { vi } from 'vitest';

interface Garden {
  readonly clock: { readonly advance: (ms: number) => unknown };
}

/** From here on time goes by only as a test lets it, for the app from that moment if one is given. */
export const holdTime = (now?: number) =>
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'], ...(now !== undefined && { now }) });

/** Lets a moment go by, for the phone and the garden alike. */
export async function passMoment({ clock }: Garden): Promise<void> {
  clock.advance(100);
  await vi.advanceTimersByTimeAsync(100);
  await new Promise(resolve => setImmediate(() => setImmediate(resolve)));
}

/** Lets so many seconds go by, or fewer once that is reached. */
export async function pass(garden: Garden, seconds: number, isReached = () => false): Promise<void> {
  for (let left = seconds * 10; left > 0 && !isReached(); left -= 1) await passMoment(garden);
}
