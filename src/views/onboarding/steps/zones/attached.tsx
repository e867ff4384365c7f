/*
 * Asks a yes-or-no question about pumps or rain sensors and branches on the answer. No goes on
 * through goOnWithout, while yes opens the flow for that kind at index 0, the first one. The kind
 * selects the texts, the picture and the path to take, so one screen serves both.
 */
import { OutlineButton, View } from '@/components/core';
import { goOnWithout, newDeviceFlow } from '@/data/onboarding/zones/attached';
import { PagePicture } from '@/components/page/page-picture';
import { StepScreen } from '../../step-screen';
import { useT } from '@/locales/core';

/**
 * The constant types keep the keys as the permitted kinds and the texts as exact translation keys,
 * which t and the props rely on.
 */
const questions = {
  pump: ['onboarding.pump-connect.jnv.device-has-pumps?', 'attached.pump.why'],
  'rain-sensor': ['attached.rain-sensor.has-any', 'attached.rain-sensor.why'],
} as const;

/** Whether the new controller has any of them at all. */
export function HasAttachedScreen({ kind }: { readonly kind: keyof typeof questions }) {
  const t = useT();
  const [question, why] = questions[kind];
  return (
    <StepScreen
      question={t(question)}
      why={t(why)}
      others={
        <View style={['row', { gap: 12 }]}>
          <OutlineButton logId="no" containerStyle="flex-1" onPress={() => goOnWithout(kind)}>
            {t('no')}
          </OutlineButton>
          <OutlineButton
            logId="yes"
            containerStyle="flex-1"
            onPress={() => newDeviceFlow.open(kind, 'zones', { index: 0 })}
          >
            {t('yes')}
          </OutlineButton>
        </View>
      }
    >
      <PagePicture name={kind} size={220} />
    </StepScreen>
  );
}
