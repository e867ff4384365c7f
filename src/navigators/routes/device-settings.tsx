/*
 * Links the detail page of a device and its settings pages to their screens. The params of a route
 * become the props of its screen, except for the blink codes, which depend on no params. Header
 * titles are fixed text keys, so they stay the same whichever device is shown.
 */
import {
  ResetWeatherButton,
  WeatherAdjustmentsScreen,
} from '@/views/my-tavlo/devices/device-detail/weather-adjustments';
import { DeviceAddressScreen } from '@/views/my-tavlo/devices/device-detail/address';
import { DeviceDetailScreen } from '@/views/my-tavlo/devices/device-detail/core';
import { LedBlinkCodesScreen } from '@/views/my-tavlo/devices/device-detail/led-blink-codes';
import { SmartAccessoriesScreen } from '@/views/my-tavlo/devices/device-detail/smart-accessories';
import type { SomeRoutes } from '../route';
import { SystemOnOffDateScreen } from '@/views/my-tavlo/devices/device-detail/system-on-off-date';
import { WeatherStationSelectionScreen } from '@/views/my-tavlo/devices/device-detail/weather-station-selection';

/** A device's own page, and what its settings open. */
export const deviceSettingsRoutes = {
  'my-tavlo.device-detail': { title: 'device-detail', screen: params => <DeviceDetailScreen {...params} /> },
  'my-tavlo.device-detail.device-location': {
    title: 'device-location',
    screen: params => <DeviceAddressScreen {...params} />,
  },
  'my-tavlo.device-detail.weather-adjustments': {
    title: 'device-details.weather-adjustments',
    // The button gets no params, unlike the screen below it. It cannot learn from this row which
    // device is open and has to find that out by itself.
    headerRight: () => <ResetWeatherButton />,
    screen: params => <WeatherAdjustmentsScreen {...params} />,
  },
  'my-tavlo.device-detail.weather-station-selection': {
    title: 'select-weather-station',
    screen: params => <WeatherStationSelectionScreen {...params} />,
  },
  'my-tavlo.device-detail.system-on-off-date': {
    title: 'device-details.system-off-on-date',
    screen: params => <SystemOnOffDateScreen {...params} />,
  },
  'my-tavlo.device-detail.smart-accessory-configuration': {
    title: 'device-details.smart-accessory-configuration.title',
    // The route name is in the singular, while the screen is SmartAccessoriesScreen; search for
    // both when changing it.
    screen: params => <SmartAccessoriesScreen {...params} />,
  },
  'my-tavlo.device-detail.dp41-led-blink-codes': { title: 'help.led', screen: () => <LedBlinkCodesScreen /> },
} satisfies SomeRoutes;
