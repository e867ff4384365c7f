import { beginHeadless, endHeadless } from '../react-native/app-state';
import { callable } from '../react-native/callable';
import { expoModule } from './modules-core';
import { later } from '../clock';
import { pocket } from '../given';

/*
 * expo-task-manager 58.0, TaskManagerModule.kt, and expo-notifications, BackgroundRemoteNotificationTaskConsumer.kt: work
 * that Android gives the app whether anybody sees it or not.
 */

const event = 'TaskManager.executeTask';
const running = new Map<number, () => void>();
let ids = 1_000;

export const taskManager = expoModule('ExpoTaskManager', {
  EVENT_NAME: event,
  isAvailableAsync: async () => true,
  notifyTaskFinishedAsync: async (_name: string, { eventId }: { readonly eventId: number }) => {
    endHeadless(eventId);
    running.get(eventId)?.();
  },
});

export interface PushMessage {
  readonly id: string;
  readonly data: Readonly<Record<string, string>>;
}

/** A message of the cloud comes. Resolves when the app has done its work on it. */
export async function receivePush({ id, data }: PushMessage): Promise<void> {
  const [taskName] = pocket.tasks;
  if (taskName === undefined) return;
  ids += 1;
  const eventId = ids;
  beginHeadless(eventId);
  callable('AppRegistry')?.startHeadlessTask(eventId, 'expo-task-manager', {});
  const body = { data: { data, messageId: id, notification: null }, error: null };
  later(() => taskManager.emit(event, { ...body, executionInfo: { eventId, taskName } }));
  await new Promise<void>(resolve => running.set(eventId, resolve));
}
