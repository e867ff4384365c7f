import type { RouteName, RouteParams, RouteTable } from '@/schema/routes';
import type { ReactNode } from 'react';
import type { TextKey } from '@/locales/core';

/**
 * One screen and its header. Every function gets what the screen was opened with, and draws only when it is
 * needed: a screen that nobody has opened yet costs nothing.
 */
export interface Route<Params extends RouteParams = RouteParams> {
  screen(params: Params): ReactNode;
  readonly title?: TextKey | ((params: Params) => string);
  /** In place of the title. */
  headerTitle?(params: Params): ReactNode;
  /** In place of the arrow that leads back. */
  headerLeft?(params: Params): ReactNode;
  headerRight?(params: Params): ReactNode;
  /** The device whose water can be stopped on the screen itself; above any other screen a drop leads to that. */
  stops?(params: Params): string | undefined;
  /** In place of the whole header; `none` for a screen that draws its own or has none. */
  readonly header?: 'none' | ((params: Params) => ReactNode);
  /** Tells what the screen is about: for something else it opens anew, above the one that is open. */
  getId?(params: Params): string | undefined;
}

/** Screens by their names. */
export type Routes<Name extends RouteName> = { readonly [One in Name]: Route<RouteTable[One]> };

/** The screens of one area; use it with `satisfies`, so that the names stay known. */
export type SomeRoutes = Partial<Routes<RouteName>>;
