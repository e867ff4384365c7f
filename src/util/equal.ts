/** A plain map or list: what the store, the cloud and the forms are made of. */
export function isPlainObject(value: unknown): value is Record<string, unknown> {
  if (typeof value !== 'object' || value === null) return false;
  const prototype: unknown = Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === null;
}

type Parts = Record<string, unknown>;

/**
 * Whether that value below the key is the object's own. What objects inherit are functions, so only those need the
 * slower question whose they are: this runs for every key of every read and write.
 */
export const isOwn = (parts: object, key: string | number, value: unknown): boolean =>
  (typeof value !== 'function' && key !== '__proto__') || Object.hasOwn(parts, key);

/** The older list or map where nothing changed, else the newer one, copied only if it can take over equal parts. */
function reuseParts(older: object, newer: object): object {
  const [before, after] = [older as Parts, newer as Parts];
  let isSame = true;
  let size = 0;
  let mixed: Parts | undefined;
  for (const key in after) {
    size += 1;
    const part = after[key];
    const known = before[key];
    if (part === known && part !== undefined) continue;
    const isKnown = known === undefined ? Object.hasOwn(before, key) : isOwn(before, key, known);
    const reused = isKnown ? reuseEqual(known, part) : part;
    isSame &&= isKnown && Object.is(reused, known);
    if (Object.is(reused, part)) continue;
    mixed ??= (Array.isArray(newer) ? [...(newer as unknown[])] : { ...newer }) as Parts;
    mixed[key] = reused;
  }
  return isSame && size === Object.keys(older).length ? older : (mixed ?? newer);
}

/**
 * The newer value, built from as much of the older one as still holds: equal parts stay the very same
 * object, so that whoever compares by identity sees only what really changed.
 */
export function reuseEqual<T>(older: unknown, newer: T): T {
  if (typeof newer !== 'object' || Object.is(older, newer)) return newer;
  if (Array.isArray(older) && Array.isArray(newer)) return reuseParts(older, newer) as T;
  if (isPlainObject(older) && isPlainObject(newer)) return reuseParts(older, newer) as T;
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
