import { fetch } from '@/data/fetch';
import { getDevice } from './alternative';
import { readActiveDeviceId } from '@/db/core';
import { switchDevice } from './switch';

/** For whoever has no device yet: somebody may have let them into a garden meanwhile. */
export async function openFirstDevice(signal: AbortSignal): Promise<void> {
  await fetch('devices', undefined, { signal });
  const device = getDevice('sprinkler_timer') ?? getDevice('flood_sensor');
  if (!signal.aborted && readActiveDeviceId() === undefined && device !== undefined)
    await switchDevice(device);
}
