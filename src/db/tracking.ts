/** What a tracked function read: the keys of each path with the value found there. */
export type Reads = Map<string, { readonly keys: readonly string[]; readonly value: unknown }>;

let current: Reads | undefined;

/** Every read of the store passes here, so that a tracked function knows what its result hangs on. */
export function noteRead(keys: readonly string[], value: unknown): void {
  if (current === undefined) return;
  const id = keys.join('\u0000');
  if (!current.has(id)) current.set(id, { keys, value });
}

/** Runs the function and tells what it read. A tracked function may call another: each notes its own reads. */
export function trackReads<T>(compute: () => T): { readonly value: T; readonly reads: Reads } {
  const outer = current;
  const reads: Reads = new Map();
  current = reads;
  try {
    return { value: compute(), reads };
  } finally {
    current = outer;
    if (outer !== undefined) for (const [id, found] of reads) if (!outer.has(id)) outer.set(id, found);
  }
}
