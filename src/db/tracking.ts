import { type Keys, isSamePath } from './path';

/** The paths that a tracked function reads, one after the other. Most often they are those of the last time. */
export interface Reads {
  readonly paths: Keys[];
  count: number;
  /** Whether the last run read others than the one before. */
  haveChanged: boolean;
}

export const noReads = (): Reads => ({ paths: [], count: 0, haveChanged: false });

let current: Reads | undefined;

function note(reads: Reads, keys: Keys): void {
  const before = reads.paths[reads.count];
  if (before === undefined || !isSamePath(before, keys)) {
    reads.paths[reads.count] = keys;
    reads.haveChanged = true;
  }
  reads.count += 1;
}

/** Every read of the store passes here, so that a tracked function knows what its result hangs on. */
export function noteRead(keys: Keys): void {
  if (current !== undefined) note(current, keys);
}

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
    if (reads.paths.length > reads.count) {
      reads.paths.length = reads.count;
      reads.haveChanged = true;
    }
    if (outer !== undefined) for (const keys of reads.paths) note(outer, keys);
  }
}
