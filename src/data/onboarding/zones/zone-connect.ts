import { type Step, nextStep } from '../runner';
import { read, watchTracked, write } from '@/db/core';
import type { OnboardingDevice } from '@/schema/onboarding';
import type { Zone } from '@/schema/device';
import { deviceIsa } from '@/models/device-models';
import { getDeviceInfo } from '@/data/socket/writer';
import { navigate } from '@/lib/navigation';
import { print } from '@/util/log';
import { sleep } from '@/util/waiting';

const zonesPath = 'onboarding.current-device.zones';

/** The device can water so many zones; 0 as long as it has not said so. */
export const stationsOf = ({ num_stations = 0 }: OnboardingDevice): readonly number[] =>
  Array.from({ length: num_stations }, (_, index) => index + 1);

const withoutWirePath = 'onboarding.step-state.zone-connect';

/**
 * These stations have a wire. A zone that stays keeps its name, its photo and whatever hangs on it, and so does one
 * that was taken out by mistake.
 */
export function setWiredStations(stations: readonly number[]): void {
  const known = [...(read(zonesPath) ?? []), ...(read(withoutWirePath) ?? [])];
  const zones = stations
    .toSorted((one, other) => one - other)
    .map((station): Zone => known.find(zone => zone.station === station) ?? { station });
  write([
    [zonesPath, zones],
    [withoutWirePath, known.filter(({ station }) => !stations.includes(station))],
  ]);
}

const askEveryMs = 5_000;

/**
 * Asks a controller how many zones it has until it has told of some, or people leave. Its record has the answer, and
 * changes once more when the controller finds further modules: what is told while people choose counts.
 */
export async function askForStations(signal: AbortSignal): Promise<void> {
  const device = read('onboarding.current-device') ?? {};
  const { id } = device;
  if (id === undefined || signal.aborted) return;
  const told = () => read(['records', 'devices', id, 'num_stations']) ?? 0;
  const take = (count: number) => count > 0 && write('onboarding.current-device.num_stations', count);
  signal.addEventListener('abort', watchTracked(told, take), { once: true });
  if (stationsOf(device).length > 0) return;
  take(told());
  while (!signal.aborted && told() === 0) {
    await getDeviceInfo(id).catch(print);
    await sleep(askEveryMs, signal);
  }
}

/** Goes on to what comes after all that is about zones. */
export const goOnWithoutZones = (): Promise<void> => nextStep('flood-sensor-setup');

export const zoneConnect: Step = {
  id: 'zone-connect',
  applies: ({ device }) => deviceIsa(device, 'device-model/sprinkler-timer'),
  start: () => {
    const device = read('onboarding.current-device') ?? {};
    if (deviceIsa(device, 'device-feature/hose-tap')) {
      // A tap has no wires: each outlet is a zone. Of one that hasn't told how many it has, the known zones stay.
      if (stationsOf(device).length > 0) setWiredStations(stationsOf(device));
      return 'done';
    }
    navigate(
      deviceIsa(device, 'device-feature/zone-modules')
        ? 'onboarding.zone-connect-jnv'
        : 'onboarding.zone-connect',
    );
    return undefined;
  },
};
