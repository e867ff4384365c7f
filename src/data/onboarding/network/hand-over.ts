import type { Situation } from '../runner';
import { canJoinHub } from './key';
import { deviceIsa } from '@/models/device-models';

/** How a device gets online once it is ready for that. */
export type HandOver =
  | 'cable'
  | 'mobile-network'
  | 'wifi'
  | 'choose-hub'
  | 'alone'
  | 'through-hub'
  | 'nothing';

/** How this device gets online. What people have chosen comes before what it could do. */
export function handOverOf({ device, flowIsa }: Situation): HandOver {
  if (flowIsa('onboarding/bt-only-flow')) return 'nothing';
  if (flowIsa('onboarding/ethernet-flow')) return 'cable';
  if (flowIsa('onboarding/cellular-flow')) return 'mobile-network';
  if (deviceIsa(device, 'comm-model/wifi')) return 'wifi';
  if (deviceIsa(device, 'comm-model/ble-mesh')) return device && canJoinHub(device) ? 'choose-hub' : 'alone';
  return deviceIsa(device, 'device-feature/network-topology-client') ? 'through-hub' : 'nothing';
}
