import { clear, isPro, isSignedIn, read, readActiveDevice, watch, write } from '@/db/core';
import { error, print } from '@/util/log';
import { fetchActiveDeviceData, fetchHomeData, fetchLastAccessedDevices, fetchUserData } from './load-data';
import { setBleSocket, setWebsocket, startDeviceSession } from '@/data/active-device';
import { appLaunch, logSwitchDevice } from '@/lib/analytics';
import { checkSystemStatus, isSystemStatusWait } from '@/data/system-status';
import { Newest } from '@/util/newest';
import { fetch } from '@/data/fetch';
import { fetchMissingDeviceHubs } from '@/data/missing-hubs';
import { isBleOnly } from '@/data/device';
import { drawn } from '@/util/platform';
import { listen } from '@/data/app-state';
import { pipelineSubAppState } from '@/lib/app-state';
import { registerPns } from '@/data/push-notifications';

/** A device that only Bluetooth reaches. Professionals connect by themselves: they pass by many. */
async function linkOverBluetooth(): Promise<void> {
  const device = readActiveDevice();
  if (device !== undefined && isBleOnly(device) && !isPro()) await setBleSocket(device);
}

/** What the app gets ready while people already look at their home, one after the other. */
const steps: Readonly<Record<string, (signal: AbortSignal) => unknown>> = {
  'cloud link': () => setWebsocket(),
  user: fetchUserData,
  authorizations: signal => fetch('device-authorizations-for-device-ids', undefined, { signal }),
  meshes: signal => fetch('meshes-for-mesh-ids', undefined, { signal }),
  hubs: fetchMissingDeviceHubs,
  'hubs of networks': signal => fetch('device-hubs', undefined, { signal }),
  'active device': fetchActiveDeviceData,
  'recent devices': fetchLastAccessedDevices,
  'Bluetooth link': linkOverBluetooth,
};

async function getReady(signal: AbortSignal): Promise<void> {
  logSwitchDevice(readActiveDevice());
  startDeviceSession();
  // The phone may ask people first, so nothing waits for that.
  void registerPns();
  for (const [name, run] of Object.entries(steps)) {
    if (signal.aborted) return;
    try {
      await run(signal);
    } catch (failure) {
      error('APP COULD NOT INIT!', name, failure);
    }
  }
}

/**
 * Fetches what home shows. An empty home would look as if the devices were gone: so without a network, or while
 * the cloud asks to wait, the splash screen stays and this is false. A cloud that gives nothing for another reason
 * may not know the phone any more: then people begin where they can try again or log out.
 */
async function loadHome(signal: AbortSignal): Promise<boolean> {
  const status = checkSystemStatus();
  if (await fetchHomeData(signal)) return true;
  await status;
  if (signal.aborted || read('common.network-connected') === false || isSystemStatusWait()) return false;
  write('forms.download-data.state', 'session.loading-devices');
  return true;
}

/** Tells the analytics on which phone the app runs. Finding out its time zone takes long for what it is. */
function introducePhone(): void {
  write('system.timezone', Intl.DateTimeFormat().resolvedOptions().timeZone);
  appLaunch();
}

const launches = new Newest();

/** Who left the app because it couldn't start finds it starting when they come back. */
function tryAgainOnReturn(): void {
  pipelineSubAppState('app-launch', 'active', () => {
    if (read('common.session.loading') === true && !launches.isRunning) void appLaunchSetup();
  });
}

/** Brings people to their home, or to the login when nobody is signed in. */
async function launch(signal: AbortSignal): Promise<void> {
  listen();
  tryAgainOnReturn();
  // Whoever tries again is not told of the failure before.
  write('common.network-connected', true);
  if (!isSignedIn()) print('Skipping load-data! (no user-id in db)');
  else if (!(await loadHome(signal))) return;
  if (signal.aborted) return;
  clear('common.session.loading');
  await drawn();
  await (isSignedIn() ? getReady(signal) : checkSystemStatus());
  if (signal.aborted) return;
  introducePhone();
  print('APP INIT COMLETE!');
}

/**
 * Starts the app for whoever is signed in. A new launch takes the place of one that still runs, and none outlives
 * its user. It never rejects.
 */
export async function appLaunchSetup(): Promise<void> {
  const stop = watch('common.session.user_id', () => launches.end());
  await launches.run(async signal => {
    try {
      await launch(signal);
    } catch (failure) {
      error('APP COULD NOT INIT!', failure);
      if (!signal.aborted) clear('common.session.loading');
    }
  });
  stop();
}
