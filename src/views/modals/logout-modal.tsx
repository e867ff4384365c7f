import { closeModal, showModal } from '@/db/core';
import { Dialog } from '@/components/core';
import { logOut } from '@/data/logout';
import { useT } from '@/locales/core';

const logoutModal = 'logout';

export const showLogoutModal = () => showModal(logoutModal);

/** Asks before the person is signed out. */
export function LogoutModal() {
  const t = useT();
  return (
    <Dialog
      id={logoutModal}
      title={t('log-out')}
      buttons={[
        { label: t('log-out'), onPress: logOut },
        { label: t('cancel'), look: 'main', onPress: closeModal },
      ]}
    >
      {t('modals.logout-modal.do-you-really-want-to-log-out?')}
    </Dialog>
  );
}
