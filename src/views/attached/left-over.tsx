/*
 * Shows the zones that zonesWithout finds for the pump kind and asks whether that is meant. Going
 * on opens the pump summary, while the other button returns to the zone choice of the pump at
 * index 0, the first one.
 */
import type { AttachedFlow } from '@/data/attached/flow';
import { LeftOverZonesScreen } from '../onboarding/left-over-zones';
import { TextButton } from '@/components/core';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';
import { zonesWithout } from '@/data/attached/kinds';

export function WithoutPumpScreen({ flow }: { readonly flow: AttachedFlow }) {
  const t = useT();
  // A device that is not there counts as an empty one.
  const zones = useTracked(() => zonesWithout(flow.device() ?? {}, 'pump'));
  return (
    <LeftOverZonesScreen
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
