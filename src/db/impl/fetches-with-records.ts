import type { KeptEntry } from './loaders';

/** What the phone loads again for the whole account, and what only for the device that the person works with. */
const ofAccount = ['meshes', 'network_topologies', 'flume_locations', 'device_authorizations'];
const ofActiveDevice = ['sprinkler_timer_programs', 'landscape_descriptions', 'watering_events'];

/**
 * Of all kept fetch times those whose records were loaded too: any other would keep the app from fetching what
 * it doesn't have.
 */
export function fetchesWithRecords(
  fetches: readonly KeptEntry[],
  loaded: readonly KeptEntry[],
  activeDeviceId: string | undefined,
): readonly KeptEntry[] {
  return fetches.filter(({ path: [, type = '', asked = ''] }) => {
    const ids = loaded.flatMap(({ path }) => (path[1] === type ? path.slice(2, 3) : []));
    if (ofAccount.includes(type)) return ids.length > 0;
    return ofActiveDevice.includes(type) && [activeDeviceId, ...ids].some(id => asked.includes(`"${id}"`));
  });
}
