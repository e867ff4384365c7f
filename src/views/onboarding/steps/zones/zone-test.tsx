/*
 * Runs the test of one zone in onboarding and decides when people go on from it. The entry from
 * useTests picks the wording through momentOf, and the flow decides whether next leads on at once
 * or raises one of two dialogs. next saves a sufficient flow and then calls goOn, while the
 * dialogs call goOn directly and so leave the flow unsaved. On a timer with one station goOn ends
 * the tests itself; on others it opens the naming screen and leaves them alone.
 */
import { Dialog, HeaderTitle, Notice, Text } from '@/components/core';
import { changeNewZone, goOnAfterTests } from '@/data/onboarding/zones/zone-test';
import { closeModal, showModal, useRead } from '@/db/core';
import { isEnoughRunTime, meetsMinFlow, stationMinimumFlow } from '@/data/flow-data';
import { leaveTests, stopTests, testZone } from '@/data/onboarding/zones/test-water';
import type { OnboardingDevice } from '@/schema/onboarding';
import { StepScreen } from '../../step-screen';
import { TestRow } from './test-row';
import type { TextKey } from '@/locales/core';
import type { ZoneTestEntry } from '@/schema/watering';
import { ZoneWheel } from './zone-wheel';
import { clamp } from '@/util/math';
import { humanizeDuration } from '@/util/time';
import { isOpen } from '@/data/zones/test-states';
import { navigate } from '@/lib/navigation';
import { stationHasFlowSensor } from '@/data/device';
import { useAttempt } from '@/components/attempt';
import { useEffect } from 'react';
import { useNow } from '@/components/live';
import { useT } from '@/locales/core';
import { useTests } from './use-tests';

export interface StationParams {
  readonly station: number;
}

/**
 * A station that is not in the device's list still gives a zone with just its number, so callers
 * need no check for undefined.
 */
export const zoneOf = ({ zones = [] }: OnboardingDevice, wanted: number) =>
  zones.find(({ station }) => station === wanted) ?? { station: wanted };

/** Which of the new device's zones it is about. */
export function ZoneTestTitle({ station }: StationParams) {
  const t = useT();
  const { zones = [], num_stations } = useRead('onboarding.current-device') ?? {};
  const place = zones.findIndex(zone => zone.station === station) + 1;
  return (
    <HeaderTitle note={zones.length > 1 ? t('zone-test.count', place, zones.length) : undefined}>
      {t(num_stations === 1 ? 'zone-test-one-station' : 'zone-test')}
    </HeaderTitle>
  );
}

const notMeasuredModal = 'flow-calibration-warning';
const lowFlowModal = 'low-flow-detected';

/** What people read of the zone, by how its test stands; a timer that has but one doesn't count it. */
const questions = {
  before: ['onboarding.zone-test.question', 'onboarding.zone-test.press-test'],
  now: ['onboarding.zone-test.does-it-water', 'onboarding.zone-test.go-and-look'],
  after: ['onboarding.zone-test.did-it-water', 'onboarding.zone-test.if-not'],
  'before-only': ['onboarding.zone-test.only-question', 'zone-test.jnv.instruct-test-zones'],
  'now-only': ['onboarding.zone-test.does-only-water', 'onboarding.zone-test.go-and-look-only'],
  'after-only': ['onboarding.zone-test.did-only-water', 'onboarding.zone-test.if-not'],
} as const satisfies Readonly<Record<string, readonly [TextKey, TextKey]>>;

/**
 * Success is looked at first, so it reads as after, whatever isOpen says of it. An entry that is
 * neither successful nor open reads as before, like no entry at all, and people are asked to start
 * the test.
 */
function momentOf(entry: ZoneTestEntry | undefined): 'before' | 'now' | 'after' {
  if (entry?.status === 'success') return 'after';
  return entry !== undefined && isOpen(entry) ? 'now' : 'before';
}

/** Says how long the test still measures, while the dialog hides the dial. */
function StillMeasuring({ entry }: { readonly entry: ZoneTestEntry }) {
  const t = useT();
  const { 'ends-at': end = 0, seconds: most = 0 } = entry;
  // Rounded up, then held between 1 and the length of the test: 12,300 ms left of a longer test
  // reads as 13 seconds, and a moment past the end still reads as 1. The inner Math.max keeps the
  // upper bound from falling below the lower one when the length is missing.
  const seconds = useNow(now => clamp(Math.ceil((end - now) / 1_000), 1, Math.max(1, most)));
  return (
    <Text style={['base-text', 'tabular']}>
      {t('zone-test.still-measuring', humanizeDuration({ seconds }))}
    </Text>
  );
}

