import { Row, Section, TextButton, ZoneCircle } from '@/components/core';
import type { AttachedFlow } from '@/data/attached/flow';
import type { ComponentProps } from 'react';
import { StepScreen } from '../onboarding/step-screen';
import type { Zone } from '@/schema/device';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';
import { zoneName } from '@/data/device';
import { zonesWithout } from '@/data/attached/kinds';

interface LeftOverProps extends Omit<ComponentProps<typeof StepScreen>, 'children'> {
  readonly zones: readonly Zone[];
}

/** The zones that people have left without something, before they go on. */
export const LeftOverScreen = ({ zones, ...screen }: LeftOverProps) => (
  <StepScreen {...screen}>
    <Section>
      {zones.map(zone => (
        <Row
          key={zone.station}
          left={<ZoneCircle station={zone.station} />}
          title={zoneName({ id: '' }, zone)}
        />
      ))}
    </Section>
  </StepScreen>
);

export function WithoutPumpScreen({ flow }: { readonly flow: AttachedFlow }) {
  const t = useT();
  const zones = useTracked(() => zonesWithout(flow.device() ?? {}, 'pump'));
  return (
    <LeftOverScreen
      question={t('attached.without-pump')}
      why={t('onboarding.pump-connect.jnv.missing-pumps-description')}
      zones={zones}
      next={{ label: t('go-on'), onPress: () => flow.open('pump', 'summary') }}
      others={
        <TextButton logId="choose-again" onPress={() => flow.open('pump', 'zones', { index: 0 })}>
          {t('onboarding.pump-connect.jnv.select-pumps')}
        </TextButton>
      }
    />
  );
}
