/*
 * Takes the end time of the running station from the device's watering status and hands it to a
 * countdown clock.
 */
import { CountdownClock } from './countdown-clock';
import type { DeviceRecord } from '@/schema/device';
import type { StyleRef } from '@/styles/theme';
import { metaWateringStatus } from '@/data/watering-status';
import { useTracked } from '@/db/core';

interface WateringTimeRemainingProps {
  readonly device: DeviceRecord;
  readonly style?: StyleRef;
}

/** How long the station that waters now goes on; nothing while none does. */
export function WateringTimeRemaining({ device, style }: WateringTimeRemainingProps) {
  const end = useTracked(() => {
    const run = metaWateringStatus(device);
    return run.isWatering ? run.stationEndTime : undefined;
  });
  // Without an end this gives false, which React draws as nothing; a new end starts the clock
  // anew.
  return end !== undefined && <CountdownClock end={end} style={['h1', style]} />;
}
