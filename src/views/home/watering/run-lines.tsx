/*
 * Draws the lines of text that go with the watering dial: the program's sign beside a name, and
 * the current zone with the one that follows. Both exported components can show the zone through
 * `ZoneName`, so the caller has to match them: with `isShort` set, `ProgramLine` already names the
 * zone and `ZoneLines` would repeat it.
 */
import { Text, View } from '@/components/core';
import { zoneName, zoneTextNumberName } from '@/data/device';
import type { DeviceRecord } from '@/schema/device';
import { ProgramCircle } from '@/components/svg';
import { humanizeDuration } from '@/util/time';
import { nextStation } from '@/data/watering-status';
import { runningProgramName } from './program-name';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';

interface LineProps {
  readonly device: DeviceRecord;
}

const currentStation = ({ status }: DeviceRecord) => status?.watering_status?.current_station;

/**
 * Renders nothing while the status has no current station. The check is against undefined and not
 * for a truthy value, so station 0 still gets its name.
 */
function ZoneName({ device }: LineProps) {
  const station = currentStation(device);
  return (
    station !== undefined && (
      <Text logId="zone" style={['h2', 'text-center']}>
        {zoneTextNumberName(device, station)}
      </Text>
    )
  );
}

/** The sign of the program with its name or, where room is short, with the zone that waters. */
export function ProgramLine({ device, isShort }: LineProps & { readonly isShort: boolean }) {
  // Read even when `isShort` leaves the name out, because hooks have to run in the same order on
  // every render.
  const name = useTracked(() => runningProgramName(device));
  return (
    <View style={['row', 'center-center', { gap: 10 }]}>
      <ProgramCircle program={device.status?.watering_status?.program} size={30} />
      {isShort ? (
        <ZoneName device={device} />
      ) : (
        <Text logId="program-name" style="h2">
          {name}
        </Text>
      )}
    </View>
  );
}

/** Which zone waters now, and what comes after it. */
export function ZoneLines({ device }: LineProps) {
  const t = useT();
  // Without a next station the second line is dropped and the zone's name stands alone.
  const next = useTracked(() => nextStation(device));
  return (
    <View style="align-center">
      <ZoneName device={device} />
      {next !== undefined && (
        <Text style={['text-muted', 'text-center']}>
          {t('home.next-zone', zoneName(device, next.station), humanizeDuration({ minutes: next.run_time }))}
        </Text>
      )}
    </View>
  );
}
