/*
 * Asks the cloud for event logs and puts them into the store, by device or by type of device. The
 * subject decides which, and is also the key under which the fetch is filed, so the two kinds
 * never count for each other.
 */
import { failed, recordFetch } from '@/data/fetch-times';
import { findOne, search } from '@/lib/http';
import { kinds, list } from '@/db/reader';
import type { DeviceType } from '@/schema/device';
import { write } from '@/db/core';

type Subject = { readonly device_type: DeviceType } | { readonly device_id: string };

/** What happened to one device, or to all devices of a type. */
export function fetchEventLogs(subject: Subject, signal: AbortSignal) {
  // Looks for the field itself, so a subject that had both would count as a single device.
  if ('device_id' in subject) {
    const { device_id: id } = subject;
    return findOne('event_logs', id, {
      logTag: 'event_logs_for_timer',
      signal,
      reads: list(kinds.event_logs),
      success: logs => {
        // Logs of one device lie a level deeper, beneath "devices"; those of a type lie directly
        // beneath "event_logs".
        write(['records', 'event_logs', 'devices', id], logs);
        recordFetch('event_logs', subject);
        return logs;
      },
      error: failed('event_logs', subject, 'Error fetching event_logs with device-id:', id),
    });
  }
  const { device_type: type } = subject;
  return search('event_logs', subject, {
    logTag: 'event_logs',
    signal,
    reads: list(kinds.event_logs),
    success: logs => {
      write(['records', 'event_logs', type], logs);
      recordFetch('event_logs', subject);
      return logs;
    },
    error: failed('event_logs', subject, 'Error fetching event_logs with device-type:', type),
  });
}
