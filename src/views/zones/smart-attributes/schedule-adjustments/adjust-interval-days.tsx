/*
 * Shows the share of soil water that may be used up as a slider, with the days between waterings
 * that follow from it underneath. The share lives in the landscape form in the store: dragging
 * only writes it there, while letting go or resetting also saves the form. The month and run time
 * rows take no props from here and read the same landscape themselves.
 */
import { HelpOn, Page, Section, Slider, Text, View } from '@/components/core';
import { ranges, smartLandscapeDescriptionPrefix, zoneForm } from '@/data/landscape';
import { toPercent, toPrecision } from '@/util/math';
import { useRead, write } from '@/db/core';
import { MonthsIntervalDays } from './months';
import { ResetRow } from '@/components/sprinkler-timer/zones/smart-attributes/reset-row';
import { RunTimeRow } from './run-time-row';
import { SliderLabels } from '@/components/slider-labels';
import type { ZoneParams } from '@/schema/routes';
import { ZoneScreen } from '../../zone-screen';
import { useT } from '@/locales/core';

/** The share of their water that plants may usually use up. */
const usual = 0.5;

/**
 * Runs for each change during a drag, so it only writes to the store and starts no save. The 2
 * suits the slider's step of 0.01.
 */
const set = (share: number) =>
  write(`${smartLandscapeDescriptionPrefix}.max_allowable_depletion`, toPrecision(share, 2));

/** Only the cloud can tell what the share comes to in days, so it is saved at once. */
function setAndSave(share: number): void {
  // The share has to be in the store before the save begins. Nothing waits for the save, so the
  // slider stays usable meanwhile.
  set(share);
  void zoneForm.save();
}

/** How dry the soil may get before the zone is watered again. */
export function AdjustIntervalDaysScreen({ device_id, station }: ZoneParams) {
  const t = useT();
  const landscape = useRead(smartLandscapeDescriptionPrefix) ?? {};
  // The fallback is for display only: with nothing stored the slider stands at 0.5, but that value
  // isn't written until somebody moves the slider or resets it.
  const { max_allowable_depletion: share = usual } = landscape;
  const label = t('smart-attributes.max-allowable-depletion');
  const value = t('percent-format', toPercent(share));
  return (
    <ZoneScreen device_id={device_id} station={station}>
      <Page contentStyle={{ gap: 16 }}>
        <Text accessibilityRole="header" style="h1">
          {t('smart-attributes.interval-adjustment')}
        </Text>
        <View style={['card', { gap: 10 }]}>
          <View style={['row', 'justify-between', { gap: 12 }]}>
            <Text style="base-text">{label}</Text>
            <Text style={['h2', 'tabular']}>{value}</Text>
          </View>
          <Slider
            logId="max-allowable-depletion"
            accessibilityLabel={label}
            accessibilityText={value}
            value={share}
            minimumValue={ranges.max_allowable_depletion[0]}
            maximumValue={ranges.max_allowable_depletion[1]}
            step={0.01}
            onValueChange={set}
            onSlidingComplete={setAndSave}
          />
          <SliderLabels labels={[t('smart-attributes.more-often'), t('smart-attributes.less-often')]} />
          <Text style={['fs-13', 'text-muted']}>
            {t('smart-attributes.max-allowable-depletion.explanation')}
          </Text>
          <ResetRow onReset={() => setAndSave(usual)} />
        </View>
        <Section title={t('smart-attributes.days-between-watering')}>
          <MonthsIntervalDays />
          <RunTimeRow />
        </Section>
        <HelpOn topic="adjust-interval-days" />
      </Page>
    </ZoneScreen>
  );
}
