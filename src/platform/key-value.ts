/** One named store of texts that outlasts the app's run. */
export interface KeyValueStore {
  readonly get: (key: string) => string | undefined;
  readonly set: (key: string, value: string) => void;
  readonly remove: (key: string) => void;
  readonly keys: () => readonly string[];
}

function openInBrowser(name: string): KeyValueStore {
  const prefix = `mmkv-db-instance-${encodeURIComponent(name)}/`;
  return {
    get: key => localStorage.getItem(prefix + key) ?? undefined,
    set: (key, value) => localStorage.setItem(prefix + key, value),
    remove: key => localStorage.removeItem(prefix + key),
    keys: () =>
      Object.keys(localStorage).flatMap(found =>
        found.startsWith(prefix) ? [found.slice(prefix.length)] : [],
      ),
  };
}

const inMemory = new Map<string, Map<string, string>>();

function openInMemory(name: string): KeyValueStore {
  const values = inMemory.get(name) ?? new Map<string, string>();
  inMemory.set(name, values);
  return {
    get: key => values.get(key),
    set: (key, value) => void values.set(key, value),
    remove: key => void values.delete(key),
    keys: () => [...values.keys()],
  };
}

/** Opens the store of that name, creating it when there is none. */
export const openStore = typeof document === 'undefined' ? openInMemory : openInBrowser;

/** Removes the store of that name with all that it holds. */
export function deleteStore(name: string): void {
  const store = openStore(name);
  for (const key of store.keys()) store.remove(key);
}
