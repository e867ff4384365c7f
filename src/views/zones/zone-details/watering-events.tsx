import { Row, Section } from '@/components/core';
import { lastWateringEventStartTime, nextZoneStartTime } from '@/data/zones';
import type { PartProps } from '../shown-zone';
import { formatDayAndTime } from '@/data/next-start-time';
import { useNow } from '@/components/live';
import { useT } from '@/locales/core';

/** When the zone had water last, and when it gets some again. */
export function WateringEvents({ device, zone }: PartProps) {
  const t = useT();
  const last = useNow(() => lastWateringEventStartTime(device.id, zone.station));
  const next = useNow(() =>
    device.status?.run_mode === 'off' ? undefined : nextZoneStartTime(device, zone),
  );
  const told = (moment: number | undefined, none: string) =>
    moment === undefined ? none : formatDayAndTime(device, moment);
  return (
    <Section title={t('watering-events')}>
      <Row title={t('zone.last-watering')} value={told(last, t('zone.not-watered'))} />
      <Row title={t('zone.next-watering')} value={told(next, t('zone.not-scheduled'))} />
    </Section>
  );
}
