/*
 * Draws the zone that waters now, with its photo, its name and a bar for the time. The bar follows
 * the run in the props, so it moves on when the parent passes a newer one. In a pump delay the bar
 * and both texts below it tell of the pump instead of the zone. In a rain sensor delay the line
 * under the name says so in place of the flow.
 */
import { Icon, Pressable, ProgressBar, Text, View } from '@/components/core';
import { stationHasFlowSensor, zoneTextNumberName } from '@/data/device';
import type { DeviceRecord } from '@/schema/device';
import { FlowLine } from './flow-line';
import type { RunInProgress } from '@/data/watering-status';
import { ZonePhoto } from './zone-photo';
import { humanizeDuration } from '@/util/time';
import { navigate } from '@/lib/navigation';
import { shortDuration } from '@/data/home/short-duration';
import { useT } from '@/locales/core';

/**
 * The run is one in progress: ActiveProgram, for example, passes its run on only after it has seen
 * that isWatering is true.
 */
export interface RunProps {
  readonly device: DeviceRecord;
  readonly run: RunInProgress;
}

interface CurrentZoneProps extends RunProps {
  /** A press opens all zones of the run. */
  readonly opensRun: boolean;
}

/** "12 min 18 s": figures with a colon alone would read as a time of day. */
const timeLeft = (minutes: number) => shortDuration({ seconds: Math.ceil(minutes * 60 - 0.01) });

/** How far the zone has come, or else its pump. */
function Progress({ run }: Pick<RunProps, 'run'>) {
  const t = useT();
  // A delay time that is not given counts as 0. Times left are rounded up to full seconds, less a
  // hundredth, so that a tiny error in the fraction adds no second: 12.3 minutes make 738 seconds,
  // 737.99 after the deduction, and 738 again when rounded up, which is 12 min 18 s.
  const { inPumpDelay, minsRemainingThisDelay = 0, stationElapsedMins, minsRemainingThisStation } = run;
  // The length is the sum of both parts, so bar and text agree: 3 minutes gone and 9 left make 12,
  // and the bar stands at 3 / 12 = 0.25. In a pump delay the bar takes degrees out of 360 instead,
  // where 90 gives 0.25 too.
  const runTime = stationElapsedMins + minsRemainingThisStation;
  return (
    <View style={{ gap: 6 }}>
      <ProgressBar
        color="water-fill"
        progress={inPumpDelay ? run.delayDegrees / 360 : stationElapsedMins / runTime}
        accessibilityLabel={t(inPumpDelay ? 'home.active-pump-delay' : 'home.zone-progress')}
      />
      <View style={['row', 'justify-between', { gap: 12 }]}>
        <Text style={['semibold', 'tabular']}>
          {inPumpDelay
            ? t('home.active-pump-delay')
            : t('home-screen.delay.left', timeLeft(minsRemainingThisStation))}
        </Text>
        <Text style={['text-muted', 'tabular']}>
          {inPumpDelay
            ? timeLeft(minsRemainingThisDelay)
            : t('home.of-time', humanizeDuration({ minutes: runTime }))}
        </Text>
      </View>
    </View>
  );
}

/** The zone that waters now. */
export function CurrentZone({ device, run, opensRun }: CurrentZoneProps) {
  const t = useT();
  // Photo, name and flow sensor all go by this one station, so they can't speak of different
  // zones.
  const station = run.currentStation;
  // Nothing flows before the pump runs.
  const hasFlow = stationHasFlowSensor(device, station) && !run.inPumpDelay;
  // The rain sensor is asked before the flow, so a suspended zone says so even if it has a flow
  // sensor. Without opensRun the press is disabled and the arrow is gone, so that nothing promises
  // a way on.
  return (
    <View style={{ gap: 12 }}>
      <View style={['row', 'align-center', { gap: 12 }]}>
        <ZonePhoto device={device} station={station} />
        <Pressable
          fades
          logId="open-run"
          disabled={!opensRun}
          onPress={() => navigate('home.active-program-details', { device_id: device.id })}
          style={['row', 'flex-1', { gap: 8 }]}
        >
          <View style="flex-1">
            <Text style="h2">{zoneTextNumberName(device, station)}</Text>
            {run.inRainSensorDelay ? (
              <Text style={['semibold', 'text-water']}>{t('home.active-rain-sensor.suspended')}</Text>
            ) : (
              hasFlow && <FlowLine device={device} />
            )}
          </View>
          {opensRun && <Icon name="chevron-right" style="color-muted" accessibilityLabel="" />}
        </Pressable>
      </View>
      <Progress run={run} />
    </View>
  );
}
