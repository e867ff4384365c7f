import { ErrorBoundary } from '@/components/core';
import type { Route } from './route';
import type { RouteParams } from '@/schema/routes';

interface NavigatorProps {
  readonly route: { readonly params?: object };
}

const noParams: RouteParams = {};

/** What a screen was opened with; nothing is an empty list of parameters. */
export const paramsOf = ({ params }: NavigatorProps['route']): RouteParams =>
  params === undefined ? noParams : (params as RouteParams);

/** The route's screen in the form that the navigator draws. One that fails leaves the way to the others open. */
export function componentOf(route: Route) {
  const Content = ({ params }: { readonly params: RouteParams }) => route.screen(params);
  return ({ route: opened }: NavigatorProps) => (
    <ErrorBoundary>
      <Content params={paramsOf(opened)} />
    </ErrorBoundary>
  );
}
