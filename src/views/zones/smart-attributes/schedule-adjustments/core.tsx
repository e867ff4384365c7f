/*
 * Sums up how the zone is going to be watered and leads to the two screens that adjust it. The
 * figures come from the landscape form in the store, which the month and run time rows read for
 * themselves, so changes made on the other screens show here without being passed back. Nothing is
 * written from here.
 */
import { HelpOn, Page, Row, Section, Text } from '@/components/core';
import { estimatedCycles, smartLandscapeDescriptionPrefix } from '@/data/landscape';
import { MonthsIntervalDays } from './months';
import { RunTimeRow } from './run-time-row';
import type { ZoneParams } from '@/schema/routes';
import { ZoneScreen } from '../../zone-screen';
import { navigate } from '@/lib/navigation';
import { useRead } from '@/db/core';
import { useT } from '@/locales/core';

/** How the zone is going to be watered, and the way to adjust it. */
export function ScheduleAdjustmentsScreen({ device_id, station }: ZoneParams) {
  const t = useT();
  // Undefined when there is no estimate, and the row for it is then left out instead of showing a
  // placeholder.
  const cycles = estimatedCycles(useRead(smartLandscapeDescriptionPrefix) ?? {});
  // Serves both as the props of ZoneScreen and as the route parameters of the two screens below.
  const zone = { device_id, station };
  return (
    <ZoneScreen {...zone}>
      <Page>
        <Text style="text-muted">{t('smart-attributes.adjustment.make-adjustments')}</Text>
        <Section title={t('smart-attributes.days-between-watering')}>
          <MonthsIntervalDays />
          <Row
            title={t('adjust-interval-days')}
            onPress={() => navigate('zones.smart-attributes.schedule-adjustments.adjust-interval-days', zone)}
          />
        </Section>
        <Section title={t('estimated-runtime')}>
          <RunTimeRow />
          {cycles !== undefined && (
            <Row
              title={t('estimated-cycles')}
              text={t('estimated-cycles.explanation')}
              value={t('smart-attributes.schedule-adjustments.estimated-cycles', cycles)}
            />
          )}
          <Row
            title={t('adjust-run-time')}
            onPress={() => navigate('zones.smart-attributes.schedule-adjustments.adjust-run-time', zone)}
          />
        </Section>
        <HelpOn topic="schedule-adjustments" />
      </Page>
    </ZoneScreen>
  );
}
