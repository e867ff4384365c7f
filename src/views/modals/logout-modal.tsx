import { closeModal, showModal, useTracked } from '@/db/core';
import { holdWhile, saveAllEdits } from '@/data/form';
import { Dialog } from '@/components/core';
import { WaitDialog } from './wait-dialog';
import { isAnyUpdatingViaBle } from '@/data/device/update-state';
import { logOut } from '@/data/session/logout';
import { useT } from '@/locales/core';

const logoutModal = 'logout';
const savingModal = 'saving-before-logout';

/** What they have just changed, or could not save before, is saved first. */
const saveAndLogOut = () => void holdWhile(savingModal, saveAllEdits()).then(logOut);

export const showLogoutModal = () => showModal(logoutModal);

/** Asks before the person is signed out. */
export function LogoutModal() {
  const t = useT();
  const endsUpdate = useTracked(isAnyUpdatingViaBle);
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
        {t(
          endsUpdate
            ? 'modals.logout-modal.ends-update'
            : 'modals.logout-modal.do-you-really-want-to-log-out?',
        )}
      </Dialog>
      <WaitDialog id={savingModal} title={t('saving')} goOnLabel={t('log-out-without-saving')} />
    </>
  );
}
