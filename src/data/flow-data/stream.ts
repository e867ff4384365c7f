import { clear, read, write } from '@/db/core';
import { clearDurableInterval, setDurableInterval } from '@/lib/durable-interval';
import type { DeviceRecord } from '@/schema/device';
import { deviceIsa } from '@/models/device-models';
import { enableFlowSensorEvent } from '@/data/socket/writer';
import { error } from '@/util/log';
import { isActive } from '@/lib/app-state';

/** How long a device reports its flow when it is asked once; a test of a zone waters as long. */
export const flowDurationSec = 30;
const flowIntervalMs = 1_000;
/** Before the device stops by itself. */
const resendIntervalMs = 25_000;

/** What ends each stream that runs. */
const streams = new Set<() => void>();
let count = 0;

/**
 * Lets the device report its flow until the returned function is called; one that can't measure it is left alone. Who
 * starts a stream ends it: others may follow the same device.
 */
export function startStream(device: DeviceRecord): () => void {
  if (!deviceIsa(device, 'device-feature/has-flow-sensor')) return () => {};
  const name = `flow-stream-${(count += 1)}`;
  const ask = () => {
    enableFlowSensorEvent(flowDurationSec, flowIntervalMs, device.id).catch(failure =>
      error('Could not ask for the flow:', failure),
    );
  };
  // The device falls silent by itself soon after.
  const stop = () => {
    clearDurableInterval(name);
    streams.delete(stop);
  };
  streams.add(stop);
  ask();
  // While nobody sees the app, nobody follows the flow.
  setDurableInterval(name, () => isActive() && ask(), resendIntervalMs);
  return stop;
}

/** Nobody wants to know any more, whoever began. */
export function stopStreams(): void {
  for (const stop of streams) stop();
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
