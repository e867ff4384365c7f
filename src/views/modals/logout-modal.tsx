import { closeModal, showModal } from '@/db/core';
import { Dialog } from '@/components/core';
import { WaitDialog } from './wait-dialog';
import { accountForm } from '@/data/account';
import { holdWhile } from '@/data/form';
import { logOut } from '@/data/logout';
import { useT } from '@/locales/core';

const logoutModal = 'logout';
const savingModal = 'saving-before-logout';

/** What they have just changed about themselves is saved first. */
const saveAndLogOut = () => void holdWhile(savingModal, accountForm.save()).then(logOut);

export const showLogoutModal = () => showModal(logoutModal);

/** Asks before the person is signed out. */
export function LogoutModal() {
  const t = useT();
  return (
    <>
      <Dialog
        id={logoutModal}
        title={t('log-out')}
        buttons={[
          { label: t('cancel'), onPress: closeModal },
          { label: t('log-out'), look: 'main', onPress: saveAndLogOut },
        ]}
      >
        {t('modals.logout-modal.do-you-really-want-to-log-out?')}
      </Dialog>
      <WaitDialog id={savingModal} title={t('saving')} goOnLabel={t('log-out-without-saving')} />
    </>
  );
}
