/*
 * Maps route names to the camera and web page screens, handing the params of a route on as props.
 * The three HtmlScreen and HtmlScreenWithAuth rows share titleOf, so their header text comes from
 * whoever opens them.
 */
import { HtmlScreen, HtmlScreenWithAuth } from '@/views/html/html-screen';
import { CameraScreen } from '@/views/camera/core';
import type { PageParams } from '@/schema/routes';
import type { SomeRoutes } from '../route';

/**
 * The default steps in only for an undefined title: { title: 'Terms' } gives 'Terms', while null
 * would pass through unchanged.
 */
const titleOf = ({ title = '' }: PageParams) => title;

/** Screens that several areas open. */
export const commonRoutes = {
  'camera-screen': {
    header: 'none',
    screen: params => <CameraScreen {...params} />,
  },
  'help-screen': { title: titleOf, screen: params => <HtmlScreen {...params} /> },
  'my-tavlo.html-screen': { title: titleOf, screen: params => <HtmlScreen {...params} /> },
  'my-tavlo.html-screen-with-auth': {
    title: titleOf,
    screen: params => <HtmlScreenWithAuth {...params} />,
  },
} satisfies SomeRoutes;
