/*
 * Asks a yes or no question and reports the answer by a callback. Each way out closes the modal by
 * its id first, then calls onUpdate or onCancel. Dismissing the dialog counts as "not now".
 */
import { closeModal, useRead } from '@/db/core';
import { Dialog } from '../modal/dialog';
import { useT } from '@/locales/core';
import { withName } from '@/data/firmware/wording';

interface AskToUpdateModalProps {
  readonly id: string;
  readonly deviceId: string;
  readonly onUpdate: () => void;
  readonly onCancel?: () => void;
}

/** There is new software for the device, and people say whether it gets that now. */
export function AskToUpdateModal({ id, deviceId, onUpdate, onCancel }: AskToUpdateModalProps) {
  const t = useT();
  // Undefined while there is no record of the device; withName gets it as it is.
  const name = useRead(['records', 'devices', deviceId])?.name;
  // Returns the handler, so nothing closes while the dialog is being drawn.
  const close = (then?: () => void) => () => {
    closeModal(id);
    then?.();
  };
  return (
    <Dialog
      id={id}
      title={t('updates.ask-update')}
      onRequestClose={close(onCancel)}
      buttons={[
        { label: t('updates.not-now'), logId: 'no-update', onPress: close(onCancel) },
        { label: t('updates.update-now'), look: 'main', logId: 'update', onPress: close(onUpdate) },
      ]}
    >
      {withName(t, 'updates.ask-update.text', name)}
    </Dialog>
  );
}
