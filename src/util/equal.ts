/** A plain map or list: what the store, the cloud and the forms are made of. */
export function isPlainObject(value: unknown): value is Record<string, unknown> {
  if (typeof value !== 'object' || value === null) return false;
  const prototype: unknown = Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === null;
}

/**
 * The newer value, built from as much of the older one as still holds: equal parts stay the very same
 * object, so that whoever compares by identity sees only what really changed.
 */
export function reuseEqual<T>(older: unknown, newer: T): T {
  if (Object.is(older, newer)) return newer;
  if (Array.isArray(older) && Array.isArray(newer)) {
    const items: unknown[] = newer.map((item: unknown, i) => reuseEqual(older[i], item));
    const same = older.length === items.length && items.every((item, i) => Object.is(item, older[i]));
    return (same ? older : items) as T;
  }
  if (isPlainObject(older) && isPlainObject(newer)) {
    const keys = Object.keys(newer);
    let same = keys.length === Object.keys(older).length;
    const entries = keys.map(key => {
      const before = Object.hasOwn(older, key) ? older[key] : undefined;
      const value = reuseEqual(before, newer[key]);
      same &&= Object.hasOwn(older, key) && Object.is(value, before);
      return [key, value] as const;
    });
    return (same ? older : Object.fromEntries(entries)) as T;
  }
  if (older instanceof Date && newer instanceof Date && older.getTime() === newer.getTime()) {
    return older as T;
  }
  return newer;
}

/** Equality by value for plain maps, lists, dates and simple values; by identity for anything else. */
export function isEqual(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (Array.isArray(a) && Array.isArray(b)) {
    return a.length === b.length && a.every((item, i) => isEqual(item, b[i]));
  }
  if (isPlainObject(a) && isPlainObject(b)) {
    const keys = Object.keys(a);
    return (
      keys.length === Object.keys(b).length &&
      keys.every(key => Object.hasOwn(b, key) && isEqual(a[key], b[key]))
    );
  }
  if (a instanceof Date && b instanceof Date) return a.getTime() === b.getTime();
  return false;
}
