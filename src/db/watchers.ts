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

function collect(
  watch: Watch | undefined,
  before: unknown,
  after: unknown,
  changed: Set<Listener>,
  [written, ...rest]: readonly string[] = [],
): void {
  if (watch === undefined || Object.is(before, after)) return;
  for (const listener of watch.listeners) changed.add(listener);
  for (const key of written === undefined ? watch.below.keys() : [written]) {
    collect(watch.below.get(key), child(before, key), child(after, key), changed, rest);
  }
}

/**
 * Tells each listener once, whatever number of its values changed between the two trees. The paths that were
 * written spare it the look at everything else.
 */
export function notifyChanged(
  before: unknown,
  after: unknown,
  paths: readonly (readonly string[])[] = [[]],
): void {
  const changed = new Set<Listener>();
  for (const path of paths) collect(root, before, after, changed, path);
  for (const listener of changed) listener();
}
