import { NumberedSteps } from '@/components/numbered-steps';
import { PagePicture } from '@/components/page/page-picture';
import { Section } from '@/components/core';
import { StepScreen } from '../../step-screen';
import { nextStep } from '@/data/onboarding/runner';
import { useT } from '@/locales/core';

const next = () => void nextStep('preinstruction');

/** What people do before the phone looks for their hub and sensors. */
export function FsPreinstructionScreen() {
  const t = useT();
  return (
    <StepScreen
      question={t('onboarding.flood-sensors.get-ready')}
      why={t('onboarding.flood-sensors.get-ready-why')}
      next={{ label: t('next'), onPress: next }}
    >
      <PagePicture name="flood-sensor" />
      <Section>
        <NumberedSteps>{t('onboarding.preinstruction.fs-steps')}</NumberedSteps>
      </Section>
    </StepScreen>
  );
}

/** The phone talks to the sensors one after the other before people put them in their places. */
export function FsLinkSensorsScreen() {
  const t = useT();
  return (
    <StepScreen
      question={t('onboarding.flood-sensors.now-sensors')}
      why={t('onboarding.flood-sensors.get-ready-why')}
      next={{ label: t('next'), onPress: next }}
    >
      <PagePicture name="flood-sensor" size={220} />
    </StepScreen>
  );
}

/** Where a sensor finds water soonest. */
export function FsPlaceSensorsScreen() {
  const t = useT();
  return (
    <StepScreen
      question={t('onboarding.preinstruction.find-good-spot')}
      why={t('onboarding.preinstruction.choose-location-to-detect-water')}
      next={{ label: t('next'), onPress: next }}
    >
      <PagePicture name="flood-sensor" />
      <Section>
        <NumberedSteps>{t('onboarding.preinstruction.place-steps')}</NumberedSteps>
      </Section>
    </StepScreen>
  );
}
