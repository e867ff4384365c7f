import { type Permission as AndroidPermission, PermissionsAndroid, Platform } from 'react-native';
import type { NotificationOption, Permission } from './permissions';
import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications';
import { Camera } from 'expo-camera';
import { requestForegroundPermissionsAsync } from 'expo-location';

const android = PermissionsAndroid.PERMISSIONS;
/** What needs leave only from that API level on. An older Android refuses what it doesn't know. */
const since = (level: number, name: AndroidPermission): readonly AndroidPermission[] =>
  Number(Platform.Version) >= level ? [name] : [];
/** Android gives the exact position only to who asks for the rough one as well. */
const androidNames = {
  'access-fine-location': [android.ACCESS_FINE_LOCATION, android.ACCESS_COARSE_LOCATION],
  'bluetooth-scan': since(31, android.BLUETOOTH_SCAN),
  'bluetooth-connect': since(31, android.BLUETOOTH_CONNECT),
  camera: [android.CAMERA],
  'local-network': since(37, android.ACCESS_LOCAL_NETWORK),
};

async function requestOnAndroid(permissions: readonly Permission[]): Promise<boolean> {
  const names = permissions.flatMap(permission => androidNames[permission]);
  const answers = await PermissionsAndroid.requestMultiple(names);
  return names.every(name => answers[name] === PermissionsAndroid.RESULTS.GRANTED);
}

/** iOS asks for Bluetooth and the local network by itself when they are first used. */
async function requestOnIos(permissions: readonly Permission[]): Promise<boolean> {
  if (permissions.includes('access-fine-location') && !(await requestForegroundPermissionsAsync()).granted) {
    return false;
  }
  return !permissions.includes('camera') || (await Camera.requestCameraPermissionsAsync()).granted;
}

export const requestPermissions = Platform.OS === 'android' ? requestOnAndroid : requestOnIos;

export const knowsRoughLocation = async (): Promise<boolean> =>
  Platform.OS === 'android' && (await PermissionsAndroid.check(android.ACCESS_COARSE_LOCATION));

export async function requestNotifications(options: readonly NotificationOption[]): Promise<boolean> {
  const answer = await requestPermissionsAsync({
    ios: {
      allowAlert: options.includes('alert'),
      allowBadge: options.includes('badge'),
      allowSound: options.includes('sound'),
    },
  });
  return answer.granted;
}

export const showsNotifications = async (): Promise<boolean> => (await getPermissionsAsync()).granted;
