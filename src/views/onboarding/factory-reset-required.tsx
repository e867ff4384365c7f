import { PagePicture } from '@/components/page/page-picture';
import { StepScreen } from './step-screen';
import { Text } from '@/components/core';
import { nextStep } from '@/data/onboarding/runner';
import { useT } from '@/locales/core';

/** A hose timer that takes no settings any more has to be reset by hand; then it is looked for anew. */
export function FactoryResetRequiredScreen() {
  const t = useT();
  return (
    <StepScreen
      question={t('modals.dp41-factory-reset.title')}
      onHardwareBackPress={() => true}
      next={{
        label: t('modals.dp41-factory-reset.i-have-reset'),
        logId: 'have-reset',
        onPress: () => void nextStep('preinstruction'),
      }}
    >
      <PagePicture name="hold-button" size={160} />
      <Text style="card">{t('modals.dp41-factory-reset.body')}</Text>
    </StepScreen>
  );
}
