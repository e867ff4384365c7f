import { SwitchDeviceHeader, SwitchDeviceScreen } from '@/views/home/switch-device';
import { DeviceAddressScreen } from '@/views/my-tavlo/devices/device-detail/address';
import { DeviceDetailScreen } from '@/views/my-tavlo/devices/device-detail/core';
import type { SomeRoutes } from '../route';

const switchDevice = { header: () => <SwitchDeviceHeader />, screen: () => <SwitchDeviceScreen /> };

/** The choice of device. */
export const devicesRoutes = {
  'my-tavlo.device-detail': { title: 'device-detail', screen: params => <DeviceDetailScreen {...params} /> },
  'my-tavlo.device-detail.device-location': {
    title: 'device-location',
    screen: params => <DeviceAddressScreen {...params} />,
  },
  'home.switch-device': switchDevice,
  'fs-home.switch-device': switchDevice,
} satisfies SomeRoutes;
