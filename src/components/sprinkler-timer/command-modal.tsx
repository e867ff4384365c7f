import { ActivityIndicator, Dialog, Icon, SpokenText } from '@/components/core';
import { closeModal, useRead } from '@/db/core';
import { commandModal, tryAgain } from '@/data/command/dialog';
import { stopButton } from './stop-button';
import { useT } from '@/locales/core';

const signs = {
  sent: <ActivityIndicator />,
  failed: <Icon name="alert-circle" style={['icon-fs-36', 'color-alarm']} accessibilityLabel="" />,
};

/**
 * Says that a command is on its way to the device, or has failed, wherever people are by then. It stands at the lower
 * edge, so that the dial shows above it, and goes as soon as the device has done what it was told.
 */
export function CommandModal() {
  const t = useT();
  const state = useRead('forms.manual-watering-status-modal.state');
  const { title, body, step = 'sent' } = state ?? {};
  // The answer may have got lost: whoever waits for it, or has waited in vain, can stop the water.
  const stops = state?.mayWater === true ? [stopButton(state.device_id)] : [];
  const waysOn = {
    sent: stops.length > 0 ? stops : undefined,
    failed: [
      { label: t('ok'), onPress: closeModal },
      ...stops,
      { label: t('try-again'), look: 'main', onPress: tryAgain },
    ],
  } as const;
  return (
    <Dialog sheet id={commandModal} title={title} contentStyle="align-center" buttons={waysOn[step]}>
      {signs[step]}
      <SpokenText style={['base-text', 'text-center']}>{body}</SpokenText>
    </Dialog>
  );
}
