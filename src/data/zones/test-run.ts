import { isManualRun, metaWateringStatus } from '@/data/watering-status';
import { readDevice, watch } from '@/db/core';
import type { ZoneParams } from '@/schema/routes';
import { fetch } from '@/data/fetch';
import { minuteMs } from '@/util/wall-clock';
import { onSecond } from '@/data/watering-status/seconds';
import { toMillis } from '@/util/time';
import { trueNow } from '@/util/true-time';

/** When the water of the zone's test began to flow, in epoch milliseconds; undefined while no such test runs. */
function testStartedAt({ device_id, station }: ZoneParams): number | undefined {
  const device = readDevice(device_id);
  const run = metaWateringStatus(device);
  if (!run.isWatering || !isManualRun(device) || run.stations.length > 1) return undefined;
  if (run.currentStation !== station) return undefined;
  return trueNow() - (run.inPumpDelay ? 0 : run.stationElapsedMins) * minuteMs;
}

/** The device waters this zone alone, by hand. */
export const isTesting = (shown: ZoneParams): boolean => testStartedAt(shown) !== undefined;

/** How long a device may take until it tells of a test that it has confirmed. */
const patienceMs = minuteMs;
/** Devices count in seconds, and tell a little late. */
const slackMs = 2_000;

/** Whoever looks on does so each second. */
const looksWithinMs = 5_000;

/** The minutes of water that the zone has got by hand since then, as far as the cloud knows. */
async function minutesSince({ device_id, station }: ZoneParams, asked: number): Promise<number | undefined> {
  const days = await fetch('watering_events', device_id);
  const runs = Object.values(days ?? {})
    .flatMap(({ irrigation = [] }) => irrigation)
    .filter(run => run.station === station && (run.program ?? 'manual') === 'manual')
    .filter(({ start_time }) => toMillis(start_time) >= asked - looksWithinMs);
  return runs.length === 0 ? undefined : runs.reduce((minutes, { run_time }) => minutes + run_time, 0);
}

/**
 * Waits for the end of a test that the device has just confirmed. Gives the minutes that the zone really got water,
 * which are fewer when somebody ended the test early. Rejects with the signal.
 */
export function followTest(shown: ZoneParams, minutes: number, signal: AbortSignal): Promise<number> {
  const plannedMs = minutes * minuteMs;
  const latest = trueNow() + plannedMs + patienceMs;
  const asked = trueNow();
  let began: number | undefined;
  let lookedAt = asked;
  let isMissed = false;
  return new Promise((resolve, reject) => {
    const check = () => {
      const now = trueNow();
      // A phone that was away has not seen what happened meanwhile.
      isMissed ||= now - lookedAt > looksWithinMs;
      lookedAt = now;
      const started = testStartedAt(shown);
      if (started !== undefined) {
        began = started;
        return;
      }
      if (began === undefined && now < latest) return;
      // Some devices say that they rest while they open the valve.
      if (began !== undefined && !isMissed && now - began < slackMs) return;
      const ranMs = began === undefined ? plannedMs : now - began;
      stop();
      const seen = ranMs + slackMs >= plannedMs ? minutes : Math.round(ranMs / 1000) / 60;
      if (!isMissed) return resolve(seen);
      void minutesSince(shown, asked).then(told => resolve(told ?? seen));
    };
    const stops = [watch(['records', 'devices', shown.device_id], check), onSecond(check)];
    const abort = () => {
      stop();
      reject(signal.reason);
    };
    const stop = () => {
      for (const end of stops) end();
      signal.removeEventListener('abort', abort);
    };
    signal.addEventListener('abort', abort);
    if (signal.aborted) abort();
    else check();
  });
}
