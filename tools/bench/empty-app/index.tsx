/*
 * Shows one line of text inside a tab navigator within a stack navigator, an app with navigation
 * and next to nothing of its own.
 */
import { AppRegistry, Platform, type RootTag, Text, View } from 'react-native';
import { NavigationContainer } from '@react-navigation/native';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createStackNavigator } from '@react-navigation/stack';

const Stack = createStackNavigator();
const Tab = createBottomTabNavigator();

const Home = () => (
  <View>
    <Text>Here it is</Text>
  </View>
);

const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="home" component={Home} />
  </Tab.Navigator>
);

const App = () => (
  <NavigationContainer>
    <Stack.Navigator>
      <Stack.Screen name="tabs" component={Tabs} />
    </Stack.Navigator>
  </NavigationContainer>
);

AppRegistry.registerComponent('TavloApp', () => App);
// In a browser no native host starts the registered app by its name, so it is started here, in the
// page's root element.
if (Platform.OS === 'web') {
  const element: unknown = document.getElementById('root');
  AppRegistry.runApplication('TavloApp', { initialProps: {}, rootTag: element as RootTag });
}
