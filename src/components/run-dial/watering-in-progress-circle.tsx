import { DialRing, centerShare } from './dial-ring';
import type { MetaWateringStatus, RunInProgress } from '@/data/watering-status';
import { type ReactNode, createContext, memo, use, useEffect, useEffectEvent, useState } from 'react';
import { Delay } from './delay';
import type { DeviceRecord } from '@/schema/device';
import { Measured } from '../measured';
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

const CurrentRun = createContext<RunInProgress | undefined>(undefined);

/** The ring, which fills from second to second. */
function Progress({ width }: { readonly width: number }) {
  const t = useT();
  const run = use(CurrentRun);
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={t('home.watering-progress')}
      accessibilityValue={{ min: 0, max: 100, now: toPercent((run?.degrees ?? 0) / 360) }}
      style="absolute-fill"
    >
      {width > 0 && <DialRing status={run} width={width} />}
    </View>
  );
}

interface TimeProps {
  readonly device: DeviceRecord;
  readonly width: number;
}

function Time({ device, width }: TimeProps) {
  const run = use(CurrentRun);
  return run !== undefined && width > 0 && <TimeLeft device={device} run={run} width={width} />;
}

function Held({ children }: { readonly children: ReactNode }) {
  return <Delay degrees={use(CurrentRun)?.delayDegrees ?? 0}>{children}</Delay>;
}

interface DialProps extends Pick<WateringInProgressCircleProps, 'device' | 'onPress'> {
  /** The one that waters now. */
  readonly station: number | undefined;
  readonly isHeld: boolean;
}

/** All that stays as it is while a zone waters; the ring and the time in it go on by themselves. */
const Dial = memo(function Dial({ device, station, isHeld, onPress }: DialProps) {
  const [width, setWidth] = useState(0);
  const time = <Time device={device} width={width} />;
  return (
    <Measured
      style={['w-100%', 'ar-1', 'align-self-center', 'center-center', { maxWidth: 340, maxHeight: '100%' }]}
      onSize={setWidth}
    >
      <Progress width={width} />
      {station !== undefined && (
        <View style={{ width: `${centerShare * 100}%` }}>
          {isHeld ? (
            <Held>{time}</Held>
          ) : (
            <ZoneButton device={device} station={station} onPress={onPress}>
              {time}
            </ZoneButton>
          )}
        </View>
      )}
    </Measured>
  );
});

/**
 * The dial of a device that waters: how far its run has come, station by station, and how long the zone that waters
 * now still takes.
 */
export function WateringInProgressCircle({ device, onChange, onPress }: WateringInProgressCircleProps) {
  const status = useRun(device);
  const tell = useEffectEvent(() => onChange?.(status));
  useEffect(() => tell(), [status]);

  const run = status.isWatering ? status : undefined;
  return (
    <CurrentRun value={run}>
      <Dial
        device={device}
        station={run?.currentStation}
        isHeld={run !== undefined && (run.inPumpDelay || run.inRainSensorDelay)}
        onPress={onPress}
      />
    </CurrentRun>
  );
}
