import { ActivityIndicator, Dialog, Icon, Text } from '@/components/core';
import { closeModal, useRead } from '@/db/core';
import { commandModal } from './run-command';
import { useT } from '@/locales/core';

const signs = {
  sent: <ActivityIndicator />,
  done: <Icon name="check-circle" style={['icon-fs-36', 'color-leaf']} accessibilityLabel="" />,
  failed: <Icon name="alert-circle" style={['icon-fs-36', 'color-alarm']} accessibilityLabel="" />,
};

/**
 * Says how a command to the device is going, wherever people are by then. It stands at the lower edge, so that the
 * dial shows above it as soon as the water runs.
 */
export function CommandModal() {
  const t = useT();
  const { title, body, step = 'sent' } = useRead('forms.manual-watering-status-modal.state') ?? {};
  return (
    <Dialog
      sheet
      id={commandModal}
      title={title}
      contentStyle="align-center"
      buttons={step === 'failed' ? [{ label: t('ok'), look: 'main', onPress: closeModal }] : undefined}
    >
      {signs[step]}
      <Text accessibilityLiveRegion="polite" style={['base-text', 'text-center']}>
        {body}
      </Text>
    </Dialog>
  );
}
