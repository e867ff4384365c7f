import { Text, View } from '@/components/core';
import { Picture } from '@/components/art/picture';
import { StepScreen } from './step-screen';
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
      <View style={['align-center', 'pt-10']}>
        <Picture name="hold-button" size={160} />
      </View>
      <Text style="card">{t('modals.dp41-factory-reset.body')}</Text>
    </StepScreen>
  );
}
