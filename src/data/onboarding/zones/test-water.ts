import { accept, ask, forget, isOpen, mayWater, queueOf, stopped, stopping, takeBack } from './test-states';
import { flowTestMinutes, measureFlow } from '@/data/zones';
import { skipZone, startWatering, stopWatering } from '@/data/command/water';
import { testsNow, updateTests } from './zone-test';
import { Newest } from '@/util/newest';
import { passSignal } from '@/data/onboarding/pass';
import { read } from '@/db/core';
import { runQuietly } from '@/data/command/run';
import { stationHasFlowSensor } from '@/data/device';
import { trueNow } from '@/util/true-time';
import { waterStations } from '@/data/socket/util';

/** Long enough to go and look. */
const testMinutes = 1;

const deviceNow = () => {
  const device = read('onboarding.current-device');
  return { ...device, id: device?.id ?? '' };
};

let isSending = false;
let isStale = false;

/** Turns off whatever the device waters. What was asked for before is not sent after it. */
export async function stopTests(): Promise<void> {
  isStale = false;
  updateTests(stopping);
  if (await stopWatering(deviceNow().id)) updateTests(stopped);
}

/** Whoever leaves the tests leaves no water behind. */
export async function leaveTests(): Promise<void> {
  if (mayWater(testsNow())) await stopTests();
}

/** People read how it goes, unless they see the device water already. */
async function sendOnce(): Promise<void> {
  const { id } = deviceNow();
  const sentAt = trueNow();
  const queue = queueOf(testsNow(), sentAt);
  if (queue.length === 0) return stopTests();
  const isRunning = Object.values(testsNow().entries).some(({ status }) => status === 'testing');
  updateTests(tests => ({ ...tests, 'unsure?': true }));
  const isTaken = isRunning && (await runQuietly(id, waterStations(queue)));
  if (isTaken === 'over') return;
  // By now the zones may have gone on.
  const isStarted = isTaken || (await startWatering(id, queueOf(testsNow(), trueNow())));
  updateTests(tests => (isStarted ? { ...accept(tests, queue), 'unsure?': false } : takeBack(tests, sentAt)));
}

/** Tells the device what it shall water: one thing after the other, and of many quick presses only the last state. */
async function sendQueue(): Promise<void> {
  isStale = true;
  if (isSending) return;
  isSending = true;
  try {
    while (isStale) {
      isStale = false;
      await sendOnce();
    }
  } finally {
    isSending = false;
  }
}

/** Waters these zones one after the other, after those that wait already. */
export function queueZones(stations: readonly number[]): Promise<void> {
  updateTests(tests => ask(tests, stations, testMinutes, trueNow()));
  return sendQueue();
}

/** What people do with a zone that waits, waters or has a fault: it leaves the queue, or the next one begins. */
export async function dropZone(station: number): Promise<void> {
  const { status } = testsNow().entries[station] ?? {};
  if (status === 'testing') {
    const isLast = Object.values(testsNow().entries).filter(isOpen).length === 1;
    await (isLast ? stopTests() : skipZone(deviceNow().id));
    return;
  }
  updateTests(tests => forget(tests, station));
  if (status === 'waiting') await sendQueue();
}

const measurements = new Newest();

async function measure(station: number): Promise<void> {
  const shown = { device_id: deviceNow().id, station };
  const flow = await measurements.run(newest =>
    measureFlow(shown, AbortSignal.any([newest, passSignal()]), () => {}),
  );
  // A valve that never opened has no flow to speak of.
  if (testsNow().entries[station]?.status !== 'failed')
    updateTests(tests => ({ ...tests, flows: { ...tests.flows, [station]: flow } }));
}

/** Waters this zone alone, and measures its flow where there is a meter. */
export async function testZone(station: number): Promise<void> {
  if (isSending) return;
  const hasMeter = stationHasFlowSensor(deviceNow(), station);
  measurements.end();
  updateTests(({ flows = {}, ...tests }) => {
    const { [station]: _old, ...others } = flows;
    const asked = ask(
      stopped(stopping(tests)),
      [station],
      hasMeter ? flowTestMinutes : testMinutes,
      trueNow(),
    );
    return { ...asked, flows: others };
  });
  await sendQueue();
  if (hasMeter && testsNow().entries[station] !== undefined) await measure(station).catch(() => undefined);
}
