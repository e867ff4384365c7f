import { flowTestMinutes, measureFlow } from '@/data/zones';
import { Newest } from '@/util/newest';
import { passSignal } from '@/data/onboarding/pass';
import { read } from '@/db/core';
import { stationHasFlowSensor } from '@/data/device';
import { testsOn } from '@/data/zones/tests';

/** Long enough to go and look. */
const testMinutes = 1;

const deviceNow = () => {
  const device = read('onboarding.current-device');
  return { ...device, id: device?.id ?? '' };
};

/** The tests of the device that is being set up. */
export const newTests = () => testsOn(deviceNow().id);

export const stopTests = (): Promise<void> => newTests().stop();
export const leaveTests = (): Promise<void> => newTests().leave();
export const queueZones = (stations: readonly number[]): Promise<void> =>
  newTests().queue(stations, testMinutes);
export const dropZone = (station: number): Promise<void> => newTests().drop(station);

const measurements = new Newest();

async function measure(station: number): Promise<void> {
  const tests = newTests();
  const shown = { device_id: tests.id, station };
  const flow = await measurements.run(newest =>
    measureFlow(shown, AbortSignal.any([newest, passSignal()]), () => {}),
  );
  // A valve that never opened has no flow to speak of.
  if (tests.now.entries[station]?.status !== 'failed')
    tests.update(({ flows, ...others }) => ({ ...others, flows: { ...flows, [station]: flow } }));
}

/** Waters this zone alone, and measures its flow where there is a meter. */
export async function testZone(station: number): Promise<void> {
  const hasMeter = stationHasFlowSensor(deviceNow(), station);
  measurements.end();
  newTests().update(({ flows, ...tests }) => ({ ...tests, flows: { ...flows, [station]: undefined } }));
  const isStarted = await newTests().test(station, hasMeter ? flowTestMinutes : testMinutes);
  if (hasMeter && isStarted) await measure(station).catch(() => undefined);
}
