import { type Checked, type Keys, type StorePath, type ValueAt, isSamePath, keysOf } from './path';
import { currentDb, write } from './store';
import { noReads, trackReads } from './tracking';
import { useCallback, useLayoutEffect, useState } from 'react';
import { getIn } from './tree';
import { reuseEqual } from '@/util/equal';
import { watchKeys } from './watchers';

/*
 * Components watch the store from before they are seen: what was drawn out of sight, and has changed meanwhile, is
 * drawn again first.
 */

/** What a component saw last at its path. The watcher brings each new value along, so nobody looks it up again. */
class Sight {
  keys: Keys;
  value: unknown;

  constructor(keys: Keys) {
    this.keys = keys;
    this.value = getIn(currentDb(), keys);
  }

  /** Follows the path from the value that was drawn on. */
  follow(keys: Keys, drawn: unknown, drawAgain: () => void): () => void {
    const see = (value: unknown) => {
      this.value = value;
      drawAgain();
    };
    this.keys = keys;
    this.value = drawn;
    const current = getIn(currentDb(), keys);
    if (!Object.is(current, drawn)) see(current);
    return watchKeys(keys, see).stop;
  }
}

/** The value at the path; the component draws again when it changes. */
export function useRead<const Path extends StorePath>(path: Path & Checked<Path>): ValueAt<Path> | undefined {
  const asked = keysOf(path);
  const [{ sight }, draw] = useState(() => ({ sight: new Sight(asked) }));
  const keys = isSamePath(sight.keys, asked) ? sight.keys : asked;
  const value = sight.keys === keys ? sight.value : getIn(currentDb(), keys);
  // eslint-disable-next-line react/exhaustive-deps -- from then on the watcher tells of each new value
  useLayoutEffect(() => sight.follow(keys, value, () => draw({ sight })), [keys, sight]);
  return value as ValueAt<Path> | undefined;
}

/** The value at the path and how to set it, for form fields, pickers and lists of choices. */
export function useCursor<const Path extends StorePath>(
  path: Path & Checked<Path>,
): readonly [ValueAt<Path> | undefined, (value: ValueAt<Path>) => void] {
  const value = useRead<Path>(path as never);
  const id = typeof path === 'string' ? path : path.join('\u0000');
  // eslint-disable-next-line react/exhaustive-deps -- the id stands for the path
  const set = useCallback((next: ValueAt<Path>) => write<Path>(path as never, next), [id]);
  return [value, set];
}

/** A function's result together with what it read. */
class Tracked<T> {
  private compute: () => T;
  private db: unknown;
  private readonly reads = noReads();
  private result: T | undefined;
  private stops: (() => void)[] = [];
  private listener: (() => void) | undefined;

  constructor(compute: () => T) {
    this.compute = compute;
  }

  /** Works the result out; as much of it as is equal stays the same object. */
  work(compute = this.compute): T {
    this.compute = compute;
    this.result = reuseEqual(this.result, trackReads(this.reads, compute));
    this.db = currentDb();
    if (this.reads.haveChanged && this.listener !== undefined) this.watchReads(this.listener);
    return this.result as T;
  }

  /** Calls the listener when the result has become another; returns how to stop it. */
  watch(listener: (result: T) => void): () => void {
    const look = () => {
      // Of several values that changed together only the first leads to work.
      if (this.db === currentDb()) return;
      const before = this.result;
      let isNew = true;
      try {
        isNew = !Object.is(this.work(), before);
      } catch {
        // The record that the function reads may be gone, and its component with it. One that stays gets the failure
        // when it draws.
      }
      if (isNew) listener(this.result as T);
    };
    this.listener = look;
    this.watchReads(look);
    look();
    return () => {
      this.listener = undefined;
      this.stopWatching();
    };
  }

  private watchReads(listener: () => void): void {
    this.stopWatching();
    this.stops = this.reads.list.map(read => {
      const { watched, stop } = watchKeys(read.keys, listener);
      read.watched = watched;
      return () => {
        read.watched = undefined;
        stop();
      };
    });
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
  const [{ tracked }, drawAgain] = useState(() => ({ tracked: new Tracked(compute) }));
  // What the function closes over may be new.
  const result = tracked.work(compute);
  useLayoutEffect(() => tracked.watch(() => drawAgain({ tracked })), [tracked]);
  return result;
}

/** Calls the listener when the function's result changes, outside of any component; returns how to stop it. */
export function watchTracked<T>(compute: () => T, listener: (value: T) => void): () => void {
  const tracked = new Tracked(compute);
  tracked.work();
  return tracked.watch(listener);
}
