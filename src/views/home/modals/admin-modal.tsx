import { Dialog } from '@/components/core';
import { logOut } from '@/data/session/logout';
import { showModal } from '@/db/core';
import { useT } from '@/locales/core';

const adminModal = 'admin-user-modal';

export const showAdminModal = (): void => showModal(adminModal);

/** Admins see every device there is: the app is not for them, and this dialog only leads out. */
export function AdminModal() {
  const t = useT();
  return (
    <Dialog
      id={adminModal}
      title={t('home.admin-user')}
      onRequestClose={logOut}
      buttons={[{ label: t('ok'), look: 'main', onPress: logOut }]}
    >
      {t('home.admin-user-message')}
    </Dialog>
  );
}
