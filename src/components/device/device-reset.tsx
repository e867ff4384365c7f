import { type DeviceKeyword, deviceIsa } from '@/models/device-models';
import type { DeviceRecord } from '@/schema/device';
import { HelpLink } from '../buttons/help';
import { NumberedSteps } from '../numbered-steps';
import { Picture } from '../art/picture';
import { Section } from '../page/section';
import { View } from '../view';
import { helpUrl } from '@/data/help/urls';
import { useT } from '@/locales/core';

const kinds = [
  ['device-model/dp5x', 'dp5x'],
  ['device-model/dp41', 'dp41'],
  ['device-model/dp41g2', 'dp41'],
  ['device-model/rk40', 'rk40'],
  ['device-model/rk41', 'rk41'],
  ['device-model/rk42', 'rk42'],
  ['device-model/tl1', 'tl1'],
  ['device-model/wd1', 'flood-sensor'],
] as const satisfies readonly (readonly [DeviceKeyword, string])[];

interface DeviceResetProps {
  readonly device: Pick<DeviceRecord, 'hardware_version'>;
}

/** How people let a device forget all that it was told. Of the larger ones the maker's page tells it. */
export function DeviceReset({ device }: DeviceResetProps) {
  const t = useT();
  const kind = kinds.find(([model]) => deviceIsa(device, model))?.[1];
  if (kind === undefined) {
    return (
      <HelpLink title={t('device-reset')} uri={helpUrl('reset')} logId="reset-help">
        {t('device-reset.how')}
      </HelpLink>
    );
  }
  return (
    <>
      <Section title={t('device-reset.how')}>
        <View style={['row', 'align-center', { gap: 16 }]}>
          <Picture name="hold-button" size={104} style={['r-50', 'overflow-hidden']} />
          <NumberedSteps>{t(`device-reset.${kind}.instructions`)}</NumberedSteps>
        </View>
      </Section>
      <HelpLink title={t('device-reset')} uri={helpUrl(`reset-${kind}`)} logId="reset-help">
        {t('more-help')}
      </HelpLink>
    </>
  );
}
