/*
 * Asks for consent before access to a valve is shared. Whoever opens it uses `valveSharingModal`,
 * or passes an `id` of their own. Cancel only closes the dialog; `onConfirm` runs on agreement
 * alone.
 */
import { Dialog } from '@/components/core';
import { closeModal } from '@/db/core';
import { useT } from '@/locales/core';

export const valveSharingModal = 'derovive-sharing';

interface ValveSharingModalProps {
  readonly id?: string;
  readonly onConfirm: () => void;
}

/** Whoever may turn the valve can leave a whole house without water: that is asked for. */
export function ValveSharingModal({ id = valveSharingModal, onConfirm }: ValveSharingModalProps) {
  const t = useT();
  // Closes first: `closeModal` names no id, so a modal that `onConfirm` opens might otherwise be
  // the one it closes.
  const confirm = () => {
    closeModal();
    onConfirm();
  };
  return (
    <Dialog
      id={id}
      title={t('derovive.share-valve?')}
      buttons={[
        { label: t('cancel'), logId: 'CancelGenerateCodeWithDerovive', onPress: closeModal },
        {
          label: t('derovive.share-valve'),
          look: 'main',
          logId: 'GenerateCodeWithDerovive',
          onPress: confirm,
        },
      ]}
    >
      {t('derovive.grant-access-confirmation')}
    </Dialog>
  );
}
