import { SectionTitle, Text, View, ZoneImage } from '@/components/core';
import { format, humanizeDuration, now, setZone } from '@/util/time';
import { safeZone, zoneName, zoneTextNumber } from '@/data/device';
import type { DeviceRecord } from '@/schema/device';
import type { StationRun } from '@/data/schedule/types';
import { useT } from '@/locales/core';

interface ZoneRunRowProps {
  readonly device: DeviceRecord;
  readonly run: StationRun;
  /** Tells the day with the start, for what is still to come. */
  readonly withDay?: boolean;
}

/** "Sat, 5:30 AM – 5:44 AM", by the garden's clock. Today needs no name, an end on another day has its own. */
function times(device: DeviceRecord, { start, end }: StationRun, withDay: boolean): string {
  const [first, last] = [setZone(start, device), setZone(end, device)];
  const isToday = first.hasSame(now(device), 'day');
  return `${format(first, withDay && !isToday ? "EEE',' t" : 't')} – ${format(last, last.hasSame(first, 'day') ? 't' : 'EEE t')}`;
}

/** When a zone gets its water, and how long. */
function ZoneRunRow({ device, run, withDay = false }: ZoneRunRowProps) {
  const t = useT();
  const { station } = run;
  const name = zoneName(device, station);
  const number = zoneTextNumber(station);
  const pumps = safeZone(device, station)?.pump_ids ?? [];
  const details = [
    device.num_stations !== 1 && name !== number && number,
    humanizeDuration({ minutes: run.run_time }),
    pumps.length > 0 && t('device-details.master-pump-assigned', pumps.map(id => id + 1).join(', ')),
  ];
  return (
    <View logId="zone-run" style={['card', 'row', 'align-center', { gap: 12 }]}>
      <ZoneImage device={device} zone={station} style={{ width: 64, height: 64 }} />
      <View style="flex-1">
        <Text style="h2">{name}</Text>
        <Text style="text-muted">{details.filter(Boolean).join(' · ')}</Text>
        <Text>{times(device, run, withDay)}</Text>
      </View>
    </View>
  );
}

interface ZoneRunsProps {
  readonly title: string;
  readonly device: DeviceRecord;
  readonly runs: readonly StationRun[];
  readonly withDay?: boolean;
}

/** The runs of some zones below each other; nothing without any. */
export const ZoneRuns = ({ title, runs, ...props }: ZoneRunsProps) =>
  runs.length > 0 && (
    <View style={{ gap: 8 }}>
      <SectionTitle>{title}</SectionTitle>
      {runs.map(run => (
        <ZoneRunRow key={`${run.station} ${run.start}`} {...props} run={run} />
      ))}
    </View>
  );
