import { ErrorBoundary, type FallbackProps } from '@/components/core';
import { FailedPage, FailedScreen } from './failed';
import type { Route } from './route';
import type { RouteParams } from '@/schema/routes';
import { WhileThere } from '@/components/device/while-there';
import { useRoute } from '@react-navigation/native';

interface NavigatorProps {
  readonly route: { readonly params?: object };
}

const noParams: RouteParams = {};

/** What a screen was opened with; nothing is an empty list of parameters. */
export const paramsOf = ({ params }: NavigatorProps['route']): RouteParams =>
  params === undefined ? noParams : (params as RouteParams);

const textIn = (params: RouteParams, names: readonly string[]): string | undefined =>
  names.map(name => Reflect.get(params, name) as unknown).find(value => typeof value === 'string');

/** The device whose settings or water the screen shows, if it does. */
const deviceOf = (name: string, params: RouteParams): string | undefined =>
  name.startsWith('my-tavlo.device-detail') || name === 'home.active-program-details'
    ? textIn(params, ['device-id', 'device_id', 'id'])
    : undefined;

/** The route's screen in the form that the navigator draws. One that fails leaves the way to the others open. */
export function componentOf(name: string, route: Route) {
  const Content = ({ params }: { readonly params: RouteParams }) => {
    const deviceId = deviceOf(name, params);
    const screen = route.screen(params);
    return deviceId === undefined ? screen : <WhileThere deviceId={deviceId}>{screen}</WhileThere>;
  };
  const Failed = (failure: FallbackProps) => {
    const stops = route.stops?.(paramsOf(useRoute()));
    return route.header === 'none' ? (
      <FailedPage {...failure} />
    ) : (
      <FailedScreen {...failure} stops={stops} />
    );
  };
  return ({ route: opened }: NavigatorProps) => (
    <ErrorBoundary fallbackComponent={Failed}>
      <Content params={paramsOf(opened)} />
    </ErrorBoundary>
  );
}
