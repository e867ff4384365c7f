import { appLaunch, logSwitchDevice } from '@/lib/analytics';
import { checkSystemStatus, isSystemStatusWait } from '@/data/system-status';
import {
  clear,
  isPro,
  isSignedIn,
  loadDevice,
  read,
  readActiveDevice,
  readActiveDeviceId,
  readKeptDevices,
  watch,
  write,
  writeDeviceToDb,
} from '@/db/core';
import { error, print } from '@/util/log';
import {
  fetchActiveDeviceData,
  fetchHomeData,
  fetchKeptDevices,
  fetchLastAccessedDevices,
  fetchUserData,
} from './load-data';
import { setDeviceSocket, startDeviceSession, startWithCloud } from '@/data/active-device';
import type { DeviceRecord } from '@/schema/device';
import { Newest } from '@/util/newest';
import { connect } from '@/lib/websocket/core';
import { fetch } from '@/data/fetch';
import { fetchFloodSensors } from '@/data/flood-sensors';
import { fetchMissingDeviceHubs } from './missing-hubs';
import { firstScreenSeen } from '@/util/first-screen';
import { isBleOnly } from '@/data/device';
import { linkBle } from '@/data/active-device/connect';
import { listen } from '@/data/app-state';
import { mayUse } from '@/data/device/access';
import { noteMoment } from '@/data/device/latest-moment';
import { pipelineSubAppState } from '@/lib/app-state';
import { registerPns } from '@/data/push-notifications';
import { resumeEdits } from '@/data/session/resume-edits';
import { sleep } from '@/util/waiting';

/** What the phone can reach without a network and people still may use, first what they worked with last. */
export function nearbyDevices(): readonly DeviceRecord[] {
  const usedAt = ({ id }: DeviceRecord) =>
    id === readActiveDeviceId() ? Infinity : (read(['records', 'last-accessed', id])?.['last-accessed'] ?? 0);
  return readKeptDevices()
    .filter(mayUse)
    .toSorted((one, other) => usedAt(other) - usedAt(one));
}

/**
 * Links to the active device at once, while the connection to the cloud is tried beside it. Professionals may stand in
 * another garden: they choose that first.
 */
async function linkNearby(): Promise<void> {
  const device = readActiveDevice();
  connect().catch(() => {});
  if (device !== undefined && !isPro()) await linkBle(device);
}

/** A device that only Bluetooth reaches. Professionals connect by themselves: they pass by many. */
async function linkOverBluetooth(): Promise<void> {
  const device = readActiveDevice();
  if (device !== undefined && isBleOnly(device) && !isPro()) await setDeviceSocket(device);
}

type Steps = Readonly<Record<string, (signal: AbortSignal) => unknown>>;

/** People may be at the list of devices within a second. */
const recent: Steps = { 'recent devices': signal => void fetchLastAccessedDevices(signal) };

/** Which devices reach the cloud depends on their hubs. */
const hubs: Steps = {
  'flood sensors': fetchFloodSensors,
  meshes: signal => fetch('meshes-for-mesh-ids', undefined, { signal }),
  hubs: fetchMissingDeviceHubs,
  'hubs of networks': signal => fetch('device-hubs', undefined, { signal }),
};

const others: Steps = {
  user: fetchUserData,
  'active device': fetchActiveDeviceData,
  'unsent settings': resumeEdits,
};

/** What the app gets ready while people already look at their home, one after the other. */
const steps = {
  withCloud: {
    ...recent,
    'cloud link': startWithCloud,
    ...hubs,
    // A timer that is out of reach keeps nothing else waiting.
    'Bluetooth link': () => void linkOverBluetooth().catch(failure => error('Could not link:', failure)),
    ...others,
    authorizations: signal => fetch('device-authorizations-for-device-ids', undefined, { signal }),
    'kept devices': fetchKeptDevices,
  },
  nearby: { ...recent, 'Bluetooth link': linkNearby, ...hubs, ...others, 'kept devices': fetchKeptDevices },
} satisfies Record<string, Steps>;

type Way = keyof typeof steps;

async function getReady(signal: AbortSignal, way: Way): Promise<void> {
  logSwitchDevice(readActiveDevice());
  startDeviceSession();
  // The phone may ask people first, so nothing waits for that.
  void registerPns();
  for (const [name, run] of Object.entries<Steps[string]>(steps[way])) {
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

/** Tells the analytics on which phone the app runs. It comes last, since finding out the time zone is slow. */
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
async function launch(signal: AbortSignal, way: Way): Promise<void> {
  listen();
  noteMoment();
  tryAgainOnReturn();
  // A new try begins without the notice of the last failure.
  write('common.network-connected', true);
  if (!isSignedIn()) print('Skipping load-data! (no user-id in db)');
  else if (way === 'withCloud' && !(await loadHome(signal))) return;
  if (signal.aborted) return;
  clear('common.session.loading');
  await firstScreenSeen();
  await (isSignedIn() ? getReady(signal, way) : checkSystemStatus());
  if (signal.aborted) return;
  introducePhone();
  print('APP INIT COMLETE!');
}

const looks = new Newest();
const lookEveryMs = 5_000;

/** Starts the app by itself once the signal is back. */
const startWithNetwork = (way: Way): Promise<void> =>
  looks.run(async signal => {
    if (read('common.network-connected') !== false) return;
    while (read('common.session.loading') === true) {
      await sleep(lookEveryMs, signal);
      if (signal.aborted) return;
      await checkSystemStatus({ seconds: 0 });
      if (!signal.aborted && read('common.network-connected') === true) return void appLaunchSetup(way);
    }
  });

/**
 * Starts the app for whoever is signed in. A new launch takes the place of one that still runs, and none outlives
 * its user. It never rejects.
 */
export async function appLaunchSetup(way: Way = 'withCloud'): Promise<void> {
  looks.end();
  const stop = watch('common.session.user_id', () => launches.end());
  await launches.run(async signal => {
    try {
      await launch(signal, way);
    } catch (failure) {
      error('APP COULD NOT INIT!', failure);
      if (!signal.aborted) clear('common.session.loading');
    }
  });
  stop();
  if (!launches.isRunning) void startWithNetwork(way);
}

/** Starts the app without a network, for whoever stands beside one of their devices. */
export function launchNearby(): Promise<void> {
  const devices = nearbyDevices();
  for (const device of devices) {
    if (read(['records', 'devices', device.id]) === undefined) writeDeviceToDb(device);
  }
  const [last] = devices;
  if (last !== undefined && last.id !== readActiveDeviceId()) {
    loadDevice(last.id);
    write('common.active-device-id', last.id);
  }
  return appLaunchSetup('nearby');
}