/** Waters the zone for a moment, for people to see which one it is and that it works. */
export function ZoneTestScreen({ station }: StationParams) {
  const t = useT();
  const { device, tests, mayWater } = useTests();
  const entry = tests.entries[station];
  const isOnly = device.num_stations === 1;
  // Moment and suffix join into a key of questions: a running test on a timer with one station
  // gives 'now-only'.
  const [question, why] = questions[`${momentOf(entry)}${isOnly ? '-only' : ''}`];
  const flow = tests.flows?.[station];
  const minimum = t('units/gpm:lpm', stationMinimumFlow(device, station));
  // A flow is called low only once it has run long enough to be judged; until then isLow stays
  // false.
  const isLow = isEnoughRunTime(flow) && !meetsMinFlow(device, station, flow);
  const hasMeter = stationHasFlowSensor(device, station);
  const hasPassed = entry?.status === 'success' && !isLow;
  // A zone without a flow sensor counts as measured, as there is nothing to wait for, so the hint
  // to calibrate doesn't show for it.
  const isMeasured = !hasMeter || isEnoughRunTime(flow);
  const isMeasuring = !isMeasured && entry?.status === 'testing';
  // The measurement can finish while the dialog about it is open. It is then closed from here,
  // since what it warns of no longer holds.
  useEffect(() => {
    if (isMeasured) closeModal(notMeasuredModal);
  }, [isMeasured]);

  const [busy, goOn] = useAttempt(async signal => {
    if (!isOnly) return navigate('onboarding.zone-test.zone-name', { station });
    await leaveTests();
    if (!signal.aborted) await goOnAfterTests();
  });
  const next = () => {
    // A zone with a fault has no flow to measure, as people have read.
    if (hasMeter && entry?.status !== 'failed') {
      // Run time is asked for before low flow, because isLow says nothing until there is enough of
      // it. Either return ends the press with nothing saved.
      if (!isEnoughRunTime(flow)) return showModal(notMeasuredModal);
      if (isLow) return showModal(lowFlowModal);
      changeNewZone(station, { flow_data: flow });
    }
    goOn();
  };
  // Shared by both dialogs, which differ only in the word for going on. The last button follows
  // the entry: while the test runs it just closes the dialog, else it closes it and starts a test.
  const buttonsWith = (later: string) => [
    // No dialog keeps people from the water that runs.
    ...(mayWater ? [{ label: t('stop'), look: 'red', onPress: () => void stopTests() } as const] : []),
    {
      label: later,
      logId: 'go-on-anyway',
      // This calls goOn and not next, which would raise the same dialog again.
      onPress: () => {
        closeModal();
        goOn();
      },
    },
    entry?.status === 'testing'
      ? ({ label: t('onboarding.zone-test.let-it-run'), look: 'main', onPress: closeModal } as const)
      : ({
          label: t(entry === undefined ? 'zone-test.test' : 'zone-test.test-again'),
          look: 'main',
          onPress: () => {
            closeModal();
            void testZone(station);
          },
        } as const),
  ];
  return (
    <StepScreen
      question={t(question, station)}
      why={t(why)}
      beforeRemove={() => void leaveTests()}
      next={{
        label: t('next'),
        isQuiet: isMeasuring || (!hasPassed && !mayWater),
        disabled: busy === 'busy',
        onPress: next,
      }}
      held={<TestRow isQuiet={hasPassed} station={station} device={device} mayWater={mayWater} />}
    >
      <ZoneWheel deviceId={device.id} zone={zoneOf(device, station)} entry={entry} />
      {!isMeasured && (
        <Text style={['text-muted', 'text-center']}>{t('onboarding.zone-test.calibrate-flow-sensor')}</Text>
      )}
      <Notice>{entry?.status === 'failed' ? t('onboarding.zone-test.fault', station) : undefined}</Notice>
      <Notice look={isLow ? 'warning' : 'leaf'}>
        {!isEnoughRunTime(flow)
          ? undefined
          : isLow
            ? t('zone.recalibration.flow-too-low-message', minimum)
            : t('zone.recalibration.test-finished', t('units/gpm:lpm', flow?.flow_rate_gpm ?? 0))}
      </Notice>
      <Dialog
        id={notMeasuredModal}
        title={t('onboarding.zone-test.not-measured')}
        buttons={buttonsWith(t('onboarding.zone-test.measure-later'))}
      >
        {isMeasuring ? <StillMeasuring entry={entry} /> : t('onboarding.zone-test.skip-calibration-warning')}
      </Dialog>
      <Dialog
        id={lowFlowModal}
        title={t('onboarding.zone-test.flow-too-low-title')}
        buttons={buttonsWith(t('skip'))}
      >
        {t('onboarding.zone-test.flow-too-low-message', minimum)}
      </Dialog>
    </StepScreen>
  );
}
