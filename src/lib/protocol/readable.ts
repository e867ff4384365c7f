import type { Form } from './fields';
import { datetime } from '@/util/time';
import { isPlainObject } from '@/util/equal';

/** Devices count in 32 bits. What is beyond that is none of theirs, and no time or length can be made of it. */
const isNumber = (value: unknown) => typeof value === 'number' && Math.abs(value) < 2 ** 32;
const isText = (value: unknown) => typeof value === 'string';
const listOf = (test: (value: unknown) => boolean) => (value: unknown) =>
  Array.isArray(value) && value.every(test);

const withNumbers =
  (...names: readonly string[]) =>
  (value: unknown) =>
    isPlainObject(value) && names.every(name => isNumber(value[name]));

const fits: Readonly<Record<Form, (value: unknown) => boolean>> = {
  number: isNumber,
  text: isText,
  flag: value => typeof value === 'boolean',
  moment: value => typeof value === 'string' && datetime(value).isValid,
  record: isPlainObject,
  numbers: listOf(isNumber),
  texts: listOf(isText),
  records: listOf(isPlainObject),
  stations: listOf(withNumbers('station', 'run_time')),
  queue: listOf(withNumbers('station', 'run_time_sec')),
  any: () => true,
};

/** The form of a value, of each field of a record, or of the records in a list. */
export type Shape = Form | readonly [Shape] | { readonly [field: string]: Shape };

/** The value as far as it can be read: what is empty or of another form is left out, so that nothing takes it over. */
export function readable(value: unknown, shape: Shape): unknown {
  if (value === null || value === undefined) return undefined;
  if (typeof shape === 'string') return fits[shape](value) ? value : undefined;
  if (isList(shape)) {
    return Array.isArray(value) ? value.flatMap(item => readable(item, shape[0]) ?? []) : undefined;
  }
  if (!isPlainObject(value)) return undefined;
  const fields = Object.entries(value).map(([name, field]) => {
    const form = Object.hasOwn(shape, name) ? shape[name] : undefined;
    return [name, readable(field, form ?? 'any')] as const;
  });
  return Object.fromEntries(fields.filter(([, field]) => field !== undefined));
}

const isList = (shape: Shape): shape is readonly [Shape] => Array.isArray(shape);
