import { type Keys, isSamePath } from './path';
import type { Watched } from './watchers';

/** One read of the store. Where the path is watched, the value is at hand. */
interface Read {
  readonly keys: Keys;
  watched?: Watched;
}

/** What a tracked function reads, one after the other. Most often it is the same as the last time. */
export interface Reads {
  readonly list: Read[];
  count: number;
  /** Whether the last run read others than the one before. */
  haveChanged: boolean;
}

export const noReads = (): Reads => ({ list: [], count: 0, haveChanged: false });

let current: Reads | undefined;

function note(reads: Reads, keys: Keys): Watched | undefined {
  const at = reads.count;
  reads.count += 1;
  const before = reads.list[at];
  if (before !== undefined && isSamePath(before.keys, keys)) return before.watched;
  reads.list[at] = { keys };
  reads.haveChanged = true;
  return undefined;
}

/**
 * Every read of the store passes here, so that a tracked function knows what its result hangs on. Gives the value
 * where the function watches it already.
 */
export const noteRead = (keys: Keys): Watched | undefined =>
  current === undefined ? undefined : note(current, keys);

/** Runs the function and notes what it reads. A tracked function may call another: each has its own reads. */
export function trackReads<T>(reads: Reads, compute: () => T): T {
  const outer = current;
  current = reads;
  reads.count = 0;
  reads.haveChanged = false;
  try {
    return compute();
  } finally {
    current = outer;
    if (reads.list.length > reads.count) {
      reads.list.length = reads.count;
      reads.haveChanged = true;
    }
    if (outer !== undefined) for (const { keys } of reads.list) note(outer, keys);
  }
}
