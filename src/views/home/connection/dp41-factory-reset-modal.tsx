import { closeModal, read, showModal } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { Dialog } from '@/components/core';
import { useT } from '@/locales/core';

const modal = 'dp41-factory-reset-modal';

export const showDp41FactoryResetModal = (): void => showModal(modal);

interface Dp41FactoryResetModalProps {
  readonly deviceId: string;
  /** Links to the timer anew. */
  readonly onDidReset: (device: DeviceRecord) => void;
}

/** Asks to reset a hose timer that no longer answers. */
export function Dp41FactoryResetModal({ deviceId, onDidReset }: Dp41FactoryResetModalProps) {
  const t = useT();
  const close = () => closeModal(modal);
  const connect = () => {
    close();
    const device = read(['records', 'devices', deviceId]);
    if (device !== undefined) onDidReset(device);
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
          logId: 'DidReset',
          onPress: connect,
        },
      ]}
    >
      {t('modals.dp41-factory-reset.body')}
    </Dialog>
  );
}
