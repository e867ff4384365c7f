import type { Address } from '@/schema/device';
import { isPlainObject } from './equal';

/** The words of a name in any of the ways in which code writes names. */
const wordsOf = (name: string): readonly string[] =>
  name.match(/[A-Z]+(?![a-z])\d*|[A-Z]?[a-z\d]+|\d+/g)?.map(word => word.toLowerCase()) ?? [];

/** The text as it stands at the beginning of a line. */
export const capitalize = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

export const kebabCase = (name: string): string => wordsOf(name).join('-');
export const pascalCase = (name: string): string => wordsOf(name).map(capitalize).join('');
export const camelCase = (name: string): string =>
  wordsOf(name)
    .map((word, i) => (i === 0 ? word : capitalize(word)))
    .join('');

/** An address such as "A1:B2:C3:D4:E5:F6", as people read it off a label. */
export const fmtMac = (mac: string | undefined, separator = ':'): string =>
  (mac?.toUpperCase().match(/../g) ?? []).join(separator);

export const joinPresent = (parts: readonly (string | null | undefined)[], separator: string) =>
  parts.filter(part => part !== undefined && part !== null && part !== '').join(separator);

/** The address in one text, without the parts that are not known. */
export function formatAddress(address: Address | undefined, separator = ', '): string | undefined {
  if (address === undefined) return undefined;
  const place = joinPresent([address.city, address.state, address.postal_code], ', ');
  return joinPresent([address.street, address['line-2'], place, address.country], separator);
}

/** Which house the address means; without a street, the town. */
export function streetIn(address: Address | undefined): string | undefined {
  const street = joinPresent([address?.street?.trim(), address?.['line-2']?.trim()], ', ');
  return street === '' ? address?.city : street;
}

/** The address as it stands on a letter. */
export const addressLines = (address: Address): string =>
  joinPresent(
    [
      address.street,
      address['line-2'],
      joinPresent([address.city, address.state, address.postal_code, address.country], ', '),
    ],
    '\n',
  );

/** The trimmed text, cut to so many characters where it is longer. */
export function truncate(text: string, length: number): string {
  const whole = text.trim();
  return whole.length > length ? `${whole.slice(0, length).trim()}...` : whole;
}

/** "1-3, 5" for 3, 1, 2 and 5. */
export function numListToStringRange(numbers: readonly number[]): string {
  const runs: [first: number, last: number][] = [];
  for (const number of [...numbers].sort((a, b) => a - b)) {
    const run = runs.at(-1);
    if (run?.[1] === number - 1) run[1] = number;
    else runs.push([number, number]);
  }
  return runs.map(([first, last]) => (first === last ? first : `${first}-${last}`)).join(', ');
}

/** The record with its name as it is meant to be saved. */
export const trimName = <Item extends { readonly name?: string }>(item: Item): Item =>
  item.name === undefined ? item : { ...item, name: item.name.trim() };

const isName = /^[a-z]+(?:[_-][a-z]+)*$/i;

function factText(value: unknown): string {
  if (typeof value === 'string') return isName.test(value) ? pascalCase(value) : value;
  return isPlainObject(value) || Array.isArray(value) ? JSON.stringify(value) : String(value);
}

/** Facts for somebody in support to read, one a line; names in words, versions and dates as they are. */
export const mapToCustomerString = (facts: Readonly<Record<string, unknown>>): string =>
  Object.entries(facts)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => `${pascalCase(key)}: ${factText(value)}`)
    .join('\n');
