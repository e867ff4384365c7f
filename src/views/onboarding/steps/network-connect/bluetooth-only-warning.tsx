/*
 * Warns people before they settle for Bluetooth, and calls `onConnect` only when they confirm.
 * `showBluetoothOnlyWarning` merely opens the modal by its id, so the screen that calls it must
 * also render `BluetoothOnlyWarning`.
 */
import { closeModal, showModal } from '@/db/core';
import { Dialog } from '@/components/core';
import { useT } from '@/locales/core';

/**
 * Opening, closing and the dialog itself all have to use this same id.
 */
const id = 'bluetooth-only-warning';

export const showBluetoothOnlyWarning = (): void => showModal(id);

interface BluetoothOnlyWarningProps {
  readonly onConnect: () => void;
}

/** Who has only Bluetooth has to stand beside the device. */
export function BluetoothOnlyWarning({ onConnect }: BluetoothOnlyWarningProps) {
  const t = useT();
  // Closes first, so that the dialog is gone before `onConnect` moves on.
  const confirm = () => {
    closeModal(id);
    onConnect();
  };
  return (
    <Dialog
      id={id}
      title={t('onboarding.connect-mesh.bluetooth-only')}
      buttons={[
        { label: t('cancel'), onPress: closeModal },
        {
          label: t('onboarding.connect-mesh.i-understand'),
          look: 'main',
          logId: 'confirm-bluetooth-only',
          onPress: confirm,
        },
      ]}
    >
      {t('onboarding.connect-mesh.must-be-in-range')}
    </Dialog>
  );
}
