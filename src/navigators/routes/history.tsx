/*
 * Shows watering history and alerts. Three of the four headers are components, so their titles can
 * show more than a fixed text; alert details keeps a plain title key.
 */
import { ZoneHistoryScreen, ZoneHistoryTitle } from '@/views/my-tavlo/watering-history/zone-history';
import { AlertDetailsScreen } from '@/views/my-tavlo/alerts/alert-details';
import { AlertsScreen } from '@/views/my-tavlo/alerts/core';
import { GardenTitle } from '@/components/device/garden-title';
import type { SomeRoutes } from '../route';
import { WateringHistoryScreen } from '@/views/my-tavlo/watering-history/core';

/** The water that was used, and what was wrong. */
export const historyRoutes = {
  'my-tavlo.watering-history': {
    headerTitle: () => <GardenTitle title="watering-history" />,
    screen: () => <WateringHistoryScreen />,
  },
  'my-tavlo.watering-history.zone-history': {
    // Title and screen get the same params, so both speak of the same zone.
    headerTitle: params => <ZoneHistoryTitle {...params} />,
    screen: params => <ZoneHistoryScreen {...params} />,
  },
  'my-tavlo.alerts': {
    // The hyphen in 'device-id' bars it as a variable name, hence the renaming to id.
    headerTitle: ({ 'device-id': id }) => <GardenTitle title="alerts" deviceId={id} />,
    screen: params => <AlertsScreen {...params} />,
  },
  'my-tavlo.alerts.alert-details': {
    title: 'alerts',
    screen: params => <AlertDetailsScreen {...params} />,
  },
} satisfies SomeRoutes;
