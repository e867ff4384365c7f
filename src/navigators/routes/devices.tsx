import { SwitchDeviceHeader, SwitchDeviceScreen } from '@/views/home/switch-device';
import type { SomeRoutes } from '../route';

const switchDevice = { header: () => <SwitchDeviceHeader />, screen: () => <SwitchDeviceScreen /> };

/** The choice of device. */
export const devicesRoutes = {
  'home.switch-device': switchDevice,
  'fs-home.switch-device': switchDevice,
} satisfies SomeRoutes;
