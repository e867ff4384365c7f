import { DialRing, centerShare } from './dial-ring';
import { useEffect, useEffectEvent, useState } from 'react';
import { Delay } from './delay';
import type { DeviceRecord } from '@/schema/device';
import { Measured } from '../measured';
import type { MetaWateringStatus } from '@/data/watering-status';
import { TimeLeft } from './time-left';
import { View } from '../view';
import { ZoneButton } from './zone-button';
import { toPercent } from '@/util/math';
import { useRun } from '../live';
import { useT } from '@/locales/core';

interface WateringInProgressCircleProps {
  readonly device: DeviceRecord;
  /** Hears the run's state each second while the dial is seen. What it sets draws again as often. */
  readonly onChange?: (status: MetaWateringStatus) => void;
  /** Runs before a press on the middle shows or hides the flow. */
  readonly onPress?: () => unknown;
}

/**
 * The dial of a device that waters: how far its run has come, station by station, and how long the zone that waters
 * now still takes.
 */
export function WateringInProgressCircle({ device, onChange, onPress }: WateringInProgressCircleProps) {
  const t = useT();
  const status = useRun(device);
  const tell = useEffectEvent(() => onChange?.(status));
  useEffect(() => tell(), [status]);

  const [width, setWidth] = useState(0);
  const run = status.isWatering ? status : undefined;
  const time = run && width > 0 && <TimeLeft device={device} run={run} width={width} />;
  return (
    <Measured
      style={['w-100%', 'ar-1', 'align-self-center', 'center-center', { maxWidth: 340, maxHeight: '100%' }]}
      onSize={setWidth}
    >
      <View
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={t('home.watering-progress')}
        accessibilityValue={{ min: 0, max: 100, now: toPercent((run?.degrees ?? 0) / 360) }}
        style="absolute-fill"
      >
        {width > 0 && <DialRing status={run} width={width} />}
      </View>
      {run !== undefined && (
        <View style={{ width: `${centerShare * 100}%` }}>
          {run.inPumpDelay || run.inRainSensorDelay ? (
            <Delay degrees={run.delayDegrees}>{time}</Delay>
          ) : (
            <ZoneButton device={device} station={run.currentStation} onPress={onPress}>
              {time}
            </ZoneButton>
          )}
        </View>
      )}
    </Measured>
  );
}
