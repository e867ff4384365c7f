import { type DeviceEvent, type EventName, events } from '@/lib/protocol/events';
import type { Fields } from '@/lib/protocol/fields';
import type { SocketPayload } from '@/lib/socket';
import { readable } from '@/lib/protocol/readable';

const shapeOf = (fields: Fields) =>
  Object.fromEntries(Object.entries(fields).map(([name, { form }]) => [name, form]));

/**
 * The message as one of the events that the app knows; undefined for any other. A field that is empty or of the
 * wrong form is left out, so that no record takes it over.
 */
export function readEvent(payload: SocketPayload): DeviceEvent | undefined {
  const { event = '' } = payload;
  if (!Object.hasOwn(events, event)) return undefined;
  return readable(payload, shapeOf(events[event as EventName])) as DeviceEvent;
}
