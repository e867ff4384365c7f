/*
 * Tells for one zone and one day when it is watered and how the moisture of its soil changes. The
 * report gives the zone's number, by which its name, image and soil settings are found, while the
 * runs give the times and are added up for the total. Without runs a short text takes their place:
 * a dash if the day is missing, else a hint at a newer kind of program or that there is no
 * watering. The soil part appears if isSoilTold agrees for the zone.
 */
import { type ReactNode, memo } from 'react';
import { Text, View, ZoneImage } from '@/components/core';
import { type ZoneDay, isDayMissing } from '@/data/calendar';
import { hasNewerProgram, isSoilTold } from '@/data/zones';
import { readDevice, useTracked } from '@/db/core';
import { setZone, toLocaleString } from '@/util/time';
import { tDecimals, t as textOf, useT } from '@/locales/core';
import { zoneName, zoneTextNumber } from '@/data/device';
import type { DeviceRecord } from '@/schema/device';
import { ProgramDots } from '@/components/svg';
import type { StyleRef } from '@/styles/theme';
import { shortDuration } from '@/data/home/short-duration';
import { todayAt } from '@/util/wall-clock';

interface LineProps {
  readonly label: string;
  readonly value: string;
  /**
   * Drawn before the label and not part of what a screen reader says, which is the label and the
   * value.
   */
  readonly sign?: ReactNode;
  /** The last of a list, which sums it up. */
  readonly isSum?: boolean;
}

/**
 * Added to the last line of a list, to set it apart from the lines that it sums up.
 */
const sum: StyleRef = ['pt-10', 'mt-4', 'border-top-1', 'border-top-line'];

const Line = ({ label, value, sign, isSum = false }: LineProps) => (
  <View
    accessible
    accessibilityLabel={`${label} ${value}`}
    style={['row', 'align-center', { gap: 8, minHeight: 26 }, isSum && sum]}
  >
    {sign}
    <Text style={['flex-1', isSum && 'semibold']}>{label}</Text>
    <Text style={['tabular', isSum && 'semibold']}>{value}</Text>
  </View>
);

const Title = ({ children }: { readonly children: string }) => (
  <Text style={['caption', 'semibold', 'mt-10']}>{children}</Text>
);

/**
 * Less than a sixtieth of a minute is less than a second and is written as 0 minutes: 0.01 minutes
 * is 0.6 seconds. This is a plain function and no component, so it uses textOf instead of the
 * hook.
 */
const runTime = (minutes: number) =>
  minutes < 1 / 60 ? textOf('programs.x-minutes', 0) : shortDuration({ minutes });

/** What a report says in inches, with its sign; 0 is a value as well. */
const depth = (value: unknown, sign = '') =>
  typeof value === 'number' ? tDecimals('units/in:cm', value, 2, sign) : '–';

interface ZoneReportCardProps extends ZoneDay {
  readonly device: DeviceRecord;
  readonly day: number;
}

/** When a zone is watered on the day, and what became of the water in its soil. */
export const ZoneReportCard = memo(function ZoneReportCard(props: ZoneReportCardProps) {
  const { device, day, report, runs } = props;
  const t = useT();
  // The moisture figures are shown as reported: the ending one isn't worked out here from the
  // others, and the plus and minus signs are passed along just for display.
  const { station, starting_moisture, effective_irrigation, effective_rainfall, etc, ending_moisture } =
    report;
  // Past days stop at the comparison, so a newer program is looked for just from today on.
  const isNewer = useTracked(() => day >= todayAt(device) && hasNewerProgram(device.id, station));
  // The device is drawn here without its status, which tells how long the cloud has heard it.
  const isMissing = useTracked(() => isDayMissing(readDevice(device.id), day));
  // Matters when there are no runs, and even then a missing day shows a dash instead of this text.
  const none = isNewer ? 'programs.newer-kind' : 'calendar.no-watering';
  // Adds the exact minutes, not the rounded texts of the lines: two runs of 0.01 minutes each read
  // as 0, but their sum of 0.02 is above the limit in runTime.
  const minutes = runs.reduce((total, { run_time }) => total + run_time, 0);
  return (
    <View style={['ph-16', { paddingBottom: 12 }]}>
      <View logId={`zone-report-${station}`} style="card">
        <View style={['row', 'align-center', { gap: 12 }]}>
          <ZoneImage device={device} zone={station} style={{ width: 56, height: 56 }} />
          <View style="flex-1">
            {device.num_stations !== 1 && <Text style="caption">{zoneTextNumber(station)}</Text>}
            <Text accessibilityRole="header" style="h2">
              {zoneName(device, station)}
            </Text>
          </View>
        </View>
        <Title>{t('calendar.run-times')}</Title>
        {runs.map(({ program, start, run_time }) => (
          <Line
            key={start}
            sign={<ProgramDots programs={[program]} />}
            label={toLocaleString(setZone(start, device), 'TIME_SIMPLE')}
            value={runTime(run_time)}
          />
        ))}
        {runs.length === 0 ? (
          <Text style="text-muted">{isMissing ? '–' : t(none)}</Text>
        ) : (
          <Line isSum label={t('total')} value={runTime(minutes)} />
        )}
        {isSoilTold(device.zones?.find(zone => zone.station === station)) && (
          <>
            <Title>{t('calendar.moisture-levels')}</Title>
            <Line label={t('calendar.beginning-moisture')} value={depth(starting_moisture)} />
            <Line label={t('calendar.irrigation')} value={depth(effective_irrigation, '+')} />
            <Line label={t('calendar.rainfall')} value={depth(effective_rainfall, '+')} />
            <Line label={t('calendar.plant-water-use')} value={depth(etc, '-')} />
            <Line isSum label={t('calendar.ending-moisture')} value={depth(ending_moisture)} />
          </>
        )}
      </View>
    </View>
  );
});
