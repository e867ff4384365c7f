import { clear, read, write } from '@/db/core';
import { Newest } from '@/util/newest';
import type { ZoneParams } from '@/schema/routes';
import { followTest } from './test-run';
import { withinSession } from '@/data/within-session';

const path = 'forms.catch-cup-test';
const tests = new Newest();

/** How long the zone watered for its cups: as long as planned, unless somebody ended it early. */
export function cupTestMinutes({ device_id, station }: ZoneParams): number | undefined {
  const test = read(path);
  return test?.device_id === device_id && test.station === station ? test.minutes : undefined;
}

/**
 * Notes a test that the device has just confirmed, and how long it really lasts. That goes on when people look at
 * something else meanwhile; a next test takes its place.
 */
export const noteCupTest = ({ device_id, station }: ZoneParams, minutes: number): Promise<void> =>
  tests.run(signal =>
    withinSession(signal, async ending => {
      write(path, { device_id, station, minutes });
      const ran = await followTest({ device_id, station }, minutes, ending).catch(() => undefined);
      if (ran !== undefined) write(path, { device_id, station, minutes: ran });
    }),
  );

/** What was measured belongs to the zone now. */
export const forgetCupTest = (): void => clear(path);
