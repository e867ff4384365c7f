import type { NotificationOption, Permission } from './permissions';
import { PermissionsAndroid, Platform } from 'react-native';
import { Camera } from 'expo-camera';
import { requestForegroundPermissionsAsync } from 'expo-location';
import { requestPermissionsAsync } from 'expo-notifications';

const android = PermissionsAndroid.PERMISSIONS;
const androidNames = {
  'access-fine-location': android.ACCESS_FINE_LOCATION,
  'bluetooth-scan': android.BLUETOOTH_SCAN,
  'bluetooth-connect': android.BLUETOOTH_CONNECT,
  camera: android.CAMERA,
};

async function requestOnAndroid(permissions: readonly Permission[]): Promise<boolean> {
  const names = permissions.map(permission => androidNames[permission]);
  // Android takes a request for the exact position only together with one for the rough position.
  const rough = permissions.includes('access-fine-location') ? [android.ACCESS_COARSE_LOCATION] : [];
  const answers = await PermissionsAndroid.requestMultiple([...names, ...rough]);
  return names.every(name => answers[name] === PermissionsAndroid.RESULTS.GRANTED);
}

/** iOS asks for Bluetooth by itself when it is first used. */
async function requestOnIos(permissions: readonly Permission[]): Promise<boolean> {
  if (permissions.includes('access-fine-location') && !(await requestForegroundPermissionsAsync()).granted) {
    return false;
  }
  return !permissions.includes('camera') || (await Camera.requestCameraPermissionsAsync()).granted;
}

export const requestPermissions = Platform.OS === 'android' ? requestOnAndroid : requestOnIos;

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
