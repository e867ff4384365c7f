import { type Checked, type StorePath, type ValueAt, pathify } from './path';
import { type Reads, trackReads } from './tracking';
import { currentDb, write } from './store';
import { useCallback, useMemo, useState, useSyncExternalStore } from 'react';
import { getIn } from './tree';
import { reuseEqual } from '@/util/equal';
import { watchKeys } from './watchers';

const pathId = (path: StorePath): string => (typeof path === 'string' ? path : path.join('\u0000'));

/** What a component needs to follow one path; the value is looked up once for each state of the store. */
function follow(keys: readonly string[]) {
  let db: unknown;
  let value: unknown;
  return {
    subscribe: (listener: () => void) => watchKeys(keys, listener),
    get: () => {
      if (db !== currentDb()) value = getIn((db = currentDb()), keys);
      return value;
    },
  };
}

/** The value at the path; the component draws again when it changes. */
export function useRead<const Path extends StorePath>(path: Path & Checked<Path>): ValueAt<Path> | undefined {
  const id = pathId(path);
  // eslint-disable-next-line react/exhaustive-deps -- the id stands for the path
  const followed = useMemo(() => follow(pathify(path)), [id]);
  return useSyncExternalStore(followed.subscribe, followed.get) as ValueAt<Path> | undefined;
}

/** The value at the path and how to set it, for form fields, pickers and lists of choices. */
export function useCursor<const Path extends StorePath>(
  path: Path & Checked<Path>,
): readonly [ValueAt<Path> | undefined, (value: ValueAt<Path>) => void] {
  const value = useRead<Path>(path as never);
  const id = pathId(path);
  // eslint-disable-next-line react/exhaustive-deps -- the id stands for the path
  const set = useCallback((next: ValueAt<Path>) => write<Path>(path as never, next), [id]);
  return [value, set];
}

/** A function's result together with what it read; worked out again only when one of those values changed. */
class Tracked<T> {
  private reads: Reads | undefined;
  private result: T | undefined;
  private stops: (() => void)[] = [];
  private listener: (() => void) | undefined;

  constructor(private compute: () => T) {}

  /** The component draws: what the function closes over may be new. */
  renew(compute: () => T): void {
    this.compute = compute;
    this.work();
  }

  readonly get = (): T => {
    if (this.isStale()) this.work();
    return this.result as T;
  };

  readonly subscribe = (listener: () => void): (() => void) => {
    this.listener = listener;
    this.watchReads();
    return () => {
      this.listener = undefined;
      this.stopWatching();
    };
  };

  private isStale(): boolean {
    if (this.reads === undefined) return true;
    const db = currentDb();
    for (const { keys, value } of this.reads.values()) if (!Object.is(getIn(db, keys), value)) return true;
    return false;
  }

  private work(): void {
    const { value, reads } = trackReads(this.compute);
    this.result = reuseEqual(this.result, value);
    const sameReads =
      this.reads?.size === reads.size && [...reads.keys()].every(id => this.reads?.has(id) === true);
    this.reads = reads;
    if (this.listener !== undefined && !sameReads) this.watchReads();
  }

  private watchReads(): void {
    this.stopWatching();
    const listener = this.listener;
    if (listener === undefined || this.reads === undefined) return;
    this.stops = [...this.reads.values()].map(({ keys }) => watchKeys(keys, listener));
  }

  private stopWatching(): void {
    for (const stop of this.stops) stop();
    this.stops = [];
  }
}

/**
 * The result of a plain function that reads the store; the component draws again when one of the values that
 * the function read has changed and with it the result.
 */
export function useTracked<T>(compute: () => T): T {
  const [tracked] = useState(() => new Tracked(compute));
  tracked.renew(compute);
  return useSyncExternalStore(tracked.subscribe, tracked.get);
}

/** Calls the listener when the function's result changes, outside of any component; returns how to stop it. */
export function watchTracked<T>(compute: () => T, listener: (value: T) => void): () => void {
  const tracked = new Tracked(compute);
  let last = tracked.get();
  return tracked.subscribe(() => {
    const next = tracked.get();
    if (Object.is(next, last)) return;
    last = next;
    listener(next);
  });
}
