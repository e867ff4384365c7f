/*
 * Runs timeouts and intervals by ids that the caller chooses, on top of `later`. Cancelling only
 * forgets the id; a ring already planned still comes, but finds nothing to run.
 */
import { later } from './clock';

/* react-native-nitro-bg-timer 1.0, NitroBackgroundTimer.kt and .swift: a timer that goes on out of sight. */

const planned = new Map<number, (id: number) => void>();

export const backgroundTimer = {
  schedule(
    id: number,
    ms: number,
    kind: 'timeout' | 'interval',
    everyMs: number,
    ...more: readonly unknown[]
  ): number {
    const run = more.at(-1) as (id: number) => void;
    const ring = () => {
      // Compares the callback, not just the id, so a ring left from before an id was scheduled
      // anew with another callback does nothing.
      if (planned.get(id) !== run) return;
      if (kind === 'interval') later(ring, everyMs);
      else planned.delete(id);
      run(id);
    };
    planned.set(id, run);
    later(ring, ms);
    return id;
  },
  cancel: (id: number) => void planned.delete(id),
};
