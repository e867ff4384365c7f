import { closeModal, showModal } from '@/db/core';
import { Dialog } from '@/components/core';
import { useT } from '@/locales/core';

const faultDismissModal = 'home.fault-dismiss';

export const showFaultDismissModal = (): void => showModal(faultDismissModal);

/** Tells how a fault goes away: only the device itself can say that it has. */
export function FaultDismissModal() {
  const t = useT();
  return (
    <Dialog
      id={faultDismissModal}
      title={t('faults.dismiss.title')}
      buttons={[{ label: t('ok'), look: 'main', onPress: closeModal }]}
    >
      {t('faults.dismiss.body')}
    </Dialog>
  );
}
