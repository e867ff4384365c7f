import type { Keys } from './path';
import { child } from './tree';

/** Gets the new value. */
export type Listener = (value?: unknown) => void;

/** A path that is watched, with the value that the store has there now. */
export interface Watched {
  readonly value: unknown;
}

interface Watch extends Watched {
  value: unknown;
  readonly listeners: Set<Listener>;
  readonly below: Map<string, Watch>;
  /** The last change of the store that was one of this value too. */
  change?: number;
}

const newWatch = (value?: unknown): Watch => ({ value, listeners: new Set(), below: new Map() });
const root = newWatch();

/** Calls the listener after each change of the value at the keys. Until it is stopped the value can be read here. */
export function watchKeys(
  path: Keys,
  listener: Listener,
): { readonly watched: Watched; readonly stop: () => void } {
  const keys = path.map(String);
  const trail = [root];
  for (const key of keys) {
    const parent = trail.at(-1)!;
    let next = parent.below.get(key);
    if (next === undefined) {
      next = newWatch(child(parent.value, key));
      parent.below.set(key, next);
    }
    trail.push(next);
  }
  const watched = trail.at(-1)!;
  watched.listeners.add(listener);
  const stop = () => {
    watched.listeners.delete(listener);
    for (let depth = keys.length; depth > 0; depth--) {
      const watch = trail[depth]!;
      const parent = trail[depth - 1]!;
      if (watch.listeners.size > 0 || watch.below.size > 0) return;
      if (parent.below.get(keys[depth - 1]!) === watch) parent.below.delete(keys[depth - 1]!);
    }
  };
  return { watched, stop };
}

/** Counts the changes of the store. */
let change = 0;

/** What is to be told of one change: each listener with what it watches. */
type News = (readonly [Listener, Watched])[];

function collect(
  watch: Watch | undefined,
  value: unknown,
  news: News,
  path: readonly string[],
  depth = 0,
): void {
  if (watch === undefined) return;
  // Several paths may have been written below it.
  if (watch.change !== change) {
    if (Object.is(watch.value, value)) return;
    watch.value = value;
    watch.change = change;
    watch.listeners.forEach(listener => news.push([listener, watch]));
  }
  const written = path[depth];
  if (written === undefined) {
    watch.below.forEach((below, key) => collect(below, child(value, key), news, path, depth));
  } else collect(watch.below.get(written), child(value, written), news, path, depth + 1);
}

/**
 * Tells the listeners of each value that is another in the new tree. The paths that were written spare it the look at
 * everything else.
 */
export function notifyChanged(tree: unknown, paths: readonly (readonly string[])[] = [[]]): void {
  const news: News = [];
  change += 1;
  for (const path of paths) collect(root, tree, news, path);
  // A listener may write too: those after it get what is there by then.
  for (const [listener, watched] of news) listener(watched.value);
}
