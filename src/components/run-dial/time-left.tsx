import type { DeviceRecord } from '@/schema/device';
import type { RunInProgress } from '@/data/watering-status';
import { Text } from '../text';
import { View } from '../view';
import { remainingTime } from './remaining-time';
import { stationHasFlowSensor } from '@/data/device';
import { useT } from '@/locales/core';

/** What the time is for: the zone, unless something holds it back. */
function purposeOf({ inPumpDelay, inRainSensorDelay }: RunInProgress, isLong: boolean) {
  if (inPumpDelay) return 'home.active-pump-delay';
  if (inRainSensorDelay) return 'home.active-rain-sensor';
  return isLong ? 'left' : 'home.minutes-left';
}

interface TimeLeftProps {
  readonly device: DeviceRecord;
  readonly run: RunInProgress;
  /** The width of the dial that it stands in: it grows with it. */
  readonly width: number;
}

/** How long it still takes, in figures that can be read from afar. */
export function TimeLeft({ device, run, width }: TimeLeftProps) {
  const t = useT();
  const isHeld = run.inPumpDelay || run.inRainSensorDelay;
  const { figures, spoken } = remainingTime(run);
  const isLong = figures.length > 5;
  const fontSize = width * (isLong ? 0.14 : 0.18);
  const color = isHeld ? 'text-text' : 'text-white';
  // On a small dial the flow needs the room.
  const hasRoom = isHeld || width > 240 || !stationHasFlowSensor(device, run.currentStation);
  return (
    <View accessible accessibilityLabel={`${spoken} ${t('left')}`} style="align-center">
      <Text
        logId="runtime"
        allowFontScaling={false}
        style={['bold', 'tabular', color, { fontSize, lineHeight: fontSize * 1.15 }]}
      >
        {figures}
      </Text>
      {hasRoom && (
        <Text
          allowFontScaling={false}
          style={[color, 'text-center', { fontSize: Math.max(12, width * 0.045) }]}
        >
          {t(purposeOf(run, isLong))}
        </Text>
      )}
    </View>
  );
}
