import { componentOf, paramsOf } from './route-component';
import { Coverable } from '@/components/core';
import type { Route } from './route';
import { RouteHeader } from './route-header';
import type { RouteName } from '@/schema/routes';
import { createStackNavigator } from '@react-navigation/stack';
import { useState } from 'react';

const Stack = createStackNavigator();

function makeScreen([name, route]: readonly [string, Route]) {
  const Component = componentOf(name, route);
  return (
    <Stack.Screen
      key={name}
      name={name}
      component={Component}
      getId={route.getId && (({ params }) => route.getId?.(paramsOf({ params })))}
      options={{
        headerShown: route.header !== 'none',
        header: ({ route: opened, back, navigation }) => (
          <Coverable>
            <RouteHeader
              route={route}
              params={paramsOf(opened)}
              onBack={back && (() => navigation.goBack())}
            />
          </Coverable>
        ),
      }}
    />
  );
}

interface StackNavigatorProps {
  readonly routes: Readonly<Record<string, Route>>;
  /** Where people begin. It counts only when the navigator first shows. */
  readonly initialRouteName: RouteName;
}

/** All screens of the app, one above the other. */
export function StackNavigator({ routes, initialRouteName }: StackNavigatorProps) {
  const [screens] = useState(() => Object.entries(routes).map(makeScreen));
  return (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      screenLayout={({ children }) => <Coverable fills>{children}</Coverable>}
      // A browser would else scroll the page with its header; on a phone the screen scrolls below it.
      screenOptions={{ headerMode: 'screen', gestureEnabled: false, cardStyle: { flex: 1 } }}
    >
      {screens}
    </Stack.Navigator>
  );
}
