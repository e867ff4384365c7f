/*
 * Shows notifications through expo-notifications and hands the data of a pressed one to a single
 * handler. On Android they go through one channel, which prepareNotifications makes, so that comes
 * before the first one is shown.
 */
import {
  AndroidImportance,
  AndroidNotificationPriority,
  DEFAULT_ACTION_IDENTIFIER,
  type EventSubscription,
  type NotificationResponse,
  addNotificationResponseReceivedListener,
  clearLastNotificationResponse,
  dismissAllNotificationsAsync,
  getLastNotificationResponse,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
} from 'expo-notifications';
import type { LocalNotification, NotificationData } from './local-notifications';
import { Platform } from 'react-native';

const channelId = 'garden';

export async function prepareNotifications(name: string): Promise<void> {
  if (Platform.OS !== 'android') return;
  await setNotificationChannelAsync(channelId, { name, importance: AndroidImportance.HIGH });
}

export async function showLocalNotification({ id, ...content }: LocalNotification): Promise<void> {
  await scheduleNotificationAsync({
    identifier: id,
    content: { ...content, sound: 'default', priority: AndroidNotificationPriority.HIGH },
    trigger: { channelId },
  });
}

export const clearNotifications = (): Promise<void> => dismissAllNotificationsAsync();

/** What came with the notification. iOS hands out what the cloud sent elsewhere than what the app itself gave. */
function dataOf({ actionIdentifier, notification }: NotificationResponse): NotificationData | undefined {
  // Only a press on the notification itself counts, not one on an action button.
  if (actionIdentifier !== DEFAULT_ACTION_IDENTIFIER) return undefined;
  const { content, trigger } = notification.request;
  // A pushed notification on iOS has its data in the trigger's payload; without one, the content's
  // data is taken.
  return (trigger !== null && 'payload' in trigger ? trigger.payload : undefined) ?? content.data;
}

let subscription: EventSubscription | undefined;

export function setInteractionHandler(handler: (data: NotificationData) => unknown): void {
  const hear = (response: NotificationResponse | null) => {
    // The phone remembers the last press; each counts once.
    clearLastNotificationResponse();
    const data = response === null ? undefined : dataOf(response);
    if (data !== undefined) void handler(data);
  };
  // Without this the earlier handler would go on hearing presses beside the new one.
  subscription?.remove();
  subscription = addNotificationResponseReceivedListener(hear);
  // A press that started the app came before anybody listened, so it is fetched here. Null means
  // there was none, and the handler isn't called.
  hear(getLastNotificationResponse());
}
