/** One named store of texts that outlasts the app's run. */
export interface KeyValueStore {
  readonly get: (key: string) => string | undefined;
  readonly set: (key: string, value: string) => void;
  readonly remove: (key: string) => void;
  readonly keys: () => readonly string[];
  /** Removes all that the store holds. It can be used as before. */
  readonly clear: () => void;
}

function openInBrowser(name: string): KeyValueStore {
  const prefix = `mmkv-db-instance-${encodeURIComponent(name)}/`;
  const keys = () =>
    Object.keys(localStorage).flatMap(found =>
      found.startsWith(prefix) ? [found.slice(prefix.length)] : [],
    );
  const remove = (key: string) => localStorage.removeItem(prefix + key);
  return {
    get: key => localStorage.getItem(prefix + key) ?? undefined,
    set: (key, value) => localStorage.setItem(prefix + key, value),
    remove,
    keys,
    clear: () => keys().forEach(remove),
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
    clear: () => values.clear(),
  };
}

/** Opens the store of that name, creating it when there is none. */
export const openStore = typeof document === 'undefined' ? openInMemory : openInBrowser;
