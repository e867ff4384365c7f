import { deviceInstance, takeIn } from './take-in';
import { failed, mapById, recordFetch } from '@/data/fetch-times';
import type { WateringEvent } from '@/schema/records';
import { findOne } from '@/lib/http';
import { read } from '@/db/core';

const type = 'watering_events';

/** What the device watered lately; earlier events stay. */
export const fetchWateringEvents = (deviceId: string, signal: AbortSignal) =>
  findOne(type, deviceId, {
    logTag: 'fetch-watering-events',
    signal,
    success: (events: readonly WateringEvent[]) => {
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
