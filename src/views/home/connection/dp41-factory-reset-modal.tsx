/*
 * Asks people to reset the timer by hand and, once they say they have, closes and starts a new
 * Bluetooth link. Cancelling only closes it. Opening goes through the modal's id, so the caller
 * needs no device, but the mounted dialog does.
 */
import { closeModal, showModal } from '@/db/core';
import { Dialog } from '@/components/core';
import { connectByBluetooth } from './connect';
import { useT } from '@/locales/core';

const modal = 'dp41-factory-reset-modal';

export const showDp41FactoryResetModal = (): void => showModal(modal);

/** Asks to reset a hose timer that no longer answers, then links to it anew. */
export function Dp41FactoryResetModal({ deviceId }: { readonly deviceId: string }) {
  const t = useT();
  const close = () => closeModal(modal);
  // Closes first and does not wait for the link, so the dialog is gone while connecting goes on.
  const connect = () => {
    close();
    void connectByBluetooth(deviceId);
  };
  return (
    <Dialog
      id={modal}
      title={t('modals.dp41-factory-reset.title')}
      buttons={[
        { label: t('cancel'), onPress: close },
        {
          label: t('modals.dp41-factory-reset.i-have-reset'),
          look: 'main',
          logId: 'did-reset',
          onPress: connect,
        },
      ]}
    >
      {t('modals.dp41-factory-reset.body')}
    </Dialog>
  );
}
