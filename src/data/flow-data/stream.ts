import { clear, read, write } from '@/db/core';
import { clearDurableInterval, setDurableInterval } from '@/lib/durable-interval';
import { enableFlowSensorEvent, getInstantaneousFlow } from '@/data/socket/writer';
import type { DeviceRecord } from '@/schema/device';
import { deviceIsa } from '@/models/device-models';
import { error } from '@/util/log';
import { isActive } from '@/lib/app-state';

/** How long a device reports its flow when it is asked once; a test of a zone waters as long. */
export const flowDurationSec = 30;
const flowIntervalMs = 1_000;
/** The device is asked again before its reports end by themselves. */
const resendIntervalMs = 25_000;
/** How often a device is asked that tells its flow only once each time. */
const pollIntervalMs = 2_000;
/** A stream that nobody needs any more is cut down to so many seconds. */
const endsWithinSec = 2;

/** What ends each stream that runs, with the device that it comes from. */
const streams = new Map<() => void, string>();
let count = 0;

interface Source {
  readonly ask: () => Promise<unknown>;
  readonly everyMs: number;
  readonly end?: () => Promise<unknown>;
}

function sourceOf(device: DeviceRecord): Source {
  const { id } = device;
  if (deviceIsa(device, 'comm-model/ble-mesh'))
    return { ask: () => getInstantaneousFlow(id), everyMs: pollIntervalMs };
  const stream = (seconds: number) => enableFlowSensorEvent(id, seconds, flowIntervalMs);
  return {
    ask: () => stream(flowDurationSec),
    everyMs: resendIntervalMs,
    end: () => stream(endsWithinSec),
  };
}

const attempt = (run: (() => Promise<unknown>) | undefined): void =>
  void run?.().catch(failure => error('Could not ask for the flow:', failure));

/**
 * Lets the device report its flow until the returned function is called; one that can't measure it is left alone. Who
 * starts a stream ends it: others may follow the same device.
 */
export function startStream(device: DeviceRecord): () => void {
  if (!deviceIsa(device, 'device-feature/has-flow-sensor')) return () => {};
  const name = `flow-stream-${(count += 1)}`;
  const { ask, everyMs, end } = sourceOf(device);
  const stop = () => {
    clearDurableInterval(name);
    // Somebody else may follow the same device.
    if (streams.delete(stop) && ![...streams.values()].includes(device.id)) attempt(end);
  };
  streams.set(stop, device.id);
  attempt(ask);
  // Nobody sees the flow while the app is in the background, so the device isn't asked.
  setDurableInterval(name, () => isActive() && attempt(ask), everyMs);
  return stop;
}

/** Ends all streams, whoever has started them. */
export function stopStreams(): void {
  for (const stop of streams.keys()) stop();
}

let stopShown: (() => void) | undefined;

/** Shows the device's flow on its dial. */
export function showFlow(device: DeviceRecord): void {
  stopShown?.();
  write(['flow', device.id], { 'show?': true, 'loading?': true });
  stopShown = startStream(device);
}

/** The dial doesn't show the device's flow any more. */
export function endFlow(deviceId: string): void {
  if (read(['flow', deviceId]) !== undefined) stopShown?.();
  clear(['flow', deviceId]);
}
