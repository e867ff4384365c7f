import { clearDurableInterval, setDurableInterval } from '@/lib/durable-interval';
import type { DeviceRecord } from '@/schema/device';
import { clear } from '@/db/core';
import { deviceIsa } from '@/models/device-models';
import { enableFlowSensorEvent } from '@/data/socket/writer';
import { error } from '@/util/log';

/** How long a device reports its flow when it is asked once; a test of a zone waters as long. */
export const flowDurationSec = 30;
export const flowIntervalMs = 1_000;
/** Before the device stops by itself. */
const resendIntervalMs = 25_000;

const intervalName = 'flow-stream';

/** Lets the device report its flow until `stopStream`; one that can't measure it is left alone. */
export function startStream(device: DeviceRecord): void {
  if (!deviceIsa(device, 'device-feature/has-flow-sensor')) return;
  const ask = () => {
    enableFlowSensorEvent(flowDurationSec, flowIntervalMs, device.id).catch(failure =>
      error('Could not ask for the flow:', failure),
    );
  };
  ask();
  setDurableInterval(intervalName, ask, resendIntervalMs);
}

/** The device falls silent by itself soon after. */
export const stopStream = (): void => clearDurableInterval(intervalName);

/** Nobody follows the device's flow any more. */
export function endFlow(deviceId: string): void {
  stopStream();
  clear(['flow', deviceId]);
}
