import { isBleConnected, isCellConnected } from '@/data/device';
import type { DeviceRecord } from '@/schema/device';
import type { UpdateMethod } from '@/schema/firmware';
import { deviceIsa } from '@/models/device-models';

/** How new software gets to the device now. */
export function pickUpdateMethod(device: DeviceRecord): UpdateMethod {
  if (deviceIsa(device, 'device-feature/ota-v1')) return 'ota-v1';
  if (!deviceIsa(device, 'device-feature/ota-v2')) return 'websocket';
  return isCellConnected(device) && !isBleConnected(device) ? 'websocket' : 'ota-v2';
}
