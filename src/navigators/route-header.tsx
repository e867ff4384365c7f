import { Header, HeaderBackButton } from '@/components/core';
import type { Route } from './route';
import type { RouteParams } from '@/schema/routes';
import { useT } from '@/locales/core';

interface RouteHeaderProps {
  readonly route: Route;
  readonly params: RouteParams;
  /** How to go back; without it nothing leads back. */
  readonly onBack?: () => void;
}

/** The dark bar above a screen, as its route describes it. */
export function RouteHeader({ route, params, onBack }: RouteHeaderProps) {
  const t = useT();
  const { header, title } = route;
  if (header === 'none') return null;
  if (header !== undefined) return header(params);
  return (
    <Header
      title={route.headerTitle?.(params) ?? (typeof title === 'function' ? title(params) : t(title))}
      left={
        route.headerLeft === undefined
          ? onBack && <HeaderBackButton onPress={onBack} />
          : route.headerLeft(params)
      }
      right={route.headerRight?.(params)}
    />
  );
}
