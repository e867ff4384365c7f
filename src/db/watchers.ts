import type { Keys } from './path';
import { child } from './tree';

/** Gets the new value. */
export type Listener = (value?: unknown) => void;

interface Watch {
  readonly listeners: Set<Listener>;
  readonly below: Map<string, Watch>;
  /** The change that its listeners were told of last. */
  change?: number;
}

const newWatch = (): Watch => ({ listeners: new Set(), below: new Map() });
const root = newWatch();

/** Calls the listener after each change of the value at the keys; returns how to stop it. */
export function watchKeys(path: Keys, listener: Listener): () => void {
  const keys = path.map(String);
  const trail = [root];
  for (const key of keys) {
    const parent = trail.at(-1)!;
    let next = parent.below.get(key);
    if (next === undefined) {
      next = newWatch();
      parent.below.set(key, next);
    }
    trail.push(next);
  }
  trail.at(-1)!.listeners.add(listener);
  return () => {
    trail.at(-1)!.listeners.delete(listener);
    for (let depth = keys.length; depth > 0; depth--) {
      const watch = trail[depth]!;
      const parent = trail[depth - 1]!;
      if (watch.listeners.size > 0 || watch.below.size > 0) return;
      if (parent.below.get(keys[depth - 1]!) === watch) parent.below.delete(keys[depth - 1]!);
    }
  };
}

/** Counts the changes of the store. */
let change = 0;

/** What is to be told of one change: each listener with its new value. */
type News = (readonly [Listener, unknown])[];

function collect(
  watch: Watch | undefined,
  before: unknown,
  after: unknown,
  news: News,
  path: readonly string[],
  depth = 0,
): void {
  if (watch === undefined || Object.is(before, after)) return;
  // Several paths may have been written below it.
  if (watch.change !== change) watch.listeners.forEach(listener => news.push([listener, after]));
  watch.change = change;
  const written = path[depth];
  if (written !== undefined) {
    collect(watch.below.get(written), child(before, written), child(after, written), news, path, depth + 1);
    return;
  }
  watch.below.forEach((below, key) =>
    collect(below, child(before, key), child(after, key), news, path, depth),
  );
}

/**
 * Tells the listeners of each value that changed between the two trees. The paths that were written spare it the look
 * at everything else.
 */
export function notifyChanged(
  before: unknown,
  after: unknown,
  paths: readonly (readonly string[])[] = [[]],
): void {
  const news: News = [];
  change += 1;
  for (const path of paths) collect(root, before, after, news, path);
  for (const [listener, value] of news) listener(value);
}
