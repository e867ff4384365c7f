/*
 * Plays the phone's side of notifications on state kept in `pocket`: channels, what shows, the
 * last press and the background tasks. Scheduling puts a notification into pocket.shown at once if
 * permission and channel allow it. A press moves it from there to pocket.pressed, where the app
 * can read it or hear of it as an event.
 */
import { ask, isAllowed } from '../leave';
import { host, isAndroid, pocket } from '../given';
import { later, soon } from '../clock';
import type { Shown } from '../../pocket';
import { expoAnswer } from './permissions';
import { expoModule } from './modules-core';

/* expo-notifications 58.1, NotificationsEmitter.kt, NotificationScheduler.kt, PushTokenModule.kt and their Swift twins. */

/** The press that the phone remembers until the app has heard of it. */
const pressed = () =>
  pocket.pressed === undefined
    ? null
    : {
        actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
        notification: { date: Date.now(), request: pocket.pressed },
      };

const emitter = expoModule('ExpoNotificationsEmitter', {
  getLastNotificationResponse: pressed,
  // Until this is called, each read of the last response finds the same press again.
  clearLastNotificationResponse: () => void (pocket.pressed = undefined),
});

/** Somebody presses what shows on the phone. */
export function pressNotification(id: string): void {
  const found = pocket.shown.get(id);
  if (!found) throw new Error(`No notification ${id} shows`);
  // A pressed notification no longer shows, so a second press on the same id throws.
  pocket.shown.delete(id);
  // What is kept must not be of the world that ends with the app.
  pocket.pressed = JSON.parse(JSON.stringify(found)) as Shown;
  // Sent later, not within the press. `pressed()` runs only then, so if the app has cleared the
  // response meanwhile, the listeners get null.
  later(() => emitter.emit('onDidReceiveNotificationResponse', pressed()));
}

interface Trigger {
  readonly channelId?: string;
}

/** Android shows nothing on a channel that nobody has made. */
const canShow = (trigger: Trigger | null) =>
  isAllowed('POST_NOTIFICATIONS') && (!isAndroid || pocket.channels.has(trigger?.channelId ?? ''));

export const notificationModules = {
  ExpoNotificationsEmitter: emitter,
  ExpoNotificationsHandlerModule: expoModule('ExpoNotificationsHandlerModule', {}),
  ExpoNotificationChannelManager: expoModule('ExpoNotificationChannelManager', {
    setNotificationChannelAsync: async (id: string, channel: object) => {
      pocket.channels.add(id);
      return { id, ...channel };
    },
  }),
  ExpoNotificationPermissionsModule: expoModule('ExpoNotificationPermissionsModule', {
    getPermissionsAsync: () => soon(expoAnswer('POST_NOTIFICATIONS')),
    // The answer goes in as a function because on Android isAllowed turns true only after `ask`
    // has noted the name in pocket.asked; worked out beforehand, it would be 'denied'.
    requestPermissionsAsync: () =>
      ask('expo', ['POST_NOTIFICATIONS'], () => expoAnswer('POST_NOTIFICATIONS')),
  }),
  ExpoNotificationScheduler: expoModule('ExpoNotificationScheduler', {
    scheduleNotificationAsync: async (
      identifier: string,
      content: Shown['content'],
      trigger: Trigger | null,
    ) => {
      // The trigger's time isn't waited for. An identifier that already shows is replaced, and the
      // app gets its identifier back even when nothing may show.
      if (canShow(trigger)) pocket.shown.set(identifier, { identifier, content, trigger });
      return identifier;
    },
  }),
  ExpoNotificationPresenter: expoModule('ExpoNotificationPresenter', {
    dismissAllNotificationsAsync: async () => pocket.shown.clear(),
  }),
  ExpoBackgroundNotificationTasksModule: expoModule('ExpoBackgroundNotificationTasksModule', {
    // receivePush reads pocket.tasks and takes the first name; without one it drops the message.
    registerTaskAsync: async (name: string) => void pocket.tasks.add(name),
  }),
  ExpoPushTokenManager: expoModule('ExpoPushTokenManager', {
    // Stays pending until the host calls back with a token.
    getDevicePushTokenAsync: () => new Promise<string>(resolve => host.openPush(resolve)),
    unregisterForNotificationsAsync: async () => host.closePush(),
  }),
};
