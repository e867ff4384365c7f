/*
 * Holds the onboarding steps that bring a device online over Wi-Fi, Ethernet, mesh or a network
 * topology client. No row takes params, so the screens must learn elsewhere which device they
 * serve. Steps of one kind share their title through a small constant that is spread into the row,
 * which leaves the screen as the part that differs.
 */
import {
  EthernetAdvancedSetupScreen,
  EthernetSuccessScreen,
} from '@/views/onboarding/steps/network-connect/ethernet';
import {
  MeshClientChooseDeviceGroupScreen,
  MeshClientHowToConnectScreen,
  MeshClientSuccessScreen,
} from '@/views/onboarding/steps/network-connect/mesh-client';
import {
  NetworkTopologyClientHowToConnectScreen,
  NetworkTopologyClientImproveSignalScreen,
  NetworkTopologyClientSuccessScreen,
} from '@/views/onboarding/steps/network-connect/network-topology-client';
import type { SomeRoutes } from '../route';
import { WifiAdvancedSetupScreen } from '@/views/onboarding/steps/network-connect/wifi-advanced-setup';
import { WifiApListScreen } from '@/views/onboarding/steps/network-connect/wifi-ap-list';

/**
 * With as const the title keeps its exact literal type instead of widening to string, so the check
 * on the table still sees which text key it is.
 */
const ethernet = { title: 'onboarding.network-connect.ethernet-nav-title' } as const;
/**
 * Used by both the mesh and the network topology rows; a new title here changes six headers at
 * once.
 */
const hub = { title: 'device.name.tl1' } as const;

/** How a new device gets online. */
export const networkConnectRoutes = {
  'onboarding.network-connect.wifi-ap-list': { title: 'wi-fi', screen: () => <WifiApListScreen /> },
  'onboarding.network-connect.wifi-advanced-setup': {
    title: 'wi-fi',
    screen: () => <WifiAdvancedSetupScreen />,
  },
  'onboarding.network-connect.ethernet-success': { ...ethernet, screen: () => <EthernetSuccessScreen /> },
  'onboarding.network-connect.ethernet-advanced-setup': {
    ...ethernet,
    // Spread first, so a title written after it in this row would replace the shared one.
    screen: () => <EthernetAdvancedSetupScreen />,
  },
  'onboarding.network-connect.mesh-client-how-to-connect': {
    ...hub,
    screen: () => <MeshClientHowToConnectScreen />,
  },
  'onboarding.network-connect.mesh-client-choose-device-group': {
    ...hub,
    screen: () => <MeshClientChooseDeviceGroupScreen />,
  },
  'onboarding.network-connect.mesh-client-success': { ...hub, screen: () => <MeshClientSuccessScreen /> },
  'onboarding.network-connect.network-topology-client-how-to-connect': {
    ...hub,
    screen: () => <NetworkTopologyClientHowToConnectScreen />,
  },
  'onboarding.network-connect.network-topology-client-improve-signal': {
    ...hub,
    screen: () => <NetworkTopologyClientImproveSignalScreen />,
  },
  'onboarding.network-connect.network-topology-client-success': {
    ...hub,
    screen: () => <NetworkTopologyClientSuccessScreen />,
  },
} satisfies SomeRoutes;
