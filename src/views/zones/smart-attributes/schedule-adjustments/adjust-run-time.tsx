/*
 * Lets people change how long a watering takes, although what is stored is the efficiency and not
 * the minutes. The stepper asks changeRunTimeBy which efficiency gives a run time one minute
 * longer or shorter, the slider sets the efficiency itself, and the minutes on display are
 * calculated from the landscape again after either. Both only write to the form in the store; a
 * reset also saves it. When the screen gets the focus, a landscape whose run time isn't accurate
 * brings up a dialog.
 */
import { Dialog, HelpOn, Page, StepperButtons, Text, View } from '@/components/core';
import {
  calculateAdjustedStandardRuntime,
  changeRunTimeBy,
  efficiencyRange,
  isRunTimeAccurate,
  smartLandscapeDescriptionPrefix,
  smartZonePrefix,
  zoneForm,
} from '@/data/landscape';
import { closeModal, read, showModal, useRead, write } from '@/db/core';
import { sprinklerTypes, typeOr } from '@/models/landscape-description';
import { LandscapeSlider } from '@/components/sprinkler-timer/zones/smart-attributes/landscape-slider';
import { ResetRow } from '@/components/sprinkler-timer/zones/smart-attributes/reset-row';
import { SliderLabels } from '@/components/slider-labels';
import type { ZoneParams } from '@/schema/routes';
import { ZoneScreen } from '../../zone-screen';
import { toPrecision } from '@/util/math';
import { useT } from '@/locales/core';

/**
 * Ties showModal in check to the Dialog at the end of the screen: both have to use the same id.
 */
const notAccurateModal = 'running-time-not-accurate';
const efficiencyPath = `${smartLandscapeDescriptionPrefix}.efficiency` as const;
const setEfficiency = (efficiency: number | undefined) => write(efficiencyPath, efficiency);

/**
 * Reads at the moment of the call and not of the last render, so that quick presses on the stepper
 * each build on the efficiency that the one before has written.
 */
const landscapeNow = () => read(smartLandscapeDescriptionPrefix) ?? {};

/** What people were told of the zone may make no run time that they could set. */
function check(): void {
  const landscape = landscapeNow();
  // A landscape without an id is passed over, so an empty form doesn't bring up the dialog.
  if (landscape.id !== undefined && !isRunTimeAccurate(landscape)) showModal(notAccurateModal);
}

function step(minutes: number): void {
  // The answer is an efficiency, not a number of minutes. Undefined means that there is none for
  // the wanted run time; the stored one then stays and the press changes nothing.
  const efficiency = changeRunTimeBy(minutes, landscapeNow());
  if (efficiency !== undefined) setEfficiency(efficiency);
}

/** The efficiency that sprinklers of the zone's type usually have. It counts at once. */
function reset(): void {
  const type = read(smartZonePrefix)?.sprinkler_type;
  // A zone that isn't there or has no type is reset to the efficiency of spray sprinklers.
  setEfficiency(typeOr(sprinklerTypes, type, 'spray').landscape.efficiency);
  void zoneForm.save();
}

/** How much of the water is expected to arrive: the less, the longer the zone waters. */
function Efficiency() {
  const t = useT();
  const landscape = useRead(smartLandscapeDescriptionPrefix) ?? {};
  // Without a range there are no ends for the slider, so the slider and its labels are left out
  // while the reset row stays.
  const range = efficiencyRange(landscape);
  const percent = (share: number) => t('percent-format', toPrecision(100 * share, 1));
  const { efficiency = 0.5 } = landscape;
  // Tries one minute less without writing anything. Undefined then means that the run time can't
  // get shorter, and the explanation below changes to say so; without a range that conclusion
  // isn't drawn.
  const isShortest = range !== undefined && changeRunTimeBy(-1, landscape) === undefined;
  return (
    <View style={['card', { gap: 10 }]}>
      <View style={['row', 'justify-between', { gap: 12 }]}>
        <Text style="base-text">{t('smart-attributes.efficiency')}</Text>
        <Text style={['h2', 'tabular']}>{percent(efficiency)}</Text>
      </View>
      {range !== undefined && (
        <>
          <LandscapeSlider
            label={t('smart-attributes.efficiency')}
            text={percent(efficiency)}
            value={efficiency}
            range={[...range, 0.0001]}
            places={4}
            onValueChange={setEfficiency}
          />
          <SliderLabels labels={[t('smart-attributes.longer'), t('smart-attributes.shorter')]} />
        </>
      )}
      <Text accessibilityLiveRegion="polite" style={['fs-13', 'text-muted']}>
        {t(isShortest ? 'smart-attributes.all-water-arrives' : 'smart-attributes.efficiency.explanation')}
      </Text>
      <ResetRow onReset={reset} />
    </View>
  );
}

/** How long each watering takes. */
export function AdjustRunTimeScreen({ device_id, station }: ZoneParams) {
  const t = useT();
  // Stays undefined while no run time can be calculated: the screen shows a dash, and the spoken
  // label leaves the number out.
  const minutes = calculateAdjustedStandardRuntime(useRead(smartLandscapeDescriptionPrefix) ?? {});
  return (
    <ZoneScreen device_id={device_id} station={station} focus={check}>
      <Page contentStyle={{ gap: 16 }}>
        <Text accessibilityRole="header" style="h1">
          {t('zone.watering-duration')}
        </Text>
        <View style={['row', 'wrap', 'center-center', { columnGap: 24, rowGap: 8 }]}>
          <View
            accessible
            accessibilityLiveRegion="polite"
            accessibilityLabel={`${minutes ?? ''} ${t('minutes')}`}
            style={['row', { alignItems: 'baseline', gap: 6 }]}
          >
            <Text style="display-1">{minutes ?? '–'}</Text>
            <Text style={['fs-22', 'text-muted']}>{t('watering-wheel.minutes')}</Text>
          </View>
          <StepperButtons onIncrease={() => step(1)} onDecrease={() => step(-1)} />
        </View>
        <Efficiency />
        <HelpOn topic="adjust-run-time" />
      </Page>
      <Dialog
        id={notAccurateModal}
        title={t('smart-attributes.running-time-not-accurate.title')}
        buttons={[{ label: t('ok'), look: 'main', onPress: closeModal }]}
      >
        {t('smart-attributes.running-time-not-accurate.content')}
      </Dialog>
    </ZoneScreen>
  );
}
