import { Row, Section } from '@/components/core';
import { type TextKey, useT } from '@/locales/core';
import type { DeviceRecord } from '@/schema/device';
import { factsOf } from '@/data/device-settings/facts';

/** What is known of the device. Nothing here can be changed. */
export function DeviceInformation({ device }: { readonly device: DeviceRecord }) {
  const t = useT();
  return (
    <Section title={t('device-details.about')}>
      {factsOf(device).map(([key, value]: readonly [TextKey, string]) => (
        <Row key={key} title={t(key)} value={value} />
      ))}
    </Section>
  );
}
