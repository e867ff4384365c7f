import { closeModal, useRead } from '@/db/core';
import { Dialog } from '@/components/core';
import { removedModal } from '@/data/active-device';
import { useT } from '@/locales/core';

/** Says why another device is on show than a moment ago. */
export function RemovedModal() {
  const t = useT();
  const name = useRead('forms.home.removed-device') ?? t('your-timer');
  return (
    <Dialog
      id={removedModal}
      title={t('home.device-removed.title', name)}
      buttons={[{ label: t('ok'), look: 'main', onPress: closeModal }]}
    >
      {t('home.device-removed.body')}
    </Dialog>
  );
}
