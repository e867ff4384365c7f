import { fetch, fetchOnce } from '@/data/fetch';
import { minuteMs, todayAt } from '@/util/wall-clock';
import { read, write } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { activeDeviceOrAlternative } from '@/data/active-device/alternative';
import { checkSystemStatus } from '@/data/system-status';
import { checkUpdate } from './modals/app-update-modal';
import { closeRainDelay } from '@/data/home/ask-for-delay';
import { deviceIsa } from '@/models/device-models';
import { drawn } from '@/util/platform';
import { endFlow } from '@/data/flow-data';
import { error } from '@/util/log';
import { fetchSprinklerTimerData } from '@/data/active-device';
import { getForYouParams } from '@/data/fetch/for-you';
import { navigate } from '@/lib/navigation';
import { offerUpdate } from '@/data/firmware/offer';
import { onSecond } from '@/data/watering-status/seconds';
import { showAdminModal } from './modals/admin-modal';
import { showMoreZonesModal } from './modals/zones-modals';
import { trueNow } from '@/util/true-time';
import { watchForDeafTimer } from './connection/deaf-timer';

const hasTooManyZones = ({ zones = [], num_stations, ...device }: DeviceRecord) =>
  deviceIsa(device, 'device-feature/zone-modules') &&
  num_stations !== undefined &&
  zones.length > num_stations;

/** Dialogs that open by themselves, the most important first. Each waits until no other is open. */
function tellNotices(device: DeviceRecord | undefined): void {
  if (read('records.user.roles', []).includes('admin')) showAdminModal();
  else if (device !== undefined && hasTooManyZones(device)) showMoreZonesModal();
}

function fetchAbout(device: DeviceRecord, signal: AbortSignal): readonly Promise<unknown>[] {
  const userId = read('common.session.user_id', '');
  return [
    fetchOnce('user', userId, { signal }),
    fetchSprinklerTimerData(device, signal),
    fetchOnce('for_you', getForYouParams(device), { signal, days: 1 }),
    fetchOnce('derovive_locations', userId, { signal }),
    fetchOnce('derovive_configs', userId, { signal }),
  ];
}

/** Brings up to date what home shows. What fails is tried again at the next visit; the rest goes on. */
async function refresh(device: DeviceRecord | undefined, signal: AbortSignal): Promise<void> {
  // People see first what is known already.
  await drawn();
  if (signal.aborted) return;
  const results = await Promise.allSettled([
    checkSystemStatus(),
    checkUpdate(signal),
    ...(device === undefined ? [] : [offerUpdate(device, signal), ...fetchAbout(device, signal)]),
  ]);
  for (const result of results) {
    if (result.status === 'rejected') error('Could not bring home up to date:', result.reason);
  }
}

/** People come to the home of their active device. */
export function arrive(signal: AbortSignal): void {
  const device = activeDeviceOrAlternative();
  // The last timer is gone: what is left has a home of its own.
  if (device?.type === 'flood_sensor') return navigate('home.core');
  tellNotices(device);
  void refresh(device, signal);
  if (device === undefined) return;
  watchForDeafTimer(device, signal);
  // The next day has other weather and other plans.
  let day = todayAt(device);
  let askedAt = trueNow();
  const stop = onSecond(() => {
    // Nobody tells when a device loses the cloud.
    if (trueNow() - askedAt >= minuteMs) {
      askedAt = trueNow();
      void fetch('device', device.id, { signal });
    }
    if (todayAt(device) === day) return;
    day = todayAt(device);
    void refresh(device, signal);
  });
  signal.addEventListener('abort', stop);
}

/** People leave home: when they are back it looks as if it had just been opened. */
export function leave(deviceId: string): void {
  write('navigation.tab', 'schedule');
  closeRainDelay();
  endFlow(deviceId);
}
