import type { RouteName, RouteTable } from '@/schema/routes';
import { print } from '@/util/log';

/** A screen that is open, as the navigator knows it. */
interface OpenRoute {
  readonly name: string;
}

/** A move that was held back, to be made later. */
interface NavigationAction {
  readonly type: string;
}

/** What the navigator does for the screen that people are on. */
export interface Navigator {
  readonly route: OpenRoute;
  /** The screens of the stack from the lowest up; the last one shows. */
  readonly stack: () => readonly OpenRoute[];
  /** Returns to the screen if it is open, closing those above it, and opens it otherwise. */
  readonly navigate: (name: string, params: object | undefined) => void;
  readonly push: (name: string, params: object | undefined) => void;
  /** Opens the screen in the place of the top one. */
  readonly replace: (name: string, params: object | undefined) => void;
  /** Closes all that is open and opens the screen. */
  readonly startOver: (name: string, params: object | undefined) => void;
  readonly pop: (count: number) => void;
  readonly popToTop: () => void;
  /** False when there is nowhere to go back to. */
  readonly goBack: () => boolean;
  readonly dispatch: (action: NavigationAction) => void;
}

/** A route of the stack whose screen is a group of tabs, with the routes of its tabs. */
export interface TabGroup {
  readonly name: RouteName;
  readonly tabs: readonly RouteName[];
}

let navigator: Navigator | undefined;
let tabGroups: readonly TabGroup[] = [];
let homeGroup: (() => RouteName) | undefined;

/** Each screen hands in its navigator as people come to it. */
export function setNavigator(next: Navigator): void {
  navigator = next;
}

/** Tells which tabs lie in which group, and in which of them people are at home now. */
export function setTabGroups(groups: readonly TabGroup[], home: () => RouteName): void {
  tabGroups = groups;
  homeGroup = home;
}

/** The tabs of all groups. */
export const tabNames = (): readonly RouteName[] => [...new Set(tabGroups.flatMap(({ tabs }) => tabs))];

const logMove = (to: string) =>
  print(navigator === undefined ? `"navigate! => " :${to}` : `"navigate! ${navigator.route.name} => :${to}"`);

/**
 * The stack knows no tabs, only their groups. Home has its own; any other tab that several groups have is opened in
 * the one that people see or saw last, else in the first.
 */
function throughGroup(name: string, params: object | undefined): [string, object | undefined] {
  if (name === 'home.core' && homeGroup !== undefined) return [homeGroup(), { screen: name, params }];
  const groups = tabGroups.filter(({ tabs }) => tabs.some(tab => tab === name)).map(group => group.name);
  const open = navigator?.stack().findLast(opened => groups.some(group => group === opened.name));
  const group = open?.name ?? groups[0];
  return group === undefined ? [name, params] : [group, { screen: name, params }];
}

/**
 * Opens a screen or a tab by its name, from anywhere. A screen that is open already is returned to; it keeps its
 * parameters unless new ones come.
 */
export function navigate<Name extends RouteName>(name: Name, params?: RouteTable[Name]): void {
  if (navigator === undefined) return;
  logMove(name);
  navigator.navigate(...throughGroup(name, params));
}

/** Opens the screen anew on top, also when it is open already. */
export function push<Name extends RouteName>(name: Name, params?: RouteTable[Name]): void {
  logMove(name);
  navigator?.push(name, params);
}

/** Opens the screen in place of the one that people are on: what lies below that is where they go back to. */
export function replace<Name extends RouteName>(name: Name, params?: RouteTable[Name]): void {
  logMove(name);
  navigator?.replace(name, params);
}

/** Opens the screen in place of all that are open: nothing leads back to those. */
export function startOver<Name extends RouteName>(name: Name, params?: RouteTable[Name]): void {
  logMove(name);
  navigator?.startOver(name, params);
}

/** Closes the top screen, or as many as are given. */
export const pop = (count = 1): void => navigator?.pop(count);

export const popToTop = (): void => navigator?.popToTop();

/** Leaves the screen; false when there is nowhere to go back to. */
export const goBack = (): boolean => navigator?.goBack() ?? false;

/** Notes where people are. The answer tells whether they are there still: what comes late leads nobody away. */
export function stayHere(): () => boolean {
  const here = navigator;
  return () => navigator === here;
}

/** The screen that people are on. */
export const topScreen = (): string | undefined => navigator?.stack().at(-1)?.name;

/** The screen that shows once the top one is closed. */
export const screenBelow = (): string | undefined => navigator?.stack().at(-2)?.name;

/** Makes a move that a screen held back while it was left. */
export const dispatch = (action: NavigationAction): void => navigator?.dispatch(action);

/** Returns to a screen that is open, of several with that name to the lowest; closes the top one if none is. */
export function goToExistingOrPop(name: RouteName): void {
  const stack = navigator?.stack() ?? [];
  const position = stack.findIndex(open => open.name === name);
  if (position === -1) {
    pop();
    return;
  }
  logMove(name);
  const above = stack.length - 1 - position;
  if (above > 0) pop(above);
}
