import {
  type NotificationData,
  clearNotifications,
  prepareNotifications,
  setInteractionHandler,
  showLocalNotification,
} from '@/platform/local-notifications';
import { type PushMessage, deletePushToken, pushToken, setMessageHandler } from '@/platform/push';
import { createMobilePushSubscription, deleteMobilePushSubscription, subscriptions } from './subscriptions';
import { error, print } from '@/util/log';
import { eventOf, notificationOf } from './message';
import { isSignedIn, read, readActiveDevice } from '@/db/core';
import { navigate, topScreen } from '@/lib/navigation';
import { openHome, switchDevice } from '@/data/active-device';
import type { DeviceRecord } from '@/schema/device';
import { InTurn } from '@/util/in-turn';
import { Newest } from '@/util/newest';
import { dismissAlarm } from '@/data/flood-sensors/alarm';
import { fetch } from '@/data/fetch';
import { getNotificationsPermission } from '@/lib/permissions';
import { isDeviceGone } from '@/data/device/gone';
import { t } from '@/locales/core';

/** What still arrives for somebody who has signed out is theirs alone, and not shown. */
async function showNotification(message: PushMessage): Promise<void> {
  print('Handling android notification:', message.data);
  if (!isSignedIn()) return;
  try {
    const notification = notificationOf(message);
    if (notification !== undefined) await showLocalNotification(notification);
  } catch (failure) {
    error('Could not show a notification:', failure);
  }
}

const sensorsPage = 'flood-sensor';

/**
 * Who has come to the sensors' page by an alarm's message knows of the alarm: nothing has to lie over it. Who is asked
 * first whether to save something isn't there yet, and may never be.
 */
async function putAlarmAside(
  sensor: DeviceRecord,
  news: Promise<DeviceRecord | undefined>,
  signal: AbortSignal,
): Promise<void> {
  if ((topScreen() ?? sensorsPage) !== sensorsPage) return;
  dismissAlarm([sensor]);
  const newest = await news;
  if (newest !== undefined && !signal.aborted) dismissAlarm([newest]);
}

/** Opens the home of the device. If it turns out to be gone, people go on with the one that they had. */
async function turnTo(device: DeviceRecord, opened: () => void): Promise<void> {
  const before = readActiveDevice();
  if (before?.id === device.id) {
    navigate('home.core');
    return opened();
  }
  const success = () => {
    openHome(device);
    opened();
  };
  await switchDevice(device, { success });
  if (before !== undefined && isDeviceGone(device.id)) await switchDevice(before);
}

const presses = new Newest();

/**
 * Turns to the device that the notification is about, if it is still there and still the person's. What the phone
 * knows of it shows at once, however slow the cloud is.
 */
const openDevice = (data: NotificationData): Promise<void> =>
  presses.run(async signal => {
    const { device_id: id } = eventOf(data);
    if (id === undefined) return;
    const device = read(['records', 'devices', id]) ?? (await fetch('device', id, { signal }));
    if (device === undefined) return;
    if (device.type !== 'flood_sensor') return turnTo(device, () => {});
    const news = fetch('device', id, { signal });
    let isAside: Promise<void> | undefined;
    await turnTo(device, () => (isAside = putAlarmAside(device, news, signal)));
    await isAside;
  });

/** Gives the notifications their name in the phone's settings, which it keeps. */
async function prepare(): Promise<void> {
  try {
    await prepareNotifications(t('push.channel'));
  } catch (failure) {
    error('Could not prepare notifications:', failure);
  }
}

/**
 * Shows what the cloud tells, and opens the device of a notification that is pressed. Call it once, while the app
 * loads: it may have been started for a message alone, or by a press.
 */
export function receiveNotifications(): void {
  setMessageHandler(showNotification);
  print('Handling Launch interaction!');
  setInteractionHandler(openDevice);
}

/** The phone's token is made and deleted in turn: a deletion beside that would take the new token with it. */
const tokenWork = new InTurn();

const giveTokenUp = (): Promise<void> => tokenWork.run(deletePushToken);

async function subscribe(signal: AbortSignal): Promise<void> {
  // The cloud may still send another person's messages to an older token, if they signed out without a network.
  if (subscriptions().length === 0) await giveTokenUp();
  const token = await tokenWork.run(pushToken);
  if (!signal.aborted) await createMobilePushSubscription(token, signal);
}

const registrations = new Newest();

/** Has the cloud send its messages to this phone, and asks whether they may show. Nobody has to wait for it. */
export async function registerPns(): Promise<void> {
  try {
    // Android asks people only once there is something to allow.
    await prepare();
    await Promise.all([registrations.run(subscribe), getNotificationsPermission()]);
  } catch (failure) {
    error('Error initializing push notifications', failure);
  }
}

/** Registers the phone if that got lost before: else no alarm would come to it until the app starts anew. */
export async function registerAgain(): Promise<void> {
  if (!isSignedIn() || subscriptions().length > 0 || registrations.isRunning) return;
  await registrations.run(subscribe).catch(failure => error('The phone gets no messages yet:', failure));
}

/** Ends the messages to this phone, and takes away those that show. Nobody has to wait for it. */
export function deregisterPns(): void {
  registrations.end();
  const steps = [clearNotifications(), giveTokenUp(), ...subscriptions().map(deleteMobilePushSubscription)];
  Promise.all(steps).catch(failure => error('Error deregistering push notifications!', failure));
}
