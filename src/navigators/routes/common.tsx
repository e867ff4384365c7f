import { CameraScreen } from '@/views/camera/core';
import type { SomeRoutes } from '../route';

/** Screens that several areas open. */
export const commonRoutes = {
  'camera-screen': {
    header: 'none',
    screen: params => <CameraScreen {...params} />,
  },
} satisfies SomeRoutes;
