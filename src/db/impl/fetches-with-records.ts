import type { KeptEntry } from './loaders';

/** What the phone loads again for the whole account, and what only for the device that the person works with. */
const ofAccount = ['meshes', 'network_topologies', 'flume_locations', 'device_authorizations'];
const ofActiveDevice = ['sprinkler_timer_programs', 'landscape_descriptions', 'watering_events'];

/** Whether a fetch time of the type is of any use after a restart. */
export const keepsFetchesOf = (type: string): boolean =>
  ofAccount.includes(type) || ofActiveDevice.includes(type);

/**
 * Of all kept fetch times those whose records were loaded too: any other would keep the app from fetching what
 * it doesn't have.
 */
export function fetchesWithRecords(
  fetches: readonly KeptEntry[],
  loaded: readonly KeptEntry[],
  activeDeviceId: string | undefined,
): readonly KeptEntry[] {
  const types = new Set(loaded.map(({ path }) => path[1]));
  return fetches.filter(({ path: [, type = '', asked = ''] }) =>
    ofAccount.includes(type)
      ? types.has(type)
      : ofActiveDevice.includes(type) && asked.includes(`"${activeDeviceId}"`),
  );
}
