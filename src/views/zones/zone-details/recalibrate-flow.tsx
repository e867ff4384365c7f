/*
 * Runs a flow test on one zone and lets people save what it measured. A press on start waters the
 * station through useTestWater, then follows the measurement: reports replace the latest one until
 * a result takes their place. The result decides which notice is shown and whether it can be
 * saved. Leaving the screen or starting again ends the following, so an old test can't write into
 * a new one.
 */
import { Button, Notice, OutlineButton, Page, RedButton, Row, Section, Text, View } from '@/components/core';
import { Circle, ProgressCircle } from '@/components/svg';
import { type TextKey, useT } from '@/locales/core';
import { changeZone, flowTestMinutes, measureFlow } from '@/data/zones';
import { isEnoughRunTime, meetsMinFlow, stationMinimumFlow } from '@/data/flow-data';
import { useIsWatering, useRun } from '@/components/live';
import type { FlowData } from '@/schema/watering';
import { Newest } from '@/util/newest';
import { NowWatering } from '../now-watering';
import type { PartProps } from '../shown-zone';
import { aboutZone } from '../about-zone';
import { countdownText } from '@/components/status/countdown';
import { deviceIsa } from '@/models/device-models';
import { goBack } from '@/lib/navigation';
import { stationHasPump } from '@/util/pumps';
import { useAttempt } from '@/components/attempt';
import { useState } from 'react';
import { useTestWater } from '../use-test-water';
import { visitSignal } from '@/components/screen/current-visit';

/** One measurement: what was reported last, and what came of it once it is over. */
interface Measurement {
  /**
   * The two are not set together: each update replaces the whole object, so the live rows vanish
   * when the result arrives, and {} is the state before a first report.
   */
  readonly latest?: FlowData;
  readonly flow?: FlowData;
}

/** The zone's number or, while it waters, how long it still does. */
function Countdown({ device, zone }: PartProps) {
  const t = useT();
  const run = useRun(device);
  if (!run.isWatering) {
    return (
      <Circle size={140} style={['align-self-center', 'bg-program-a', 'text-white', 'bold']}>
        {zone.station}
      </Circle>
    );
  }
  // With 1.5 minutes to go and 0.5 elapsed, left is 90 and total 120 seconds, so the ring is 1 -
  // 90 / 120 = 25 % full. The text gets 90,000, as countdownText is given milliseconds.
  const left = Math.ceil(run.minsRemainingThisStation * 60);
  const total = left + run.stationElapsedMins * 60;
  return (
    <ProgressCircle
      radius={70}
      strokeWidth={18}
      percentComplete={total > 0 ? 1 - left / total : 0}
      accessibilityLabel={t('home.zone-progress')}
    >
      <Text style={['fs-30', 'bold', 'tabular']}>{countdownText(left * 1000)}</Text>
    </ProgressCircle>
  );
}

/**
 * The hose tap is checked first, so a device with that feature gets its help even if the station
 * has a pump.
 */
function helpOn({ device, zone }: PartProps): TextKey {
  const help = 'onboarding.zone-test.help-message';
  if (deviceIsa(device, 'device-feature/hose-tap')) return `${help}-hose-tap`;
  return stationHasPump(device, zone.station) ? `${help}-pump` : help;
}

/**
 * Run time is judged before flow. Otherwise a test that was stopped early could be reported as a
 * flow that is too low.
 */
function Result({ device, zone, flow }: PartProps & { readonly flow: FlowData }) {
  const t = useT();
  // A measurement that was cut short says nothing about the valve.
  if (!isEnoughRunTime(flow)) return <Notice look="warning">{t('zone.recalibration.too-short')}</Notice>;
  return meetsMinFlow(device, zone, flow) ? (
    <Notice look="leaf">
      {t('zone.recalibration.test-finished', t('units/gpm:lpm', flow.flow_rate_gpm))}
    </Notice>
  ) : (
    <Notice look="warning">
      {t('zone.recalibration.flow-too-low-message', t('units/gpm:lpm', stationMinimumFlow(device, zone)))}
    </Notice>
  );
}

function Measuring({ device, zone }: PartProps) {
  const t = useT();
  const [{ latest, flow }, setMeasurement] = useState<Measurement>({});
  // The lazy initializer keeps one instance for the life of the component, so each press ends the
  // test that the same object started.
  const [tests] = useState(() => new Newest());
  const isWatering = useIsWatering(device);
  const { mayWater, start, stop } = useTestWater(device);
  const shown = { device_id: device.id, station: zone.station };
  // Decides both that save is offered and that starting again becomes the lesser button. It
  // implies that flow is defined.
  const isEnough = flow !== undefined && meetsMinFlow(device, zone, flow);

  const follow = (visit: AbortSignal) =>
    tests.run(async newest => {
      // Aborts as soon as either signal does: the visit is over, or this test is no longer the
      // newest.
      const signal = AbortSignal.any([visit, newest]);
      const measured = measureFlow(shown, signal, report => setMeasurement({ latest: report }));
      // A failed or aborted measurement leaves flow undefined, with the last report still on show.
      // Nobody awaits follow, so the rejection has to end here.
      await measured.then(result => setMeasurement({ flow: result })).catch(() => undefined);
    });
  /** A new measurement ends the one before; who leaves wants to know no more. */
  const [, measure] = useAttempt(async () => {
    // Taken before start is awaited, so that the check afterwards concerns the visit in which the
    // button was pressed.
    const visit = visitSignal();
    // The old test ends before the state is emptied; the other way round, a late report could fill
    // it again.
    tests.end();
    setMeasurement({});
    if ((await start(zone.station, flowTestMinutes)) && !visit.aborted) void follow(visit);
  });
  const save = () => {
    changeZone(shown, { flow_data: flow });
    goBack();
  };

  const Start = isEnough ? OutlineButton : Button;
  return (
    <Page
      contentStyle={{ gap: 20 }}
      footer={
        <>
          {(isWatering || mayWater) && (
            <RedButton logId="stop-test" onPress={() => void stop()}>
              {t('stop')}
            </RedButton>
          )}
          {!isWatering && (
            <Start logId="start-test" onPress={measure}>
              {t(flow === undefined ? 'zone.recalibration.start' : 'zone.recalibrate-flow-rate')}
            </Start>
          )}
          {isEnough && (
            <Button logId="RecalibrateFlowNext" onPress={save}>
              {t('save')}
            </Button>
          )}
        </>
      }
    >
      <View style="pt-20">
        <Countdown device={device} zone={zone} />
      </View>
      {isWatering && <NowWatering device={device} />}
      {flow === undefined ? (
        <Text style={['base-text', 'text-center']}>{t(helpOn({ device, zone }))}</Text>
      ) : (
        <Result device={device} zone={zone} flow={flow} />
      )}
      {latest !== undefined && (
        <Section>
          <Row title={t('zone.flow-rate')} value={t('units/gpm:lpm', latest.flow_rate_gpm ?? 0)} />
          <Row title={t('zone.flow-volume')} value={t('units/gal:l', latest.cycle_volume_gal ?? 0)} />
        </Section>
      )}
    </Page>
  );
}

/** Where the flow of a zone is measured anew. */
export const ZoneRecalibrateScreen = aboutZone(Measuring);
