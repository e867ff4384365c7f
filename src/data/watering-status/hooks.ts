import { type MetaWateringStatus, metaWateringStatus } from './meta';
import { useEffect, useState } from 'react';
import type { DeviceRecord } from '@/schema/device';
import { createCountdown } from './countdown';
import { getPumpRuntimesForStations } from '@/util/pumps';
import { useTracked } from '@/db/core';

const minuteMs = 60_000;

/** The time, again every second while the component is shown. */
function useNow(): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, []);
  return now;
}

/** How long the pumps can still keep the run waiting, in minutes. */
function pumpTimeAhead(device: DeviceRecord, meta: MetaWateringStatus): number {
  if (!meta.isWatering) return 0;
  const current = meta.stations.findIndex(({ station }) => station === meta.currentStation);
  const zones = meta.stations
    .slice(current)
    .flatMap(({ station }) => device.zones?.find(zone => zone.station === station) ?? []);
  return getPumpRuntimesForStations({ zones, pumps: device.pumps });
}

/** The device's run as it is this second, with a countdown to its end in milliseconds. */
export function useWateringStatus(
  device: DeviceRecord,
): MetaWateringStatus & { readonly countdownClockMillis: number } {
  const now = useNow();
  const [countdown] = useState(createCountdown);
  const meta = useTracked(() => metaWateringStatus(device, now));
  const left = meta.isWatering ? meta.totalRuntime - meta.totalElapsedMins : 0;
  return {
    ...meta,
    countdownClockMillis: countdown(left * minuteMs, pumpTimeAhead(device, meta) * minuteMs, now),
  };
}
