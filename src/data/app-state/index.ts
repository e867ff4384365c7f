import { type AppState, onAppState } from '@/platform/app-state';
import { error, print } from '@/util/log';
import { read, write } from '@/db/core';
import { removeBackgroundTimer, shouldDisconnect, startBackgroundTimer } from './background-link';
import { runOnUi, windowDimensions } from '@/util/platform';
import { activeDeviceOrAlternative } from '@/data/active-device/alternative';
import { checkSystemStatus } from '@/data/system-status';
import { fetch } from '@/data/fetch';
import { fetchFloodSensors } from '@/data/flood-sensors';
import { getDeroviveDevices } from '@/data/derovive';
import { noteMoment } from '@/data/device/latest-moment';
import { onWindowSize } from '@/platform/device';
import { publishAppState } from '@/lib/app-state';
import { registerAgain } from '@/data/push-notifications';
import { resetIntervals } from '@/lib/durable-interval';
import { returnToDevice } from './return';

/** The phone's owner may have changed the size of texts meanwhile. */
const setDimensions = () => runOnUi(() => write('system.dimensions', windowDimensions()));

/** The cloud doesn't tell when a valve turns, so it is asked as people come back. */
async function lookAtValves(): Promise<void> {
  if (getDeroviveDevices().length > 0) await fetch('derovive_locations', read('common.session.user_id'));
}

async function comeBack(): Promise<void> {
  removeBackgroundTimer();
  setDimensions();
  resetIntervals();
  await Promise.all([
    checkSystemStatus(),
    returnToDevice(),
    lookAtValves(),
    fetchFloodSensors(),
    registerAgain(),
  ]);
}

function leave(): void {
  if (read('onboarding') !== undefined) write('onboarding.was-put-away?', true);
  const device = activeDeviceOrAlternative();
  if (device !== undefined && shouldDisconnect(device)) startBackgroundTimer();
  else removeBackgroundTimer();
}

export function onAppStateChange(state: AppState): void {
  print('on-app-state-change:', state, 'variant:', read('system.variant'));
  publishAppState(state);
  noteMoment();
  // The launch itself finds out how things are.
  if (read('common.session.loading') === true) return;
  if (state === 'background') leave();
  if (state === 'active') comeBack().catch(failure => error('Could not return to the device:', failure));
}

let stopListening: readonly (() => void)[] = [];

/** Follows people as they leave the app and come back to it, and as they turn or unfold their phone. */
export function listen(): void {
  for (const stop of stopListening) stop();
  stopListening = [onAppState(onAppStateChange), onWindowSize(setDimensions)];
}
