import type { MetaWateringStatus, RunInProgress } from '@/data/watering-status';
import { DialRing, centerShare } from './dial-ring';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Delay } from './delay';
import type { DeviceRecord } from '@/schema/device';
import { View } from '../../view';
import { ZoneButton } from './zone-button';
import { toPercent } from '@/util/math';
import { useRun } from '../../live';
import { useT } from '@/locales/core';
import { zoneName } from '@/data/device';

interface WateringInProgressCircleProps {
  readonly device: DeviceRecord;
  /** Hears the run's state each second while the dial is seen. What it sets draws again as often. */
  readonly onChange?: (status: MetaWateringStatus) => void;
  /** Runs before a press on the middle shows or hides the flow. */
  readonly onPress?: () => unknown;
  /** Stands in the middle, over the picture of the zone. */
  readonly children?: ReactNode;
}

/** The zone after the one that waters now; undefined when that is the last. */
function nextZone(device: DeviceRecord, { stations, currentStation }: RunInProgress): string | undefined {
  const current = stations.findIndex(({ station }) => station === currentStation);
  const next = stations[current + 1];
  return next === undefined ? undefined : zoneName(device, next.station);
}

function Center({
  device,
  status,
  onPress,
  children,
}: WateringInProgressCircleProps & { readonly status: RunInProgress }) {
  const t = useT();
  const { currentStation, inPumpDelay, inRainSensorDelay, delayDegrees } = status;
  if (!inPumpDelay && !inRainSensorDelay)
    return (
      <ZoneButton device={device} station={currentStation} onPress={onPress}>
        {children}
      </ZoneButton>
    );
  const next = inPumpDelay ? zoneName(device, currentStation) : nextZone(device, status);
  return (
    <Delay
      degrees={delayDegrees}
      title={t(inPumpDelay ? 'home.active-pump-delay' : 'home.active-rain-sensor')}
      next={next === undefined ? undefined : t('home.watering-next-format', next)}
    >
      {children}
    </Delay>
  );
}

/** The dial of a device that waters: how far its run has come, station by station, and what waters now. */
export function WateringInProgressCircle({
  device,
  onChange,
  onPress,
  children,
}: WateringInProgressCircleProps) {
  const t = useT();
  const status = useRun(device);
  const tell = useEffectEvent(() => onChange?.(status));
  useEffect(() => tell(), [status]);

  const run = status.isWatering ? status : undefined;
  return (
    <View
      style={['w-100%', 'ar-1', 'align-self-center', 'center-center', { maxWidth: 340, maxHeight: '100%' }]}
    >
      <View
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={t('home.watering-progress')}
        accessibilityValue={{ min: 0, max: 100, now: toPercent((run?.degrees ?? 0) / 360) }}
        style="absolute-fill"
      >
        <DialRing status={run} />
      </View>
      {run !== undefined && (
        <View style={{ width: `${centerShare * 100}%` }}>
          <Center device={device} status={run} onPress={onPress}>
            {children}
          </Center>
        </View>
      )}
    </View>
  );
}
