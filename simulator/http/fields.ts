/** The fields of a record as an app sends them. */
export type Fields = Readonly<Record<string, unknown>>;

export const isFields = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The text, or an empty one when something else was sent. */
export const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');

/** A whole number from 1 on, written as a number or as text. */
export function countOf(value: unknown, otherwise: number): number {
  const count = Number(value ?? Number.NaN);
  return Number.isInteger(count) && count > 0 ? count : otherwise;
}
