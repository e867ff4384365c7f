import { child } from './tree';

export type Listener = () => void;

interface Watch {
  readonly listeners: Set<Listener>;
  readonly below: Map<string, Watch>;
}

const newWatch = (): Watch => ({ listeners: new Set(), below: new Map() });
const root = newWatch();

/** Calls the listener after each change of the value at the keys; returns how to stop it. */
export function watchKeys(keys: readonly string[], listener: Listener): () => void {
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

function collect(watch: Watch, before: unknown, after: unknown, changed: Set<Listener>): void {
  if (Object.is(before, after)) return;
  for (const listener of watch.listeners) changed.add(listener);
  for (const [key, below] of watch.below) collect(below, child(before, key), child(after, key), changed);
}

/** Tells each listener once, whatever number of its values changed between the two trees. */
export function notifyChanged(before: unknown, after: unknown): void {
  const changed = new Set<Listener>();
  collect(root, before, after, changed);
  for (const listener of changed) listener();
}
