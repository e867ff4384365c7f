/*
 * Shows the name of the current zone and, below it, one more line at most: what holds the zone
 * back or which zone follows. All of it comes from a single tracked status, so the lines belong to
 * the same moment. Nothing is drawn when the device isn't watering.
 */
import { type RunInProgress, metaWateringStatus } from '@/data/watering-status';
import { zoneName, zoneTextNumberName } from '@/data/device';
import { Text, View } from '@/components/core';
import type { DeviceRecord } from '@/schema/device';
import { humanizeDuration } from '@/util/time';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';

/** What holds the zone back, if anything does. */
const holdOf = ({ inPumpDelay, inRainSensorDelay }: RunInProgress) =>
  inPumpDelay ? 'home.active-pump-delay' : inRainSensorDelay ? 'home.active-rain-sensor' : undefined;

interface ZoneLineProps {
  readonly device: DeviceRecord;
  readonly withNext: boolean;
}

/** Which zone waters now, and what comes after it. */
export function ZoneLine({ device, withNext }: ZoneLineProps) {
  const t = useT();
  const run = useTracked(() => metaWateringStatus(device));
  if (!run.isWatering) return null;
  const { stations, currentStation } = run;
  // A hold takes the place of the next zone, and a pump delay is named before a rain sensor if
  // both apply.
  const hold = holdOf(run);
  // Takes the entry after the current one: with stations 3, 5 and 8 and 5 running, index 1 + 1
  // gives 8. After the last entry the lookup is undefined and the line is left out. If the current
  // station isn't in the list, -1 + 1 gives the first entry.
  const next = withNext
    ? stations[stations.findIndex(({ station }) => station === currentStation) + 1]
    : undefined;
  return (
    <View style="align-center">
      <Text logId="zone" style={['h2', 'text-center']}>
        {zoneTextNumberName(device, currentStation)}
      </Text>
      {hold !== undefined && <Text style={['text', 'semibold', 'text-center']}>{t(hold)}</Text>}
      {hold === undefined && next !== undefined && (
        <Text style={['text-muted', 'text-center']}>
          {t('home.next-zone', zoneName(device, next.station), humanizeDuration({ minutes: next.run_time }))}
        </Text>
      )}
    </View>
  );
}
