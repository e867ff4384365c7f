import { AppRegistry } from 'react-native';
import { Root } from '@/core/root';

AppRegistry.registerComponent('TavloApp', () => Root);
