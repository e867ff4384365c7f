import { type DeviceEvent, events } from '@/lib/protocol/events';
import { type Fields, type Reader, readFrom, record } from '@/db/reader';
import type { Field } from '@/lib/protocol/fields';
import type { SocketPayload } from '@/lib/socket';

function readerOf(fields: Readonly<Record<string, Field>>): Reader<DeviceEvent> {
  const readers = Object.fromEntries(Object.entries(fields).map(([name, { reader }]) => [name, reader]));
  return record(readers as unknown as Fields<DeviceEvent>);
}

const readers = new Map(Object.entries(events).map(([event, fields]) => [event, readerOf(fields)]));

/** Some devices tell of a run also while they rest: nothing is left of it, and it had no time at all. */
function isRest(event: DeviceEvent): boolean {
  if (event.event !== 'watering_in_progress' && event.event !== 'watering_in_progress_notification')
    return false;
  const { time_remaining_sec: left, total_run_time_sec: total, run_time } = event;
  const { stations = [], water_event_queue: queue = [] } = event;
  const times = [
    total,
    run_time,
    ...stations.map(one => one.run_time),
    ...queue.map(one => one.run_time_sec),
  ];
  return left === 0 && times.every(time => (time ?? 0) === 0);
}

/**
 * The message as one of the events that the app knows; undefined for any other. A field that is empty or can't be read
 * is left out, so that no record takes it over.
 */
export function readEvent(payload: SocketPayload): DeviceEvent | undefined {
  const { event: name = '' } = payload;
  const reader = readers.get(name);
  const event = reader && readFrom(name, reader, payload);
  if (event === undefined || !isRest(event)) return event;
  const { device_id } = event;
  return { event: 'device_idle', ...(device_id !== undefined && { device_id }) };
}
