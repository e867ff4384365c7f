import { ErrorBoundary, Header, HeaderBackButton, View } from '@/components/core';
import { PlainBar } from './failed';
import type { Route } from './route';
import type { RouteParams } from '@/schema/routes';
import { useT } from '@/locales/core';

interface RouteHeaderProps {
  readonly route: Route;
  readonly params: RouteParams;
  /** How to go back; without it nothing leads back. */
  readonly onBack?: () => void;
}

function Bar({ route, params, onBack }: RouteHeaderProps) {
  const t = useT();
  const { title } = route;
  const back = onBack && <HeaderBackButton onPress={onBack} />;
  return (
    <Header
      title={route.headerTitle?.(params) ?? (typeof title === 'function' ? title(params) : t(title))}
      left={route.headerLeft === undefined ? back : route.headerLeft(params)}
      right={route.headerRight?.(params)}
      stops={route.stops?.(params)}
    />
  );
}

const OwnBar = ({ route, params }: RouteHeaderProps) =>
  typeof route.header === 'function' ? route.header(params) : null;

/** The dark bar above a screen, as its route describes it; a plain one when that can't be drawn. */
export function RouteHeader(props: RouteHeaderProps) {
  const { header } = props.route;
  if (header === 'none') return null;
  return (
    <View role="banner">
      <ErrorBoundary fallbackComponent={PlainBar}>
        {header === undefined ? <Bar {...props} /> : <OwnBar {...props} />}
      </ErrorBoundary>
    </View>
  );
}
