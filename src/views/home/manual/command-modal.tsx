import { ActivityIndicator, Dialog, Text } from '@/components/core';
import { closeModal, useRead } from '@/db/core';
import { commandModal } from './run-command';
import { useT } from '@/locales/core';

/** Says how a command to the device is going: starting, stopping, skipping, setting or ending a rain delay. */
export function CommandModal() {
  const t = useT();
  const {
    title,
    body,
    'failed?': failed = false,
  } = useRead('forms.manual-watering-status-modal.state') ?? {};
  return (
    <Dialog
      id={commandModal}
      title={title}
      contentStyle="align-center"
      buttons={failed ? [{ label: t('ok'), look: 'main', onPress: closeModal }] : undefined}
    >
      {!failed && <ActivityIndicator accessibilityLabel={t('please-wait')} />}
      <Text accessibilityLiveRegion="polite" style={['base-text', 'text-center']}>
        {body}
      </Text>
    </Dialog>
  );
}
