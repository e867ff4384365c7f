import {
  type FirebaseRemoteMessage,
  getDevicePushTokenAsync,
  registerTaskAsync,
  unregisterForNotificationsAsync,
} from 'expo-notifications';
import { Platform } from 'react-native';
import type { PushMessage } from './push';
import { defineTask } from 'expo-task-manager';

const isAndroid = Platform.OS === 'android';
const task = 'push-messages';

/** Android runs the task for every message, whether the app is in front, in the background or closed. */
export function setMessageHandler(handler: (message: PushMessage) => unknown): void {
  if (!isAndroid) return;
  defineTask<FirebaseRemoteMessage>(task, async ({ data: { data, messageId } }) => {
    // Android may have shown the message's plain text under this name already: ours takes its place.
    await handler({ id: data.tag ?? messageId ?? '', data });
  });
}

export async function pushToken(): Promise<string> {
  if (isAndroid) await registerTaskAsync(task);
  const { data }: { readonly data: string } = await getDevicePushTokenAsync();
  return data;
}

export const deletePushToken = (): Promise<void> => unregisterForNotificationsAsync();
