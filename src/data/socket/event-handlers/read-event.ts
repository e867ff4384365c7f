import { type DeviceEvent, type EventName, events } from '@/lib/protocol/events';
import type { Fields, Form } from '@/lib/protocol/fields';
import type { SocketPayload } from '@/lib/socket';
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

/**
 * The message as one of the events that the app knows; undefined for any other. A field that is empty or of the
 * wrong form is left out, so that no record takes it over.
 */
export function readEvent(payload: SocketPayload): DeviceEvent | undefined {
  const { event = '' } = payload;
  if (!Object.hasOwn(events, event)) return undefined;
  const fields: Fields = events[event as EventName];
  const entries = Object.entries(payload).filter(([name, value]) => {
    const { form } = (Object.hasOwn(fields, name) ? fields[name] : undefined) ?? { form: 'any' };
    return value !== null && value !== undefined && fits[form](value);
  });
  return Object.fromEntries(entries) as unknown as DeviceEvent;
}
