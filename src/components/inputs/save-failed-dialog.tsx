import { decideOnFailedSave, saveFailedModal } from '@/data/form';
import { Dialog } from '../modal/dialog';
import { useT } from '@/locales/core';

/** Says that something could not be saved, wherever the person is by then. It stands once in the root component. */
export function SaveFailedDialog() {
  const t = useT();
  const giveUp = () => decideOnFailedSave(false);
  return (
    <Dialog
      id={saveFailedModal}
      title={t('save-failed.title')}
      onRequestClose={giveUp}
      buttons={[
        { label: t('not-now'), onPress: giveUp },
        { label: t('try-again'), look: 'main', onPress: () => decideOnFailedSave(true) },
      ]}
    >
      {t('save-failed.text')}
    </Dialog>
  );
}
