/*
 * Runs the water for a catch cup test and takes people on to the volumes. Test owns the water
 * handle and the dial, and shows Watering while the device waters or Choice while it doesn't.
 * Choice starts the water and notes the minutes of the test; once a noted test can be read back,
 * the texts and the weight of the buttons change. Going on writes the run time to the zone before
 * the next screen opens.
 */
import { Button, Icon, OutlineButton, Page, RedButton, Text, View } from '@/components/core';
import { WateringInProgressCircle, WateringWheel } from '@/components/svg';
import { changeZone, cupTestMinutes, forgetCupTest, noteCupTest } from '@/data/zones';
import { durationToMap, humanizeDuration } from '@/util/time';
import { NowWatering } from '../now-watering';
import type { PartProps } from '../shown-zone';
import { aboutZone } from '../about-zone';
import { deviceIsa } from '@/models/device-models';
import { navigate } from '@/lib/navigation';
import { useIsShortWindow } from '@/components/hooks/short-window';
import { useIsWatering } from '@/components/live';
import { useState } from 'react';
import { useT } from '@/locales/core';
import { useTestWater } from '../use-test-water';
import { useTracked } from '@/db/core';

const usualMinutes = 5;

interface StepProps extends PartProps {
  /**
   * Made once in Test and handed down, so the step that starts the water and the step that stops
   * it share one handle.
   */
  readonly water: ReturnType<typeof useTestWater>;
  /** The minutes on the dial, which stay while the water runs. */
  readonly dial: readonly [chosen: number, setChosen: (minutes: number) => void];
}

const StopButton = ({ water }: Pick<StepProps, 'water'>) => (
  <RedButton logId="stop-test" onPress={() => void water.stop()}>
    {useT()('stop')}
  </RedButton>
);

/** What the timer waters now, whoever began it: it can be stopped here. */
function Watering({ device, water }: StepProps) {
  return (
    <Page footer={<StopButton water={water} />}>
      <View style="pt-20">
        <WateringInProgressCircle device={device} />
      </View>
      <NowWatering device={device} />
    </Page>
  );
}

/** Asks how long the zone shall water for its cups, and lets it. */
function Choice({ device, zone, water, dial: [chosen, setChosen] }: StepProps) {
  const t = useT();
  const shown = { device_id: device.id, station: zone.station };
  const isShort = useIsShortWindow();
  const ran = useTracked(() => cupTestMinutes(shown));

  const begin = async () => {
    // The test is noted only after the start has succeeded; a start that fails leaves no minutes
    // behind that would pass for a finished test.
    if (await water.start(zone.station, chosen)) void noteCupTest(shown, chosen);
  };
  // The minutes of the noted test win over the dial. With a test of 8 minutes noted, 8 is stored;
  // with none, as when people filled the cups in their own way, the dial's minutes are.
  const goOn = () => {
    water.leave();
    changeZone(shown, { catch_cup_run_time: ran ?? chosen });
    navigate('zones.smart-attributes.catch-cup.catch-cup-volumes', shown);
  };
  // The solid button marks the likelier next step: watering before a test, going on after one. The
  // icon and text colours below follow the same condition and must change along with it.
  const [Water, Next] = ran === undefined ? [Button, OutlineButton] : [OutlineButton, Button];
  return (
    <Page
      footer={
        <>
          {water.mayWater && <StopButton water={water} />}
          <Water logId="start-test" disabled={chosen === 0} onPress={() => void begin()}>
            <View style={['row', 'align-center', { gap: 8 }]}>
              <Icon
                name="water"
                style={['icon-fs-20', ran === undefined ? 'color-ink' : 'color-text']}
                accessibilityLabel=""
              />
              <Text style={['fs-17', 'semibold', ran === undefined ? 'text-ink' : 'text-text']}>
                {t(ran === undefined ? 'home.water-manually' : 'retest')}
              </Text>
            </View>
          </Water>
          <Next onPress={goOn}>{t(ran === undefined ? 'catch-cup.cups-are-full' : 'next')}</Next>
        </>
      }
      contentStyle={{ gap: 16 }}
    >
      <Text style={['base-text', 'text-center']}>
        {ran === undefined
          ? t('smart-attributes.catch-cup.test')
          : t('catch-cup.test-finished', humanizeDuration({ minutes: ran }))}
      </Text>
      <View style={['w-100%', 'align-self-center', isShort && { maxWidth: 210 }]}>
        <WateringWheel
          {...durationToMap({ minutes: chosen }, ['hours', 'minutes', 'seconds'])}
          timeFormat={deviceIsa(device, 'device-feature/runs-seconds') ? 'hh-mm-ss' : 'hh-mm'}
          didChange={({ hours, minutes, seconds }) => {
            // From here on the time that people set counts, no longer that of the last test.
            forgetCupTest();
            // The dial is kept in minutes, with seconds as a fraction: 1 hour, 5 minutes and 30
            // seconds become 60 + 5 + 0.5 = 65.5.
            setChosen(hours * 60 + minutes + seconds / 60);
          }}
        />
      </View>
    </Page>
  );
}

function Test(part: PartProps) {
  const water = useTestWater(part.device);
  // Zero is treated like a missing run time, so the dial then begins at 5 minutes, while a stored
  // 12 begins at 12.
  const known = part.zone.catch_cup_run_time ?? 0;
  // Held here and not in Choice, because Choice is unmounted while the water runs and would lose
  // the chosen minutes. The stored run time counts only at the first render.
  const dial = useState(known > 0 ? known : usualMinutes);
  const Step = useIsWatering(part.device) ? Watering : Choice;
  return <Step {...part} water={water} dial={dial} />;
}

/** Where a zone is watered while the cups stand in it. */
export const CatchCupTestScreen = aboutZone(Test);
