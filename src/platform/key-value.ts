/** One named store of texts that outlasts the app's run. */
export interface KeyValueStore {
  readonly get: (key: string) => string | undefined;
  readonly set: (key: string, value: string) => void;
  readonly remove: (key: string) => void;
  readonly keys: () => readonly string[];
}

type Entries = Pick<Storage, 'getItem' | 'setItem' | 'removeItem'> & {
  readonly names: () => readonly string[];
};

function inBrowser(storage: Storage): Entries {
  return {
    getItem: name => storage.getItem(name),
    setItem: (name, value) => storage.setItem(name, value),
    removeItem: name => storage.removeItem(name),
    names: () => Object.keys(storage),
  };
}

function inMemory(): Entries {
  const values = new Map<string, string>();
  return {
    getItem: name => values.get(name) ?? null,
    setItem: (name, value) => void values.set(name, value),
    removeItem: name => void values.delete(name),
    names: () => [...values.keys()],
  };
}

const entries = typeof document === 'undefined' ? inMemory() : inBrowser(localStorage);

const prefixOf = (name: string): string => `mmkv-db-instance-${encodeURIComponent(name)}/`;

/** Opens the store of that name, creating it when there is none. */
export function openStore(name: string): KeyValueStore {
  const prefix = prefixOf(name);
  return {
    get: key => entries.getItem(prefix + key) ?? undefined,
    set: (key, value) => entries.setItem(prefix + key, value),
    remove: key => entries.removeItem(prefix + key),
    keys: () =>
      entries.names().flatMap(found => (found.startsWith(prefix) ? [found.slice(prefix.length)] : [])),
  };
}

/** Removes the store of that name with all that it holds. */
export function deleteStore(name: string): void {
  const store = openStore(name);
  for (const key of store.keys()) store.remove(key);
}
