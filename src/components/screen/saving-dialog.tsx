import { Dialog } from '../modal/dialog';
import { savingModal } from '@/data/form';
import { useT } from '@/locales/core';

/** Shows that something is being saved, for as long as that takes. It stands once in the root component. */
export function SavingDialog() {
  const t = useT();
  return <Dialog id={savingModal} title={t('saving')} activityIndicator onRequestClose={() => {}} />;
}
