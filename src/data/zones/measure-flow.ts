import { eventsToFlowData, flowDurationSec, startStream } from '@/data/flow-data';
import { followTest, isTesting } from './test-run';
import type { FlowData } from '@/schema/watering';
import type { ZoneParams } from '@/schema/routes';
import { readDevice } from '@/db/core';
import { readEvent } from '@/data/socket/read-event';
import { waitFor } from '@/lib/socket';

/** How long a zone waters for its flow to be measured. */
export const flowTestMinutes = flowDurationSec / 60;

/**
 * Measures the flow of a zone whose test the device has just confirmed. Only what this device reports while it waters
 * this zone counts. Rejects with the signal.
 */
export async function measureFlow(
  shown: ZoneParams,
  signal: AbortSignal,
  onReport: (report: FlowData) => void,
): Promise<FlowData> {
  const reports: FlowData[] = [];
  const listening = new AbortController();
  const hear = waitFor(
    shown.device_id,
    payload => {
      const report = readEvent(payload);
      if (report?.event === 'flow_sensor_state_changed' && isTesting(shown)) {
        reports.push(report);
        onReport(report);
      }
      return false;
    },
    { signal: listening.signal },
  );
  hear.catch(() => undefined);
  const stopStream = startStream(readDevice(shown.device_id));
  try {
    await followTest(shown, flowTestMinutes, signal);
  } finally {
    listening.abort();
    stopStream();
  }
  return eventsToFlowData(reports);
}
