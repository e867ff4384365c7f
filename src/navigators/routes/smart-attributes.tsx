import { SmartWaterRestrictionsScreen } from '@/views/my-tavlo/devices/device-detail/smart-water-restrictions';
import type { SomeRoutes } from '../route';

/** What smart watering knows of a zone. */
export const smartAttributesRoutes = {
  'my-tavlo.device-detail.smart-water-restrictions': {
    title: 'smart-watering-restrictions',
    screen: params => <SmartWaterRestrictionsScreen {...params} />,
  },
} satisfies SomeRoutes;
