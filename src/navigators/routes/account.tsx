import { FeedbackButton, FeedbackScreen } from '@/views/my-tavlo/feedback';
import { NotificationsScreen } from '@/views/my-tavlo/notifications';
import type { SomeRoutes } from '../route';
import { TavloAccountScreen } from '@/views/my-tavlo/tavlo-account/core';

/** The person, and the partners that they linked. */
export const accountRoutes = {
  'my-tavlo.notifications': { title: 'notifications', screen: () => <NotificationsScreen /> },
  'my-tavlo.feedback': {
    title: 'feedback',
    headerRight: () => <FeedbackButton />,
    screen: () => <FeedbackScreen />,
  },
  'my-tavlo.tavlo-account.core': {
    title: 'my-tavlo.tavlo-account',
    screen: () => <TavloAccountScreen />,
  },
} satisfies SomeRoutes;
