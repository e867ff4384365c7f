import type BackgroundService from 'react-native-background-actions';
import type { LongTask } from './long-task';
import { NativeModules } from 'react-native';

type Service = typeof BackgroundService;

let service: Service | undefined;

/** An older native module, which looks for its native half as soon as it is loaded: not every phone may have that. */
async function load(): Promise<Service | undefined> {
  const half: unknown = NativeModules.RNBackgroundActions;
  if (half === undefined || half === null) return undefined;
  return (await import('react-native-background-actions')).default;
}

const optionsOf = ({ title, text, percent }: LongTask) => ({
  taskName: 'firmware-upgrade',
  taskTitle: title,
  taskDesc: text,
  taskIcon: { name: 'notification_icon', type: 'drawable' },
  progressBar: { max: 100, value: percent ?? 0, indeterminate: percent === undefined },
  foregroundServiceType: ['connectedDevice' as const],
});

const beginsWithinMs = 5_000;

/** Android ends an app that calls a service off before it has shown its notification. */
let begun: Promise<void> = Promise.resolve();

export async function startLongTask(task: LongTask): Promise<void> {
  service ??= await load();
  let tell = () => {};
  begun = new Promise(resolve => {
    tell = resolve;
    setTimeout(resolve, beginsWithinMs);
  });
  // The work runs by itself: the phone only has to believe that there is something to wait for.
  const work = () => {
    tell();
    return new Promise<void>(() => {});
  };
  await service?.start(work, optionsOf(task));
}

export async function updateLongTask(task: LongTask): Promise<void> {
  if (service?.isRunning() === true) await service.updateNotification(optionsOf(task));
}

export async function stopLongTask(): Promise<void> {
  if (service?.isRunning() !== true) return;
  await begun;
  await service.stop();
}
