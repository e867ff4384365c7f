/** A plain map or list: what the store, the cloud and the forms are made of. */
export function isPlainObject(value: unknown): value is Record<string, unknown> {
  if (typeof value !== 'object' || value === null) return false;
  const prototype: unknown = Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === null;
}

type Parts = Record<string, unknown>;

/** The older list or map where nothing changed, else the newer one, copied only if it can take over equal parts. */
function reuseParts(older: object, newer: object, size: number): object {
  const [before, after] = [older as Parts, newer as Parts];
  let isSame = size === (Array.isArray(older) ? older.length : Object.keys(older).length);
  let mixed: Parts | undefined;
  for (const key of Object.keys(newer)) {
    const isKnown = Object.hasOwn(before, key);
    const part = isKnown ? reuseEqual(before[key], after[key]) : after[key];
    isSame &&= isKnown && Object.is(part, before[key]);
    if (Object.is(part, after[key])) continue;
    mixed ??= (Array.isArray(newer) ? [...(newer as unknown[])] : { ...newer }) as Parts;
    mixed[key] = part;
  }
  return isSame ? older : (mixed ?? newer);
}

/**
 * The newer value, built from as much of the older one as still holds: equal parts stay the very same
 * object, so that whoever compares by identity sees only what really changed.
 */
export function reuseEqual<T>(older: unknown, newer: T): T {
  if (Object.is(older, newer)) return newer;
  if (Array.isArray(older) && Array.isArray(newer)) return reuseParts(older, newer, newer.length) as T;
  if (isPlainObject(older) && isPlainObject(newer)) {
    return reuseParts(older, newer, Object.keys(newer).length) as T;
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
