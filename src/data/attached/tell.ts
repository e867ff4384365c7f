import { ask, lineOf } from '@/data/socket/ask';
import { isBleConnected, isCloudConnected } from '@/data/device';
import type { DeviceCommand } from '@/lib/protocol/commands';
import type { DeviceRecord } from '@/schema/device';
import { error } from '@/util/log';
import { isEqual } from '@/util/equal';
import { placesFor } from './kinds';
import { setStationConfigs } from '@/data/socket/build-commands';
import { tell as write } from '@/data/socket/writer';

/** What a controller has to know of its zones and of what is attached to it, as far as anybody has set that. */
export function instructionsFor(device: DeviceRecord): readonly DeviceCommand[] {
  const { zones = [], pumps, flow_sensors } = device;
  const has = (kind: Parameters<typeof placesFor>[1]) => placesFor(device, kind) > 0;
  const hasAny = has('pump') || has('rain-sensor') || has('flow-meter');
  return [
    ...(has('flow-meter') && flow_sensors ? [{ event: 'flow_sensor_params', flow_sensors } as const] : []),
    ...(hasAny && zones.length > 0 ? [setStationConfigs(zones)] : []),
    ...(has('pump') && pumps ? [{ event: 'set_pump_configs', pumps } as const] : []),
  ];
}

/**
 * Sent doesn't mean applied, so the device is asked something afterwards: its answer shows that it has heard all
 * before.
 */
async function tell({ id }: DeviceRecord, instructions: readonly DeviceCommand[]): Promise<void> {
  for (const instruction of instructions) await write(id, instruction);
  await ask(lineOf(id), { event: 'get_device_info' });
}

/** The controllers that did not answer, and so are told everything with the next change. */
const untold = new Set<string>();

/**
 * Tells a linked controller what is new in its record; any other hears of it from the cloud, or when it is linked next.
 * Gives what went wrong, unless the cloud brings it there anyway.
 */
export async function tellChanges(
  before: DeviceRecord | undefined,
  device: DeviceRecord,
): Promise<Error | undefined> {
  if (!isBleConnected(device)) return undefined;
  const known = before === undefined || untold.has(device.id) ? [] : instructionsFor(before);
  const news = instructionsFor(device).filter(one => !known.some(other => isEqual(one, other)));
  if (news.length === 0) return undefined;
  try {
    await tell(device, news);
    untold.delete(device.id);
    return undefined;
  } catch (failure) {
    error('The controller did not take its settings:', failure);
    if (isCloudConnected(device)) return undefined;
    untold.add(device.id);
    return new Error('The controller did not answer', { cause: failure });
  }
}
