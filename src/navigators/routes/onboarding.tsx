import { GettingStartedBackButton, GettingStartedScreen } from '@/views/onboarding/getting-started';
import { CongratsScreen } from '@/views/onboarding/congrats';
import { DeviceNameScreen } from '@/views/onboarding/device-name';
import { SelectFlowScreen } from '@/views/onboarding/select-flow';
import type { SomeRoutes } from '../route';

/** Nothing leads back from here: what lies behind is done. */
const noWayBack = { headerLeft: () => null } as const;

/** A new device, from the box to the first water: the steps that all kinds share. */
export const onboardingRoutes = {
  'onboarding.getting-started': {
    title: 'getting-started',
    headerLeft: () => <GettingStartedBackButton />,
    screen: () => <GettingStartedScreen />,
  },
  'onboarding.core': { title: 'onboarding', screen: () => <SelectFlowScreen /> },
  'onboarding.device-name.device-name': {
    ...noWayBack,
    title: 'device-name',
    screen: () => <DeviceNameScreen />,
  },
  'onboarding.finish.congrats-all-done': {
    ...noWayBack,
    title: 'congratulations!',
    screen: params => <CongratsScreen {...params} />,
  },
} satisfies SomeRoutes;
