/*
 * Tells when the zone was last watered and when it is next, or says why there is no moment to
 * tell. A missing moment has several causes, so what has been fetched and what the device is set
 * to decide the words in its place.
 */
import { Row, Section } from '@/components/core';
import { type TextKey, useT } from '@/locales/core';
import { areProgramsKnown, isFetched } from '@/data/fetch';
import { hasNewerProgram, lastWateringEventStartTime, nextZoneStartTime } from '@/data/zones';
import type { PartProps } from '../shown-zone';
import { formatDayAndTime } from '@/data/next-start-time';
import { isUnheard } from '@/data/device';
import { minuteMs } from '@/util/wall-clock';
import { useNow } from '@/components/live';
import { useTracked } from '@/db/core';

/** When the zone had water last, and when it gets some again. */
export function WateringEvents({ device, zone }: PartProps) {
  const t = useT();
  const last = useNow(() => lastWateringEventStartTime(device.id, zone.station));
  const isOff = device.status?.run_mode === 'off';
  // Rounded down to whole minutes, so the next start is searched for once a minute and not on each
  // tick.
  const minute = useNow(now => Math.floor(now / minuteMs));
  const next = useTracked(() => nextZoneStartTime(device, zone, minute * minuteMs));
  const isSmart = zone.smart_watering_enabled === true && !isOff;
  const isPastKnown = useTracked(() => !isUnheard(device) && isFetched('watering_events', device.id));
  const areKnown = useTracked(() => areProgramsKnown(device.id));
  const isNewer = useTracked(() => !isOff && hasNewerProgram(device.id, zone.station));
  // The order matters: programs that aren't known or are outdated make any statement unfounded, so
  // “unknown” comes before smart watering, and “not scheduled” is what remains.
  const none = !areKnown || isNewer ? 'unknown' : isSmart ? 'zone.smart-next' : 'zone.not-scheduled';
  const told = (moment: number | undefined, otherwise: TextKey) =>
    moment === undefined ? t(otherwise) : formatDayAndTime(device, moment);
  return (
    <Section title={t('watering-events')}>
      <Row title={t('zone.last-watering')} value={told(last, isPastKnown ? 'zone.not-watered' : 'unknown')} />
      <Row title={t('zone.next-watering')} value={told(next, none)} />
    </Section>
  );
}
