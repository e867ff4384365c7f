/*
 * Lets people choose zones for smart watering, without keeping the choice in the component. A
 * change goes through updateSetup into the stored set-up, comes back through useSetup, and is
 * shown from there. The way on is shut until at least one zone is chosen.
 */
import { setupNextZone, updateSetup } from '@/data/onboarding/smart-setup/step';
import { smartZones, withSmartZones, zonesOf } from '@/data/onboarding/smart-setup/answers';
import { StepScreen } from '../../step-screen';
import { ZoneChoice } from '@/components/core';
import { useSetup } from './use-setup';
import { useT } from '@/locales/core';

/** Which zones smart watering is to look after. */
export function ZoneSelectionScreen() {
  const t = useT();
  const setup = useSetup();
  // ZoneChoice deals in station numbers, so the zones are reduced to these here and turned back by
  // withSmartZones on a change.
  const chosen = smartZones(setup).map(({ station }) => station);
  return (
    <StepScreen
      question={t('onboarding.smart-setup.smart-selection')}
      why={t('onboarding.smart-setup.smart-description')}
      next={{
        label: t(chosen.length === 0 ? 'onboarding.smart-setup.choose-zones' : 'next'),
        disabled: chosen.length === 0,
        onPress: setupNextZone,
      }}
    >
      <ZoneChoice
        zones={zonesOf(setup)}
        chosen={chosen}
        onChange={stations => updateSetup(now => withSmartZones(now, stations))}
      />
    </StepScreen>
  );
}
