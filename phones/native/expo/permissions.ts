import { isAllowed } from '../leave';

/* expo-modules-core, PermissionsService.kt: how Expo's modules tell what people have answered. */

export function expoAnswer(name: string) {
  const granted = isAllowed(name);
  return { status: granted ? 'granted' : 'denied', granted, canAskAgain: true, expires: 'never' };
}
