/*
 * Reads what the phone tells about itself through expo-device and React Native. The constants are
 * taken once, at import, while the window's size is asked for anew on each call, since it can
 * change.
 */
import * as Device from 'expo-device';
import { Dimensions, Platform } from 'react-native';

export const platformOs: 'ios' | 'android' = Platform.OS === 'ios' ? 'ios' : 'android';
export const platformVersion: string = String(Platform.Version);
export const phoneBrand: string | undefined = Device.brand ?? undefined;
export const phoneOsVersion: string | undefined = Device.osVersion ?? undefined;
/**
 * Android has no model id, so there the model's name steps in.
 */
export const phoneModel: string | undefined = Device.modelId ?? Device.modelName ?? undefined;

const types = ['unknown', 'handset', 'tablet', 'desktop', 'tv'] as const;
/**
 * The order follows expo-device's numbers: 2 gives "tablet". Null counts as 0, and a number past
 * the end also gives "unknown".
 */
export const phoneType: (typeof types)[number] = types[Device.deviceType ?? 0] ?? 'unknown';

export const windowSize = () => {
  const { width, height, scale, fontScale } = Dimensions.get('window');
  return { width, height, scale, fontScale };
};

export function onWindowSize(listener: () => void): () => void {
  const subscription = Dimensions.addEventListener('change', listener);
  return () => subscription.remove();
}
