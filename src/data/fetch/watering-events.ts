import { deviceInstance, takeIn } from './take-in';
import { failed, mapById, recordFetch } from '@/data/fetch-times';
import { kinds, list } from '@/db/reader';
import { findOne } from '@/lib/http';
import { read } from '@/db/core';

const type = 'watering_events';

/** What the device watered lately; earlier events stay. */
export const fetchWateringEvents = (deviceId: string, signal: AbortSignal) =>
  findOne(type, deviceId, {
    logTag: 'fetch-watering-events',
    signal,
    reads: list(kinds.watering_events),
    success: events => {
      const came = mapById(events);
      takeIn({
        type,
        stored: read('records.watering_events', {}),
        came,
        ownerOf: () => deviceInstance(deviceId),
      });
      recordFetch(type, deviceId);
      return came;
    },
    error: failed(type, deviceId, 'Error fetching watering_events with device-id:'),
  });
