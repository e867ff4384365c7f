import { closeModal, showModal, useTracked } from '@/db/core';
import { holdWhile, saveAllEdits } from '@/data/form';
import { Dialog } from '@/components/core';
import { WaitDialog } from './wait-dialog';
import { isAnyUpdatingViaBle } from '@/data/device/update-state';
import { isDeviceGone } from '@/data/device/gone';
import { letGoOfRemovedZones } from '@/data/program/removed-zones';
import { logOut } from '@/data/session/logout';
import { programDrafts } from '@/data/program';
import { readWaiting } from '@/data/form/waiting';
import { settlePlaces } from '@/data/program/saving';
import { useT } from '@/locales/core';

const logoutModal = 'logout';
const savingModal = 'saving-before-logout';

/** What they have just changed, or could not save before, is saved first. */
const saveAndLogOut = () =>
  void holdWhile(savingModal, saveAllEdits().then(settlePlaces).then(letGoOfRemovedZones)).then(logOut);

export const showLogoutModal = () => showModal(logoutModal);

/** Programs wait for the cloud on the phone alone. Those of a timer that is gone are lost already. */
const losesPrograms = () =>
  Object.values(programDrafts()).some(({ data }) => !isDeviceGone(data?.device_id ?? ''));

/** Who can't get to their garden is asked only when something would be lost. */
export const logOutOrAsk = () => (Object.keys(readWaiting()).length > 0 ? showLogoutModal() : logOut());

function textFor(endsUpdate: boolean, losesEdits: boolean) {
  if (endsUpdate) return 'modals.logout-modal.ends-update';
  return losesEdits
    ? 'modals.logout-modal.loses-edits'
    : 'modals.logout-modal.do-you-really-want-to-log-out?';
}

interface LogoutModalProps {
  /** It opens only where something would be lost. */
  readonly losesEdits?: boolean;
}

/** Asks before the person is signed out. */
export function LogoutModal({ losesEdits = false }: LogoutModalProps) {
  const t = useT();
  const endsUpdate = useTracked(isAnyUpdatingViaBle);
  const text = textFor(endsUpdate, useTracked(losesPrograms) || losesEdits);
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
        {t(text)}
      </Dialog>
      <WaitDialog id={savingModal} title={t('saving')} goOnLabel={t('log-out-without-saving')} />
    </>
  );
}
