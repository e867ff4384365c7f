/*
 * Shows a list of tabs as screens side by side, with the app's own bar and headers in place of the
 * library's. Each tab becomes a library screen once; after that the library's state says which is
 * chosen, and both the bar and the wrapper around each screen follow it.
 */
import { type ParamListBase, type RouteProp, useNavigationState } from '@react-navigation/native';
import { type Tab, TabBar } from './tab-bar';
import { componentOf, paramsOf } from './route-component';
import { AboveLowerEdge } from '@/components/core';
import type { ReactNode } from 'react';
import { RouteHeader } from './route-header';
import type { RouteName } from '@/schema/routes';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useState } from 'react';

const Tabs = createBottomTabNavigator();

interface ChosenTabProps {
  readonly route: RouteProp<ParamListBase>;
  readonly children: ReactNode;
}

/** A tab begins anew each time that people choose it; a screen above the tabs leaves it as it is. */
function ChosenTab({ route, children }: ChosenTabProps) {
  // This is the state of the tabs, not of the stack around them, so a screen opened above changes
  // nothing here.
  const chosen = useNavigationState(({ routes, index }) => routes[index]?.key);
  // Null unmounts the content, and with it goes its local state.
  return chosen === route.key ? children : null;
}

const makeScreen = (tab: Tab) => (
  <Tabs.Screen
    key={tab.name}
    name={tab.name}
    component={componentOf(tab.name, tab)}
    options={{
      headerShown: tab.header !== 'none',
      // The label is only a default: a title of the tab's own comes later in the spread and
      // replaces it.
      header: ({ route }) => <RouteHeader route={{ title: tab.label, ...tab }} params={paramsOf(route)} />,
    }}
  />
);

interface TabNavigatorProps {
  readonly tabs: readonly Tab[];
  readonly initialRouteName: RouteName;
}

/** Screens side by side, with a bar below to choose among them. */
export function TabNavigator({ tabs, initialRouteName }: TabNavigatorProps) {
  // Made at the first render only. Tabs passed later would reach the bar but not the screens, and
  // positions would no longer match.
  const [screens] = useState(() => tabs.map(makeScreen));
  return (
    <Tabs.Navigator
      initialRouteName={initialRouteName}
      backBehavior="history"
      tabBar={({ state }) => <TabBar tabs={tabs} chosen={state.index} />}
      screenLayout={({ route, children }) => (
        <AboveLowerEdge>
          <ChosenTab route={route}>{children}</ChosenTab>
        </AboveLowerEdge>
      )}
    >
      {screens}
    </Tabs.Navigator>
  );
}
