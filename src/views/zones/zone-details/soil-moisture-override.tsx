import { DraggableFillGauge, FillGauge } from '@/components/svg';
import { Page, Text, View } from '@/components/core';
import { currentWaterLevel, levelAt } from '@/data/zones';
import { useRead, useTracked, write } from '@/db/core';
import type { PartProps } from '../shown-zone';
import { aboutZone } from '../about-zone';
import { fetchOnce } from '@/data/fetch';
import { smartLandscapeDescriptionPrefix } from '@/data/landscape';
import { toIso } from '@/util/time';
import { trueNow } from '@/util/true-time';
import { useIsShortWindow } from '@/components/hooks/short-window';
import { useState } from 'react';
import { useT } from '@/locales/core';
import { zoneName } from '@/data/device';

function Gauge({ device, zone }: PartProps) {
  const t = useT();
  const gaugeSize = useIsShortWindow() ? 180 : 240;
  const landscape = useRead(smartLandscapeDescriptionPrefix) ?? {};
  const level = useTracked(() => currentWaterLevel(device, zone));
  const [isSet, setSet] = useState(false);
  const [estimate, setEstimate] = useState(level);
  // The day's report may come a little later than people do. What they have set stays.
  if (!isSet && estimate !== level) setEstimate(level);
  // As long as nothing is known of the soil there is no level to set.
  if (levelAt(0, landscape) === undefined) {
    return <FillGauge percent={estimate} size={gaugeSize} style="align-self-center" />;
  }
  // The level of an earlier day may be the right one again: that it is set now is news, too.
  const set = (percent: number) => {
    write(`${smartLandscapeDescriptionPrefix}.current_water_level`, levelAt(percent, landscape));
    write(`${smartLandscapeDescriptionPrefix}.updated_at`, toIso(trueNow()));
  };
  return (
    <>
      <DraggableFillGauge
        key={estimate}
        percent={estimate}
        size={gaugeSize}
        accessibilityLabel={t('zone.soil-moisture')}
        onChange={() => setSet(true)}
        didChange={set}
      />
      <Text style={['text-muted', 'text-center']}>{t('zone.soil-moisture.drag-to-adjust')}</Text>
    </>
  );
}

function SoilMoisture(part: PartProps) {
  const t = useT();
  return (
    <Page contentStyle={['justify-between', { gap: 20 }]}>
      <View style={{ gap: 12 }}>
        <Text style="base-text">{t('zone.soil-moisture.accuracy', zoneName(part.device, part.zone))}</Text>
        <Text style="base-text">{t('zone.soil-moisture.good-start-value')}</Text>
      </View>
      <View style={['flex-grow-1', 'justify-center', { gap: 16 }]}>
        <Gauge {...part} />
      </View>
    </Page>
  );
}

/** Where people correct how wet the app takes the soil of a zone to be. */
export const SoilMoistureOverride = aboutZone(
  SoilMoisture,
  ({ device_id }, signal) => void fetchOnce('device_assets', { device_id }, { signal, minutes: 1 }),
);
