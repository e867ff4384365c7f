import { fetch, fetchOnce } from '@/data/fetch';
import type { DeviceRecord } from '@/schema/device';
import { read } from '@/db/core';

/** Fetches all that the home of a sprinkler timer shows, one after another; what is still fresh is left out. */
export async function fetchSprinklerTimerData(device: DeviceRecord, signal?: AbortSignal): Promise<void> {
  const { id } = device;
  const fresh = await fetch('device', id, { signal });
  // Without a network each of the others would only keep the person waiting.
  if (fresh === undefined && read('common.network-connected') === false) return;
  const { network_topology_id, mesh_id } = fresh ?? device;
  const soon = { signal, minutes: 1 };
  const later = { signal, minutes: 5 };
  await fetchOnce('sprinkler_timer_programs', id, { signal });
  await fetchOnce('network_topology', network_topology_id, soon);
  await fetchOnce('mesh', mesh_id, later);
  await fetchOnce('watering_events', id, later);
  await fetchOnce('landscape_descriptions', id, later);
  await fetchOnce('device_assets', { device_id: id }, soon);
  await fetchOnce('device-image', id, later);
  await fetchOnce('zone-images', id, later);
  await fetchOnce('device_authorizations', id, later);
}

/** Fetches all flood sensors anew, with the networks that they belong to. */
export async function fetchFloodSensorData(
  sensors: readonly DeviceRecord[],
  signal?: AbortSignal,
): Promise<void> {
  for (const { id } of sensors) {
    await fetch('device', id, { signal });
    await fetch('device-image', id, { signal });
  }
  const topologies = new Set(sensors.flatMap(sensor => sensor.network_topology_id ?? []));
  for (const id of topologies) await fetch('network_topology', id, { signal });
}
