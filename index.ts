import { AppRegistry, Platform, type RootTag } from 'react-native';
import { Root } from '@/core/root';
import { preventAutoHideAsync } from 'expo-splash-screen';
import { start } from '@/core/start';

void preventAutoHideAsync();
start();
AppRegistry.registerComponent('TavloApp', () => Root);

// A phone's native project starts the app; in a browser it starts itself, in an element that the types don't know.
if (Platform.OS === 'web') {
  const element: unknown = document.getElementById('root');
  AppRegistry.runApplication('TavloApp', { initialProps: {}, rootTag: element as RootTag });
}
