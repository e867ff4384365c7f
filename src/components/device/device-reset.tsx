/*
 * Explains how to reset a device, steered by the reset attribute of its model. With a value there
 * are numbered steps and a link to the help page of that kind; without one there is just the link
 * to the general page.
 */
import type { DeviceRecord } from '@/schema/device';
import { HelpLink } from '../buttons/help';
import { NumberedSteps } from '../numbered-steps';
import { Picture } from '../art/picture';
import { Section } from '../page/section';
import { View } from '../view';
import { getDeviceAttr } from '@/models/device-types';
import { helpUrl } from '@/data/help/urls';
import { identify } from '@/models/device-models';
import { useIsNarrowWindow } from '../hooks/short-window';
import { useT } from '@/locales/core';

interface DeviceResetProps {
  /**
   * The hardware version is all that a caller must supply, so identify has to manage with that
   * alone.
   */
  readonly device: Pick<DeviceRecord, 'hardware_version'>;
}

/** How people let a device forget all that it was told. Of the larger ones the maker's page tells it. */
export function DeviceReset({ device }: DeviceResetProps) {
  const t = useT();
  // In a narrow window the picture is left out, and the steps get the full width.
  const isNarrow = useIsNarrowWindow();
  // The value goes into both a text key and the name of a help page, so a new kind needs its
  // instructions and its page.
  const kind = getDeviceAttr(identify(device), 'reset');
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
          {!isNarrow && <Picture name="hold-button" size={104} style={['r-50', 'overflow-hidden']} />}
          <NumberedSteps>{t(`device-reset.${kind}.instructions`)}</NumberedSteps>
        </View>
      </Section>
      <HelpLink title={t('device-reset')} uri={helpUrl(`reset-${kind}`)} logId="reset-help">
        {t('more-help')}
      </HelpLink>
    </>
  );
}
