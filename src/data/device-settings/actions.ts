import { canControlBle, isBleConnected } from '@/data/device';
import type { DeviceRecord } from '@/schema/device';
import { deviceIsa } from '@/models/device-models';
import { isUnfinished } from '@/data/device/identity';
import { mayControl } from '@/data/device/access';
import { readActiveDeviceId } from '@/db/core';

interface DeviceActions {
  /** People end the Bluetooth link to the device, or make one. Only the device in use gets one here. */
  readonly bluetooth?: 'disconnect' | 'connect';
  /** Whether people work with the device, can switch to it, or have to set it up first. */
  readonly use?: 'in-use' | 'switch' | 'set-up';
}

/** What people can do with the device as a whole. */
export function actionsOf(device: DeviceRecord): DeviceActions {
  const isActive = readActiveDeviceId() === device.id;
  const isTimer = deviceIsa(device, 'device-model/sprinkler-timer');
  return {
    ...(isBleConnected(device)
      ? { bluetooth: 'disconnect' }
      : isActive && canControlBle(device) && mayControl(device) && { bluetooth: 'connect' }),
    ...(isActive
      ? { use: 'in-use' }
      : isUnfinished(device)
        ? { use: 'set-up' }
        : isTimer && { use: 'switch' }),
  };
}
