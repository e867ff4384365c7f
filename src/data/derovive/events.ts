import type { DeroviveLinkedDevice } from '@/schema/derovive';
import type { DeviceRecord } from '@/schema/device';
import { deviceIsa } from '@/models/device-models';

/** What can happen at a device that the valve goes by. */
export type ValveEvent = Exclude<keyof DeroviveLinkedDevice, 'device_id'>;

const shutting: readonly ValveEvent[] = ['flood_alert', 'valve_shutoff_failure'];

/** The events that a device can tell of. Few notice a valve that fails to shut. */
export function eventsOf(device: DeviceRecord): readonly ValveEvent[] {
  if (deviceIsa(device, 'device-model/flood-sensor')) return ['flood_alert'];
  return deviceIsa(device, 'device-feature/notices-stuck-valve')
    ? ['valve_shutoff_failure', 'off_mode_on_shutoff']
    : ['off_mode_on_shutoff'];
}

/** Who lets a device shut the water off means it: the events that do so are on, until somebody switches them off. */
export const newLink = (device: DeviceRecord): DeroviveLinkedDevice => ({
  device_id: device.id,
  ...Object.fromEntries(
    eventsOf(device)
      .filter(event => shutting.includes(event))
      .map(event => [event, true]),
  ),
});
