import { type Step, nextStep } from '../runner';
import { flowIsa, passSignal } from '../pass';
import { read, write } from '@/db/core';
import type { Zone } from '@/schema/device';
import { deviceIsa } from '@/models/device-models';
import { navigate } from '@/lib/navigation';
import { newTests } from './test-water';
import { saveCurrentDevice } from '../save-device';
import { updateZone } from '@/models/sprinkler-timer';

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

/** Saves what people have told of the zones. The end of the set-up saves it all once more, and says so if that fails. */
const saveZones = (): void => void saveCurrentDevice().catch(() => undefined);

export function goOnAfterTests(): Promise<void> {
  saveZones();
  return nextStep('zone-test');
}

/** Goes on to the next zone, or with the set-up after the last one. */
export function goOnAfterZone(station: number): void {
  const next = stationAfter(station);
  if (next === undefined) return void goOnAfterTests();
  saveZones();
  navigate('onboarding.zone-test.zone-test', { station: next });
}

export const zoneTest: Step = {
  id: 'zone-test',
  applies: ({ device }) =>
    deviceIsa(device, 'device-model/sprinkler-timer') && (device?.zones ?? []).length > 0,
  start: () => {
    newTests().hold(passSignal());
    const first = stationAfter(0);
    if (flowIsa('onboarding/jnv-flow')) navigate('onboarding.zone-test.jnv');
    else if (first !== undefined) navigate('onboarding.zone-test.zone-test', { station: first });
  },
};
