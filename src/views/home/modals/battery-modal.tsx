/*
 * Builds two alert dialogs from one table of dialog ids and text keys, so they differ only in
 * their words. Nothing here opens them; OK closes the one on show.
 */
import { lowModal, warningModal } from '@/data/home/battery';
import { Dialog } from '@/components/core';
import { closeModal } from '@/db/core';
import { useT } from '@/locales/core';

/**
 * The literal types let the text keys built from each row be checked.
 */
const dialogs = [
  [lowModal, 'critical-low-battery'],
  [warningModal, 'low-battery'],
] as const;

/** Both dialogs about a battery that runs low. */
export function BatteryModals() {
  const t = useT();
  return dialogs.map(([id, text]) => (
    <Dialog
      key={id}
      id={id}
      title={t(`modals.${text}.title`)}
      buttons={[{ label: t('ok'), look: 'main', onPress: closeModal }]}
    >
      {t(`modals.${text}.body`)}
    </Dialog>
  ));
}
