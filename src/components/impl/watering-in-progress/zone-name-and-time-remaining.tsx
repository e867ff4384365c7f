import { formatDuration, humanizeDuration } from '@/util/time';
import { Text, TextPart } from '../../text';
import type { DeviceRecord } from '@/schema/device';
import { View } from '../../view';
import { useIsShown } from '../shown';
import { useT } from '@/locales/core';
import { useWateringStatus } from '@/data/watering-status';
import { zoneTextNumberName } from '@/data/device';

/** Which zone waters, or that its pump starts, and how long that still takes. */
export function ZoneNameAndTimeRemaining({ device }: { readonly device: DeviceRecord }) {
  const t = useT();
  const status = useWateringStatus(device, useIsShown());
  if (!status.isWatering) return null;
  const { inPumpDelay, minsRemainingThisDelay = 0, minsRemainingThisStation, currentStation } = status;
  const minutes = inPumpDelay ? minsRemainingThisDelay : minsRemainingThisStation;
  // A little less than a second too much is an error of the arithmetic, not time.
  const seconds = Math.ceil(minutes * 60 - 0.01);
  return (
    <View style="align-center">
      <Text logId="zone" style={['h2', 'text-center']}>
        {inPumpDelay ? t('home.active-zone-delay') : zoneTextNumberName(device, currentStation)}
      </Text>
      <Text
        logId="runtime"
        accessibilityLabel={`${humanizeDuration({ seconds })} ${t('left')}`}
        style={['fs-40', 'bold', 'tabular', 'text-center']}
      >
        {formatDuration({ seconds }, seconds >= 3600 ? 'h:mm:ss' : 'mm:ss')}
        <TextPart style={['fs-17', 'text-muted', 'font-weight-normal']}> {t('left')}</TextPart>
      </Text>
    </View>
  );
}
