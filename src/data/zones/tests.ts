import { type TestEvent, follow } from './test-events';
import {
  accept,
  areOpen,
  ask,
  forget,
  isOpen,
  noTests,
  queueOf,
  stopped,
  stopping,
  takeBack,
} from '@/data/zones/test-states';
import { clear, read, watch, write } from '@/db/core';
import { skipZone, startWatering, stopWatering } from '@/data/command/water';
import type { ZoneTests } from '@/schema/watering';
import { fetch } from '@/data/fetch';
import { getDeviceStatus } from '@/data/socket/writer';
import { hearDevice } from '@/data/socket/hear-device';
import { mayWaterForUs } from '@/data/water';
import { onSecond } from '@/data/watering-status/seconds';
import { runQuietly } from '@/data/command/run';
import { toMillis } from '@/util/time';
import { trueNow } from '@/util/true-time';
import { waterStations } from '@/data/socket/build-commands';

/**
 * The tests of a device's zones, wherever people make them: what they asked for, what the device says of it, and the
 * water that goes with it. Whoever leaves them ends that water.
 */
class DeviceTests {
  readonly id: string;
  /** How many screens show them. */
  #holders = 0;
  #following: AbortController | undefined;
  #isSending = false;
  #isStale = false;
  /** They have asked for water that is not over yet. What people turn on elsewhere later is none of theirs. */
  #hasBegun = false;
  #leaving: Promise<void> | undefined;

  constructor(id: string) {
    this.id = id;
  }

  get #path() {
    return ['forms', 'zone-tests', this.id] as const;
  }

  get now(): ZoneTests {
    return read(this.#path) ?? noTests;
  }

  get #mayWater(): boolean {
    return this.#hasBegun && (this.#isSending || mayWaterForUs(this.id));
  }

  update(change: (tests: ZoneTests) => ZoneTests): void {
    const { now } = this;
    const next = change(now);
    if (next !== now) write(this.#path, next);
  }

  /** Follows what the device says of its water until the signal, and for as long as there may be some. */
  hold(signal: AbortSignal): void {
    this.#holders += 1;
    signal.addEventListener('abort', () => {
      this.#holders -= 1;
      this.#endIfOver();
    });
    if (this.#following !== undefined) return;
    this.#following = new AbortController();
    const ending = this.#following.signal;
    const hear = (event: TestEvent) => {
      this.#hasBegun = this.#mayWater;
      this.update(tests => follow(tests, event, trueNow()));
      this.#endIfOver();
    };
    hearDevice(this.id, hear, ending);
    const stops = [
      onSecond(() => hear({ event: 'second' })),
      watch('common.session.user_id', () => this.#end()),
    ];
    ending.addEventListener('abort', () => {
      for (const stop of stops) stop();
    });
  }

  #end(): void {
    this.#following?.abort();
    this.#following = undefined;
    this.#hasBegun = false;
    clear(this.#path);
  }

  #endIfOver(): void {
    if (this.#holders === 0 && !areOpen(this.now)) this.#end();
  }

  /**
   * For whoever comes back to them: the device tells how it is, and the cloud what was watered while nobody listened.
   */
  async catchUp(signal: AbortSignal): Promise<void> {
    // What came all at once when the phone woke up may look as if a zone had been skipped.
    if (Object.values(this.now.entries).every(({ status }) => ['success', 'failed'].includes(status))) return;
    await getDeviceStatus(this.id).catch(() => undefined);
    const days = await fetch('watering_events', this.id, { signal });
    if (signal.aborted) return;
    const runs = Object.values(days ?? {})
      .flatMap(({ irrigation = [] }) => irrigation)
      .map(({ station, run_time, start_time }) => ({ station, run_time, start: toMillis(start_time) }));
    this.update(tests => follow(tests, { event: 'watered', runs }, trueNow()));
  }

  /** Turns off whatever the device waters. What was asked for before is not sent after it. */
  async stop(): Promise<void> {
    this.#isStale = false;
    this.update(stopping);
    if (await stopWatering(this.id)) this.update(stopped);
    this.#endIfOver();
  }

  /** Whoever leaves the tests leaves no water behind that was asked for here, confirmed or not. */
  leave(): Promise<void> {
    if (!this.#mayWater) return Promise.resolve();
    this.#leaving ??= this.stop().finally(() => {
      this.#leaving = undefined;
    });
    return this.#leaving;
  }

  /** People read how it goes, unless they see the device water already. */
  async #sendOnce(): Promise<void> {
    const sentAt = trueNow();
    const queue = queueOf(this.now, sentAt);
    if (queue.length === 0) return this.stop();
    const isRunning = Object.values(this.now.entries).some(({ status }) => status === 'testing');
    const isTaken = isRunning && (await runQuietly(this.id, waterStations(queue)));
    if (isTaken === 'over') return;
    // By now the zones may have gone on.
    const isStarted = isTaken || (await startWatering(this.id, queueOf(this.now, trueNow())));
    this.update(tests => (isStarted ? accept(tests, queue) : takeBack(tests, sentAt)));
  }

  /** Tells the device what it shall water: one thing after the other, and of many quick presses only the last state. */
  async #send(): Promise<void> {
    this.#isStale = true;
    if (this.#isSending) return;
    this.#isSending = true;
    this.#hasBegun = true;
    try {
      while (this.#isStale) {
        this.#isStale = false;
        await this.#sendOnce();
      }
    } finally {
      this.#isSending = false;
    }
  }

  /** Waters these zones one after the other, after those that wait already. */
  queue(stations: readonly number[], minutes: number): Promise<void> {
    this.update(tests => ask(tests, stations, minutes, trueNow()));
    return this.#send();
  }

  /** What people do with a zone that waits, waters or has a fault: it leaves the queue, or the next one begins. */
  async drop(station: number): Promise<void> {
    const { status } = this.now.entries[station] ?? {};
    if (status === 'testing') {
      const isLast = Object.values(this.now.entries).filter(isOpen).length === 1;
      await (isLast ? this.stop() : skipZone(this.id));
      return;
    }
    this.update(tests => forget(tests, station));
    if (status === 'waiting') await this.#send();
  }

  /** Waters this zone alone. True once the device does. */
  async test(station: number, minutes: number): Promise<boolean> {
    if (this.#isSending) return false;
    this.update(tests => ask(stopped(stopping(tests)), [station], minutes, trueNow()));
    await this.#send();
    return this.now.entries[station] !== undefined;
  }
}

const devices = new Map<string, DeviceTests>();

export function testsOn(deviceId: string): DeviceTests {
  const tests = devices.get(deviceId) ?? new DeviceTests(deviceId);
  devices.set(deviceId, tests);
  return tests;
}
