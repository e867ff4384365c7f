import { deviceInstance, takeIn } from './take-in';
import { failed, mapById, recordFetch } from '@/data/fetch-times';
import { kinds, list } from '@/db/reader';
import { findOne } from '@/lib/http';
import { read } from '@/db/core';

const type = 'landscape_descriptions';

/** The descriptions of all zones of the device. */
export const fetchLandscapeDescriptions = (deviceId: string, signal: AbortSignal) =>
  findOne(type, deviceId, {
    logTag: 'fetch-landscape-descriptions',
    signal,
    reads: list(kinds.landscape_descriptions),
    success: landscapes => {
      const came = mapById(landscapes);
      takeIn({
        type,
        stored: read('records.landscape_descriptions', {}),
        came,
        ownerOf: landscape => deviceInstance(landscape.device_id),
        complete: [deviceInstance(deviceId)],
      });
      recordFetch(type, deviceId);
      return came;
    },
    error: failed(type, deviceId, 'Error fetching landscape_descriptions with device-id:'),
  });
