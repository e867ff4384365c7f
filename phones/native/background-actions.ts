import { appState, beginHeadless, endHeadless } from './react-native/app-state';
import { refuse, soon } from './clock';
import { callable } from './react-native/callable';
import { crash } from './faults';
import { events } from './module';
import { isAndroid } from './given';
import { isAsking } from './leave';
import { later } from './clock';

/*
 * react-native-background-actions 4.1, BackgroundActionsModule.java, RNBackgroundActionsTask.java and RNBackgroundActions.m:
 * work without a screen. Android counts it as a headless task, and shows a notification as long as it runs.
 */

export interface Service {
  readonly taskName: string;
  readonly taskTitle: string;
  readonly taskDesc: string;
  readonly linkingURI?: string;
}

let service: Service | undefined;
let id = 5_000;
let hasBegun = false;
/** From asking for a service to its notification. */
const beginsAfterMs = 300;

/** What the notification of the work says, while there is any. */
export const longTask = (): Service | undefined => service;

function begin(options: Service): void {
  if (!isAndroid) return;
  id += 1;
  hasBegun = false;
  later(() => {
    hasBegun = true;
    beginHeadless(id);
    callable('AppRegistry')?.startHeadlessTask(id, options.taskName, options);
  }, beginsAfterMs);
}

export const backgroundActions = {
  ...events,
  start: (options: Service) => {
    if (isAndroid && appState() !== 'active' && !isAsking())
      return refuse('', 'ForegroundServiceStartNotAllowedException');
    service = options;
    begin(options);
    return soon(null);
  },
  stop: () => {
    if (isAndroid && !hasBegun) crash('ForegroundServiceDidNotStartInTimeException');
    service = undefined;
    endHeadless(id);
    return soon(null);
  },
  updateNotification: (options: Service) => {
    service = options;
    return soon(null);
  },
};
