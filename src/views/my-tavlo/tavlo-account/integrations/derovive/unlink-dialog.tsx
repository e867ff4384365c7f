/*
 * Confirms the end of a link, for a single valve as for the whole account; the caller brings the
 * words, the modal id and the action. Nothing here closes the dialog on success, so that is left
 * to `onConfirm`.
 */
import { Dialog, Notice } from '@/components/core';
import { closeModal } from '@/db/core';
import { useAttemptIn } from '@/components/attempt';
import { useT } from '@/locales/core';

interface UnlinkDialogProps {
  readonly id: string;
  readonly title: string;
  readonly text: string;
  readonly logId: string;
  /** Rejects when the link still holds. */
  readonly onConfirm: (signal: AbortSignal) => Promise<void>;
}

/** Asks before a link ends, and stays until it has. */
export function UnlinkDialog({ id, title, text, logId, onConfirm }: UnlinkDialogProps) {
  const t = useT();
  // After a rejection the notice replaces the question but the buttons stay, so unlink can be
  // pressed again.
  const [state, confirm] = useAttemptIn(id, onConfirm);
  return (
    <Dialog
      id={id}
      title={title}
      busy={state === 'busy'}
      buttons={[
        { label: t('cancel'), logId: `Cancel${logId}`, onPress: closeModal },
        {
          label: t('derovive.unlink'),
          look: 'red',
          logId: `Confirm${logId}`,
          onPress: confirm,
        },
      ]}
    >
      {state === 'failed' ? <Notice>{t('derovive.not-unlinked')}</Notice> : text}
    </Dialog>
  );
}
