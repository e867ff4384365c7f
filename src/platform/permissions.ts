import { askRadio } from './radio';

/** What the phone's owner has to allow. The local network is where a timer is found over its own Wi-Fi. */
export type Permission =
  | 'access-fine-location'
  | 'bluetooth-scan'
  | 'bluetooth-connect'
  | 'camera'
  | 'local-network';

export type NotificationOption = 'alert' | 'badge' | 'sound';

/** A browser asks by itself when the thing is first used; here it only tells of an earlier refusal. */
async function isRefused(name: string): Promise<boolean> {
  const known = await globalThis.navigator?.permissions
    ?.query({ name: name as PermissionName })
    .catch(() => undefined);
  return known?.state === 'denied';
}

/** Asks for all of them in one go; tells whether every one was given. */
export async function requestPermissions(permissions: readonly Permission[]): Promise<boolean> {
  if (permissions.includes('access-fine-location') && (await isRefused('geolocation'))) return false;
  if (permissions.includes('camera') && (await isRefused('camera'))) return false;
  return !permissions.includes('bluetooth-scan') || askRadio<boolean>('allow');
}

/** Whether people let the app know roughly where they are, and no more. Browsers don't tell those apart. */
export const knowsRoughLocation = async (): Promise<boolean> => false;

/** Asks whether the app may show notifications. In a browser they are a part of the page, which needs no leave. */
export const requestNotifications = async (_options: readonly NotificationOption[]): Promise<boolean> => true;

/** Whether people let the app show notifications. It asks them nothing. */
export const showsNotifications = async (): Promise<boolean> => true;
