import { isPlainObject } from '@/util/equal';

/** Names an instance or a key: a list of parts, or a text that may already hold dots. */
export type MmkvPath = string | readonly (string | number)[];

export const vecToDotStr = (path: MmkvPath): string => (typeof path === 'string' ? path : path.join('.'));

/** What each type hint gives back. A number is kept as its text; only a true boolean can be told from none. */
export interface Hinted {
  readonly map: Readonly<Record<string, unknown>>;
  readonly string: string;
  readonly number: string;
  readonly boolean: true;
  readonly vector: readonly unknown[];
}

/** The text that stands for a value, or undefined for one that can't be kept. */
export function encodeValue(value: unknown): string | undefined {
  if (typeof value === 'number') return JSON.stringify(String(value));
  const canKeep =
    typeof value === 'string' || typeof value === 'boolean' || Array.isArray(value) || isPlainObject(value);
  return canKeep ? JSON.stringify(value) : undefined;
}

const isHinted: { readonly [Hint in keyof Hinted]: (value: unknown) => value is Hinted[Hint] } = {
  map: isPlainObject,
  string: value => typeof value === 'string',
  number: value => typeof value === 'string',
  boolean: value => value === true,
  vector: value => Array.isArray(value),
};

/** The value that a text stands for, when there is one of the hinted type. */
export function decodeValue<Hint extends keyof Hinted>(
  text: string | undefined,
  hint: Hint,
): Hinted[Hint] | undefined {
  if (text === undefined) return undefined;
  try {
    const value: unknown = JSON.parse(text);
    return isHinted[hint](value) ? value : undefined;
  } catch {
    return undefined;
  }
}
