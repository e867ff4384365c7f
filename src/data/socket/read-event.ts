import { type DeviceEvent, events } from '@/lib/protocol/events';
import { type Fields, type Reader, readFrom, record } from '@/db/reader';
import type { Field } from '@/lib/protocol/fields';
import type { SocketPayload } from '@/lib/socket';

function readerOf(fields: Readonly<Record<string, Field>>): Reader<DeviceEvent> {
  const readers = Object.fromEntries(Object.entries(fields).map(([name, { reader }]) => [name, reader]));
  return record(readers as unknown as Fields<DeviceEvent>);
}

const readers = new Map(Object.entries(events).map(([event, fields]) => [event, readerOf(fields)]));

/**
 * The message as one of the events that the app knows; undefined for any other. A field that is empty or can't be read
 * is left out, so that no record takes it over.
 */
export function readEvent(payload: SocketPayload): DeviceEvent | undefined {
  const { event = '' } = payload;
  const reader = readers.get(event);
  return reader && readFrom(event, reader, payload);
}
