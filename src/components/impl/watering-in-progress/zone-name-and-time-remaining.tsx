/*
 * Draws the heading and the countdown of a running device from its watering status, and nothing
 * while it does not water. One helper gives the time twice, as figures to see and as words for a
 * screen reader.
 */
import { Text, TextPart } from '../../text';
import type { DeviceRecord } from '@/schema/device';
import { View } from '../../view';
import { remainingTime } from './remaining-time';
import { useIsShown } from '../shown';
import { useT } from '@/locales/core';
import { useWateringStatus } from '@/data/watering-status';
import { zoneTextNumberName } from '@/data/device';

/** Which zone waters, or that its pump starts, and how long that still takes. */
export function ZoneNameAndTimeRemaining({ device }: { readonly device: DeviceRecord }) {
  const t = useT();
  // Both hooks stand before the early return, because React needs the same hooks in each render.
  // The flag says whether this screen has the focus.
  const status = useWateringStatus(device, useIsShown());
  if (!status.isWatering) return null;
  const { figures, spoken } = remainingTime(status);
  return (
    <View style="align-center">
      <Text logId="zone" style={['h2', 'text-center']}>
        {status.inPumpDelay ? t('home.active-zone-delay') : zoneTextNumberName(device, status.currentStation)}
      </Text>
      <Text
        logId="runtime"
        accessibilityLabel={`${spoken} ${t('left')}`}
        style={['fs-40', 'bold', 'tabular', 'text-center']}
      >
        {figures}
        <TextPart style={['fs-17', 'text-muted', 'font-weight-normal']}> {t('left')}</TextPart>
      </Text>
    </View>
  );
}
