import type { SomeRoutes } from '../route';
import { TavloAccountScreen } from '@/views/my-tavlo/tavlo-account/core';

/** The person, and the partners that they linked. */
export const accountRoutes = {
  'my-tavlo.tavlo-account.core': {
    title: 'my-tavlo.tavlo-account',
    screen: () => <TavloAccountScreen />,
  },
} satisfies SomeRoutes;
