import { type Step, nextStep } from '../runner';
import { type TestEvent, follow, noTests } from './test-states';
import { flowIsa, passSignal } from '../pass';
import { read, write } from '@/db/core';
import type { Zone } from '@/schema/device';
import type { ZoneTests } from '@/schema/onboarding';
import { deviceIsa } from '@/models/device-models';
import { fetch } from '@/data/fetch';
import { getDeviceStatus } from '@/data/socket/writer';
import { hearDevice } from '@/data/socket/hear-device';
import { navigate } from '@/lib/navigation';
import { onSecond } from '@/data/watering-status/seconds';
import { saveCurrentDevice } from '../save-device';
import { toMillis } from '@/util/time';
import { trueNow } from '@/util/true-time';
import { updateZone } from '@/models/sprinkler-timer';

const path = 'onboarding.step-state.zone-test';

export const testsNow = (): ZoneTests => read(path) ?? noTests;

/** Notes how the tests stand; once the set-up is over there is nothing to note. */
export function updateTests(change: (tests: ZoneTests) => ZoneTests): void {
  const tests = testsNow();
  const next = change(tests);
  if (next !== tests && read('onboarding') !== undefined) write(path, next);
}

const hear = (event: TestEvent) => updateTests(tests => follow(tests, event, trueNow()));

let stopFollowing = () => {};

/** Notes what the device says of its water, wherever in the set-up people are by then. */
function followTests(deviceId: string): void {
  stopFollowing();
  const own = new AbortController();
  const signal = AbortSignal.any([own.signal, passSignal()]);
  // The next device of the pass has tests of its own.
  const isMeant = () => read('onboarding.current-device.id') === deviceId;
  hearDevice(deviceId, event => isMeant() && hear(event), signal);
  const stopSeconds = onSecond(() => isMeant() && hear({ event: 'second' }));
  signal.addEventListener('abort', stopSeconds);
  stopFollowing = () => own.abort();
}

/**
 * For whoever comes back to the tests: the device tells how it is, and the cloud what was watered while nobody
 * listened.
 */
export async function catchUp(deviceId: string, signal: AbortSignal): Promise<void> {
  // What came all at once when the phone woke up may look as if a zone had been skipped.
  if (Object.values(testsNow().entries).every(({ status }) => ['success', 'failed'].includes(status))) return;
  await getDeviceStatus(deviceId).catch(() => undefined);
  const days = await fetch('watering_events', deviceId, { signal });
  if (signal.aborted) return;
  const runs = Object.values(days ?? {})
    .flatMap(({ irrigation = [] }) => irrigation)
    .map(({ station, run_time, start_time }) => ({ station, run_time, start: toMillis(start_time) }));
  hear({ event: 'watered', runs });
}

const zonesPath = 'onboarding.current-device.zones';

/** Changes the zone as it is at this moment; one that has no wire any more stays away. */
export function changeNewZone(station: number, change: Partial<Zone>): void {
  const zones = read(zonesPath);
  if (zones !== undefined)
    write(zonesPath, updateZone({ zones }, station, zone => ({ ...zone, ...change })).zones);
}

/** A name without blanks around it; an emptied one leaves the zone with its number. */
export const nameNewZone = (station: number, name = ''): void =>
  changeNewZone(station, { name: name.trim() === '' ? undefined : name.trim() });

const stationAfter = (station: number): number | undefined =>
  read(zonesPath)?.find(zone => zone.station > station)?.station;

/** Goes on to the next zone, or with the set-up after the last one. */
export function goOnAfterZone(station: number): void {
  const next = stationAfter(station);
  if (next === undefined) return void nextStep('zone-test');
  // The end of the set-up saves it all once more, and says so if that fails.
  saveCurrentDevice().catch(() => undefined);
  navigate('onboarding.zone-test.zone-test', { station: next });
}

export const zoneTest: Step = {
  id: 'zone-test',
  applies: ({ device }) =>
    deviceIsa(device, 'device-model/sprinkler-timer') && (device?.zones ?? []).length > 0,
  start: () => {
    followTests(read('onboarding.current-device.id') ?? '');
    const first = stationAfter(0);
    if (flowIsa('onboarding/jnv-flow')) navigate('onboarding.zone-test.jnv');
    else if (first !== undefined) navigate('onboarding.zone-test.zone-test', { station: first });
  },
};
