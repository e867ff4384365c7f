/*
 * Holds the question that comes before a chat is ended; cancelling closes the dialog and leaves
 * the chat as it is.
 */
import { Dialog } from '@/components/core';
import { closeModal } from '@/db/core';
import { leaveChat } from '@/data/chat';
import { useT } from '@/locales/core';

/**
 * Shared with the chat's footer, which opens the dialog by this id.
 */
export const disconnectModal = 'chat.disconnect-modal';

/** Asks before the chat is ended. */
export function DisconnectModal() {
  const t = useT();
  // Closes the dialog as well, since leaveChat is called without waiting for any outcome.
  const leave = () => {
    leaveChat();
    closeModal();
  };
  return (
    <Dialog
      id={disconnectModal}
      title={t('chat.disconnect-modal.end-chat')}
      buttons={[
        { label: t('cancel'), onPress: () => closeModal() },
        { label: t('chat.disconnect-modal.end-chat'), look: 'main', onPress: leave },
      ]}
    >
      {t('chat.disconnect-modal.are-you-sure?')}
    </Dialog>
  );
}
