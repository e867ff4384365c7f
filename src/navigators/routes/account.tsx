/*
 * Maps the route names of the account area to their titles and screens. Nothing is drawn when the
 * table is built: each `screen` is a function that runs once its route is drawn, with the
 * parameters it was opened with. `satisfies` checks the entries against the route table and still
 * keeps the exact names for whoever uses them.
 */
import { FeedbackButton, FeedbackScreen } from '@/views/my-tavlo/feedback';
import { DeroviveConnectDevicesScreen } from '@/views/my-tavlo/tavlo-account/integrations/derovive/connect-devices';
import { DeroviveDoneScreen } from '@/views/my-tavlo/tavlo-account/integrations/derovive/done';
import { DeroviveEventDevicesScreen } from '@/views/my-tavlo/tavlo-account/integrations/derovive/event-devices';
import { DeroviveLocationSetupScreen } from '@/views/my-tavlo/tavlo-account/integrations/derovive/location-setup';
import { NotificationsScreen } from '@/views/my-tavlo/notifications';
import type { SomeRoutes } from '../route';
import { TavloAccountScreen } from '@/views/my-tavlo/tavlo-account/core';

/** The person, and the partners that they linked. */
export const accountRoutes = {
  'my-tavlo.tavlo-account.derovive-location-setup': {
    title: 'derovive.setup',
    screen: () => <DeroviveLocationSetupScreen />,
  },
  'my-tavlo.tavlo-account.derovive-connect-devices': {
    title: 'derovive.setup',
    // The parameters become the screen's props one to one, so a parameter renamed in the route
    // table has to be renamed in the screen as well.
    screen: params => <DeroviveConnectDevicesScreen {...params} />,
  },
  'my-tavlo.tavlo-account.derovive-event-devices': {
    title: 'derovive.setup',
    screen: params => <DeroviveEventDevicesScreen {...params} />,
  },
  'my-tavlo.tavlo-account.derovive-done': {
    title: 'derovive.connected',
    screen: () => <DeroviveDoneScreen />,
  },
  'my-tavlo.notifications': { title: 'notifications', screen: () => <NotificationsScreen /> },
  'my-tavlo.feedback': {
    title: 'feedback',
    // The header draws this button apart from the screen, so the two can't hand each other props.
    headerRight: () => <FeedbackButton />,
    screen: () => <FeedbackScreen />,
  },
  'my-tavlo.tavlo-account.core': {
    title: 'my-tavlo.tavlo-account',
    screen: () => <TavloAccountScreen />,
  },
} satisfies SomeRoutes;
