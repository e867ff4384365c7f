/*
 * Lets people step through a number of days and then sends the delay. The number lives in the
 * store and not in the component, so it is still there when a command fails. Cancelling or closing
 * clears it along with the other rain choices.
 */
import { Dialog, SpokenText, View } from '@/components/core';
import { closeRainChoices, daysModal } from './choices';
import { CircleButton } from '@/components/svg';
import { setRainDelay } from '../commands';
import { stepDays } from '@/data/home/rain-delay';
import { useCursor } from '@/db/core';
import { useT } from '@/locales/core';

/** Asks how many days a longer delay lasts. */
export function DaysModal({ deviceId }: { readonly deviceId: string }) {
  const t = useT();
  // The fallback is the same 2 that is written when the dialog opens, and covers the time when the
  // store has no number.
  const [days = 2, setDays] = useCursor('forms.home.rain-delay-days');
  // The buttons set no bounds themselves: the new number is what stepDays makes of the current one
  // and the step.
  const stepper = (step: 1 | -1) => (
    <CircleButton
      icon={step === 1 ? 'plus' : 'minus'}
      style={['bg-selected', 'text-text']}
      accessibilityLabel={t(step === 1 ? 'more' : 'less')}
      onPress={() => setDays(stepDays(days, step))}
    />
  );
  return (
    <Dialog
      id={daysModal}
      title={t('home.rain-delay')}
      onRequestClose={closeRainChoices}
      buttons={[
        { label: t('cancel'), logId: 'CancelRainDelayModal', onPress: closeRainChoices },
        {
          label: t('ok'),
          look: 'main',
          logId: 'RainDelay2Plus',
          // The command counts in hours, so 3 days are sent as 72. The dialog is not closed here.
          onPress: () => void setRainDelay(deviceId, 24 * days),
        },
      ]}
    >
      <View style={['row', 'center-center', { gap: 16 }]}>
        {stepper(-1)}
        <SpokenText style={['h1', 'tabular', { minWidth: 110 }]}>
          {t('home.rain-delay-x-days', days)}
        </SpokenText>
        {stepper(1)}
      </View>
    </Dialog>
  );
}
