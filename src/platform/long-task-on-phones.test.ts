/*
 * Runs the long task against a fake background library with fake timers, and checks that stopping
 * waits until the work has begun.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { startLongTask, stopLongTask, updateLongTask } from './long-task.native';

/**
 * Mock factories are lifted above the imports, so what they share has to be hoisted too.
 */
const phone = vi.hoisted(() => ({ told: [] as string[], hasService: false }));

/** Android begins the work a moment after it was asked to, and ends an app that takes that back before. */
vi.mock('react-native', () => ({ NativeModules: { RNBackgroundActions: {} } }));
vi.mock('react-native-background-actions', () => ({
  default: {
    isRunning: () => phone.told.includes('start'),
    start: async (work: () => Promise<void>) => {
      phone.told.push('start');
      setTimeout(() => {
        phone.hasService = true;
        void work();
      }, 300);
    },
    updateNotification: async ({ taskDesc }: { taskDesc: string }) => phone.told.push(taskDesc),
    // Notes "crash" when the stop comes within the 300 ms before the service is there.
    stop: async () => phone.told.push(phone.hasService ? 'stop' : 'crash'),
  },
}));

beforeEach(() => void vi.useFakeTimers());

it('a task that is over at once ends only when the phone has begun it', async () => {
  const task = { title: 'Updates', text: 'Balcony', percent: 1 };
  await startLongTask(task);
  await updateLongTask({ ...task, text: 'Almost done' });
  // Not awaited yet: the clock stands still until the next line moves it, so waiting here would
  // never end.
  const stopped = stopLongTask();
  await vi.advanceTimersByTimeAsync(300);
  await stopped;
  expect(phone.told).toEqual(['start', 'Almost done', 'stop']);
});
