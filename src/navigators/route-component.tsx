import type { Route } from './route';
import type { RouteParams } from '@/schema/routes';

interface NavigatorProps {
  readonly route: { readonly params?: object };
}

const noParams: RouteParams = {};

/** What a screen was opened with; nothing is an empty list of parameters. */
export const paramsOf = ({ params }: NavigatorProps['route']): RouteParams =>
  params === undefined ? noParams : (params as RouteParams);

/** The route's screen in the form that the navigator draws. */
export const componentOf = (route: Route) =>
  function RouteScreen({ route: opened }: NavigatorProps) {
    return route.screen(paramsOf(opened));
  };
