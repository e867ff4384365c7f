import { Dialog } from '@/components/core';
import { logOut } from '@/data/logout';
import { useT } from '@/locales/core';

export const adminModal = 'admin-user-modal';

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
