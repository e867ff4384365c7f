import { GalleryScreen } from '@/views/gallery/core';
import type { SomeRoutes } from '../route';

/** Screens for those who build the app. */
export const developmentRoutes = {
  gallery: { header: 'none', screen: () => <GalleryScreen /> },
} satisfies SomeRoutes;
