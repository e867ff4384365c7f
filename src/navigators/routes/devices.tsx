/*
 * Covers switching devices, the device list, the map, device groups and sharing. Rows for lists
 * render their screens without props, while rows about one group or device hand on the route
 * params. Two screens bring a whole header of their own instead of a title, and the access screen
 * works out its title from its params.
 */
import { DevicesHeader, DevicesScreen } from '@/views/my-tavlo/devices/core';
import { SwitchDeviceHeader, SwitchDeviceScreen } from '@/views/home/switch-device';
import { DeviceGroupDetailsScreen } from '@/views/my-tavlo/device-groups/device-group-details';
import { DeviceGroupsScreen } from '@/views/my-tavlo/device-groups/core';
import { DeviceSharingScreen } from '@/views/my-tavlo/devices/device-detail/device-sharing';
import { GrantAccessScreen } from '@/views/my-tavlo/devices/device-detail/grant-access';
import { MapDevicesScreen } from '@/views/my-tavlo/devices/pro-map/map-devices';
import { MoveToDeviceGroupScreen } from '@/views/my-tavlo/devices/device-detail/move-to-device-group';
import type { SomeRoutes } from '../route';
import { t } from '@/locales/core';

/**
 * One object serves both the 'home' and the 'fs-home' route, so a change here reaches both. To
 * make them differ, give one its own object.
 */
const switchDevice = { header: () => <SwitchDeviceHeader />, screen: () => <SwitchDeviceScreen /> };

/** All devices: choosing one, seeing where they are, how they belong together, and who else may use them. */
export const devicesRoutes = {
  'home.switch-device': switchDevice,
  'fs-home.switch-device': switchDevice,
  'my-tavlo.devices': { header: () => <DevicesHeader />, screen: () => <DevicesScreen /> },
  'my-tavlo.map-devices': { title: 'map', screen: params => <MapDevicesScreen {...params} /> },
  'my-tavlo.device-groups': { title: 'device-groups', screen: () => <DeviceGroupsScreen /> },
  'my-tavlo.device-groups.details': {
    title: 'device-details.group-devices',
    screen: params => <DeviceGroupDetailsScreen {...params} />,
  },
  'my-tavlo.device-detail.move-to-device-group': {
    title: 'device-details.move-to-device-group',
    screen: params => <MoveToDeviceGroupScreen {...params} />,
  },
  'my-tavlo.device-detail.device-sharing': {
    title: 'device-sharing',
    screen: params => <DeviceSharingScreen {...params} />,
  },
  'my-tavlo.device-detail.device-sharing.grant-access': {
    // A function, since the text depends on how the screen was opened. Without a 'device-id' it
    // reads as a request for access; with one, as granting it. Only undefined counts as missing:
    // an id of 0 still gives the grant title. It calls t itself, so it returns text rather than a
    // key.
    title: params =>
      t(
        params['device-id'] === undefined
          ? 'device-details.device-sharing.request-access'
          : 'device-details.device-sharing.grant-access',
      ),
    screen: params => <GrantAccessScreen {...params} />,
  },
} satisfies SomeRoutes;
