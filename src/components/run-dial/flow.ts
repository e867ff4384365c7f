import { endFlow, showFlow } from '@/data/flow-data';
import { read, useRead, write } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { stationHasFlowSensor } from '@/data/device';
import { useEffect } from 'react';
import { waitFor } from '@/lib/socket';

/** Shows the flow of the station, or hides what is shown; a station without a sensor has none to show. */
export function toggleFlow(device: DeviceRecord, station: number): void {
  if (read(['flow', device.id, 'show?']) === true) endFlow(device.id);
  else if (stationHasFlowSensor(device, station)) showFlow(device);
}

/** What the dial shows of the device's flow: it is loading until the device sends its first report. */
export function useFlow(deviceId: string): { readonly isShown: boolean; readonly isLoading: boolean } {
  const record = useRead(['flow', deviceId]);
  const isLoading = record?.['loading?'] === true;
  useEffect(() => {
    if (!isLoading) return undefined;
    const visit = new AbortController();
    waitFor(deviceId, 'flow_sensor_state_changed', { signal: visit.signal }).then(
      () => write(['flow', deviceId, 'loading?'], false),
      () => {},
    );
    return () => visit.abort();
  }, [deviceId, isLoading]);
  return { isShown: record?.['show?'] === true, isLoading };
}
