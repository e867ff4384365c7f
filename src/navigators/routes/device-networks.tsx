/*
 * Describes the Wi-Fi, Ethernet, cellular and sleep pages of a device that already has its own
 * page. Each row spreads the route params into its screen, so the names of the params must match
 * the props that the screen expects. Nothing is stored here: which device is meant has to come
 * with the navigation.
 */
import {
  ConfigureEthernetAdvancedScreen,
  ConfigureEthernetScreen,
} from '@/views/my-tavlo/devices/device-detail/network/ethernet';
import {
  JoinOwnWifiScreen,
  OpenOwnWifiScreen,
} from '@/views/my-tavlo/devices/device-detail/network/own-wifi';
import { ConfigureCellularScreen } from '@/views/my-tavlo/devices/device-detail/network/cellular';
import { SleepScheduleScreen } from '@/views/my-tavlo/devices/device-detail/network/sleep';
import type { SomeRoutes } from '../route';
import { UpdateWifiScreen } from '@/views/my-tavlo/devices/device-detail/network/wifi';

/** What connects a device to the cloud, from its page. */
export const deviceNetworksRoutes = {
  'my-tavlo.device-detail.update-wifi': {
    title: 'updates.update-wifi',
    screen: params => <UpdateWifiScreen {...params} />,
  },
  'my-tavlo.device-detail.update-wifi-g1-step1': {
    title: 'updates.update-wifi',
    // Steps 1 and 2 are two separate routes under one title key. The table sets no order between
    // them; whatever opens step 2 must supply its params.
    screen: params => <OpenOwnWifiScreen {...params} />,
  },
  'my-tavlo.device-detail.update-wifi-g1-step2': {
    title: 'updates.update-wifi',
    screen: params => <JoinOwnWifiScreen {...params} />,
  },
  'my-tavlo.device-detail.configure-ethernet.configure': {
    title: 'onboarding.network-connect.ethernet-nav-title',
    screen: params => <ConfigureEthernetScreen {...params} />,
  },
  'my-tavlo.device-detail.configure-ethernet.advanced': {
    title: 'onboarding.network-connect.ethernet-nav-title',
    // Shares its title key with the plain Ethernet page, so both show the same header text.
    screen: params => <ConfigureEthernetAdvancedScreen {...params} />,
  },
  'my-tavlo.device-detail.configure-cellular.configure': {
    title: 'device-details.configure-cellular.title',
    screen: params => <ConfigureCellularScreen {...params} />,
  },
  'my-tavlo.device-detail.configure-cellular-power.configure': {
    title: 'device-details.configure-cellular-sleep.title',
    // The route name speaks of cellular power, but the screen is the sleep schedule.
    screen: params => <SleepScheduleScreen {...params} />,
  },
} satisfies SomeRoutes;
