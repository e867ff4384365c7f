import { type MetaWateringStatus, metaWateringStatus } from './meta';
import { currentSecond, onSecond } from './seconds';
import { useMemo, useState, useSyncExternalStore } from 'react';
import type { DeviceRecord } from '@/schema/device';
import { createCountdown } from './countdown';
import { getPumpRuntimesForStations } from '@/util/pumps';
import { minuteMs } from '@/util/wall-clock';
import { useTracked } from '@/db/core';

const never = () => () => {};

/**
 * What a function says of the store at this moment, for what also changes with time alone, as when a delay runs
 * out. The function is asked each second while the component is shown; it draws only when the answer is another.
 * The second is handed to it: React asks again after each drawing, and draws without end when the answer is another
 * by then, as it is where the function looks at the clock and the phone took a moment to draw.
 */
export function useAtThisSecond<Answer extends string | number | boolean | undefined>(
  compute: (now: number) => Answer,
  isShown = true,
): Answer {
  const atThisSecond = () => compute(currentSecond());
  useTracked(atThisSecond);
  return useSyncExternalStore(isShown ? onSecond : never, atThisSecond);
}

/** How long the pumps can still keep the run waiting, in minutes. */
function pumpTimeAhead(device: DeviceRecord, meta: MetaWateringStatus): number {
  if (!meta.isWatering) return 0;
  const zones = meta.stations
    .slice(meta.inPumpDelay ? meta.turn : meta.turn + 1)
    .flatMap(({ station }) => device.zones?.find(zone => zone.station === station) ?? []);
  return getPumpRuntimesForStations({ zones, pumps: device.pumps });
}

/**
 * The device's run as it is this second, with a countdown to its end in milliseconds. Say when the component is
 * not to be seen, as behind another screen: it then draws only with the device.
 */
export function useWateringStatus(
  device: DeviceRecord,
  isShown = true,
): MetaWateringStatus & { readonly countdownClockMillis: number } {
  const now = useSyncExternalStore(isShown ? onSecond : never, currentSecond);
  const [countdown] = useState(createCountdown);
  const meta = useTracked(() => metaWateringStatus(device, now));
  const left = meta.isWatering ? meta.totalRuntime - meta.totalElapsedMins : 0;
  const countdownClockMillis = countdown(left * minuteMs, pumpTimeAhead(device, meta) * minuteMs, now);
  return useMemo(() => ({ ...meta, countdownClockMillis }), [meta, countdownClockMillis]);
}
