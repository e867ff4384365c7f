/*
 * Renders the remaining time of the current zone as large figures with a caption below, both
 * scaled from the width of the dial. The watering status supplies the time, and its delay flags
 * change the colour and the wording. Nothing is drawn when the device isn't watering.
 */
import { Text, View } from '@/components/core';
import type { DeviceRecord } from '@/schema/device';
import { remainingTime } from '@/components/impl/watering-in-progress/remaining-time';
import { stationHasFlowSensor } from '@/data/device';
import { useIsShown } from '@/components/impl/shown';
import { useT } from '@/locales/core';
import { useWateringStatus } from '@/data/watering-status';

interface TimeLeftProps {
  readonly device: DeviceRecord;
  /** The width of the dial that it stands in: it grows with it. */
  readonly width: number;
}

/** How long the zone still waters, in figures that can be read from afar. */
export function TimeLeft({ device, width }: TimeLeftProps) {
  const t = useT();
  const status = useWateringStatus(device, useIsShown());
  if (!status.isWatering) return null;
  const { figures, spoken } = remainingTime(status);
  // The caption is left out only when the zone has a flow sensor and the dial is 240 wide or less.
  // The accessibility label keeps its wording either way.
  const hasRoom = width > 240 || !stationHasFlowSensor(device, status.currentStation);
  const isLong = figures.length > 5;
  // Longer figures take a smaller share of the width so that they still fit: on a dial 300 wide,
  // five characters get a size of 54 and six or more get 42.
  const fontSize = width * (isLong ? 0.14 : 0.18);
  const color = status.inPumpDelay || status.inRainSensorDelay ? 'text-text' : 'text-white';
  // A pump delay decides the caption before the length does, as the time then runs until watering
  // starts.
  const what = status.inPumpDelay ? 'home.until-it-starts' : isLong ? 'left' : 'home.minutes-left';
  return (
    <View
      accessible
      accessibilityLabel={`${spoken} ${t(status.inPumpDelay ? what : 'left')}`}
      style="align-center"
    >
      <Text
        logId="runtime"
        allowFontScaling={false}
        style={['bold', 'tabular', color, { fontSize, lineHeight: fontSize * 1.15 }]}
      >
        {figures}
      </Text>
      {hasRoom && (
        <Text allowFontScaling={false} style={[color, { fontSize: Math.max(12, width * 0.045) }]}>
          {t(what)}
        </Text>
      )}
    </View>
  );
}
