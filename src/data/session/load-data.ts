import { clear, read, readActiveDevice, readActiveDeviceId, write } from '@/db/core';
import { navigate, startOver } from '@/lib/navigation';
import type { DownloadForm } from '@/schema/forms/session';
import { Newest } from '@/util/newest';
import { activeDeviceOrAlternative } from '@/data/active-device/alternative';
import { fetch } from '@/data/fetch';
import { fetchFloodSensors } from '@/data/flood-sensors';
import { findOne } from '@/lib/http';
import { resumeEdits } from './resume-edits';
import { switchDevice } from '@/data/active-device';

const setState = (state: DownloadForm['state']) => write('forms.download-data.state', state);

/** Shows somebody without a device how to add the first one; behind that is their home. */
export function openGettingStarted(): void {
  startOver('sprinkler-timer');
  navigate('onboarding.getting-started');
}

const loads = new Newest();

/** Loads the account of whoever has just logged in, and opens their device. */
export const loadData = () => loads.run(load);

/** The person has left the screen that waits for it. */
export function stopLoading(): void {
  loads.end();
  clear('forms.download-data');
}

/** The cloud doesn't know this phone any more, or not the account: no other try will help. */
const isLoginOver = (userId: string, signal: AbortSignal) =>
  findOne('user', userId, {
    logTag: 'is-login-over',
    signal,
    success: () => false,
    error: (_reason, _answer, status) => status === 401 || status === 404,
  });

/** Ends with the signal and with the session: an answer that comes later opens no screen. */
async function load(signal: AbortSignal): Promise<void> {
  const userId = read('common.session.user_id');
  if (userId === undefined) return;
  const isWanted = () => !signal.aborted && read('common.session.user_id') === userId;

  setState('session.loading-user');
  const page = { page: 1, 'per-page': read('config.device-page-size', 20) };
  const [devices] = await Promise.all([
    fetch('devices', page, { signal }),
    fetch('user', userId, { signal }).then(() => isWanted() && setState('session.loading-devices')),
  ]);
  void fetchFloodSensors();
  await fetch('meshes-for-mesh-ids', undefined, { signal });
  if (!isWanted()) return;

  const chosen = readActiveDeviceId();
  if (chosen !== undefined && readActiveDevice() === undefined) await fetch('device', chosen, { signal });
  if (!isWanted()) return;

  const device = activeDeviceOrAlternative();
  const isOpen = device !== undefined && (await switchDevice(device));
  if (read('common.session.user_id') !== userId) return;
  // Who shares the other devices can wait until people see their garden.
  void fetch('device-authorizations-for-device-ids');
  resumeEdits();
  if (isOpen || signal.aborted) return;
  // Nobody is asked to add a first device because theirs could not be loaded.
  if (readActiveDeviceId() === undefined && devices !== undefined) openGettingStarted();
  else setState((await isLoginOver(userId, signal)) ? 'session.login-over' : 'session.not-loaded');
}
