import { fetch, fetchOnce } from '@/data/fetch';
import { keepDevice, read } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { canControlBle } from '@/data/device';
import { inBatches } from '@/data/fetch/in-batches';

/** The device itself is asked for each time, since it may have been removed this moment. */
const now = { seconds: 0 };
const soon = { minutes: 1 };
const later = { minutes: 5 };

/** The device anew, then its groups and photos, which its record names. */
async function fetchDeviceWithNamed(device: DeviceRecord, signal: AbortSignal | undefined): Promise<void> {
  const { id } = device;
  await fetchOnce('device', id, { signal, ...now });
  // Without a network each of the others would only keep the person waiting.
  if (read('common.network-connected') === false) return;
  const { network_topology_id, mesh_id } = read(['records', 'devices', id]) ?? device;
  await Promise.all([
    fetchOnce('network_topology', network_topology_id, { signal, ...soon }),
    fetchOnce('mesh', mesh_id, { signal, ...later }),
    fetchOnce('device-image', id, { signal, ...later }),
    fetchOnce('zone-images', id, { signal, ...later }),
  ]);
  // Some open only with the key of their group, which is known by now.
  const newest = read(['records', 'devices', id]);
  if (newest !== undefined && canControlBle(newest)) keepDevice(newest);
}

/** Fetches all that the home of a sprinkler timer shows, side by side; what is still fresh is left out. */
export async function fetchSprinklerTimerData(device: DeviceRecord, signal?: AbortSignal): Promise<void> {
  const { id } = device;
  await Promise.all([
    fetchDeviceWithNamed(device, signal),
    fetch('sprinkler_timer_programs', id, { signal }),
    fetchOnce('device_assets', { device_id: id }, { signal, ...soon }),
    fetchOnce('watering_events', id, { signal, ...later }),
    fetchOnce('landscape_descriptions', id, { signal, ...later }),
    fetchOnce('device_authorizations', id, { signal, ...later }),
  ]);
}

/** Fetches all flood sensors anew, with the networks that they belong to. */
export async function fetchFloodSensorData(
  sensors: readonly DeviceRecord[],
  signal: AbortSignal,
): Promise<void> {
  const topologies = new Set(sensors.flatMap(sensor => sensor.network_topology_id ?? []));
  // Each sensor then finds its hub.
  await inBatches([...topologies], signal, id => fetch('network_topology', id, { signal }));
  await inBatches(sensors, signal, async ({ id }) => {
    const fresh = await fetch('device', id, { signal });
    if (fresh !== undefined) await fetch('device-image', id, { signal });
  });
}
